namespace EducationUI;

/// <summary>Shows the gifts of the chains, also while their windows are closed: a late payment may bring them.</summary>
public partial class EducationNode
{
    /// <param name="seen">Called when the reward window has closed; true if a sticker came with the gift.</param>
    public static void ShowChainedGift(SimpleRewardListConfig gift, Action<bool> seen)
    {
        RewardWindow? window = null;
        window = new RewardWindow(gift, () => seen(window!.hasSticker))
        {
            type = gift.count == 1 ? RewardWindowType.Detail : RewardWindowType.Normal,
            delayCallbackUntilStickerGainWindowClosed = true,
        };
        PopupManager.Instance.ShowWindow(window);
    }

    private void startChainedGiftHD2Reward() => Scope.Listen(mainData, it =>
    {
        it.chainedGiftHD2RewardClaimedEvent += (gift, period) => ShowChainedGift(gift, hasSticker =>
        {
            if (mainData.chainedGiftHD2Data.period == period)
                mainData.notifyChainedGiftHD2RewardAdvance(hasSticker);
        });
        it.chainedGiftPaidPackPurchaseSuccessEvent += (gift, _) =>
        {
            if (!UIRoot.Instance.Children.OfType<ChainedGiftHDWindow>().Any()) // it shows the gift itself, and moves its cards
                onClaimReward(gift);
        };
    });
}
