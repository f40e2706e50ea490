namespace Game.Events;

/// <summary>The packs that the event shows, how many the player has bought, and the gifts for that.</summary>
public sealed partial class WeekHDRewardData : UnitSimpleData<WeekHDRewardConfig>
{
    public event Action<WeekHDRewardData, StoreItemData>? buyStoreItemEvent;

    public WeekHDData parent { get; internal set; } = null!;

    /// <summary>The number of packs bought in this run.</summary>
    [Saved] public int totalCount { get; private set; }

    public Dictionary<int, WeekHDRewardItemData> items { get; private set; } = null!;

    /// <summary>The places for packs, ascending by id, as are the gifts.</summary>
    public List<WeekHDRewardItemData> itemList { get; private set; } = [];

    public Dictionary<int, WeekHDRewardStageData> stages { get; private set; } = null!;

    public List<WeekHDRewardStageData> stageList { get; private set; } = [];

    public Dictionary<int, WeekHDRewardRefreshData> refresh { get; private set; } = null!;

    /// <summary>All store items that count as packs, including those that no place shows now.</summary>
    public List<StoreItemData> storeItemDatas { get; private set; } = [];

    public override void initialize()
    {
        base.initialize();
        (items, stages, refresh) = ([], [], []);
    }

    public void reload(StoreDataRoot storeDataRoot) => storeItemDatas =
        [.. itemList.SelectMany(static item => item.config.store).Select(storeDataRoot.getData).OfType<StoreItemData>()];

    /// <returns>Whether the item counts as a pack of this event.</returns>
    public bool buyStoreItem(StoreItemData itemData)
    {
        if (!storeItemDatas.Contains(itemData))
            return false;

        totalCount++;
        stageList.ForEach(stage => stage.unlock(totalCount));
        buyStoreItemEvent?.Invoke(this, itemData);
        return true;
    }

    public void reset()
    {
        totalCount = 0;
        itemList.ForEach(static item => item.reset());
        stageList.ForEach(static stage => stage.reset());
    }

    /// <returns>Whether any pack was chosen anew.</returns>
    public bool setNext()
    {
        var due = refresh.Values.Where(static schedule => schedule.setNext()).Select(static schedule => schedule.id).ToList();
        foreach (var item in itemList.Where(item => due.Contains(item.config.refresh)))
            item.refresh();
        return due.Count > 0;
    }

    protected override void updateValue()
    {
        base.updateValue();
        itemList = items.ById();
        stageList = stages.ById();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "item", items, config.items);
        loadUserDataByDict(saved, "stage", stages, config.stages);
        loadUserDataByDict(saved, "refresh", refresh, config.refresh);
    }
}

public sealed class WeekHDRewardRefreshData : WeekHDRhythm<WeekHDRewardRefreshConfig>;

public sealed partial class WeekHDRewardItemData : UnitSimpleData<WeekHDRewardItemConfig>
{
    /// <summary>The id of the store item that stands there; 0 for none.</summary>
    [Saved] public int store { get; private set; }

    public void refresh() => store = config.store.getRandomOne();

    public void reset() => store = 0;
}

public enum WeekHDRewardStageStatus
{
    Lock = 0, Unlock = 1, Claim = 2,
}

public sealed class WeekHDRewardStageData : SimpleStatusData<WeekHDRewardStageConfig, WeekHDRewardStageStatus>, IGoal
{
    public event Action<WeekHDRewardStageData>? resetAction, completeAction, claimAction;

    public bool IsReady => status == WeekHDRewardStageStatus.Unlock;

    public SimpleRewardListConfig Reward => config.reward;

    // Each returns whether the status has changed.
    public bool unlock(int count) =>
        count >= config.count && Move(WeekHDRewardStageStatus.Lock, WeekHDRewardStageStatus.Unlock, completeAction);

    public bool claim() => Move(WeekHDRewardStageStatus.Unlock, WeekHDRewardStageStatus.Claim, claimAction);

    public bool reset() => status != WeekHDRewardStageStatus.Lock && Move(status, WeekHDRewardStageStatus.Lock, resetAction);
}
