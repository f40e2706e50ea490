namespace Game.Social;

/// <summary>
/// The player's entries on the board of a live event: in the current run, and in the last one that has ended. Each ended run is settled
/// once; the next run can be settled after that.
/// </summary>
public abstract partial class EventBoardData<C> : UnitSimpleData<C> where C : EventBoardConfig
{
    /// <summary>Raised when standings have arrived.</summary>
    public event Action? currNoChangeEvent;

    public EventBoardEntry curr { get; private set; } = null!;

    public EventBoardEntry prev { get; private set; } = null!;

    /// <summary>Not saved: null until the first answer after a start.</summary>
    public EventStandings? getModel { get; private set; }

    /// <summary>Whether the player can take part.</summary>
    [Saved] public bool isUnlock { get; set; }

    /// <summary>Whether a run with a score of his is over, and its reward was not requested.</summary>
    public bool IsOverdue => curr.deadline >= 0 && curr.deadline < Now && curr.count > 0 && CanClose;

    /// <summary>Whether the ended run's last score has not reached the server, which takes it for a while after the end.</summary>
    public bool EndsUnsent =>
        prev.status == RankSelfDataStatus.NeedGetReward && prev.period == curr.period && curr.status == RankSelfDataStatus.Upload;

    private static int Now => NTPManager.Instance.time;

    /// <summary>Whether no other settlement is running, and this run was not settled.</summary>
    private bool CanClose => prev.status == RankSelfDataStatus.None && (prev.period != curr.period || prev.period == 0);

    /// <summary>Follows the event's runs: an open score of the old run is settled first, then the entry is reset.</summary>
    /// <param name="period">The number of the event's run; ignored below 1.</param>
    public void FollowRun(int period)
    {
        if (period < 1 || period == curr.period)
            return;

        if (curr.period > 0)
        {
            if (prev.status == RankSelfDataStatus.AckComplete)
                prev.status = RankSelfDataStatus.None;
            Close();
            curr = new EventBoardEntry();
            curr.reloadByConfig(config);
        }

        curr.period = period;
    }

    /// <param name="isSet">Whether it answers an upload.</param>
    public void reloadByModel(EventStandings? getModel, bool isSet)
    {
        if (getModel == null)
            return;

        FollowRun(getModel.Period);
        if (getModel.Deadline > 0 && getModel.Deadline < Now)
            Close();
        else if (getModel.Deadline > 0 && prev.period == curr.period
            && prev.status is RankSelfDataStatus.NeedGetReward or RankSelfDataStatus.PrepareClaimReward)
            (prev.status, prev.period) = (RankSelfDataStatus.None, 0); // asked too early: the run still goes on

        (curr.deadline, curr.no) = (getModel.Deadline, getModel.Own.No);

        // A better score may have been sent since, whose answer is still to come.
        if (isSet && (getModel.Own.Count >= curr.count || getModel.Deadline < Now))
            curr.status = RankSelfDataStatus.None;
        if (getModel.Deadline >= Now)
            curr.count = Math.Max(curr.count, getModel.Own.Count); // the game may have ended before it had saved the score that it sent
        this.getModel = getModel;
        currNoChangeEvent?.Invoke();
    }

    /// <returns>Whether a reward now waits to be given.</returns>
    public bool reloadByGetRewardModel(EventSettlement model)
    {
        // A late answer that arrives after the reward was given would pay it again.
        if (prev.status is RankSelfDataStatus.NeedAckReward or RankSelfDataStatus.AckComplete)
            return false;

        (prev.no, prev.count, prev.rewards) = (model.No, model.Count, model.Rewards.ToRewardList());
        if (model.Period > 0)
            prev.period = model.Period;
        prev.status = prev.no >= 1 ? RankSelfDataStatus.NeedClaimReward : RankSelfDataStatus.None;
        return prev.no >= 1;
    }

    /// <summary>Called when the server has confirmed that the reward was given. If another run has ended since, its reward is next.</summary>
    public void clearGetRewardModel()
    {
        // The answer may be late, when the next run is already being settled or has begun.
        if (prev.status == RankSelfDataStatus.NeedAckReward)
        {
            prev.status = prev.period == curr.period ? RankSelfDataStatus.AckComplete
                : prev.period < curr.period - 1 ? RankSelfDataStatus.NeedGetReward
                : RankSelfDataStatus.None;
        }
    }

    /// <summary>Called when the server has no reward yet: it still has to settle this run, while earlier ones have left none.</summary>
    public void PutBack() => prev.status = prev.period == curr.period ? RankSelfDataStatus.NeedGetReward : RankSelfDataStatus.None;

    public override void initialize()
    {
        base.initialize();
        (curr, prev) = (new EventBoardEntry(), new EventBoardEntry());
    }

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["curr"], cacheData["prev"]) = (curr.toCacheData(), prev.toCacheData());
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        curr.reloadData(saved.dictionaryValue("curr"), config);
        prev.reloadData(saved.dictionaryValue("prev"), config);
    }

    private void Close()
    {
        if (CanClose)
            prev.TakeOver(curr, Now);
    }
}
