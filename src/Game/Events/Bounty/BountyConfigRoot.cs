namespace Game.Events;

/// <summary>The bounty: bought once, it pays at once and again at each of its stages.</summary>
public sealed class BountyConfigRoot : SimpleConfigRoot<BountyConfig>
{
    /// <summary>Given at the purchase; it holds the VIP points.</summary>
    public SimpleRewardListConfig paidReward { get; private set; } = [];

    /// <summary>Given at the purchase, and listed on the offer.</summary>
    public SimpleRewardListConfig paidReward1 { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        paidReward = parameters.objectValue<SimpleRewardListConfig>("paidReward");
        paidReward1 = parameters.objectValue<SimpleRewardListConfig>("paidReward1");
    }
}

public sealed class BountyConfig : NSConfigObject
{
    public int stage { get; private set; }

    /// <summary>Best stage from which the offer opens by itself, unless the bounty is bought.</summary>
    public int popupStage { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stage = parameters.intValue("stage");
        popupStage = parameters.intValue("popupStage", stage);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
