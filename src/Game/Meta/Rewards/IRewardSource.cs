namespace Game.Meta;

/// <summary>A place with rewards that wait for the player, such as a day of a pass.</summary>
public interface IRewardSource
{
    bool hasClaimableReward(IRewardSourceRoot root);

    /// <summary>All that wait there, each with what marks it as taken.</summary>
    IEnumerable<SimpleRewardListConfigWithCallback> findAllClaimableReward(IRewardSourceRoot root);
}
