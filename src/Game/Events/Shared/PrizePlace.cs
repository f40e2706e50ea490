namespace Game.Events;

/// <summary>
/// A closed place with a prize, such as an envelope or a coin that lies face down. A prize is worth more at later stages, so an open place keeps how
/// much of a resource it gave.
/// </summary>
public abstract partial class PrizePlace<C> : UnitSimpleData<C>
{
    /// <summary>What an open place shows.</summary>
    public SimpleRewardListConfig Given =>
        givenCount > 0 ? [new SimpleRewardConfig(SimpleRewardType.Resource, givenResource, givenCount)] : Prize;

    /// <summary>What lies there, at today's worth.</summary>
    protected abstract SimpleRewardListConfig Prize { get; }

    [Saved("r")] private int givenResource { get; set; }

    [Saved("n")] private double givenCount { get; set; }

    /// <param name="given">What the player gets; null when the place is closed again.</param>
    public void Keep(SimpleRewardListConfig? given) => (givenResource, givenCount) =
        given?.rewardList is [{ rewardType: SimpleRewardType.Resource } one] ? (one.rewardId, one.count) : (0, 0);
}
