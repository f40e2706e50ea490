/*
 * Steps through Prepare, Anime1 (fade in), Anime2 (full strength), Anime3 (fade out) and Over,
 * with the hero invincible from Anime1 until Over. Assigning status runs EnterPhase, which starts
 * the clock for the timed phases; enableUpdate moves on when that clock has run out. Stopping the
 * skill early forces Over, so the protection ends with it.
 */
namespace Game.Battle;

/// <summary>Protects the hero with a golden bell for a moment after a revival.</summary>
public class HeroReviveSkill : HeroBaseSkill
{
    private const float FadeTime = 1 / 3f;

    private SkeletonAnimation? sa;

    /// <summary>Duration in seconds. Abilities can add to it.</summary>
    public float reviveTime { get; set; } = 2;

    public HeroReviveSkillStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<HeroReviveSkillStatus> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Phase.Reset(HeroReviveSkillStatus.None);
        sa = heroNode.parent!.PutFigure("eft_skill_45", default, SortingLayer.UnitEffect);
        if (sa != null)
        {
            heroNode.onPositionChanged += Place;
            heroNode.onSizeChanged += Place;
            Place();
        }

        status = HeroReviveSkillStatus.Prepare;
    }

    public override void enableUpdate(float dt)
    {
        var over = Phase.Clock.Passed(dt);
        if (status == HeroReviveSkillStatus.Anime1)
            sa?.setAlpha(Phase.Clock.Progress);
        else if (status == HeroReviveSkillStatus.Anime3)
            sa?.setAlpha(1 - Phase.Clock.Progress);
        // Moves to the next member of the enum, whose order is therefore the order of the phases.
        if (over)
            status++;
    }

    public override void stop(bool dispose)
    {
        heroNode.onPositionChanged -= Place;
        heroNode.onSizeChanged -= Place;
        // Entered while sa is still held and before the base class lets go, so that the handler
        // can hide the figure and take back the invincibility.
        status = HeroReviveSkillStatus.Over;
        INodeChild.removeFromParent(ref sa);
        base.stop(dispose);
    }

    /// <summary>
    /// Subscribed only when sa exists, and unsubscribed before it is removed.
    /// </summary>
    private void Place() => sa!.xy = hero.getXYBySkinOffset();

    private void EnterPhase(HeroReviveSkillStatus phase)
    {
        switch (phase)
        {
            case HeroReviveSkillStatus.Prepare:
                // Prepare takes no time: it enters Anime1 from within its own handler.
                status = HeroReviveSkillStatus.Anime1;
                break;

            case HeroReviveSkillStatus.Anime1:
                invincible = true;
                Phase.Clock.Start(FadeTime);
                GameSoundManager.playSFX("Jinzhongzhaochuxian");
                // Without a figure the protection and its clock still run.
                if (sa == null)
                    break;

                sa.setAnimation("skill1", true);
                sa.visible = true;
                sa.setAlpha(0);
                break;

            case HeroReviveSkillStatus.Anime2:
                sa?.setAlpha(1);
                // The fades count towards the duration: with a reviveTime of 2 and an
                // invinciblePowerupTime of 1, this phase lasts 2.33 seconds, and two fades of 0.33
                // make it 3.
                Phase.Clock.Start(reviveTime + heroData.invinciblePowerupTime - 2 * FadeTime);
                break;

            case HeroReviveSkillStatus.Anime3:
                Phase.Clock.Start(FadeTime);
                break;

            case HeroReviveSkillStatus.Over:
                invincible = false;
                normalOver = true;
                sa?.visible = false;
                break;
        }
    }
}

public enum HeroReviveSkillStatus
{
    None,
    Prepare,
    Anime1,
    Anime2,
    Anime3,
    Over,
}
