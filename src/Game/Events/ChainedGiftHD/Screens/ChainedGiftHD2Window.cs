/*
 * Supplies the shared chain window with the weekly chain's gifts and position, and turns a tap on
 * the head into a claim or a purchase. The grant itself does not move the cards: they wait for
 * chainedGiftHD2RewardAdvanceEvent, raised after the reward window has closed. A new period
 * redraws the whole view.
 */
namespace Game.Events;

/// <summary>The weekly gift chain, drawn as melons on a vine.</summary>
public sealed class ChainedGiftHD2Window : GiftChainWindow
{
    /// <summary>Seconds before the cards move up, so that the rewards can fly to their counters first.</summary>
    private const float RewardAdvanceStartDelay = 1.2f;

    /// <summary>
    /// A gift without a product is a free one.
    /// </summary>
    protected override IReadOnlyList<ChainedGift> Gifts =>
    [
        .. Chain.currentSlots.Select(Chain.GiftOf).OfType<ChainedGiftHD2RewardConfig>().Select(gift => new ChainedGift(
            gift.getRewardListConfig(), gift.IsFree ? null : educationData.shopProductConfigRoot.getConfig(gift.ShopProductId))),
    ];

    protected override int HeadIndex => Chain.currentSlotIndex;

    protected override OpenData? openData => Chain.openData;

    protected override string Look => "vine";

    private ChainedGiftHD2DataRoot Chain => educationData.chainedGiftHD2Data;

    protected override void TakeHead()
    {
        if (Chain.Head is not { } slot)
            return;

        // Only a purchase has to pass the reward channel check; a free gift skips it.
        if (Chain.isHeadFree())
            educationData.chainedGiftHD2ClaimReward(slot);
        else if (!educationNode.checkRewardChannelFobbiden(RewardChannel.ChainedGiftHD))
            educationData.chainedGiftHD2PurchaseReward(slot);
    }

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData, it =>
        {
            it.chainedGiftHD2PeriodChangedEvent += reloadView;
            // Without a sticker the animation waits 1.2 seconds, otherwise no delay is added.
            it.chainedGiftHD2RewardAdvanceEvent += hasSticker =>
                Scope.After(hasSticker ? 0 : RewardAdvanceStartDelay, PlayPurchaseAnimation);
        });
    }
}
