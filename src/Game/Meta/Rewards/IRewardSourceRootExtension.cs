/*
 * Answers for a whole root by asking its sources in turn; a null source list counts as no rewards.
 */
namespace Game.Meta;

public static class IRewardSourceRootExtension
{
    public static bool hasClaimableReward(this IRewardSourceRoot root) =>
        root.rewardSourceList?.Any(source => source.hasClaimableReward(root)) == true;

    /// <summary>
    /// Collected at once, so later claims don't change the list.
    /// </summary>
    public static List<SimpleRewardListConfigWithCallback> findAllClaimableReward(this IRewardSourceRoot root) =>
        [.. root.rewardSourceList?.SelectMany(source => source.findAllClaimableReward(root)) ?? []];
}
