namespace Game.Events;

/// <summary>The trial tickets spent in this cycle, the groups that they have opened, and the purchase.</summary>
public sealed partial class TrialBonusDataRoot : UnitSimpleData<TrialBonusConfigRoot>, IBonusLadder
{
    public event Action? anyRewardStateChangeEvent;

    [Saved] public int cycleNum { get; private set; }

    [Saved] public int trialTicketConsumeCount { get; private set; }

    /// <summary>The groups of rewards by the number of tickets that opens them.</summary>
    public Dictionary<int, TrialBonusRewardGroupData> rewardGroupDatas { get; } = [];

    public TrialBonusBuyData buyData { get; } = new();

    public UnlockSystemData? unlockData => UnlockSystemDataHandler.Find(config.UnlockSystemId);

    public OpenData? openData => OpenDataHandler.Find(config.OpenId);

    public bool isOpen => unlockData is { isUnlock: true } && openData is { isOpen: true };

    public int Count => trialTicketConsumeCount;

    public IReadOnlyList<ITrackRow> Rows { get; private set; } = [];

    public RewardChannel rewardChannel => TrialBonusDataHandler.rewardChannel;

    public string module => EduModule.TrialBonus;

    public bool HasBought(RewardTrack track) => buyData.isBought;

    public void addTrialTicketConsumeCount(int addCount)
    {
        trialTicketConsumeCount += addCount;
        OpenReached();
        Tell();
    }

    /// <returns>False if it was bought before.</returns>
    public bool buyLuxuryReward(int iapOrderId)
    {
        if (!buyData.buyLuxuryReward(iapOrderId))
            return false;

        OpenReached();
        Tell();
        return true;
    }

    public void refreshCycle(int serverCycleNum)
    {
        (cycleNum, trialTicketConsumeCount) = (serverCycleNum, 0);
        buyData.resetBuyState();
        foreach (var group in rewardGroupDatas.Values)
            group.resetRewardStates();
        Tell();
    }

    /// <summary>Reports that the bonus has opened or closed, or that one of its rewards has changed.</summary>
    public void Tell() => anyRewardStateChangeEvent?.Invoke();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["buyData"] = buyData.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        buyData.reloadData(saved.dictionaryValue("buyData"), config.BuyConfig ?? new TrialBonusBuyConfig());
        rewardGroupDatas.Clear();
        var byCount = config.RewardConfigGroups.Values.ToDictionary(static group => group.TrialTicketCount);
        loadUserDataByDict(saved, "rewardGroupDatas", rewardGroupDatas, byCount);
        Rows = rewardGroupDatas.ById();
        OpenReached(); // a new version may ask for fewer tickets
        foreach (var group in rewardGroupDatas.Values)
            group.rewardStateUpdateEvent += _ => Tell();
    }

    private void OpenReached()
    {
        foreach (var (tickets, group) in rewardGroupDatas)
        {
            if (tickets <= Count)
                group.refreshOpenState(buyData.isBought);
        }
    }
}
