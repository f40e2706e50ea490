namespace Game.Meta;

/// <summary>How levels raise a cap's numbers.</summary>
public sealed class EquipmentCapUpConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types = LevelTable.Bought<EquipmentCapUpValueConfig, EquipmentCapUpValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject o, UnitValueConfig con, int t)
    {
        base.updateDescObj(o, con, t);
        addRateByDescObj(o, con, t, "[skillDamageRate]", "skillDamageRate", null, "{0:0}%");
        addIntByDescObj(o, con, t, "[count]", "count");
        addFloatByDescObj(o, con, t, "[time]", "time");
        addIntByDescObj(o, con, t, "[minCount]", "minCount");
        addIntByDescObj(o, con, t, "[maxCount]", "maxCount");
        addFloatByDescObj(o, con, t, "[mul]", "mul", "{0:N4}");
        addRateByDescObj(o, con, t, "[mul_rate]", "mul", null, "{0:0}%");
        addFloatByDescObj(o, con, t, "[mul1]", "mul1", "{0:N4}");
        addRateByDescObj(o, con, t, "[arate]", "arate", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(o, con, t, "[arate1]", "arate1", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(o, con, t, "[arate2]", "arate2", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(o, con, t, "[probability]", "probability", "{0:N4}", "{0:0}%");
    }
}

public sealed class EquipmentCapUpValueConfig : UnitValueConfig
{
    public static readonly string[] EffectKeys =
        ["rate", "skillDamageRate", "count", "time", "mul", "mul1", "minCount", "maxCount", "arate", "arate1", "arate2", "probability"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentCapUpValueData : UnitValueData;

public sealed class EquipmentCapUpData : LevelData<EquipmentCapUpConfig>;
