namespace Game.Battle;

/// <summary>While a condition holds, the hero's damage over time is raised.</summary>
public abstract class EquipmentAbilityByDotRate(float interval, bool looksAtOnce = false)
    : EquipmentAbilityByCondition(interval, looksAtOnce)
{
    protected override void Apply(bool inForce) => SetShare(BattleProperty.DotDamageRate, inForce ? Config.rate : 0);
}

/// <summary>More damage over time while enough foes have wounds.</summary>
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

/// <summary>More damage over time at low health.</summary>
public sealed class EquipmentAbility303() : EquipmentAbilityByDotRate(1)
{
    protected override bool Holds => HealthShare <= Config.healthRate;
}

/// <summary>More damage over time at all times.</summary>
public sealed class EquipmentAbility308() : EquipmentAbilityByDotRate(1)
{
    protected override bool Holds => true;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        isRate = true;
    }
}

/// <summary>More damage over time above half health.</summary>
public sealed class EquipmentAbility315() : EquipmentAbilityByDotRate(0.1f, looksAtOnce: true)
{
    protected override bool Holds => HealthShare > 0.5f;
}
