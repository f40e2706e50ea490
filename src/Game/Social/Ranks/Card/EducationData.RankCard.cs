using Messages;

namespace Game.State;

/// <summary>The data that are sent with each score, for the card that other players see.</summary>
partial class EducationData
{
    private Dictionary<int, EquipmentInstance> WornBySlot => heroData?.suitData?.equipments ?? [];

    public List<RankEquipmentQuery> getRankEquipmentQueries() =>
    [
        .. WornBySlot.Select(static slot => new RankEquipmentQuery
        {
            Id = slot.Value.config.id, Type = slot.Key, Level = slot.Value.level, Quality = slot.Value.quality,
        }),
    ];

    /// <summary>
    /// Sent as JSON and read by <see cref="RankPlayerStats"/>. A stage may replace the hero's values by those at its start.
    /// </summary>
    public Dictionary<string, object?> getRankPlayerStatMessage()
    {
        var hero = mainNode?.battleObject?.hero;
        var stats = new Dictionary<string, object?>
        {
            ["atk"] = hero?.ins.attack ?? 0,
            ["hp"] = hero?.ins.maxHealth ?? 0,
            ["dg"] = hero?.getProperty(BattleProperty.Dodge) ?? 0,
            ["equip"] = WornBySlot.Values.Select(static object? (piece) => piece.toCacheData()).ToList(),
            ["equipId"] = WornBySlot.Values.Select(static object? (piece) => piece.config.id).ToList(),
            ["trAtk"] = trainingDataRoot.attackData.level,
            ["trHp"] = trainingDataRoot.healthData.level,
        };
        var weapon = heroData?.suitData?.weapon;
        if (weapon?.weapon is { } practice)
            (stats["wpLv"], stats["wpAtk"]) = (practice.level, practice.getExtraAttack());
        AddBookStats(stats);
        AddMindStats(stats);
        AddVanityStats(stats, weapon?.config.weaponType);
        stats["tm"] = NTPManager.Instance.time;
        return stats;
    }

    private void AddBookStats(Dictionary<string, object?> stats)
    {
        var page = mainNode?.uiNode?.talentNode?.bookNode;
        page?.reloadBookAddition(null);
        page?.reloadAdditionDesc();
        stats["stCt"] = sectDataRoot.dataList.Sum(static sect => sect.book.bookList.Count(static book => !book.IsLocked));
        (stats["stAtk"], stats["stHp"]) = (page?.additionAttack ?? 0, page?.additionHealth ?? 0);
    }

    private void AddMindStats(Dictionary<string, object?> stats)
    {
        var minds = mindDataRoot.dataList.FindAll(static mind => mind.IsLearned);
        stats["mdCt"] = minds.Count;
        stats["mdLv"] = minds.Select(static mind => mind.pool.id).DefaultIfEmpty().Max();
        stats["mdAtk"] = minds.Sum(static mind => mind.attackRate);
        stats["mdHp"] = minds.Sum(static mind => mind.healthRate);
    }

    private void AddVanityStats(Dictionary<string, object?> stats, int? weaponType)
    {
        var owned = (vanityDataRoot?.dataList ?? []).FindAll(costume =>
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
