namespace Game.Events;

partial class ChainedGiftHD2ConfigRoot
{
    /// <summary>The gift chain of a theme; null without a theme, as before the first period.</summary>
    public ChainedGiftHD2RoundConfig? getActiveRound(string? theme) => RoundConfigs.GetValueOrDefault(theme ?? "");

    public ChainedGiftHD2RewardConfig? getRewardConfig(string? theme, int rewardId) => getActiveRound(theme)?.getRewardConfig(rewardId);

    public ChainedGiftHD2RewardConfig? getRewardByShopProductId(int product, string? theme) =>
        getActiveRound(theme)?.RewardConfigs.FirstOrDefault(gift => gift.ShopProductId == product);
}

partial class ChainedGiftHD2RoundConfig
{
    /// <param name="rewardId">The gift's place in the chain, counted from 1.</param>
    public ChainedGiftHD2RewardConfig? getRewardConfig(int rewardId) => RewardConfigs.ElementAtOrDefault(rewardId - 1);
}

partial class ChainedGiftHD2RewardConfig
{
    private SimpleRewardListConfig? rewardList;

    public SimpleRewardListConfig getRewardListConfig() => rewardList ??= Rewards.ToRewards();
}
