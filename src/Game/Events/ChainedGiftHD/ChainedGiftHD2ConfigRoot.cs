namespace Game.Events;

partial class ChainedGiftHD2ConfigRoot
{
    /// <summary>The chain of gifts of a theme. Before the first period there is no theme.</summary>
    public ChainedGiftHD2RoundConfig? getActiveRound(string? theme) => RoundConfigs.GetValueOrDefault(theme ?? "");

    public ChainedGiftHD2RewardConfig? getRewardConfig(string? theme, int rewardId) => getActiveRound(theme)?.getRewardConfig(rewardId);

    public ChainedGiftHD2RewardConfig? getRewardByShopProductId(int product, string? theme) =>
        getActiveRound(theme)?.RewardConfigs.FirstOrDefault(gift => gift.ShopProductId == product);
}

partial class ChainedGiftHD2RoundConfig
{
    /// <param name="rewardId">Its place in the chain, counted from 1.</param>
    public ChainedGiftHD2RewardConfig? getRewardConfig(int rewardId) => RewardConfigs.ElementAtOrDefault(rewardId - 1);
}

partial class ChainedGiftHD2RewardConfig
{
    private SimpleRewardListConfig? rewardList;

    public SimpleRewardListConfig getRewardListConfig() => rewardList ??= Rewards.ToRewards();
}
