namespace Game.Events;

/// <summary>The rows of a ladder, and what buying a track gives at once.</summary>
public class TrackTableConfig : NSConfigObject
{
    /// <summary>The rows by the level or day that reaches them.</summary>
    public Dictionary<int, TrackRowConfig> rewards { get; private set; } = [];

    public SimpleRewardListConfig paidReward { get; private set; } = [];

    public SimpleRewardListConfig paid2Reward { get; private set; } = [];

    public SimpleRewardListConfig BonusOf(RewardTrack track) => track == RewardTrack.Paid2 ? paid2Reward : paidReward;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewards = parameters.objectDictValueByDict<TrackRowConfig>("reward");
        paidReward = parameters.objectValue<SimpleRewardListConfig>("paidReward");
        paid2Reward = parameters.objectValue<SimpleRewardListConfig>("paid2Reward");
    }
}

/// <summary>The rewards of one row on each track.</summary>
public sealed class TrackRowConfig : NSConfigObject
{
    public SimpleRewardListConfig free { get; private set; } = [];

    public SimpleRewardListConfig paid { get; private set; } = [];

    public SimpleRewardListConfig paid2 { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        free = parameters.objectValue<SimpleRewardListConfig>("free");
        paid = parameters.objectValue<SimpleRewardListConfig>("paid");
        paid2 = parameters.objectValue<SimpleRewardListConfig>("paid2");
    }
}
