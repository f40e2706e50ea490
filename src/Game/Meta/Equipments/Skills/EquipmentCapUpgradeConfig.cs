/*
 * Defines the table for stars, whose single effect, rate, serves EquipmentCapInstance as a factor:
 * 1.5 turns 0.2 into 0.3, where the table for the cap's own level adds instead.
 */
namespace Game.Meta;

/// <summary>How the stars of a piece multiply the rate of its cap.</summary>
public sealed class EquipmentCapUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types =
        LevelTable.ByStars<EquipmentCapUpgradeValueConfig, EquipmentCapUpgradeValueData>();

    public override UnitValueType[] types => Types;
}

public sealed class EquipmentCapUpgradeValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys = ["rate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentCapUpgradeValueData : UnitValueData;

public sealed class EquipmentCapUpgradeData : LevelData<EquipmentCapUpgradeConfig>
{
    /// <summary>
    /// Stars are the levels of this table, so the call goes to upgradeLevel with its arguments
    /// unchanged.
    /// </summary>
    public void upgradeQuality(int lv = 1, bool replace = false) => upgradeLevel(lv, replace);
}
