namespace Game.Social;

/// <summary>
/// The player on the board of a live event: his entry in the running run, and that of the last one that has ended. Each ended run is settled
/// once, and the next one frees the board for its own settlement.
/// </summary>
public abstract class EventBoardData<C> : UnitSimpleData<C> where C : EventBoardConfig
{
    /// <summary>Standings have arrived.</summary>
    public event Action? currNoChangeEvent;

    public EventBoardEntry curr { get; private set; } = null!;

    public EventBoardEntry prev { get; private set; } = null!;

    /// <summary>Not saved: none until the first answer after a start.</summary>
    public EventStandings? getModel { get; private set; }

    /// <summary>The player can take part.</summary>
    public bool isUnlock { get; set; }

    /// <summary>A run with a score of his is over, and nobody has asked for its reward.</summary>
    public bool IsOverdue => curr.deadline >= 0 && curr.deadline < Now && curr.count > 0 && CanClose;

    private static int Now => NTPManager.Instance.time;

    /// <summary>No other settlement is under way, and this run has not had its own.</summary>
    private bool CanClose => prev.status == RankSelfDataStatus.None && (prev.period != curr.period || prev.period == 0);

    /// <summary>In a new run of the event an open score of the old one goes to its settlement first, then the entry starts fresh.</summary>
    /// <param name="period">The number of the event's run; nothing happens below 1.</param>
    /// <returns>Whether an older run of his has ended with this.</returns>
    public bool FollowRun(int period)
    {
        if (period < 1 || period == curr.period)
            return false;

        var hasEnded = curr.period > 0;
        if (hasEnded)
        {
            if (prev.status == RankSelfDataStatus.AckComplete)
                prev.status = RankSelfDataStatus.None;
            Close();
            curr = new EventBoardEntry();
            curr.reloadByConfig(config);
        }

        curr.period = period;
        return hasEnded;
    }

    /// <param name="isSet">It answers an upload.</param>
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

        // A better score may have been sent since: its own answer is still to come.
        if (isSet && (getModel.Own.Count >= curr.count || getModel.Deadline < Now))
            curr.status = RankSelfDataStatus.None;
        this.getModel = getModel;
        currNoChangeEvent?.Invoke();
    }

    /// <returns>Whether a reward now waits to be given.</returns>
    public bool reloadByGetRewardModel(EventSettlement model)
    {
        // An answer that was on its way while the reward was given would pay a second time.
        if (prev.status is RankSelfDataStatus.NeedAckReward or RankSelfDataStatus.AckComplete)
            return false;

        (prev.no, prev.count, prev.rewards) = (model.No, model.Count, model.Rewards.ToRewardList());
        if (model.Period > 0)
            prev.period = model.Period;
        prev.status = prev.no >= 1 ? RankSelfDataStatus.NeedClaimReward : RankSelfDataStatus.None;
        return prev.no >= 1;
    }

    /// <summary>The server knows that he has his reward.</summary>
    public void clearGetRewardModel()
    {
        // The answer may come late, when the next run waits for its own settlement or has already begun.
        if (prev.status == RankSelfDataStatus.NeedAckReward)
            prev.status = prev.period == curr.period ? RankSelfDataStatus.AckComplete : RankSelfDataStatus.None;
    }

    public override void initialize()
    {
        base.initialize();
        (curr, prev) = (new EventBoardEntry(), new EventBoardEntry());
    }

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["curr"], cacheData["prev"]) = (curr.toCacheData(), prev.toCacheData());
        cacheData["isUnlock"] = isUnlock;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        curr.reloadByConfig(config);
        prev.reloadByConfig(config);
        isUnlock = false;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        curr.reloadData(parameters.dictionaryValue("curr"), config);
        prev.reloadData(parameters.dictionaryValue("prev"), config);
        isUnlock = parameters.boolValue("isUnlock");
    }

    private void Close()
    {
        if (CanClose)
            prev.TakeOver(curr, Now);
    }
}
