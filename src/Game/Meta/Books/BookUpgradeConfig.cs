namespace Game.Meta;

/// <summary>The numbers of a book that grow with its level, and the cost of each level.</summary>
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
