namespace Game.Meta;

/// <summary>The values of a book by level, and the cost of each level.</summary>
public sealed class BookUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types = GrowthUpgrade.TypesOf<BookUpgradeValueConfig, BookUpgradeValueData>();

    public override UnitValueType[] types => Types;
}

public sealed class BookUpgradeValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys = ["value", "count", "probability", "rate", "time", "mul", "attackRate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class BookUpgradeValueData : UnitValueData;

public sealed class BookUpgradeData : GrowthUpgradeData<BookUpgradeConfig>
{
    public override UnitValueType[] types => BookUpgradeConfig.Types;
}
