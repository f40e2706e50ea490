/*
 * Fills the list with one cell per bonus and offers the VIP level and the pack beside it. The
 * cells keep themselves current, so the window only refreshes the purchase state: once in OnInit,
 * and again after a store purchase or a gained prop.
 */
using BattleAdsUI;

namespace Game.Store;

/// <summary>Lists the battle bonuses, and two ways of getting them without tea breaks: a VIP level and a pack.</summary>
public sealed class BattleAdsWindow : BattleWindow<BattleAdsMainNode, BattleAdsNode>
{
    private const float VipWindowDelay = 0.25f;

    private VipDataRoot Vip => educationData.vipDataRoot;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.list.Fill(
            educationData.battleAdsDataRoot.adsList,
            (BattleAdsCellNode cell, BattleAdsData bonus) => cell.reload(educationNode, bonus));
        viewNode.vipDescLabel.Text = LocalizedUtils.Format("达到vip{0},免去广告，轻松强化", Vip.noAdsLevel);
        viewNode.vipViewBtn.Clicked.Add(onClickVipViewBtn);
        viewNode.pushBtn.Clicked.Add(() => educationNode.OfferPack(educationData.storeDataRoot.battleAdsPack));
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (_, _) => reloadPurchase());
        Scope.Listen(educationData, it => it.addPropEvent += _ => reloadPurchase());
        reloadPurchase();
    }

    private void reloadPurchase()
    {
        var isForever = educationData.getPropCount(PropType.ForeverBattleAds) > 0;
        // Being free of ads without the permanent prop gives vip 1 but leaves needPack at 1; only
        // the prop sets needPack to 0.
        viewNode.vip.SelectedIndex = isForever || educationData.isNoAds ? 1 : 0;
        viewNode.needPack.SelectedIndex = isForever ? 0 : 1;
    }

    private void onClickVipViewBtn()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.Vip))
            return;

        var level = Vip.getData(Vip.noAdsLevel)!;
        CloseBtnEvent();
        // The delay runs on educationNode, not on this window, which has just been told to close.
        UIAction.runDelayAction(
            educationNode, VipWindowDelay, () => PopupManager.Instance.ShowWindow(new VipWindow { curData = level }));
    }
}
