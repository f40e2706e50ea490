/*
 * Supplies the shared chain window with the packs of the current period and hands a tap on the
 * head to chainedGiftHDTryBuyPack, which decides between giving and selling. The result returns as
 * an event: success shows the rewards and then moves the cards, failure or a renewed event redraws
 * the view. While this window is open, EducationNode leaves showing the gift to it.
 */
using EducationUI;

namespace Game.Events;

/// <summary>The event's gift chain, drawn along a folding ruler.</summary>
public sealed class ChainedGiftHDWindow : GiftChainWindow
{
    public ChainedGiftHDWindow() => AddPackages("HDCommonUI");

    protected override IReadOnlyList<ChainedGift> Gifts => [.. Chain.Packs.Select(pack =>
        new ChainedGift(pack.items, pack.IsFree ? null : educationData.shopProductConfigRoot.getConfig(pack.shopProductId)))];

    protected override int HeadIndex => Chain.currentUnlockedPackIndex;

    protected override OpenData? openData => Chain.openData;

    protected override string Look => "ruler";

    private ChainedGiftHDData Chain => educationData.chainedGiftHDData;

    protected override void TakeHead() => educationData.chainedGiftHDTryBuyPack();

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bannerLoader.Url = Chain.appearance.bannerUrl;
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey(Chain.name);
        viewNode.sloganLabel.Text = LocalizedUtils.StringForKey(Chain.appearance.slogan);
        Scope.Listen(educationData, it =>
        {
            it.chainedGiftPaidPackPurchaseSuccessEvent += (given, _) => onChainedGiftRewardsClaimedAction(given);
            it.chainedGiftPaidPackPurchaseFailEvent += _ => reloadView();
            it.EventRenewed += _ => reloadView();
        });
    }

    private void onChainedGiftRewardsClaimedAction(SimpleRewardListConfig given)
    {
        // Matches exactly one reward of a resource type, which needs no reward window, so the
        // cards move at once. Two resources, or a single reward of another type, open the window,
        // and the cards wait until it closes.
        if (given.rewardList is [{ rewardType: SimpleRewardType.Resource or SimpleRewardType.GetResource }])
        {
            educationNode.onClaimReward(given);
            PlayPurchaseAnimation();
        }
        else
        {
            EducationNode.ShowChainedGift(given, _ => PlayPurchaseAnimation());
        }
    }
}
