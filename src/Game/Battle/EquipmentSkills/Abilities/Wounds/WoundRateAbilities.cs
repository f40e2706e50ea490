namespace Game.Battle;

/// <summary>While its condition holds, the hero's damage over time is stronger.</summary>
public abstract class EquipmentAbilityByDotRate(float interval, bool looksAtOnce = false)
    : EquipmentAbilityByCondition(interval, looksAtOnce)
{
    protected override void Apply(bool inForce) => SetShare(BattleProperty.DotDamageRate, inForce ? Config.rate : 0);
}

/// <summary>While enough foes are wounded.</summary>
public sealed class EquipmentAbility301() : EquipmentAbilityByDotRate(1)
{
    protected override bool Holds
    {
        get
        {
            var wounded = 0;
            foreach (var foe in unitMgr.activeEnemies())
                wounded += foe is HealthUnit { isDot: true } ? 1 : 0;
            return wounded >= Config.count;
        }
    }
}

/// <summary>At low health.</summary>
public sealed class EquipmentAbility303() : EquipmentAbilityByDotRate(1)
{
    protected override bool Holds => HealthShare <= Config.healthRate;
}

/// <summary>Always.</summary>
public sealed class EquipmentAbility308() : EquipmentAbilityByDotRate(1)
{
    protected override bool Holds => true;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        isRate = true;
    }
}

/// <summary>Above half health.</summary>
public sealed class EquipmentAbility315() : EquipmentAbilityByDotRate(0.1f, looksAtOnce: true)
{
    protected override bool Holds => HealthShare > 0.5f;
}
