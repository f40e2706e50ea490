/*
 * Defines the level table of an ability, whose effects EquipmentAbilityInstance looks up by key
 * and applies as a factor of 1 plus the share.
 */
namespace Game.Meta;

/// <summary>How levels raise an ability's numbers, as shares of them.</summary>
public sealed class EquipmentAbilityUpgradeConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types =
        LevelTable.Bought<EquipmentAbilityUpgradeValueConfig, EquipmentAbilityUpgradeValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject sentence, UnitValueConfig value, int level)
    {
        base.updateDescObj(sentence, value, level);
        addRateByDescObj(sentence, value, level, "[attackRate]", "attackRate", null, "{0:0}%");
        addFloatByDescObj(sentence, value, level, "[mul]", "mul");
        addFloatByDescObj(sentence, value, level, "[time]", "time");
    }
}

public sealed class EquipmentAbilityUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// EquipmentAbilityInstance asks for attackRate, mul and mul1 by these names, so renaming one
    /// means changing both places.
    /// </summary>
    public static readonly string[] EffectKeys = ["attackRate", "mul", "mul1", "rate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentAbilityUpgradeValueData : UnitValueData;

public sealed class EquipmentAbilityUpgradeData : LevelData<EquipmentAbilityUpgradeConfig>;
