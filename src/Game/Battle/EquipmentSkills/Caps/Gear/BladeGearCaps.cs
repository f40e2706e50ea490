namespace Game.Battle;

// The caps of the blade sets. The digits of an id: 1, slot, stars, twice the school's number, variant.

public class EquipmentCap11460() : EquipmentCapByARate(BattleProperty.NormalDamageRate);

public sealed class EquipmentCap11260 : EquipmentCap11460;

public sealed class EquipmentCap11360 : EquipmentCap11460;

public sealed class EquipmentCap11261 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11361 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12261 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12361 : EquipmentCapByTotalHealthRate;

public class EquipmentCap11262() : EquipmentCapByARate(BattleProperty.MultiLayerDotDamageRate);

public sealed class EquipmentCap11362 : EquipmentCap11262;

/// <summary>Critical strikes of a blade do more damage, on top of all other bonuses.</summary>
public class EquipmentCap12260 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && hero.hasBlade)
            ps.updateCrit(0, 0, 0, cap.actualARate);
    }
}

public sealed class EquipmentCap12360 : EquipmentCap12260;

public sealed class EquipmentCap12460 : EquipmentCap12260;

public sealed class EquipmentCap12262 : EquipmentCapByMultiDotDamageRate;

public sealed class EquipmentCap12362 : EquipmentCapByMultiDotDamageRate;

/// <summary>Strikes with any weapon do more damage. A new level only counts after the item has been put on again.</summary>
public class EquipmentCap13260 : EquipmentCap
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var share = new PropertyShare(this);
        share.Give(BattleProperty.NormalDamageRate, cap.actualMul);
        Scope.Defer(share.Withdraw);
    }
}

public sealed class EquipmentCap13360 : EquipmentCap13260;

public sealed class EquipmentCap13460 : EquipmentCap13260;

/// <summary>Wounds do more damage, and a skill that leaves wounds adds further layers.</summary>
public class EquipmentCap13261 : EquipmentCapByMultiDotDamageRate
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.addDotsToUnitAction += addDotsToUnitAction);
    }

    private void addDotsToUnitAction(HealthUnit u, DotSource source)
    {
        if (source == DotSource.Skill)
            u.triggerDotsByCount(weaponDots, cap.actualCount);
    }
}

public sealed class EquipmentCap13361 : EquipmentCap13261;

public sealed class EquipmentCap13461 : EquipmentCap13261;

/// <summary>While the hero stands in a danger mark with a blade, all his critical hits do more damage.</summary>
public class EquipmentCap14260 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade && InDanger)
            ps.updateCrit(0, 0, 0, cap.actualARate);
    }
}

public sealed class EquipmentCap14360 : EquipmentCap14260;

public sealed class EquipmentCap14460 : EquipmentCap14260;

/// <summary>Wounds of several layers do more damage, and every few strikes leave wounds.</summary>
public class EquipmentCap14261() : EquipmentCapByARate(BattleProperty.MultiLayerDotDamageRate)
{
    private readonly EveryNth strikes = new();

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && strikes.Reaches(cap.actualMaxCount))
            ps.targetUnit.triggerDotsByCount(weaponDots, cap.actualCount);
    }
}

public sealed class EquipmentCap14361 : EquipmentCap14261;

public sealed class EquipmentCap14461 : EquipmentCap14261;
