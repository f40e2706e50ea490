namespace Game.Store;

/// <summary>A shelf with its current items.</summary>
public partial class StoreModuleData : UnitSimpleData<StoreModuleConfig>
{
    public event Action<StoreModuleData>? refreshItemEvent, needRefreshItemEvent;

    public event Action<StoreModuleData>? newStateChangeEvent, redPointStatusChangeEvent, halfCostChangeEvent;

    public event Action<StoreModuleData, StoreItemData>? addItemEvent, removeItemEvent;

    /// <summary>Raised each second while it has a timer.</summary>
    public event Action? updateEvent;

    public List<StoreItemData> itemList { get; } = [];

    public List<int> rawItemList => itemList.ConvertAll(static item => item.id);

    /// <summary>Whether a refresh is due, which the hub carries out.</summary>
    [Saved("nri")] public bool needRefreshItem { get; protected set; }

    public UpdateTimeObject? timeObject { get; protected set; }

    /// <summary>Number of today's purchases from this shelf, whatever the way to pay.</summary>
    [Saved("cbc")] public int currentBuyCountByDayAds { get; private set; }

    [Saved]
    public bool isHalfCost
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            itemList.ForEach(item => item.isHalfCost = value);
            halfCostChangeEvent?.Invoke(this);
        }
    }

    /// <summary>Whether it has changed since the player looked at it.</summary>
    [Saved] public bool isNew { get; set => Change(ref field, value, newStateChangeEvent); }

    public bool isRedPoint { get; set => Change(ref field, value, redPointStatusChangeEvent); }

    public string type => config.type;

    public virtual int remainTime => timeObject?.remainTime ?? 0;

    public virtual string name => LocalizedUtils.StringForKey(config.name);

    /// <summary>The store that contains its items.</summary>
    internal StoreDataRoot Store { get; set; } = null!;

    public void addItem(StoreItemData itemData)
    {
        itemData.moduleData = this;
        itemData.isHalfCost = isHalfCost;
        itemList.Add(itemData);
        addItemEvent?.Invoke(this, itemData);
    }

    public void clearItem()
    {
        var gone = itemList.ToArray();
        itemList.Clear();
        foreach (var item in gone)
        {
            item.isHalfCost = false;
            removeItemEvent?.Invoke(this, item);
        }
    }

    /// <returns>Whether it was new or had a badge.</returns>
    public bool view()
    {
        var wasMarked = isNew || isRedPoint;
        isNew = false;
        isRedPoint = false;
        return wasMarked;
    }

    public void startEventByDay() => currentBuyCountByDayAds = 0;

    /// <summary>Called for every purchase in the store.</summary>
    public virtual void onBuyItemSucc(StoreItemData itemData, StoreItemCostData costData)
    {
        if (itemList.Contains(itemData))
            currentBuyCountByDayAds++;
    }

    public virtual bool udpateByNtpTime(int ntpTime)
    {
        if (timeObject == null)
            return false;

        var fired = timeObject.updateByNtpTime(ntpTime);
        invokeUpdateEvent();
        return fired;
    }

    public virtual void refreshItem(EducationData educationData, bool reset = true) => needRefreshItem = false;

    public virtual bool unlock() => false;

    public virtual void onResourceChange(int resourceType, double resourceCount) { }

    public void invokeNeedRefreshItemEvent()
    {
        needRefreshItem = true;
        needRefreshItemEvent?.Invoke(this);
    }

    public void invokeRefreshItemEvent() => refreshItemEvent?.Invoke(this);

    public void invokeUpdateEvent() => updateEvent?.Invoke();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["item"] = rawItemList;
        return base.toCacheData();
    }

    /// <summary>Continues to a saved target, or starts a period now if there is none.</summary>
    protected static void Resume(UpdateTimeObject timer, int targetTime)
    {
        timer.targetTime = targetTime;
        if (targetTime == 0)
            timer.start(invoke: false);
    }

    protected UpdateTimeObject NewRefreshTimer()
    {
        var timer = new UpdateTimeObject { name = $"storeModule{id}", type = config.refreshType, interval = config.interval };
        timer.startEvent += invokeNeedRefreshItemEvent;
        return timer;
    }

    protected void AddItems(IEnumerable<int> ids)
    {
        foreach (var item in ids.Select(Store.getData).OfType<StoreItemData>())
            addItem(item);
    }

    private void Change(ref bool flag, bool value, Action<StoreModuleData>? told)
    {
        if (flag == value)
            return;

        flag = value;
        told?.Invoke(this);
    }
}
