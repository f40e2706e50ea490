namespace Game.Events;

/// <summary>The bounty: bought once, it pays at once and again at each of its stages.</summary>
public sealed partial class BountyConfigRoot : SimpleConfigRoot<BountyConfig>
{
    /// <summary>Given at the purchase; it holds the VIP points.</summary>
    [Read] public SimpleRewardListConfig paidReward { get; private set; } = [];

    /// <summary>Given at the purchase, and listed on the offer.</summary>
    [Read] public SimpleRewardListConfig paidReward1 { get; private set; } = [];
}

public sealed partial class BountyConfig : NSConfigObject
{
    [Read] public int stage { get; private set; }

    /// <summary>Best stage from which the offer opens by itself, unless the bounty is bought.</summary>
    public int popupStage { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        popupStage = parameters.intValue("popupStage", stage);
}
