namespace Game.Events;

public sealed partial class TZHDConfig : PointEventConfig
{
    [Read("freeReward")] public Dictionary<int, TZHDRewardConfig> rewards { get; private set; } = [];
}

public sealed partial class TZHDRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>Source text that is translated when shown, as is the description.</summary>
    [Read] public string title { get; private set; } = "";

    [Read] public string desc { get; private set; } = "";
}

/// <summary>A few gifts to take. The event has neither points nor tasks.</summary>
public sealed class TZHDData : PointEventData<TZHDConfig>
{
    /// <summary>Ascending by id.</summary>
    public List<TZHDRewardData> rewardList => RewardTable.List;

    public override string module => EduModule.TZHD;

    public override string channel => module;

    public override string redPointKey => RedPointKey.tzhd;

    /// <summary>None: what is left waits for the next run.</summary>
    public override IEnumerable<IGoal> Goals => [];

    protected override RewardTable<TZHDConfig, TZHDRewardConfig, TZHDRewardData> RewardTable { get; } =
        new(static config => config.rewards);

    /// <summary>Does nothing: each gift is given once, however often the event runs.</summary>
    public override void StartFresh() { }
}

public sealed partial class TZHDRewardData : UnitSimpleData<TZHDRewardConfig>
{
    public event Action<TZHDRewardData>? claimRewardAction;

    [Saved("s")] public bool isClaimed { get; private set; }

    public string redPointKey => $"{RedPointKey.tzhd}Reward{id}";

    public void claimReward()
    {
        isClaimed = true;
        claimRewardAction?.Invoke(this);
    }
}
