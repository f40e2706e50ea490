namespace Game.Battle;

// Costume caps that respond to an event. The first digit of an id is the school's number; 8 means any.

/// <summary>A chance that damage which leaps on from a punch reaches more foes.</summary>
public sealed class VanityCap150002 : VanityCap
{
    public override void createTSBulletAction(BulletInstanceData ins)
    {
        if (hero.hasFist && FloatConvert.toCCRandom01(1) < cap.rate)
            ins.catapult!.count += cap.count;
    }
}

/// <summary>Critical strikes with a fist weapon do more damage.</summary>
public sealed class VanityCap150003 : VanityCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasFist && ps.IsNormalAttack)
            ps.updateCrit(0, cap.mul);
    }
}

/// <summary>Every few strikes with a sword leave signs.</summary>
public sealed class VanityCap250002 : VanityCap
{
    private readonly EveryNth strikes = new();

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (hero.hasSword && ps.IsNormalAttackOnFoe && strikes.Reaches(cap.count))
            ps.targetUnit.addSign(baseCount: cap.count1);
    }
}

/// <summary>A sword's first skill leaves signs on all foes within its reach.</summary>
public sealed class VanityCap250003 : VanityCap
{
    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (skill.skillOrder != 1 || !hero.hasSword || ps?.effectTargets is not { } foes)
            return;

        foreach (var foe in foes)
            hero.addSignToUnit(foe, cap.count);
    }
}

/// <summary>Critical strikes with a blade do more damage.</summary>
public sealed class VanityCap350003 : VanityCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade && ps.IsNormalAttack)
            ps.updateCrit(0, cap.mul);
    }
}

/// <summary>Stick waves do more damage.</summary>
public sealed class VanityCap450002 : VanityCap
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.fgSource)
            ps.changeReal(ps.baseChange * cap.rate);
    }
}

/// <summary>Stick waves do more damage while several are in flight.</summary>
public sealed class VanityCap450003 : VanityCap
{
    private WaveFlockBonus Flock => field ??= new(this, () => cap.count, () => cap.rate);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(Flock.Withdraw);
    }

    public override void enableUpdate(float dt) => Flock.Update(dt);

    public override void createFgBulletAction(BulletInstanceData ins) => Flock.CountSoon();
}

/// <summary>Strikes do more damage.</summary>
public sealed class VanityCap850000 : VanityCap
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.changeRealByChange(cap.rate);
    }
}

/// <summary>Hits that throw a foe into the air do more damage.</summary>
public sealed class VanityCap850001 : VanityCap
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.hitfly)
            ps.changeRealByChange(cap.rate);
    }
}

/// <summary>Critical strikes do more damage.</summary>
public sealed class VanityCap850002 : VanityCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(0, cap.mul);
    }
}
