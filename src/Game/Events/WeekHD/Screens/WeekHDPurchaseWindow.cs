/*
 * Sells units of one offer in a single purchase. Price labels, button states and the purchase
 * itself work from Affordable, which is computed anew at each read from the units left and the
 * player's balance. Changes to gems or to the event's counts redraw the costs. Both buttons lead
 * to Buy, which claims the units, closes the window and then shows what was given.
 */
using StoreUI;

namespace Game.Events;

/// <summary>Shows an offer of the event before it is bought: one unit, or as many as the player can pay for.</summary>
public sealed class WeekHDPurchaseWindow(WeekHDData hdData, WeekHDStoreRewardData rewardData)
    : BattleWindow<StorePurchaseMainNode, StorePurchaseNode>
{
    private bool hasBought;

    private int Balance => hdData.BalanceFor(rewardData, educationData);

    /// <summary>
    /// The smaller of stock and budget: 5 units left, a balance of 70 and a cost of 20 give min(5,
    /// 3) = 3. The division drops the remainder and needs a cost other than zero.
    /// </summary>
    private int Affordable => Math.Min(rewardData.remainCount, Balance / rewardData.config.cost);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("兑换奖励");
        var goods = rewardData.config.reward[0];
        viewNode.itemNode.reload(goods);
        viewNode.detailNode.reload(educationNode, goods);
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        Scope.BindResource(Resource.Gem, reloadCostView);
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadCostView());
        Scope.On(viewNode.btn.Clicked, () => Buy(1));
        // Sets no limit of its own; Buy cuts the number down to Affordable.
        Scope.On(viewNode.btn2.Clicked, () => Buy(int.MaxValue));
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }

    private void reloadCostView()
    {
        viewNode.resourceIcon.Url = viewNode.resourceIcon2.Url = Resource.getResourceIcon(rewardData.ResourceId);
        (viewNode.resourceLabel.Text, viewNode.resourceLabel2.Text) = (PriceOf(1), PriceOf(Affordable));
        viewNode.isEnough.SelectedIndex = viewNode.isEnough2.SelectedIndex = Affordable > 0 ? 1 : 0;
        viewNode.showPurchaseAllBtn.SelectedIndex = Affordable > 1 ? 1 : 0;

        string PriceOf(int count) =>
            $"{ObjectConvert.toMPString(Balance, 999)}/{ObjectConvert.toMPString(count * rewardData.config.cost, 999)}";
    }

    private void Buy(int atMost)
    {
        if (hasBought)
            return;

        // Tested before the balance, because Affordable is below 1 for a sold-out offer too, and
        // the player would be told that he lacks the resource.
        if (rewardData.reachMaxCount)
        {
            Toast.Show("已到达领取上限");
        }
        else if (Affordable < 1)
        {
            educationNode.ResourceNotEnough(rewardData.ResourceId);
        }
        else
        {
            hasBought = true; // a second tap may come while the window closes
            var given = educationData.claimWeekHDReward(rewardData, hdData, Math.Min(atMost, Affordable));
            CloseBtnEvent();
            educationNode.onClaimReward(given);
        }
    }
}
