namespace Game.Meta;

/// <summary>The values of an ability by level, and the cost of each level.</summary>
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

/// <summary>The player's level of an ability.</summary>
public sealed class AbilityUpgradeData : UnitData<AbilityUpgradeConfig>
{
    /// <summary>Raised with the number of levels gained.</summary>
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

    /// <summary>The price of the next level.</summary>
    public double cost => effectData!.cost;

    public void upgradeLevel(int lv = 1) => effectData!.upgradeLevel(lv);
}
