namespace Game.Store;

/// <summary>The player's data for every item, shelf and tab of the store.</summary>
public sealed partial class StoreDataRoot : SimpleDataRoot<StoreItemConfig, StoreItemData, StoreConfigRoot>, IUpdateTimeObject
{
    public event Action? unlockFirstPayEvent, claimFirstPayEvent;

    public Dictionary<int, StoreModuleData> modules { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreModuleData> moduleList { get; private set; } = [];

    public Dictionary<int, StoreTabData> tabs { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<StoreTabData> tabList { get; private set; } = [];

    /// <summary>The items that are paid at the till, by their product's identifier.</summary>
    public Dictionary<string, StoreItemData> iapDatas { get; private set; } = [];

    [Saved] public FirstPayStatus firstPayStatus { get; private set; }

    public StoreFirstPayGuideData firstPayGuide { get; private set; } = null!;

    /// <summary>Server time of the last start; 0 before the first.</summary>
    [Saved("llt")] public int lastLoginTime { get; private set; }

    /// <summary>Fires when a day begins, or has begun while the game was closed.</summary>
    public UpdateTimeObject timeObject { get; private set; } = null!;

    public void setLastLoginTime(int time) => lastLoginTime = time;

    public bool unlockFirstPay() => MoveFirstPay(FirstPayStatus.Locked, FirstPayStatus.Unlocked, unlockFirstPayEvent);

    public bool claimFirstPay() => MoveFirstPay(FirstPayStatus.Unlocked, FirstPayStatus.Claimed, claimFirstPayEvent);

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = false;
        foreach (var item in dataList)
            changed |= item.updateByNtpTime(ntpTime);
        foreach (var module in moduleList)
            changed |= module.udpateByNtpTime(ntpTime);
        return changed | firstPayGuide.updateByNtpTime(ntpTime)
            | timeObject.updateByNtpTime(ntpTime) | giftTimeObject.updateByNtpTime(ntpTime);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        SaveChests();
        cacheData["firstPayGuide"] = firstPayGuide.toCacheData();
        cacheData.setInt("tt", timeObject.targetTime);
        cacheData.setInt("gtt", giftTimeObject.targetTime);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        iapDatas = [];
        foreach (var item in dataList)
        {
            foreach (var cost in item.costList)
            {
                if (cost is { costType: StoreCostType.IAP, shopProduct: { } product })
                    iapDatas[product.ProductIdentifier] = item;
            }
        }
    }

    private static List<T> ById<T>(Dictionary<int, T> table) =>
        [.. table.OrderBy(static row => row.Key).Select(static row => row.Value)];

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "module", modules = [], config.modules, getModuleDataByConfig);
        moduleList = ById(modules);
        loadUserDataByDict(saved, "tab", tabs = [], config.tabs);
        tabList = ById(tabs);
        tabList.ForEach(tab => tab.Link(modules));
        LoadChests(saved);
        LoadPacks(saved);
        (firstPayGuide = new()).reloadData(saved.dictionaryValue("firstPayGuide"), config.firstPayGuide);
        timeObject = new() { name = "store", targetTime = saved.intValue("tt") };
        timeObject.startEvent += BeginDay;
    }

    private StoreModuleData getModuleDataByConfig(StoreModuleConfig shelf)
    {
        var module = shelf.type switch
        {
            StoreModuleType.Normal or StoreModuleType.Chest or StoreModuleType.Theme => new StoreNormalModuleData(),
            StoreModuleType.Dashu => new StoreDashuModuleData(),
            StoreModuleType.Gem => new StoreGemModuleData(),
            _ => new StoreModuleData(),
        };
        if (module.GetType() == typeof(StoreModuleData))
            Log.Error($"发现未知的storeModuleType:{shelf.type}");
        module.Store = this;
        return module;
    }

    private void BeginDay()
    {
        currDayGemGiftBuyStat = false;
        currentEquipSwapCount = 0;
        moduleList.ForEach(static module => module.startEventByDay());
    }

    private bool MoveFirstPay(FirstPayStatus from, FirstPayStatus to, Action? told)
    {
        if (firstPayStatus != from)
            return false;

        firstPayStatus = to;
        told?.Invoke();
        return true;
    }
}
