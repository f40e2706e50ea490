namespace Game.Meta;

/// <summary>How levels raise the numbers of a weapon's skill, as shares of them.</summary>
public sealed class EquipmentSkillUpgradeConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types =
        LevelTable.Bought<EquipmentSkillUpgradeValueConfig, EquipmentSkillUpgradeValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject o, UnitValueConfig con, int t)
    {
        addRateByDescObj(o, con, t, "[attackRate]", "attackRate", null, "{0:0}%");
        addRateByDescObj(o, con, t, "[attackRate1]", "attackRate1", null, "{0:0}%");
        addRateByDescObj(o, con, t, "[dotRate]", "dotRate", null, "{0:0}%");
        addFloatByDescObj(o, con, t, "[mul]", "mul");
        addRateByDescObj(o, con, t, "[mul_rate]", "mul", null, "{0:0}%");
        o.Whole("[level]", () => t);
    }
}

public sealed class EquipmentSkillUpgradeValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys = ["attackRate", "attackRate1", "dotRate", "mul"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentSkillUpgradeValueData : UnitValueData;

public sealed class EquipmentSkillUpgradeData : LevelData<EquipmentSkillUpgradeConfig>
{
    public float attackRate => Now("attackRate");

    public float attackRate1 => Now("attackRate1");
}
