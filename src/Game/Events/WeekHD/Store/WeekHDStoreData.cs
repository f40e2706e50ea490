/*
 * Holds the state of one exchange store: schedules say when new offers come, groups choose the
 * goods, and the goods count the units left. updateValue sorts goods and groups and links them,
 * which refreshes rely on. setNext finds the schedules that are due, and each of their groups
 * withdraws its old goods and selects new ones, from a fixed sequence first and then by lot.
 * Claims only lower remainCount until the next refresh or reset.
 */
namespace Game.Events;

/// <summary>What one of the event's exchange stores has on offer.</summary>
public sealed class WeekHDStoreData : UnitSimpleData<WeekHDStoreConfig>
{
    public WeekHDData parent { get; internal set; } = null!;

    public Dictionary<int, WeekHDStoreRewardData> rewards { get; private set; } = null!;

    /// <summary>The goods, ascending by id, as are the groups.</summary>
    public List<WeekHDStoreRewardData> rewardList { get; private set; } = [];

    public Dictionary<int, WeekHDStoreItemData> items { get; private set; } = null!;

    public List<WeekHDStoreItemData> itemList { get; private set; } = [];

    public Dictionary<int, WeekHDStoreRefreshData> refresh { get; private set; } = null!;

    public string redPointKey => $"{parent.redPointKey}Store{id}";

    public override void initialize()
    {
        base.initialize();
        (rewards, items, refresh) = ([], [], []);
    }

    /// <summary>Ends all offers until the next refresh.</summary>
    public void reset()
    {
        // The goods lose their units and the groups start counting from 0, so the next refresh
        // begins with the first entry of the sequence again. The schedules keep their state.
        rewardList.ForEach(static reward => reward.reset());
        itemList.ForEach(static item => item.reset());
    }

    /// <returns>Whether there are new offers.</returns>
    public bool setNext()
    {
        // ToList makes each schedule answer just once. A lazy query would call setNext again for
        // each group tested below and for the final count.
        var due = refresh.Values.Where(static schedule => schedule.setNext()).ToList();
        foreach (var item in itemList.Where(item => item.refresh != null && due.Contains(item.refresh)))
            item.refreshRewards();
        return due.Count > 0;
    }

    /// <summary>For developers: new offers, whatever the schedules say.</summary>
    public void testRefresh() => itemList.ForEach(static item => item.refreshRewards());

    protected override void updateValue()
    {
        base.updateValue();
        rewardList = rewards.ById();
        rewardList.ForEach(reward => reward.parent = this);
        itemList = items.ById();
        // Comes after loading, because reload looks up goods and schedules in this store's
        // dictionaries.
        itemList.ForEach(item => item.reload(this));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
        loadUserDataByDict(saved, "item", items, config.items);
        loadUserDataByDict(saved, "refresh", refresh, config.refresh);
    }
}

public sealed class WeekHDStoreRefreshData : WeekHDRhythm<WeekHDStoreRefreshConfig>;

/// <summary>Draws what is on offer out of a group of goods.</summary>
public sealed partial class WeekHDStoreItemData : UnitSimpleData<WeekHDStoreItemConfig>
{
    public WeekHDStoreData parent { get; private set; } = null!;

    /// <summary>The ids of the goods that can still be drawn.</summary>
    public List<int> list { get; private set; } = null!;

    /// <summary>
    /// Null when the store has no schedule with the configured id; setNext then passes the group
    /// over.
    /// </summary>
    public WeekHDStoreRefreshData? refresh { get; private set; }

    public List<WeekHDStoreRewardData> rewards { get; private set; } = [];

    /// <summary>How often the group has made offers in this run of the store.</summary>
    [Saved("c")] public int count { get; private set; }

    public override void initialize()
    {
        base.initialize();
        list = [];
    }

    public void reload(WeekHDStoreData store)
    {
        parent = store;
        // All goods of the group, on offer or not. Repeated ids and ids without goods in the store
        // are left out.
        rewards = [.. config.list.Distinct().Select(store.rewards.GetValueOrDefault).OfType<WeekHDStoreRewardData>()];
        rewards.ForEach(reward => reward.item = this);
        refresh = store.refresh.GetValueOrDefault(config.refresh);
    }

