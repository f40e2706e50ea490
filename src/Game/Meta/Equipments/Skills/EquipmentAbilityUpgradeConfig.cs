namespace Game.Meta;

/// <summary>How levels raise an ability's numbers, as shares of them.</summary>
public sealed class EquipmentAbilityUpgradeConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types =
        LevelTable.Bought<EquipmentAbilityUpgradeValueConfig, EquipmentAbilityUpgradeValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject o, UnitValueConfig con, int t)
    {
        base.updateDescObj(o, con, t);
        addRateByDescObj(o, con, t, "[attackRate]", "attackRate", null, "{0:0}%");
        addFloatByDescObj(o, con, t, "[mul]", "mul");
        addFloatByDescObj(o, con, t, "[time]", "time");
    }
}

public sealed class EquipmentAbilityUpgradeValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys = ["attackRate", "mul", "mul1", "rate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentAbilityUpgradeValueData : UnitValueData;

public sealed class EquipmentAbilityUpgradeData : LevelData<EquipmentAbilityUpgradeConfig>;
