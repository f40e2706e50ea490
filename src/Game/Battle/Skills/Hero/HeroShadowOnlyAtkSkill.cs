/*
 * Starts an attack, fades the shadow while it lasts, and sends him to the death state once it has
 * stopped. The hero's events drive this: atkStartSuccEvent sets Stay, which waits for delay1
 * before Over fades him during delay2, while atkStopEvent sets a flag that enableUpdate acts on.
 */
namespace Game.Battle;

/// <summary>Makes a shadow of the hero strike once and fade.</summary>
public class HeroShadowOnlyAtkSkill : HeroBaseSkill
{
    private float currentDelay;
    private float delay1;
    private float delay2;
    private bool hasStruck;

    public HeroShadowOnlyAtkSkillStatus status { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hasStruck = false;
        status = HeroShadowOnlyAtkSkillStatus.Prepare;
        hero.atkStartSuccEvent += OnStrike;
        hero.atkStopEvent += OnStruck;
    }

    public override void enableUpdate(float dt)
    {
        // Checked before the switch, so the end of the strike removes the shadow even if the fade
        // is unfinished.
        if (hasStruck)
        {
            hasStruck = false;
            hero.enterDeathState();
            return;
        }

        switch (status)
        {
            case HeroShadowOnlyAtkSkillStatus.Prepare:
                // A refused attack is tried again in the next frame. A successful one can raise
                // atkStartSuccEvent within the call, and the second check keeps PrepareOver from
                // overwriting the Stay set there.
                if (hero.enterAttackState(hero.scaleX < 0 ? -1 : 1, true) && status == HeroShadowOnlyAtkSkillStatus.Prepare)
                    status = HeroShadowOnlyAtkSkillStatus.PrepareOver;
                break;

            case HeroShadowOnlyAtkSkillStatus.Stay:
                if ((currentDelay += dt) < delay1)
                    break;

                currentDelay = 0;
                status = HeroShadowOnlyAtkSkillStatus.Over;
                break;

            case HeroShadowOnlyAtkSkillStatus.Over:
                currentDelay += dt;
                hero.sa?.setAlpha(Math.Clamp(1 - currentDelay / delay2, 0, 1) * Hero.ShadowOpacity);
                if (currentDelay >= delay2)
                    status = HeroShadowOnlyAtkSkillStatus.None;
                break;
        }
    }

    public override void stop(bool dispose)
    {
        hero.atkStartSuccEvent -= OnStrike;
        hero.atkStopEvent -= OnStruck;
        base.stop(dispose);
    }

    private void OnStrike(Foe? target)
    {
        // A start during Stay or Over must not restart the delays. The comparison relies on the
        // numeric order of the enum.
        if (status > HeroShadowOnlyAtkSkillStatus.PrepareOver)
            return;

        status = HeroShadowOnlyAtkSkillStatus.Stay;
        currentDelay = 0;
        // An attack delay of 0.8 gives 0.4 seconds of waiting and 0.4 of fading.
        delay1 = delay2 = hero.currentAttackDelay / 2;
    }

    /// <summary>
    /// Only notes the end of the strike: the shadow is still changing its state, and can fade in the next frame.
    /// </summary>
    private void OnStruck() => hasStruck = true;
}

public enum HeroShadowOnlyAtkSkillStatus
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    Over = 4,
}
