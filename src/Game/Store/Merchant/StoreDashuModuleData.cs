namespace Game.Store;

/// <summary>The merchant's shelf. Each open slot shows an item from a pool, drawn at every refresh.</summary>
public sealed partial class StoreDashuModuleData : StoreModuleData
{
    private const int FirstCost = 1, SecondCost = 2;

    private int targetTime;
    private double honorCount;

    /// <summary>The source name of the arena's theme at the last refresh.</summary>
    private string? themeName;

    /// <summary>Raised when the numbers of paid refreshes are reset.</summary>
    public event Action<StoreDashuModuleData>? refreshCountResetEvent;

    [Saved] public bool isUnlock { get; private set; }

    public Dictionary<int, StoreDashuSlotData> slots { get; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreDashuSlotData> slotList { get; private set; } = [];

    public Dictionary<int, DashuPoolData> pools { get; } = [];

    /// <summary>The version of the pools at the last refresh.</summary>
    [Saved("v")] public int version { get; private set; }

    /// <summary>Resets the numbers of paid refreshes.</summary>
    public UpdateTimeObject refreshAdTimeObject { get; } = new() { name = "dashuRefreshCount" };

    /// <summary>Includes refreshes for tea breaks.</summary>
    [Saved("rc")] public int currGemRefreshCount { get; private set; }

    [Saved("hrc")] public int currHonorRefreshCount { get; private set; }

    /// <summary>1 while he has a free refresh for an absence.</summary>
    [Saved("orc")] public int offlineRefreshCount { get; private set; }

    /// <summary>The current way to pay, if they alternate.</summary>
    [Saved("cci")] public int curCostIndex { get; private set; } = FirstCost;

    public int maxAdsRefreshCount => config.refreshGemCost.Count(static price => price <= 0);

    public int currRefreshCount => currGemRefreshCount + currHonorRefreshCount;

    public bool canRefresh => currRefreshCount < config.maxRefreshCount;

    public double refreshGemCost => PriceAt(config.refreshGemCost, currGemRefreshCount);

    public double refreshHonorCost => PriceAt(config.refreshHonorCost, currHonorRefreshCount);

    public bool followsArena => config.name == StoreModuleConfig.PvPThemeTitle;

    public override string name => followsArena
        ? LocalizedUtils.Format("{0}主题商店", LocalizedUtils.StringForKey(themeName))
        : base.name;

    public override bool unlock()
    {
        if (isUnlock)
            return false;

        isUnlock = true;
        timeObject!.start(invoke: false);
        return true;
    }

    /// <summary>Called when the merchant is unlocked.</summary>
    public void initRefresh()
    {
        if (config.toggleCostWhenRefresh)
            curCostIndex = SecondCost; // the refresh turns it to the first
        invokeNeedRefreshItemEvent();
    }

    /// <summary>Whether the arena has another theme than at the last refresh.</summary>
    public bool isOutOfTheme(EducationData educationData) =>
        isUnlock && followsArena && themeName != ArenaSeason.Of(educationData)?.Name;

    /// <summary>Refreshes now, and restarts the time until the next refresh.</summary>
    public void refreshManual() => timeObject!.start(invoke: isUnlock);

    public override void refreshItem(EducationData educationData, bool reset = true)
    {
        base.refreshItem(educationData, reset);
        clearItem();
        if (config.toggleCostWhenRefresh)
            curCostIndex = FirstCost + SecondCost - curCostIndex;
        foreach (var pool in pools.Values)
            pool.StartDraw(educationData);
        foreach (var slot in slotList.Where(static slot => slot.isUnlock))
            Fill(slot, educationData, reset);
        isNew = true;
        isHalfCost = false;
        themeName = followsArena ? ArenaSeason.Of(educationData)?.Name : null;
        invokeRefreshItemEvent();
    }

    public void addGemRefreshCount() => currGemRefreshCount++;

    public void addHonorRefreshCount() => currHonorRefreshCount++;

    public void addOfflineRefreshCount() => offlineRefreshCount = 1;

    public void removeOfflineRefreshCount() => offlineRefreshCount = 0;

    /// <returns>Whether it differs from the last one.</returns>
    public bool updateVersion(int version)
    {
        var differs = this.version != version;
        this.version = version;
        return differs;
    }

    /// <summary>Lights the shelf's badge when the player has just got enough honor for one of its items.</summary>
    public override void onResourceChange(int resourceType, double resourceCount)
    {
        if (resourceType != Resource.Honor)
            return;

        isRedPoint |= itemList.Exists(item => item.costIndex != SecondCost
            && item.cost is { costType: StoreCostType.Normal, resourceType: Resource.Honor, cost: var price }
            && honorCount < price && price <= resourceCount);
        honorCount = resourceCount;
    }

    public override bool udpateByNtpTime(int ntpTime)
    {
        if (!isUnlock)
            return false;

        var changed = timeObject!.updateByNtpTime(ntpTime) | refreshAdTimeObject.updateByNtpTime(ntpTime);
        foreach (var pool in pools.Values)
            changed |= pool.updateByNtpTime(ntpTime);
        invokeUpdateEvent();
        return changed;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("targetTime", isUnlock ? timeObject!.targetTime : 0);
        cacheData.setInt("rct", refreshAdTimeObject.targetTime);
        cacheData.setString("name", themeName, null);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        AddItems(parameters.intListValue("item"));
        targetTime = parameters.intValue("targetTime");
        themeName = parameters.stringValue("name", null);
    }

    protected override void updateValue()
    {
        slotList = slots.ById();
        slotList.ForEach(slot => slot.unlockEvent += OnSlotUnlock);
        if (itemList.Count == 0)
            invokeNeedRefreshItemEvent();
        timeObject = NewRefreshTimer();
        if (!isUnlock)
            return;

        Resume(timeObject, targetTime);
        foreach (var item in itemList.Where(item => config.toggleCostWhenRefresh && item.costIndex == IC.NotFound))
            item.setCurCost(curCostIndex);
    }

    private static double PriceAt(List<double> prices, int bought) =>
        prices.Count == 0 ? 0 : prices[Math.Min(bought, prices.Count - 1)];

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "slot", slots, config.slots);
        loadUserDataByDict(saved, "pool", pools, config.pools, _ => new DashuPoolData { moduleData = this });
        refreshAdTimeObject.type = config.refreshAdRefreshType;
        refreshAdTimeObject.startEvent += () =>
        {
            currGemRefreshCount = currHonorRefreshCount = 0;
            refreshCountResetEvent?.Invoke(this);
        };
        Resume(refreshAdTimeObject, saved.intValue("rct"));
    }

    private void OnSlotUnlock(EducationData educationData, StoreDashuSlotData slot)
    {
        Fill(slot, educationData, reset: true);
        isNew = true;
        invokeRefreshItemEvent();
    }

    private void Fill(StoreDashuSlotData slot, EducationData educationData, bool reset)
    {
        if (pools.GetValueOrDefault(slot.config.pool)?.draw(educationData) is not { } item)
            return;

        if (slot.config.costIndex != IC.NotFound)
            item.setCurCost(slot.config.costIndex);
        else if (config.toggleCostWhenRefresh)
            item.setCurCost(curCostIndex);
        if (reset)
            item.resetCostLimit(educationData);
        addItem(item);
    }
}
