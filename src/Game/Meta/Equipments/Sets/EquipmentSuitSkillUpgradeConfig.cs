/*
 * Defines the level table of a set's bonus: which numbers a level can raise, and the types that
 * hold them as config and as data. EquipmentSuitSkillInstance reads the values back by key through
 * EquipmentSuitSkillUpgradeData.
 */
namespace Game.Meta;

/// <summary>How further pieces of a set raise its bonus.</summary>
public sealed class EquipmentSuitSkillUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types =
        LevelTable.Bought<EquipmentSuitSkillUpgradeValueConfig, EquipmentSuitSkillUpgradeValueData>(UnitCalculate.EffectAddMultiply);

    public override UnitValueType[] types => Types;
}

public sealed class EquipmentSuitSkillUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// EquipmentSuitSkillInstance asks for these names as string literals, so a key renamed here
    /// must be renamed there too.
    /// </summary>
    public static readonly string[] EffectKeys = ["attackRate", "healthRate", "rate", "mul", "count"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentSuitSkillUpgradeValueData : UnitValueData;

public sealed class EquipmentSuitSkillUpgradeData : LevelData<EquipmentSuitSkillUpgradeConfig>;
