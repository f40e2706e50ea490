/*
 * These skills answer hits on the hero. The simple ones act directly in hurtEvent or
 * triggerDodgeEvent, while BookSkill44 and the BookWindowSkill family first ask
 * checkTriggerEffect, so a cooldown can refuse them. In a window skill, an event calls Open,
 * update counts the time down, and addEffect and removeEffect switch the property and the skeleton
 * together.
 */
namespace Game.Battle;

/// <summary>Whoever hurts the hero takes damage: a share of the hero's health.</summary>
public sealed class BookSkill26 : BookSkill
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        // A hit without a source, from an inactive unit or from the hero himself gets no answer.
        // Otherwise he would strike himself back for his own damage.
        if (ps.sourceUnit is not { active: true } attacker || attacker == hero)
            return;

        // The loss is a share of maximum health, cut to a whole number but at least 1. With 1000
        // health and a rate of 0.05 the change is -50; with 10 health, 0.5 is cut to 0 and the
        // change is -1.
        var blow = getHurtParameters();
        (blow.targetUnit, blow.change) = (attacker, -Math.Max(1, Math.Truncate(heroData.maxHealth * bookData.finalRate)));
        blow.hurt();
    }
}

/// <summary>Stuns a foe when the hero dodges his hit.</summary>
public sealed class BookSkill50 : BookSkill
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (!ps.isDodging)
            return;

        // The name appears even if the source is not a Foe; only the stun needs one.
        ShowName();
        (ps.sourceUnit as Foe)?.enterStunState(bookData.finalTime);
    }
}

/// <summary>When the hero is hurt, he throws the foes around him into the air.</summary>
public sealed class BookSkill44 : BookSkillByCD
{
    private readonly HeroHitflyObject hitflyObject = new() { findRadian = MathF.Tau };

    public override float cooldown => BookConfig.aTime;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hitflyObject.startWithUnit(hero);
        (hitflyObject.findRange, hitflyObject.hitflyCount) = (BookConfig.aRange, BookConfig.aCount);
        // Foes knocked off the field and foes thrown into the air take the same damage.
        hitflyObject.hitoutEnemyAction = hitflyObject.hitflyEnemyAction = Strike;
        // Passes the finished launch on to the hero's own launch action, so its listeners hear of
        // this one too.
        hitflyObject.triggerHitflyFinishAction = done => hero.triggerEnemyHitflyAction?.Invoke(done);
        Scope.Defer(hitflyObject.stop);
    }

    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (!checkTriggerEffect())
            return;

        hitflyObject.triggerHitfly();
        Flash("eft_skill_44", "skill1");
    }

    private void Strike(Foe foe) => changeHealthWithTarget(foe, bookData.finalRate, UnitHurtSource.Normal, 0, UnitHurtType.Hitfly);
}

/// <summary>Raises a property for "atime" seconds after an event. The cooldown begins after that time.</summary>
public abstract class BookWindowSkill(string property, string aura) : BookSaSkillByCD
{
    private float left;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        AddSa(aura);
    }

    public override void update(float dt)
    {
        base.update(dt);
        // The test is strict: with 1 second and frames of 0.5, left goes 0.5, 0, -0.5, and the
        // window closes in the third frame.
        if (isEffect && (left -= dt) < 0)
            isEffect = false;
    }

    /// <summary>
    /// Reports the effect as over only once the window has closed, which holds the cooldown back
    /// until then.
    /// </summary>
    public override bool checkExitOver() => !isEffect;

    public override void addEffect() => Show(true);

    public override void removeEffect() => Show(false);

    protected void Open()
    {
        if (checkTriggerEffect())
            (left, isEffect) = (BookConfig.aTime, true);
    }

    private void Show(bool open)
    {
        visible = open;
        // Closing writes 0 to the same property, which takes the bonus away.
        setProperty(property, open ? bookData.finalRate : 0);
    }
}

public sealed class BookSkill47() : BookWindowSkill(BattleProperty.Dodge, BookAura.Nimble)
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        // A dodged hit, or one that changed no health, doesn't open the window.
        if (!ps.isDodging && ps.realChange != 0)
            Open();
    }
}

public sealed class BookSkill53() : BookWindowSkill(BattleProperty.AttackRate, BookAura.Might)
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (ps.isDodging)
            Open();
    }
}
