namespace Game.Events;

/// <summary>
/// The number of races won, and the rewards for it. Both begin anew with each period of a time window of their own.
/// </summary>
public sealed partial class RaceHDStageRewardListData : UnitSimpleData<RaceHDStageRewardListConfig>
{
    public event Action<RaceHDStageRewardListData>? getFirstNoEvent;

    [Saved("fnc")] public int firstNoCnt { get; private set; }

    [Saved("p")] public int period { get; private set; }

    public OpenData? openData { get; private set; }

    public Dictionary<int, RaceHDStageRewardData> reward { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<RaceHDStageRewardData> rewardList { get; private set; } = [];

    public override void initialize()
    {
        base.initialize();
        reward = [];
    }

    public void getFirstNo(int count = 1)
    {
        firstNoCnt += count;
        UnlockReached();
        getFirstNoEvent?.Invoke(this);
    }

    /// <param name="beforeResetAction">Runs while the rewards of the old period can still be claimed.</param>
    /// <returns>Whether a new period has begun.</returns>
    public bool reset(Action? beforeResetAction)
    {
        if (openData?.model is not { Period: var now } || period >= now)
            return false;

        period = now;
        beforeResetAction?.Invoke();
        firstNoCnt = 0;
        foreach (var one in rewardList)
            one.reset();
        return true;
    }

    protected override void updateValue()
    {
        openData = OpenDataHandler.Find(config.OpenId);
        rewardList = reward.ById();
        UnlockReached(); // a new version may ask for fewer wins
    }

    protected override void Load(Dictionary<string, object?>? saved) => loadUserDataByDict(saved, "reward", reward, config.reward);

    private void UnlockReached() => rewardList.ForEach(one => one.unlock(firstNoCnt));
}

/// <summary>The reward for winning a number of races.</summary>
public sealed partial class RaceHDStageRewardData : UnitSimpleData<RaceHDStageRewardConfig>
{
    public event Action<RaceHDStageRewardData>? resetAction, completeAction, claimAction;

    [Saved] public RaceHDRewardStageStatus status { get; private set; }

    public SimpleRewardListConfig reward => config.reward;

    public bool unlock(int count) =>
        count >= config.count && Move(RaceHDRewardStageStatus.Lock, RaceHDRewardStageStatus.Unlock, completeAction);

    public bool claim() => Move(RaceHDRewardStageStatus.Unlock, RaceHDRewardStageStatus.Claim, claimAction);

    public bool reset() => status != RaceHDRewardStageStatus.Lock && Move(status, RaceHDRewardStageStatus.Lock, resetAction);

    protected override void reloadDataByConfig() => (id, status) = (config.id, RaceHDRewardStageStatus.Lock);

    private bool Move(RaceHDRewardStageStatus from, RaceHDRewardStageStatus to, Action<RaceHDStageRewardData>? news)
    {
        if (status != from)
            return false;

        status = to;
        news?.Invoke(this);
        return true;
    }
}
