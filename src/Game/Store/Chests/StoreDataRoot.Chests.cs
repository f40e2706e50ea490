namespace Game.Store;

/// <summary>
/// What the store keeps about chests: guarantees, the last draw, the badges, and today's swaps of what was drawn.
/// </summary>
partial class StoreDataRoot
{
    /// <summary>So many times the chest page points at a chest that he could open.</summary>
    public const int maxChestViewCount = 10;

    public const int maxEquipSwapCount = 10;

    private bool keyDot, gemDot;

    /// <summary>A chest badge is about to go on. A listener forbids that by clearing the result.</summary>
    public event Action<BoolParameters>? chestKeyRedPointStatusCanChangeEvent;

    /// <summary>One of the two chest badges has gone on.</summary>
    public event Action? chestKeyRedPointStatusChangeEvent;

    public Dictionary<int, StoreGuaranteeData> guarantees { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreGuaranteeData> guaranteeList { get; private set; } = [];

    /// <summary>What was drawn and is not paid yet.</summary>
    public SimpleRewardListConfig? lastChestReward { get; set; }

    public bool hadCheckChestView { get; private set; }

    public int curChestViewCount { get; private set; }

    public bool showChestKeyRedPoint { get => keyDot; set => SetChestDot(ref keyDot, value); }

    public bool showChestGemRedPoint { get => gemDot; set => SetChestDot(ref gemDot, value); }

    public int currentEquipSwapCount { get; set; }

    public int remainEquipSwapCount => maxEquipSwapCount - currentEquipSwapCount;

    public bool canSwapEquip => remainEquipSwapCount > 0;

    public float equipSwapSuccRate => 0.6f;

    public bool shouldShowChestCostRedPoint(int resourceType) =>
        Resource.isKey(resourceType) ? keyDot : resourceType == Resource.Gem && gemDot;

    /// <summary>The badges were cleared without a word while the chests were seen.</summary>
    public void AnnounceChestBadges() => chestKeyRedPointStatusChangeEvent?.Invoke();

    public void addChestViewCount() => curChestViewCount++;

    public void initChestViewCount(int count) => (curChestViewCount, hadCheckChestView) = (count, true);

    private void SetChestDot(ref bool dot, bool value)
    {
        if (!value || dot)
        {
            dot = value;
            return;
        }

        var question = new BoolParameters { value = true, result = true };
        chestKeyRedPointStatusCanChangeEvent?.Invoke(question);
        dot = question.result;
        if (dot)
            chestKeyRedPointStatusChangeEvent?.Invoke();
    }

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

        lastChestReward = saved.dictionaryValue("lastChest") is { } drawn ? new SimpleRewardListConfig(drawn) : null;
        hadCheckChestView = saved.boolValue("hccv");
        curChestViewCount = saved.intValue("ccvc");
        keyDot = saved.boolValue("sckrp");
        gemDot = saved.boolValue("scgrp");
        currentEquipSwapCount = saved.intValue("cesc");
    }

    private void SaveChests()
    {
        cacheUserDataByDict("guarantee", guarantees);
        cacheData.setDict("lastChest", lastChestReward?.toCacheData());
        cacheData.setBool("hccv", hadCheckChestView);
        cacheData.setInt("ccvc", curChestViewCount);
        cacheData.setBool("sckrp", keyDot);
        cacheData.setBool("scgrp", gemDot);
        cacheData.setInt("cesc", currentEquipSwapCount);
    }
}
