namespace Game.Meta;

/// <summary>All costumes, and which of the worn ones are visible.</summary>
public sealed partial class VanityDataRoot : SimpleDataRoot<VanityConfig, VanityData, VanityConfigRoot>
{
    /// <summary>Pairs of slots of which only one is visible.</summary>
    public static readonly int[][] MutexSkinSlot =
    [
        [EquipmentSlot.Weapon, EquipmentSlot.VanityWeapon2], [EquipmentSlot.Helmet, EquipmentSlot.VanityHelmet2],
        [EquipmentSlot.Armor, EquipmentSlot.VanityArmor2], [EquipmentSlot.Boot, EquipmentSlot.VanityBoot2],
        [EquipmentSlot.Wrist, EquipmentSlot.VanityWrist2],
    ];

    private bool _showHalfCostRedPoint;

    /// <summary>Raised before the red point appears; a listener prevents it by setting <c>result</c> to false.</summary>
    public event Action<BoolParameters>? halfCostRedPointStatusCanChangeEvent;

    public event Action? halfCostRedPointStatusChangeEvent;

    /// <summary>The costumes by weapon type, then by slot.</summary>
    public Dictionary<int, Dictionary<int, List<VanityData>>> classfiedDatas { get; private set; } = [];

    public int maxEquipSortingOrder { get; set; }

    /// <summary>Whether there is an unseen lower price that the player can pay. Raises an event only when it appears.</summary>
    public bool showHalfCostRedPoint
    {
        get => _showHalfCostRedPoint;
        set => Watched.SetBadge(ref _showHalfCostRedPoint, value, halfCostRedPointStatusCanChangeEvent, halfCostRedPointStatusChangeEvent);
    }

    /// <summary>The ids of the costumes whose lower price the player has seen.</summary>
    public List<int> readHalfCostVanityIds { get; private set; } = [];

    [Saved("hihcpr")] public bool hadInitHalfCostRedPointRead { get; private set; }

    public void AnnounceHalfCostRedPoint() => halfCostRedPointStatusChangeEvent?.Invoke();

    public void markHalfCostRedPointReadInitialized() => hadInitHalfCostRedPointRead = true;

    public void addReadHalfCostVanityId(int vanityId)
    {
        if (!readHalfCostVanityIds.Contains(vanityId))
            readHalfCostVanityIds.Add(vanityId);
    }

    public bool alreadyOwned(int id) => getData(id)?.alreadyOwned == true;

    /// <summary>The costumes on display in this channel.</summary>
    public List<VanityData> getVanityDataByCh(string channel) =>
        dataList.FindAll(costume => costume.config.display && costume.config.channel == channel);

    public bool isVanityNeedShow(VanityData vanityData, int weaponCategory) =>
        vanityData is { equiped: true, hide: false }
            && (vanityData.config.FitsAllWeapons || vanityData.config.weaponType == weaponCategory);

    /// <summary>All worn costumes that would be visible in the same place, including this one.</summary>
    public List<VanityData> getMutexVanityDataList(VanityData vanityData, int weaponCategory)
    {
        var places = Array.Find(MutexSkinSlot, pair => pair.Contains(vanityData.slotId)) ?? [];
        return [.. dataList.Where(rival => places.Contains(rival.slotId)).Union([vanityData])
            .Where(rival => isVanityNeedShow(rival, weaponCategory))];
    }

    /// <summary>The visible one of them: the one that was put on last.</summary>
    public VanityData? getMutexVanityData(VanityData vanityData, int weaponCategory) =>
        getMutexVanityDataList(vanityData, weaponCategory).MaxBy(static rival => rival.equipSortingOrder);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["rhcvi"] = readHalfCostVanityIds.ConvertAll(static object? (id) => id);
        cacheData.setBool("shcrp", showHalfCostRedPoint);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        readHalfCostVanityIds = saved.intListValue("rhcvi");
        _showHalfCostRedPoint = saved.boolValue("shcrp");
    }

    protected override void updateValue()
    {
        base.updateValue();
        classfiedDatas = dataList.GroupBy(static costume => costume.config.weaponType).ToDictionary(
            static kind => kind.Key,
            static kind => kind.GroupBy(static costume => costume.slotId)
                .ToDictionary(static slot => slot.Key, static slot => slot.ToList()));
        maxEquipSortingOrder = 0;
        foreach (var costume in dataList.OrderBy(static costume => costume.equipSortingOrder))
        {
            costume.dataRoot = this;
            costume.equipSortingOrder = ++maxEquipSortingOrder;
        }
    }
}
