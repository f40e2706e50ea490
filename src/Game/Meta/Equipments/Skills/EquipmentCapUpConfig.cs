/*
 * Defines the table for a cap's own level: its effect keys and how a level's amounts fill the
 * placeholders of its text. EquipmentCapInstance reads the same keys through upData and adds the
 * amounts to the configured numbers, whereas an ability's table holds shares. The static Types
 * array is shared by all tables of this class.
 */
namespace Game.Meta;

/// <summary>How levels raise a cap's numbers.</summary>
public sealed class EquipmentCapUpConfig : UnitConfigWithDesc
{
    public static readonly UnitValueType[] Types = LevelTable.Bought<EquipmentCapUpValueConfig, EquipmentCapUpValueData>();

    public override UnitValueType[] types => Types;

    protected override void updateDescObj(DescObject sentence, UnitValueConfig value, int level)
    {
        base.updateDescObj(sentence, value, level);
        addRateByDescObj(sentence, value, level, "[skillDamageRate]", "skillDamageRate", null, "{0:0}%");
        addIntByDescObj(sentence, value, level, "[count]", "count");
        addFloatByDescObj(sentence, value, level, "[time]", "time");
        addIntByDescObj(sentence, value, level, "[minCount]", "minCount");
        addIntByDescObj(sentence, value, level, "[maxCount]", "maxCount");
        addFloatByDescObj(sentence, value, level, "[mul]", "mul", "{0:N4}");
        // Shows the same mul effect as [mul], but as a percentage, so a text can use whichever
        // form suits the cap.
        addRateByDescObj(sentence, value, level, "[mul_rate]", "mul", null, "{0:0}%");
        addFloatByDescObj(sentence, value, level, "[mul1]", "mul1", "{0:N4}");
        addRateByDescObj(sentence, value, level, "[arate]", "arate", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(sentence, value, level, "[arate1]", "arate1", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(sentence, value, level, "[arate2]", "arate2", "{0:N4}", DescGaps.FinePercent);
        addRateByDescObj(sentence, value, level, "[probability]", "probability", "{0:N4}", "{0:0}%");
    }
}

public sealed class EquipmentCapUpValueConfig : UnitValueConfig
{
    /// <summary>
    /// EquipmentCapInstance looks these names up in upData, so a renamed key must change there too.
    /// The rate effect feeds Raised and Best.
    /// </summary>
    public static readonly string[] EffectKeys =
        ["rate", "skillDamageRate", "count", "time", "mul", "mul1", "minCount", "maxCount", "arate", "arate1", "arate2", "probability"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class EquipmentCapUpValueData : UnitValueData;

public sealed class EquipmentCapUpData : LevelData<EquipmentCapUpConfig>;
