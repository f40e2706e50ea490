namespace Game.Battle;

// The caps of the fist sets. The digits of an id: 1, slot, stars, twice the school's number, variant.

public sealed class EquipmentCap11220 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11320 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11420 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12220 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12320 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12420 : EquipmentCapByTotalHealthRate;

/// <summary>Strikes on a locked foe have more critical chance and critical damage.</summary>
public class EquipmentCap11421 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnLockedFoe)
            ps.updateCrit(cap.actualARate, cap.actualMul);
    }
}

public sealed class EquipmentCap11221 : EquipmentCap11421;

public sealed class EquipmentCap11321 : EquipmentCap11421;

/// <summary>All critical strikes do more damage, and after a few dodges the next strike is critical.</summary>
public class EquipmentCap11422 : EquipmentCapNextCritByDodgeCount
{
    public override int weaponCategory => WeaponCategory.Fist;

    public override float actualMulByNextCrit => cap.actualMul1;

    public override void triggerEffectByBeforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        base.triggerEffectByBeforeTriggerCriticalAction(ps);
        ps.updateCrit(0, cap.actualMul);
    }
}

public sealed class EquipmentCap11222 : EquipmentCap11422;

public sealed class EquipmentCap11322 : EquipmentCap11422;

/// <summary>While the hero stands in a danger mark, his strikes do more damage.</summary>
public class EquipmentCap12221 : EquipmentCap
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && InDanger)
            ps.extraRate += cap.actualMul;
    }
}

public sealed class EquipmentCap12321 : EquipmentCap12221;

public sealed class EquipmentCap12421 : EquipmentCap12221;

public class EquipmentCap12322() : EquipmentCapByARate(BattleProperty.Dodge)
{
    public override float propertyValue => cap.actualARate1;
}

public sealed class EquipmentCap12222 : EquipmentCap12322;

public sealed class EquipmentCap12422() : EquipmentCapByARate(BattleProperty.Dodge);

/// <summary>Damage that leaps on from a strike on a locked foe is raised.</summary>
public class EquipmentCap13420 : EquipmentCap
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.updateTSDamageRateAction += updateTSDamageRateAction);
    }

    private void updateTSDamageRateAction(TSDamageRateObject obj, UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnLockedFoe)
            obj.rate += cap.actualARate;
    }
}

public sealed class EquipmentCap13220 : EquipmentCap13420;

public sealed class EquipmentCap13320 : EquipmentCap13420;

/// <summary>Critical strikes with a fist weapon do more damage.</summary>
public class EquipmentCap13421 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && hero.hasFist)
            ps.updateCrit(0, cap.actualMul);
    }
}

public sealed class EquipmentCap13221 : EquipmentCap13421;

public sealed class EquipmentCap13321 : EquipmentCap13421;

/// <summary>Strikes on a locked foe do more damage.</summary>
public class EquipmentCap14420 : EquipmentCap
{
    protected virtual float Bonus => cap.actualMul;

    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnLockedFoe)
            ps.extraRate += Bonus;
    }
}

public class EquipmentCap14220 : EquipmentCap14420
{
    protected override float Bonus => FC.GetRandom(cap.config.mul, cap.actualMul1);
}

public sealed class EquipmentCap14320 : EquipmentCap14220;

/// <summary>All strikes do more damage; after a few dodges, the next strike with a fist weapon does still more.</summary>
public class EquipmentCap14421 : EquipmentCapByNormalDamage
{
    private readonly EveryNth dodges = new();
    private bool _needTriggerEffect;

    public override float propertyValue => cap.actualMul;

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) =>
        _needTriggerEffect |= dodges.Reaches(cap.actualCount);

    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (!_needTriggerEffect || !ps.IsNormalAttack || ps.targetUnit == null || !hero.hasFist)
            return;

        _needTriggerEffect = false;
        ps.extraRate += cap.actualMul1;
    }
}

public sealed class EquipmentCap14221 : EquipmentCap14421;

public sealed class EquipmentCap14321 : EquipmentCap14421;
