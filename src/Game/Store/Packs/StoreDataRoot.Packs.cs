namespace Game.Store;

/// <summary>Items, shelves and tabs that code uses by id, and the month's count of gem gifts.</summary>
partial class StoreDataRoot
{
    /// <summary>The items that the main screen offers by itself.</summary>
    public List<StoreItemData> educationPackDataList { get; private set; } = [];

    // The packs of two live events.
    public List<StoreItemData> zqhdPackDataList => Items(1500, 1501, 1502, 1503, 1504, 1505);
    public List<StoreItemData> cxhdChestPackDataList => Items(2106, 2107, 2108);

    /// <summary>Empty: no item is a gem gift at present.</summary>
    public List<StoreItemData> gemGiftDataList { get; } = [];

    // Each exists in the game's own content; only tests with tables of their own lack them.
    public StoreItemData? monthPack2 => getData(1131);
    public StoreItemData? battleAdsPack => getData(1102);
    public StoreItemData? speedUpPack => getData(1103);
    public StoreItemData? lwstPack => getData(1104);
    public StoreItemData? xinfa1Pack => getData(1401);
    public StoreDashuModuleData? MerchantShelf => modules.GetValueOrDefault(20) as StoreDashuModuleData;
    public StoreModuleData? themePackModule => modules.GetValueOrDefault(34);
    public StoreTabData? resourceGemTabList => tabs.GetValueOrDefault(100);
    public StoreTabData? limitTabList => tabs.GetValueOrDefault(101);

    public Dictionary<int, StoreGemGiftStageRewardData> gemGiftStageRewards { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreGemGiftStageRewardData> gemGiftStageRewardList { get; private set; } = [];

    /// <summary>Number of days of this month on which he has bought the gift.</summary>
    [Saved("ggbc")] public int gemGiftBuyCount { get; private set; }

    /// <summary>Whether today is already counted.</summary>
    [Saved("cdgg")] public bool currDayGemGiftBuyStat { get; private set; }

    /// <summary>Whether the count is reset at the next turn of the month, however high it is.</summary>
    [Saved("grs")] public bool giftResetStatus { get; private set; }

    public UpdateTimeObject giftTimeObject { get; private set; } = null!;

    /// <summary>Called when a month begins. The first time, an unfinished count is kept.</summary>
    public void startGiftEvent()
    {
        var isSpared = !giftResetStatus && gemGiftBuyCount < gemGiftStageRewardList.LastOrDefault()?.config.count;
        giftResetStatus = true;
        if (isSpared)
            return;

        gemGiftBuyCount = 0;
        gemGiftStageRewardList.ForEach(static stage => stage.reset());
    }

    private List<StoreItemData> Items(params int[] ids) => [.. ids.Select(getData).OfType<StoreItemData>()];

    private void LoadPacks(Dictionary<string, object?>? saved)
    {
        educationPackDataList = Items(1113, 1116, 1114, 1117, 1115, 1118);
        loadUserDataByDict(saved, "gemGiftStageReward", gemGiftStageRewards = [], config.gemGiftStageReward);
        gemGiftStageRewardList = ById(gemGiftStageRewards);
        giftTimeObject = new() { name = "gemGift", type = UpdateTimeType.Month, targetTime = saved.intValue("gtt") };
        giftTimeObject.startEvent += startGiftEvent;
    }
}
