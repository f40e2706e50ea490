/*
 * Defines how the level values of techs are stored and which types of values they can have. The
 * config and the run's data share one array of types, so both cover the same values.
 */
namespace Game.Meta;

/// <summary>The values of a tech by level, and the cost of each level.</summary>
public sealed class TechUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types = GrowthUpgrade.TypesOf<TechUpgradeValueConfig, TechUpgradeValueData>();

    public override UnitValueType[] types => Types;
}

public sealed class TechUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// The same keys as for books, since techs can add their values to those of a book.
    /// </summary>
    public static readonly string[] EffectKeys = BookUpgradeValueConfig.EffectKeys;

    public override string[] effectKeys => EffectKeys;
}

public sealed class TechUpgradeValueData : UnitValueData;

public sealed class TechUpgradeData : GrowthUpgradeData<TechUpgradeConfig>
{
    public override UnitValueType[] types => TechUpgradeConfig.Types;
}
