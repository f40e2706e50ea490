namespace Game.Meta;

/// <summary>The levels of an ability: each adds to its numbers and to the price of the next one.</summary>
public sealed class AbilityUpgradeConfig : UnitConfig
{
    internal static readonly UnitValueType[] Types =
    [
        new(
            UnitValueType.Effect,
            UnitCalculate.EffectAddMultiply,
            UnitCalculate.EffectAddMultiply,
            nameof(AbilityUpgradeValueConfig),
            nameof(AbilityUpgradeValueData)),
    ];

    public override UnitValueType[] types => Types;
}

public sealed class AbilityUpgradeValueConfig : UnitValueConfig
{
    private static readonly string[] Keys =
    [
        UnitValueType.Value, UnitValueType.Count, UnitValueType.Probability, UnitValueType.Rate, UnitValueType.Time, UnitValueType.Mul,
        UnitValueType.AttackRate,
    ];

    public override string[] effectKeys => Keys;
}

public sealed class AbilityUpgradeValueData : UnitValueData;

/// <summary>How far the player has raised an ability.</summary>
public sealed class AbilityUpgradeData : UnitData<AbilityUpgradeConfig>
{
    /// <summary>Gets the number of levels gained.</summary>
    public event Action<int>? upgradeEvent
    {
        add => effectData!.upgradeEvent += value;
        remove => effectData!.upgradeEvent -= value;
    }

    public override UnitValueType[] types => AbilityUpgradeConfig.Types;

    public UnitValueConfig effectConfig => effectData!.config;

    public int level => effectData!.level;

    public int maxLevel => effectConfig.maxLevel;

    public bool isMaxLevel => level >= maxLevel;

    /// <summary>Of the next level.</summary>
    public double cost => effectData!.cost;

    public void upgradeLevel(int lv = 1) => effectData!.upgradeLevel(lv);
}
