using BeginnersPackUI;

namespace Game.Store;

/// <summary>The three days of the beginners' pack. Its button buys the pack, and later claims the available days.</summary>
public sealed class BeginnersPackWindow : BattleWindow<BeginnersPackMainNode, BeginnersPackNode>
{
    private BeginnersPackData beginnersPackData => educationData.beginnersPackData;

    protected override void OnInit()
    {
        base.OnInit();
        PopupManager.Instance.RemovePopupOption(PopupNodeOption.BeginnersPackWindow);
        if (beginnersPackData is not { } pack)
            return; // the module is not listed

        pack.redPointedDuringThisLogin = true;
        pack.notifyRedPointStatusChange();

        viewNode.vipLabel.Text = $"+{pack.config.Product.VipPoint}";
        viewNode.purchaseButton.Clicked.Add(BuyOrClaim);
        Scope.Listen(pack, it => it.onBeginnersPackDataUpdated += reloadView);
        Scope.EverySecond(updateTimer);
        reloadView();
    }

    private void reloadView()
    {
        var pack = beginnersPackData;
        viewNode.purchased.SelectedIndex = pack.IsBought ? 1 : 0;
        viewNode.purchaseButton.Text = pack.IsBought ? LocalizedUtils.StringForKey("领取") : pack.config.Product.getProductPrice();
        BeginnersPackPriceNode[] cards = [viewNode.dayOnePackNode, viewNode.dayTwoPackNode, viewNode.dayThreePackNode];
        foreach (var (day, card) in cards.Take(pack.packStats.Count).Index())
            card.setPackConfig(day, pack.packStats[day], pack.config.packContent[day]);
        updateTimer();
    }

    private void updateTimer()
    {
        var pack = beginnersPackData;
        var left = pack.closingTime - NTPManager.Instance.time;
        var isLive = pack.IsBought ? pack.hasUnclaimedRewards() : pack.shouldShowEntry(educationData.StoreStage);
        (viewNode.purchaseButton.Touchable, viewNode.purchaseButton.Greyed) = (isLive, !isLive);
        viewNode.remainingTimeLabel.Text = !NTPManager.Instance.isEffective ? LocalizedUtils.StringForKey("网络异常")
            : left < 1 ? LocalizedUtils.StringForKey("已结束")
            : pack.IsBought ? LocalizedUtils.Format("剩余: {0}", DateTimeFormatter.Default2Unit.GetFormatString(left))
            : LocalizedUtils.Format("剩余时间: {0}", DateTimeFormatter.ClockHour.GetFormatString(left));
    }

    private void BuyOrClaim()
    {
        if (!beginnersPackData.IsBought)
            educationData.purchaseBeginnersPack();
        else if (beginnersPackData.TakeWaitingDays() is { count: > 0 } goods)
            educationNode.onClaimReward(educationData.beginnersPackGetPackRewards(goods), forceWindow: true);
    }
}
