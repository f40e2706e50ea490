namespace Game.Store;

/// <summary>The items of the store, with their shelves, tabs and pools.</summary>
public sealed partial class StoreConfigRoot : SimpleConfigRoot<StoreItemConfig>
{
    private const int DashuTabId = 4;

    // The first ids of items that are defined within the merchant's pools.
    private const int PoolItemIds = 100_000_000, RankItemIds = 200_000_000;

    [Read] public Dictionary<int, StoreGuaranteeConfig> guarantee { get; private set; } = [];

    [Read] public Dictionary<int, StoreGemGiftStageRewardConfig> gemGiftStageReward { get; private set; } = [];

    [Read("module")] public Dictionary<int, StoreModuleConfig> modules { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreModuleConfig> moduleList { get; private set; } = [];

    [Read("tab")] public Dictionary<int, StoreTabConfig> tabs { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreTabConfig> tabList { get; private set; } = [];

    [Read] public SimpleRewardListConfig firstPayReward { get; private set; } = [];

    [Read] public StoreFirstPayGuideConfig firstPayGuide { get; private set; } = new();

    /// <summary>The items that sell a chest, by the chest's id.</summary>
    public Dictionary<int, List<StoreItemConfig>> chestItemDict { get; private set; } = [];

    public StoreTabConfig? dashuTab => tabs.GetValueOrDefault(DashuTabId);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moduleList = modules.ById();
        tabList = tabs.ById();

        moduleList.ForEach(module => module.Link(this));
        tabList.ForEach(tab => tab.Link(this));
        foreach (var item in configList)
            item.Link(guarantee.GetValueOrDefault(item.guaranteeId));
        identifyDashuItem();
        reloadChestSequenceItem();
    }

    private void identifyDashuItem()
    {
        foreach (var module in dashuTab?.moduleList ?? [])
        {
            foreach (var pool in module.pools.Values)
            {
                var place = module.id * 1_000_000 + pool.id * 10_000;
                foreach (var entry in pool.item.Values)
                    LinkEntry(entry, PoolItemIds + place + entry.id * 100);
                foreach (var (theme, entries) in pool.rankItem)
                {
                    foreach (var entry in entries.Values)
                        LinkEntry(entry, RankItemIds + place + theme * 100 + entry.id);
                }
            }
        }
    }

    private void LinkEntry(DashuPoolItemConfig entry, int ownId)
    {
        var item = entry.itemConfig ?? getConfig(entry.itemId);
        if (entry is { itemId: IC.NotFound, itemConfig: { } own })
        {
            if (!configs.TryAdd(ownId, own))
            {
                Log.Error($"添加额外商品时，发现存在重复的达叔商店物品id:{ownId}");
                return;
            }

            own.setId(ownId);
        }

        entry.reloadItem(item);
        item?.isDashuItem = true;
    }

    private void reloadChestSequenceItem() => chestItemDict = configList.Where(static item => item.chestConfig != null)
        .GroupBy(static item => item.chestConfig!.id).ToDictionary(static items => items.Key, static items => items.ToList());
}
