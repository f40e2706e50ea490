/*
 * Ties a weapon skill to the strike that launches it. PlayStrike starts the hitfly object and
 * announces the skill, and the strike beat of the animation then triggers the throw. The hitfly
 * object calls back into Strike for the foes it hits, and into OnFinished, which lets the skill
 * take effect. Without a current skill the strike still runs, only without the effect.
 */
namespace Game.Battle;

/// <summary>A strike with a weapon skill. It throws foes into the air, and then the skill takes effect.</summary>
public sealed class HeroSkill : HeroBaseAttack
{
    public HeroHitflyObject hitflyObject { get; private set; } = null!;

    public override string stateType => nameof(HeroSkill);

    /// <summary>
    /// Relies on the order of the Phase values: AnimeOver and whatever comes after it allow the
    /// next attack.
    /// </summary>
    public override bool canEnterNextAttack => CurrentPhase >= Phase.AnimeOver;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        hitflyObject = new HeroHitflyObject();
        hitflyObject.hitoutEnemyAction += Strike;
        hitflyObject.hitflyEnemyAction += Strike;
        hitflyObject.triggerHitflyFinishAction += OnFinished;
    }

    public override void WillExit(State? next, bool disposed)
    {
        hitflyObject.stop();
        // With the skill cleared, a finish reported later finds nothing to set off.
        currentESkill = null;
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == StrikeBeat)
            hitflyObject.triggerHitfly();
    }

    protected override UnitHurtParameters getHurtParameters(UnitHurtType hurtType = UnitHurtType.Normal)
    {
        var hit = base.getHurtParameters(hurtType);
        // Strikes of this state use the skill's own critical values in place of those in the base
        // hit.
        hit.updateCritChanceByReplace(hero.skillCritChance);
        hit.updateCritDamageRate(hero.skillCritDamageRate);
        return hit;
    }

    protected override float PlayStrike()
    {
        hitflyObject.startWithUnit(hero);
        if (currentESkill != null)
        {
            currentESkill.sourceUnitInWarning = battleObject.inWarningArea(hero);
            hero.triggerESkillStart(currentESkill);
        }

        return hero.playAnime(Hero.Numbered("atk", hero.atkAniIndex), false);
    }

    private void Strike(Foe foe) => changeHealthWithTarget(foe, HitflyRate, UnitHurtSource.Normal, 0, UnitHurtType.Hitfly, hero.weaponSource);

    private void OnFinished(ESkillEffectParameters done)
    {
        // The local copy keeps the skill at hand for all three calls, even if one of them leads to
        // WillExit, which clears the field.
        if (currentESkill is { } skill)
        {
            hero.triggerEnemyHitflyAction?.Invoke(done);
            hero.triggerESkillEffect(skill, done);
            hero.triggerESkillStop(skill);
            currentESkill = null;
        }

        if (hero.hitflyAnimeCount > 0 && done.enemy is { } first)
            ShowLanding(first);
    }
}
