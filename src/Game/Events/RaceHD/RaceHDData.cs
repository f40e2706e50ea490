namespace Game.Events;

/// <summary>
/// A race up the main road, which begins anew with each run. Holds the current run, the previous one, and the races won.
/// </summary>
public sealed partial class RaceHDData : UnitSimpleData<RaceHDConfig>, IHDData
{
    public event Action<RaceHDData>? unlockAction, changeIsNewAction, changeNoAction, startWeekRewardAction;

    public OpenData? openData { get; private set; }

    /// <summary>Null for a race that is open to everybody.</summary>
    public UnlockSystemData? unlockData { get; private set; }

    [Saved("s")] public RaceHDStatus status { get; private set; }

    /// <summary>The number of runs that have begun for the player.</summary>
    [Saved] public int times { get; private set; }

    /// <summary>The period of the run that the player has begun; -1 before the first.</summary>
    public int period { get; private set; }

    public int RunPeriod => period;

    /// <summary>The server's number of the run in which the player races.</summary>
    public int PeriodAtServer => openData?.AtServer(curr.period) ?? curr.period;

    /// <summary>None: the prize waits until the player has seen the result, and the races won are counted over several runs.</summary>
    public IEnumerable<IGoal> Goals => [];

    /// <summary>Whether the player has not yet looked at the current run.</summary>
    [Saved("isn")] public bool isNew { get; private set; }

    /// <summary>The player's place when he last looked at the race.</summary>
    [Saved("on")] public int originNo { get; private set; }

    public RaceHDCycleData cycle { get; private set; } = null!;

    /// <summary>The rewards for places in addition to gems; null before the first period.</summary>
    public RaceHDWeekRewardConfig? curWeekReward { get; private set; }

    /// <summary>The previous run. Its reward waits until the player has seen the result.</summary>
    public RaceHDSelfData prev { get; private set; } = null!;

    /// <summary>Whether the previous run still has a reward for him.</summary>
    public bool IsPrevUnpaid => prev is { status: RaceHDRankStatus.Close, rankId: not 0 };

    public RaceHDSelfData curr { get; private set; } = null!;

    public SimpleSequenceData robotSeq { get; private set; } = null!;

    public RaceHDStageRewardListData stageReward { get; private set; } = null!;

    public string module => EduModule.RaceHD;

    public int configId => config.Id;

    public string name => config.name;

    public HDAppearanceConfig appearance { get; } = new();

    public List<string> activeModule => [];

    public string channel => module + id;

    public int order => 0;

    public bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public bool display => true;

    public string redPointKey => RedPointKey.RaceHD + id;

    public override void initialize()
    {
        base.initialize();
        (cycle, prev, curr, robotSeq, stageReward) = (new(), new(), new(), new(), new());
    }

    /// <returns>False if the race was unlocked before.</returns>
    public bool unlock()
    {
        if (status != RaceHDStatus.Lock)
            return false;

        status = RaceHDStatus.Unlock;
        unlockAction?.Invoke(this);
        return true;
    }

    /// <summary>Enters the player into the current run.</summary>
    public void unlockCurr(int score)
    {
        if (curr.status != RaceHDRankStatus.Normal)
            (curr.score, curr.robot, curr.status) = (score, robotSeq.getCurrentId(), RaceHDRankStatus.Normal);
    }

    public void unlockRank(long rankId) => curr.rankId = rankId;

    /// <returns>Whether the place has changed.</returns>
    public bool updateNo(int no)
    {
        if (no == curr.no)
            return false;

        curr.no = no;
        changeNoAction?.Invoke(this);
        return true;
    }

    public void view()
    {
        (isNew, originNo) = (false, curr.no);
        TellNews();
    }

    /// <summary>Ends the player's race if its run is over.</summary>
    /// <param name="payPrevious">Called if the race before it was never paid, which is forgotten now.</param>
    public void close(Action payPrevious)
    {
        if (curr.status != RaceHDRankStatus.Normal || (isOpen && !(curr.period < openData?.model?.Period)))
            return;

        if (IsPrevUnpaid)
            payPrevious();
        (curr.status, curr.weekReward) = (RaceHDRankStatus.Close, cycle.weekReward.currId);
        prev.copyFrom(curr);
    }

    public bool claimPrev()
    {
        if (prev.status != RaceHDRankStatus.Close)
            return false;

        prev.status = RaceHDRankStatus.Claimed;
        return true;
    }

    /// <returns>Whether a new run has begun.</returns>
    public bool reset()
    {
        if (openData?.model is not { Period: var now } || period >= now)
            return false;

        (isNew, originNo, times, period) = (true, 0, times + 1, now);
        curr = new();
        curr.reloadByConfig(config);
        curr.period = now;
        TellNews();
        return true;
    }

    /// <summary>Takes the next list of additional rewards, if its period has begun.</summary>
    public void setNext()
    {
        if (!cycle.weekReward.setNext())
            return;

        if (!config.WeekReward.ContainsKey(cycle.weekReward.currId))
            cycle.weekReward.currId = 1;
        TakeWeekReward();
        startWeekRewardAction?.Invoke(this);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("p", period);
        cacheData["cycle"] = cycle.toCacheData();
        cacheData["prev"] = prev.toCacheData();
        cacheData["curr"] = curr.toCacheData();
        cacheData["robotSeq"] = robotSeq.toCacheData();
        cacheData["stageReward"] = stageReward.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        period = parameters.intValue("p", -1);
        cycle.reloadByData(parameters.dictionaryValue("cycle"), config.Cycle);
        prev.reloadByData(parameters.dictionaryValue("prev"), config);
        curr.reloadByData(parameters.dictionaryValue("curr"), config);
        robotSeq.reloadByData(parameters.dictionaryValue("robotSeq"), config.RobotSeq);
        stageReward.reloadByData(parameters.dictionaryValue("stageReward"), config.StageReward);
    }

    protected override void reloadDataByConfig()
    {
        (id, status, period) = (config.Id, RaceHDStatus.Lock, 0);
        cycle.reloadByConfig(config.Cycle);
        prev.reloadByConfig(config);
        curr.reloadByConfig(config);
        robotSeq.reloadByConfig(config.RobotSeq);
        stageReward.reloadByConfig(config.StageReward);
    }

    protected override void updateValue()
    {
        openData = OpenDataHandler.Find(config.open);
        unlockData = config.unlockId == -1 ? null : UnlockSystemDataHandler.Find(config.unlockId);
        TakeWeekReward();
    }

    private void TakeWeekReward() => curWeekReward = config.WeekReward.GetValueOrDefault(cycle.weekReward.currId);

    private void TellNews()
    {
        changeIsNewAction?.Invoke(this);
        changeNoAction?.Invoke(this);
    }
}
