namespace Game.Social;

/// <summary>
/// The data that another player sent with his score: values, equipment and costumes. -1 stands for a missing value.
/// </summary>
public sealed class RankPlayerStats
{
    private RankPlayerStats(Dictionary<string, object?> sent, EducationData hub)
    {
        hadExtraDesc = sent.Count > 0;
        (attack, health, dodge) = (Number("atk"), Number("hp"), Number("dg"));
        (trainingAttackLevel, trainingHealthLevel) = (Whole("trAtk"), Whole("trHp"));
        (weaponLevel, weaponAttack) = (Whole("wpLv"), Number("wpAtk"));
        (sectBookCount, sectBookAttack, sectBookHealth) = (Whole("stCt"), Number("stAtk"), Number("stHp"));
        (mindCount, maxMindLevel, mindAttackRate, mindHealthRate) =
            (Whole("mdCt"), Whole("mdLv"), Number("mdAtk"), Number("mdHp"));
        (vanityCount, skinCount) = (Whole("vtCt"), sent.intValue("skCt"));
        (vanityAttack, vanityHealth) = (sent.doubleValue("vtAtk"), sent.doubleValue("vtHp"));

        foreach (var (saved, id) in sent.dictListValue("equip").Zip(sent.intListValue("equipId")))
        {
            if (hub.equipmentDataRoot.getData(id) is not { } kind)
                continue;

            var piece = new EquipmentInstance();
            piece.reloadByData(saved, kind.config);
            piece.equipmentData = kind;
            equipmentList.Add(piece);
        }

        foreach (var id in sent.intListValue("vt"))
        {
            if (hub.vanityDataRoot?.config.getConfig(id) is not { } config)
                continue;

            var costume = new VanityData { dataRoot = hub.vanityDataRoot };
            costume.reloadByConfig(config);
            (costume.equiped, costume.equipSortingOrder) = (true, id);
            vanlityList.Add(costume);
        }

        double Number(string key) => sent.doubleValue(key, -1);
        int Whole(string key) => sent.intValue(key, -1);
    }

    /// <summary>Whether he sent any data.</summary>
    public bool hadExtraDesc { get; }

    public double attack { get; }
    public double health { get; }
    public double dodge { get; }

    public int trainingAttackLevel { get; }
    public int trainingHealthLevel { get; }

    public int weaponLevel { get; }
    public double weaponAttack { get; }

    public int sectBookCount { get; }
    public double sectBookAttack { get; }
    public double sectBookHealth { get; }

    public int mindCount { get; }
    public int maxMindLevel { get; }
    public double mindAttackRate { get; }
    public double mindHealthRate { get; }

    public int vanityCount { get; }
    public int skinCount { get; }
    public double vanityAttack { get; }
    public double vanityHealth { get; }

    /// <summary>Copies that belong to no player.</summary>
    public List<EquipmentInstance> equipmentList { get; } = [];

    public List<VanityData> vanlityList { get; } = [];

    public EquipmentInstance? weaponData => equipmentList.FindLast(static piece => piece.config.isWeapon);

    /// <summary>The text comes from another game, so an unreadable one counts as missing.</summary>
    public static RankPlayerStats loadFormParam(string? paramStr, EducationData hub)
    {
        try
        {
            return new RankPlayerStats(
                (string.IsNullOrEmpty(paramStr) ? null : JsonParse.DeserializeObject(paramStr)) ?? [], hub);
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Warning($"a player's card can't be read: {error.Message}");
            return new RankPlayerStats([], hub);
        }
    }
}
