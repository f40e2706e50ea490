namespace Game.Battle;

// The caps of swords that do not belong to one skill.

/// <summary>A foe who hits the hero gets signs.</summary>
public sealed class EquipmentCapBySwordCap1 : EquipmentCap
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (hero.hasSword && ps.sourceUnit is Foe { group: UnitGroup.Foe } foe)
            hero.addSignToUnit(foe, cap.actualCount);
    }
}

/// <summary>While the hero stands in a danger mark, a strike or skill that leaves signs leaves a few more.</summary>
public sealed class EquipmentCapBySwordCap2 : SignEchoCap
{
    protected override bool CountsFinalSigns => true;

    public override void hurtStartEvent(UnitHurtParameters ps) => TryToMark(ps);

    protected override bool Marks(UnitHurtParameters ps) => (ps.normal || ps.swordSkill) && InDanger;

    protected override int Echo(int counted) => cap.actualCount;
}

public sealed class EquipmentCapBySwordCap3() : HealthAndPropertyCap(BattleProperty.HitFlyDamage);

public sealed class EquipmentCapBySwordCap4() : HealthAndPropertyCap(BattleProperty.NormalDamageRate);

/// <summary>A chance that a critical strike leaves more signs.</summary>
public sealed class EquipmentCapBySwordCriticalAttackCap1 : SignEchoCap
{
    protected override bool CountsFinalSigns => true;

    public override void afterTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.critical)
            TryToMark(ps);
    }

    protected override bool Marks(UnitHurtParameters ps) => IsLuckyStrike(ps);
}

/// <summary>Every few dodges, the attacker gets signs.</summary>
public sealed class EquipmentCapBySwordDodgeCap1 : EquipmentCap
{
    private readonly EveryNth dodges = new();

    public int maxDodgeCount => cap.config.maxCount;

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (hero.hasSword && ps.sourceUnit != null && dodges.Reaches(maxDodgeCount)
            && ps.sourceUnit is Foe { group: UnitGroup.Foe } foe)
            hero.addSignToUnit(foe, cap.actualCount, SignSource.Dodge);
    }
}

/// <summary>While the hero stands in a danger mark, a strike may leave more signs.</summary>
public class EquipmentCapBySwordNormalAttackCap1 : SignEchoCap
{
    private readonly EveryNth strikes = new();

    public virtual int maxCount => 1;

    public override void hurtStartEvent(UnitHurtParameters ps) => TryToMark(ps);

    protected override bool Marks(UnitHurtParameters ps) =>
        InDanger && (!ps.IsNormalAttack || strikes.Reaches(maxCount)) && IsLuckyStrike(ps);
}

public sealed class EquipmentCapBySwordNormalAttackCap2 : EquipmentCapBySwordNormalAttackCap1
{
    public override float signRate => cap.config.arate;
}

public class EquipmentCapBySwordNormalAttackCap3 : EquipmentCapBySwordNormalAttackCap1
{
    public override float signRate => cap.actualMul;
}

/// <summary>While the hero stands in a danger mark, every few strikes leave signs.</summary>
public sealed class EquipmentCapBySwordNormalAttackCap4 : EquipmentCap
{
    private readonly EveryNth strikes = new();

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && hero.hasSword && InDanger && strikes.Reaches(cap.actualCount))
            hero.addSignToUnit(ps.targetUnit, IC.GetRandom(cap.config.minCount, cap.actualMaxCount));
    }
}
