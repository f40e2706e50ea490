/*
 * Holds the purchase and the progress of the newcomers' pass, whose rows come from table 1. Load
 * rebuilds the progress first, then unlocks rows by its level and subscribes to later level-ups.
 * Purchases and row changes both end in anyRewardStateChangeEvent.
 */
namespace Game.Events;

/// <summary>The player's newcomers' pass: one table, bought once, never reset.</summary>
public sealed partial class NTDataRoot : SimpleDataRoot<NTConfig, NTData, NTConfigRoot>, ITrackOwner
{
    public event Action? anyRewardStateChangeEvent;

    [Saved("p")] public bool paid { get; private set; }

    [Saved("io")] public int iapOrderId { get; private set; } = -1;

    public BPActiveData active { get; private set; } = null!;

    public NTData? currData => getData(1);

    public IReadOnlyList<ITrackRow> Rows => currData?.rewardList ?? [];

    public int TrackCount => 2;

    public RewardChannel rewardChannel => new(RewardChannel.NoviceTask);

    public string module => EduModule.NT;

    /// <summary>
    /// One flag serves both tracks, so even the free one counts as bought only after a purchase.
    /// </summary>
    public bool HasBought(RewardTrack track) => paid;

    public int OrderOf(RewardTrack track) => track == RewardTrack.Free ? -1 : iapOrderId;

    public void Buy(int orderId)
    {
        (paid, iapOrderId) = (true, orderId);
        anyRewardStateChangeEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // The progress carries no Saved attribute, so it is written by hand under the key that
        // Load reads.
        cacheData["active"] = active.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        active = new BPActiveData();
        active.reloadData(saved.dictionaryValue("active"), config.active);
        if (currData is not { } table)
            return;

        // At level 3, rows 1 to 3 are unlocked and row 4 stays locked; later levels go through
        // Reach.
        table.rewardList.ForEach(row => row.unlock = row.id <= active.level);
        active.levelupAction += _ => table.Reach(active.level);
        table.RowChanged += () => anyRewardStateChangeEvent?.Invoke();
    }
}

public sealed class NTData : TaskPassTable<NTConfig, TrackRow, NTTaskData>;

public sealed class NTConfigRoot : PassConfigRoot<NTConfig>;

public sealed class NTConfig : BPConfig
{
    protected override void ReportNoTasks() => Log.Error("新手任务内容丢失，请尝试生成NT配置（Tools -> CSV转json -> 新手任务配置");
}
