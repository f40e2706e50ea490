namespace Game.Events;

/// <summary>The rows of a ladder, and what buying a track gives at once.</summary>
public partial class TrackTableConfig : NSConfigObject
{
    /// <summary>The rows by the level or day that reaches them.</summary>
    [Read("reward")] public Dictionary<int, TrackRowConfig> rewards { get; private set; } = [];

    [Read] public SimpleRewardListConfig paidReward { get; private set; } = [];

    [Read] public SimpleRewardListConfig paid2Reward { get; private set; } = [];

    public SimpleRewardListConfig BonusOf(RewardTrack track) => track == RewardTrack.Paid2 ? paid2Reward : paidReward;
}

/// <summary>The rewards of one row on each track.</summary>
public sealed partial class TrackRowConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig free { get; private set; } = [];

    [Read] public SimpleRewardListConfig paid { get; private set; } = [];

    [Read] public SimpleRewardListConfig paid2 { get; private set; } = [];
}
