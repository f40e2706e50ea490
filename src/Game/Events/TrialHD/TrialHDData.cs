namespace Game.Events;

/// <summary>The player's days and points in such an event, and what he has bought.</summary>
public sealed class TrialHDData : EventTrialData<TrialHDConfig>, IPointShop
{
    public event Action<IPointEvent>? changeCountAction;

    /// <summary>The points that he can spend.</summary>
    public int hdPoint { get; private set; }

    /// <summary>All that he has gained in this run.</summary>
    public int totalHDPoint { get; private set; }

    public Dictionary<int, TrialHDRewardData> rewards { get; private set; } = [];

    /// <summary>The special ones first, then by their order.</summary>
    public List<TrialHDRewardData> rewardList { get; private set; } = [];

    public IReadOnlyList<IPointReward> Goods => rewardList;

    public override string module => EduModule.TrialHD;

    public override string redPointKey => RedPointKey.TrialHD + id;

    public override int energyResource => config.energyResource;

    public int resourceType => config.resourceType;

    public string redPointTrialTabKey => redPointKey + "TrialTab";

    public string redPointRewardTabKey => redPointKey + "RewardTab";

    /// <summary>Of the trial's only level.</summary>
    public TrialData? trialData => trialDataRoot?.getData(1);

    public void addCount(int cnt) => SetPoints(hdPoint + cnt, totalHDPoint + cnt);

    public void removeCount(int cnt) => SetPoints(hdPoint - cnt, totalHDPoint);

    /// <summary>Notes which goods he can newly afford.</summary>
    public bool updateRewardViewStatus() => isOpen && rewardList.Count(reward => reward.updateViewStatus(hdPoint)) > 0;

    /// <summary>He has seen them.</summary>
    public bool viewReward() => isOpen && rewardList.Count(static reward => reward.view()) > 0;

    public void MarkGoodsSeen(EducationData hub) => hub.viewTrialHdRewardStatus(this);

    public override void BindTo(TrialDataRoot root)
    {
        base.BindTo(root);
        root.trialHDData = this;
    }

    public override void initialize()
    {
        base.initialize();
        rewards = [];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("p", hdPoint);
        cacheData.setInt("tp", totalHDPoint);
        cacheUserDataByDict("reward", rewards);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        (hdPoint, totalHDPoint) = (0, 0);
        loadUserDataByDict(null, "reward", rewards, config.rewards);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (hdPoint, totalHDPoint) = (parameters.intValue("p"), parameters.intValue("tp"));
        loadUserDataByDict(parameters, "reward", rewards, config.rewards);
    }

    protected override void updateValue()
    {
        base.updateValue();
        rewardList = [.. rewards.Values.OrderBy(static reward => !reward.config.isSpecial).ThenBy(static reward => reward.config.order)];
        rewardList.ForEach(reward => reward.parent = this);
        Global.Instance.addUpdateTime(this, TrialHDDataHandler.Instance);
    }

    private void SetPoints(int spendable, int total)
    {
        (hdPoint, totalHDPoint) = (spendable, total);
        updateRewardViewStatus();
        changeCountAction?.Invoke(this);
    }
}

/// <summary>How often he has bought it in this run.</summary>
public sealed class TrialHDRewardData : PointRewardData<TrialHDRewardConfig>
{
    public TrialHDData parent { get; internal set; } = null!;

    public override IPointEvent Owner => parent;

    public string redPointKey => $"{parent.redPointKey}PaidReward{id}";

    public override SimpleRewardListConfig Buy(EducationData hub, int units) => hub.claimTrialHDReward(this, parent, units);
}
