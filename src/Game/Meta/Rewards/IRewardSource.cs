namespace Game.Meta;

/// <summary>A place with claimable rewards, such as one day of a pass.</summary>
public interface IRewardSource
{
    bool hasClaimableReward(IRewardSourceRoot root);

    /// <summary>All claimable rewards there, each with the callback that marks it as claimed.</summary>
    IEnumerable<SimpleRewardListConfigWithCallback> findAllClaimableReward(IRewardSourceRoot root);
}