    public void reset()
    {
        count = 0;
        // Without resetList the pool outlasts the run, and a randomRemove group goes on with the
        // goods not yet drawn. A cleared pool is refilled by the next Draw.
        if (config.resetList)
            list.Clear();
    }

    public void refreshRewards()
    {
        // Must come before the selection, or goods chosen now would be withdrawn at once.
        rewards.ForEach(static reward => reward.reset());
        // With two lists in the sequence, counts 0 and 1 take them and Draw serves from count 2
        // on. The count is the index, so it rises only afterwards. Ids without goods are skipped.
        foreach (var id in count < config.sequence.Count ? config.sequence[count] : Draw())
            parent.rewards.GetValueOrDefault(id)?.select();
        count++;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // The key is removed for an empty pool, so that an earlier one does not stay in the cache
        // data.
        if (list.Count > 0)
            cacheData["l"] = list.Cast<object?>().ToList();
        else
            cacheData.Remove("l");
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        // Drops saved ids that the group no longer lists, so that they cannot be drawn.
        list = [.. parameters.intListValue("l").Where(config.list.Contains)];
    }

    /// <summary>
    /// With goods 1, 2, 3, a count of 2 and randomRemove, the first call may take 3 and 1; the next
    /// takes 2, refills the pool and takes one of all three. With another type nothing is removed,
    /// and each pick is made from the same pool.
    /// </summary>
    private IEnumerable<int> Draw()
    {
        for (var i = 0; i < config.count; i++)
        {
            if (list.Count == 0)
                list.AddRange(config.list);
            // Still empty only if the group lists no goods; then nothing is drawn.
            if (list.Count > 0)
                yield return list.getRandomOne(remove: config.type == WeekHDStoreItemType.randomRemove);
        }
    }
}

public enum WeekHDRewardStatus
{
    Lock = 0, Unlock = 1,
}

/// <summary>Goods that can be bought for coins or gems while they are on offer.</summary>
public sealed partial class WeekHDStoreRewardData : UnitSimpleData<WeekHDStoreRewardConfig>
{
    public event Action<WeekHDStoreRewardData>? statusChangeAction, claimRewardAction;

    public WeekHDStoreData parent { get; internal set; } = null!;

    /// <summary>The group that offers it.</summary>
    public WeekHDStoreItemData? item { get; internal set; }

    [Saved("s")] public WeekHDRewardStatus status { get; private set; }

    /// <summary>The number of units offered; <see cref="remainCount"/> are left.</summary>
    [Saved("c")] public int count { get; private set; }

    [Saved("rc")] public int remainCount { get; private set; }

    public bool reachMaxCount => remainCount < 1;

    /// <summary>
    /// 0 when the key is unknown.
    /// </summary>
    public int ResourceId => Resource.Ids.GetValueOrDefault(config.resourceType);

    public string redPointKey => $"{parent.redPointKey}StoreReward{id}";

    public void select()
    {
        // A single draw sets both, so an offer starts with all its units left.
        count = remainCount = config.count.getRandomOne();
        SetStatus(WeekHDRewardStatus.Unlock);
    }

    public void reset()
    {
        count = remainCount = 0;
        SetStatus(WeekHDRewardStatus.Lock);
    }

    /// <summary>
    /// Lowers only remainCount: 5 offered and 2 claimed leave remainCount at 3 and the property
    /// count, hidden here by the parameter, at 5. The caller must keep the number within
    /// remainCount and see to the payment.
    /// </summary>
    public void claimReward(int count)
    {
        remainCount -= count;
        claimRewardAction?.Invoke(this);
    }

    /// <summary>
    /// Raises the event even if the status stays the same. Both callers set the numbers first, so
    /// listeners read the new ones.
    /// </summary>
    private void SetStatus(WeekHDRewardStatus status)
    {
        this.status = status;
        statusChangeAction?.Invoke(this);
    }
}
