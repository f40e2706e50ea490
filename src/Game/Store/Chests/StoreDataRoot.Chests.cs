namespace Game.Store;

/// <summary>
/// The store's data about chests: guarantees, the badges, and today's replacements of pieces.
/// </summary>
partial class StoreDataRoot
{
    /// <summary>How often the chest page points at a chest that the player can open.</summary>
    public const int maxChestViewCount = 10;

    public const int maxEquipSwapCount = 10;

    private bool keyDot, gemDot;

    /// <summary>Raised before a chest badge is lit. A listener may prevent that.</summary>
    public event Action<BoolParameters>? chestKeyRedPointStatusCanChangeEvent;

    /// <summary>Raised when one of the two chest badges was lit.</summary>
    public event Action? chestKeyRedPointStatusChangeEvent;

    public Dictionary<int, StoreGuaranteeData> guarantees { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreGuaranteeData> guaranteeList { get; private set; } = [];

    [Saved("hccv")] public bool hadCheckChestView { get; private set; }

    [Saved("ccvc")] public int curChestViewCount { get; private set; }

    public bool showChestKeyRedPoint { get => keyDot; set => SetChestDot(ref keyDot, value); }

    public bool showChestGemRedPoint { get => gemDot; set => SetChestDot(ref gemDot, value); }

    [Saved("cesc")] public int currentEquipSwapCount { get; set; }

    public int remainEquipSwapCount => maxEquipSwapCount - currentEquipSwapCount;

    public bool canSwapEquip => remainEquipSwapCount > 0;

    public float equipSwapSuccRate => 0.6f;

    public bool shouldShowChestCostRedPoint(int resourceType) =>
        Resource.isKey(resourceType) ? keyDot : resourceType == Resource.Gem && gemDot;

    /// <summary>Raises the event for badges that were cleared silently while the chests were visible.</summary>
    public void AnnounceChestBadges() => chestKeyRedPointStatusChangeEvent?.Invoke();

    public void addChestViewCount() => curChestViewCount++;

    public void initChestViewCount(int count) => (curChestViewCount, hadCheckChestView) = (count, true);

    private void SetChestDot(ref bool dot, bool value) =>
        Watched.SetBadge(ref dot, value, chestKeyRedPointStatusCanChangeEvent, chestKeyRedPointStatusChangeEvent);

    private void LoadChests(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "guarantee", guarantees = [], config.guarantee);
        guaranteeList = ById(guarantees);
        foreach (var guarantee in guaranteeList)
        {
            guarantee.itemList.AddRange(guarantee.config.itemList.Select(item => datas[item.id]));
            guarantee.itemList.ForEach(item => item.guaranteeData = guarantee);
        }

        foreach (var item in datas.Values)
        {
            item.otherItemData = getData(item.config.otherItemId);
            item.otherItemData?.originItemData = item;
        }

        keyDot = saved.boolValue("sckrp");
        gemDot = saved.boolValue("scgrp");
    }

    private void SaveChests()
    {
        cacheData.setBool("sckrp", keyDot);
        cacheData.setBool("scgrp", gemDot);
    }
}
