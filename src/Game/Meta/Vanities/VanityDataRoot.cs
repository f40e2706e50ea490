namespace Game.Meta;

/// <summary>All costumes, and which of those that the player wears are seen.</summary>
// TODO: costume shop - the mark for a lower price that he has not seen
public sealed class VanityDataRoot : SimpleDataRoot<VanityConfig, VanityData, VanityConfigRoot>
{
    /// <summary>Of two such places only one is seen.</summary>
    public static readonly int[][] MutexSkinSlot =
    [
        [EquipmentSlot.Weapon, EquipmentSlot.VanityWeapon2], [EquipmentSlot.Helmet, EquipmentSlot.VanityHelmet2],
        [EquipmentSlot.Armor, EquipmentSlot.VanityArmor2], [EquipmentSlot.Boot, EquipmentSlot.VanityBoot2],
        [EquipmentSlot.Wrist, EquipmentSlot.VanityWrist2],
    ];

    public int maxEquipSortingOrder { get; set; }

    public bool showHalfCostRedPoint { get; private set; }

    /// <summary>Costumes whose lower price he has seen.</summary>
    public List<int> readHalfCostVanityIds { get; private set; } = [];

    public bool hadInitHalfCostRedPointRead { get; private set; }

    public bool alreadyOwned(int id) => getData(id)?.alreadyOwned == true;

    /// <summary>What is on show there.</summary>
    public List<VanityData> getVanityDataByCh(string channel) =>
        dataList.FindAll(costume => costume.config.display && costume.config.channel == channel);

    public bool isVanityNeedShow(VanityData vanityData, int weaponCategory) =>
        vanityData is { equiped: true, hide: false } && (vanityData.config.FitsAllWeapons || vanityData.config.weaponType == weaponCategory);

    /// <summary>All that would be seen in its place, itself included.</summary>
    public List<VanityData> getMutexVanityDataList(VanityData vanityData, int weaponCategory)
    {
        var places = Array.Find(MutexSkinSlot, pair => pair.Contains(vanityData.slotId)) ?? [];
        return dataList.FindAll(rival => (rival == vanityData || places.Contains(rival.slotId)) && isVanityNeedShow(rival, weaponCategory));
    }

    /// <summary>The one of these that was put on last.</summary>
    public VanityData? getMutexVanityData(VanityData vanityData, int weaponCategory) =>
        getMutexVanityDataList(vanityData, weaponCategory).MaxBy(static rival => rival.equipSortingOrder);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["rhcvi"] = readHalfCostVanityIds.ConvertAll(static object? (id) => id);
        cacheData.setBool("shcrp", showHalfCostRedPoint);
        cacheData.setBool("hihcpr", hadInitHalfCostRedPointRead);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig() => reloadDataByData(null);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        readHalfCostVanityIds = parameters.intListValue("rhcvi");
        showHalfCostRedPoint = parameters.boolValue("shcrp");
        hadInitHalfCostRedPointRead = parameters.boolValue("hihcpr");
    }

    protected override void updateValue()
    {
        base.updateValue();
        maxEquipSortingOrder = 0;
        foreach (var costume in dataList.OrderBy(static costume => costume.equipSortingOrder))
        {
            costume.dataRoot = this;
            costume.equipSortingOrder = ++maxEquipSortingOrder;
        }
    }
}
