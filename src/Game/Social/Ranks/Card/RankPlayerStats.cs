namespace Game.Social;

/// <summary>
/// What a player sends with his score, for the card that the others see: values, equipment and costumes. -1 stands for a missing value.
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

    /// <summary>
    /// The player's own data, which are sent as JSON with each score. A stage may replace the hero's values by those at its start.
    /// </summary>
    public static Dictionary<string, object?> Of(EducationData hub)
    {
        var (hero, suit) = (hub.mainNode?.battleObject?.hero, hub.heroData?.suitData);
        var (attack, health, dodge) = hero?.CardValues ?? default;
        var worn = suit?.equipments.Values.ToList() ?? [];
        var stats = new Dictionary<string, object?>
        {
            ["atk"] = attack,
            ["hp"] = health,
            ["dg"] = dodge,
            ["equip"] = worn.ConvertAll(static object? (piece) => piece.toCacheData()),
            ["equipId"] = worn.ConvertAll(static object? (piece) => piece.config.id),
            ["trAtk"] = hub.trainingDataRoot.attackData.level,
            ["trHp"] = hub.trainingDataRoot.healthData.level,
        };
        if (suit?.weapon?.weapon is { } practice)
            (stats["wpLv"], stats["wpAtk"]) = (practice.level, practice.getExtraAttack());
        AddBooks(stats, hub);
        AddMinds(stats, hub);
        AddVanities(stats, hub, suit?.weapon?.config.weaponType);
        stats["tm"] = NTPManager.Instance.time;
        return stats;
    }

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

    private static void AddBooks(Dictionary<string, object?> stats, EducationData hub)
    {
        var page = hub.mainNode?.uiNode?.talentNode?.bookNode;
        page?.reloadBookAddition(null);
        page?.reloadAdditionDesc();
        stats["stCt"] = hub.sectDataRoot.dataList.Sum(static sect => sect.book.bookList.Count(static book => !book.IsLocked));
        (stats["stAtk"], stats["stHp"]) = (page?.additionAttack ?? 0, page?.additionHealth ?? 0);
    }

    private static void AddMinds(Dictionary<string, object?> stats, EducationData hub)
    {
        var minds = hub.mindDataRoot.dataList.FindAll(static mind => mind.IsLearned);
        stats["mdCt"] = minds.Count;
        stats["mdLv"] = minds.Select(static mind => mind.pool.id).DefaultIfEmpty().Max();
        stats["mdAtk"] = minds.Sum(static mind => mind.attackRate);
        stats["mdHp"] = minds.Sum(static mind => mind.healthRate);
    }

    private static void AddVanities(Dictionary<string, object?> stats, EducationData hub, int? weaponType)
    {
        var owned = (hub.vanityDataRoot?.dataList ?? []).FindAll(costume =>
            weaponType != null && costume.alreadyOwned
                && (costume.config.weaponType == weaponType || costume.config.FitsAllWeapons));
        var skins = owned.Count(static costume => costume.config.weaponType == WeaponCategory.Skin);
        var bonuses = owned.SelectMany(static costume => costume.config.Bonuses)
            .ToLookup(static it => it.Property, static it => it.Value);
        (stats["vtCt"], stats["skCt"]) = (owned.Count - skins, skins);
        stats["vt"] = owned.Where(static costume => costume.equiped).Select(static object? (costume) => costume.id).ToList();
        (stats["vtAtk"], stats["vtHp"]) = (bonuses[BattleProperty.Attack].Sum(), bonuses[BattleProperty.Health].Sum());
    }
}
