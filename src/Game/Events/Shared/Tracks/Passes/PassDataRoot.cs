namespace Game.Events;

/// <summary>
/// The player's progress in a pass. One of its tables is current; the level opens that table's rows, and each cycle starts
/// unpaid.
/// </summary>
public abstract partial class PassDataRoot<TConfig, TRow, TTable, TRoot, TCycle, TLevel> : SimpleDataRoot<TConfig, TTable, TRoot>, ITrackOwner
    where TConfig : TrackTableConfig, new()
    where TRow : TrackRow, new()
    where TTable : TrackTable<TConfig, TRow>, new()
    where TRoot : PassConfigRoot<TConfig>
    where TCycle : PassCycleData, new()
    where TLevel : PassLevelData, new()
{
    public event Action? anyRewardStateChangeEvent;

    /// <summary>A cycle has begun.</summary>
    public event Action? startAction;

    public TCycle cycle { get; private set; } = null!;

    public TLevel active { get; private set; } = null!;

    [Saved] public bool isUnlock { get; protected set; }

    [Saved] public int currId { get; private set; }

    /// <summary>Null before the first cycle.</summary>
    public TTable? currData => getData(currId);

    /// <summary>
    /// The table that screens show: before the first cycle, this is the first table, with none of its rows reached.
    /// </summary>
    public TTable? ShownTable => currData ?? dataList.FirstOrDefault();

    public IReadOnlyList<ITrackRow> Rows => ShownTable?.rewardList ?? [];

    public abstract int TrackCount { get; }

    public abstract RewardChannel rewardChannel { get; }

    public abstract string module { get; }

    public bool HasBought(RewardTrack track) => track == RewardTrack.Paid2 ? cycle.paid2 : cycle.paid;

    public int OrderOf(RewardTrack track) =>
        track switch { RewardTrack.Paid => cycle.iapOrderId, RewardTrack.Paid2 => cycle.iapOrder2Id, _ => -1 };

    public void onAnyRewardStateChangeEvent() => anyRewardStateChangeEvent?.Invoke();

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["cycle"], cacheData["active"]) = (cycle.toCacheData(), active.toCacheData());
        return base.toCacheData();
    }

    /// <param name="notFound">The error message for an id without a table, in which case table 1 is used.</param>
    protected void BeginCycle(int tableId, string notFound)
    {
        var isMissing = datas.Count > 0 && !datas.ContainsKey(tableId);
        if (isMissing)
            Log.Error(string.Format(notFound, tableId));

        currId = isMissing ? 1 : tableId;
        cycle.reset();
        currData?.reset();
        active.reset();
        TellStart();
    }

    protected void TellStart()
    {
        startAction?.Invoke();
        onAnyRewardStateChangeEvent();
    }

    protected override void Load(Dictionary<string, object?>? parameters)
    {
        (cycle, active) = (new TCycle(), new TLevel());
        cycle.reloadData(parameters.dictionaryValue("cycle"), config.cycle);
        active.reloadData(parameters.dictionaryValue("active"), config.active);
        currData?.rewardList.ForEach(row => row.unlock = row.id <= active.level);

        cycle.anyPaidEvent += onAnyRewardStateChangeEvent;
        active.levelupAction += _ => currData?.Reach(active.level);
        foreach (var table in datas.Values)
            table.RowChanged += onAnyRewardStateChangeEvent;
    }
}
