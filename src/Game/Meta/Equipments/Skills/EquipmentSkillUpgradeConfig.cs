/*
 * Defines the effects that a weapon skill's levels can raise, the sentence that describes a level,
 * and the data through which a skill reads its present shares.
 */
namespace Game.Meta;

/// <summary>How levels raise the numbers of a weapon's skill, as shares of them.</summary>
public sealed class EquipmentSkillUpgradeConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types =
        LevelTable.Bought<EquipmentSkillUpgradeValueConfig, EquipmentSkillUpgradeValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject sentence, UnitValueConfig value, int level)
    {
        addRateByDescObj(sentence, value, level, "[attackRate]", "attackRate", null, "{0:0}%");
        addRateByDescObj(sentence, value, level, "[attackRate1]", "attackRate1", null, "{0:0}%");
        addRateByDescObj(sentence, value, level, "[dotRate]", "dotRate", null, "{0:0}%");
        // One effect, "mul", feeds two placeholders: [mul] as a plain number and [mul_rate] as a
        // percentage.
        addFloatByDescObj(sentence, value, level, "[mul]", "mul");
        addRateByDescObj(sentence, value, level, "[mul_rate]", "mul", null, "{0:0}%");
        sentence.Whole("[level]", () => level);
    }
}

public sealed class EquipmentSkillUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// Effects are looked up by these strings, here and in EquipmentSkillInstance.finalMul, so a
    /// renamed key must change in those places too.
    /// </summary>
    public static readonly string[] EffectKeys = ["attackRate", "attackRate1", "dotRate", "mul"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentSkillUpgradeValueData : UnitValueData;

public sealed class EquipmentSkillUpgradeData : LevelData<EquipmentSkillUpgradeConfig>
{
    /// <summary>
    /// A share on top of 1: 0.25 multiplies the skill's damage by 1.25.
    /// </summary>
    public float attackRate => Now("attackRate");

    public float attackRate1 => Now("attackRate1");
}
