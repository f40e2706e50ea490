/*
 * Ties the level table for a weapon's damage over time to one effect, damageRate, which
 * EquipmentDotInstance reads through DotUpgradeData to scale the configured rate.
 */
namespace Game.Meta;

/// <summary>How levels raise a weapon's damage over time, as a share of it.</summary>
public sealed class DotUpgradeConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types = LevelTable.Bought<DotUpgradeValueConfig, DotUpgradeValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject sentence, UnitValueConfig value, int level)
    {
        base.updateDescObj(sentence, value, level);
        addRateByDescObj(sentence, value, level, "[damageRate]", "damageRate", "{0:N4}", "{0:0}%");
    }
}

public sealed class DotUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// The key must match the one EquipmentDotInstance passes to Now. At 0.2, a configured rate of
    /// 0.5 becomes 0.5 * 1.2 = 0.6.
    /// </summary>
    public static readonly string[] EffectKeys = ["damageRate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class DotUpgradeValueData : UnitValueData;

public sealed class DotUpgradeData : LevelData<DotUpgradeConfig>;
