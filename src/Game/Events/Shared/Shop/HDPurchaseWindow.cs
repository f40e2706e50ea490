/*
 * Confirms a purchase from a point shop, offering one unit and, for some goods, a larger amount.
 * The shop's card opens it once CanBuyOrTell has passed, and Buy runs the same test again before
 * claimHDRewardByFree, which checks neither limit nor price itself. The window closes before the
 * rewards are presented.
 */
using EducationUI;
using StoreUI;

namespace Game.Events;

/// <summary>
/// Shows goods before points are spent on them: one unit or, where that is allowed, as many as the player can afford.
/// </summary>
public sealed class HDPurchaseWindow(HDRewardData hdRewardData) : BattleWindow<StorePurchaseMainNode, StorePurchaseNode>
{
    private bool hasBought;

    private IPointShop Event => hdRewardData.Shop;

    /// <summary>
    /// The limit is tested before the price, so sold-out goods report the limit even when points
    /// are short too.
    /// </summary>
    public static bool CanBuyOrTell(EducationNode main, HDRewardData reward)
    {
        var data = reward.Shop;
        if (reward.reachMaxCount)
            Toast.Show("已到达领取上限");
        else if (data.hdPoint < reward.config.cost)
            main.ResourceNotEnough(data.resourceType);
        else
            return true;
        return false;
    }

    protected override void OnInit()
    {
        base.OnInit();
        var (config, most) = (hdRewardData.config, hdRewardData.Affordable);
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("兑换奖励");
        viewNode.itemNode.reload(config.free[0]);
        viewNode.detailNode.reload(educationNode, config.free[0]);
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        // Both offers are marked as payable without a test, since the card has checked the price
        // before opening the window.
        viewNode.isEnough.SelectedIndex = viewNode.isEnough2.SelectedIndex = 1;
        // With 70 points, a cost of 20 and 3 of 5 bought, Affordable is the smaller of 3 and 2, so
        // the second button offers 2. At 1 it would only repeat the first.
        viewNode.showPurchaseAllBtn.SelectedIndex = most > 1 && config.canPurchaseAll ? 1 : 0;
        Offer(viewNode.btn, viewNode.resourceIcon, viewNode.resourceLabel, 1);
        Offer(viewNode.btn2, viewNode.resourceIcon2, viewNode.resourceLabel2, most);
        Scope.OnRunEnd(educationData, Event, CloseBtnEvent);
    }

    private void Offer(Button button, Loader icon, TextField price, int count)
    {
        icon.Url = Resource.getResourceIcon(Event.resourceType);
        price.Text = $"{ObjectConvert.toMPString(Event.hdPoint)}/{ObjectConvert.toMPString(hdRewardData.config.cost * count)}";
        button.Text = LocalizedUtils.Format("兑换{0}次", count);
        Scope.On(button.Clicked, () => Buy(count));
    }

    private void Buy(int count)
    {
        if (hasBought || !CanBuyOrTell(educationNode, hdRewardData))
            return;

        hasBought = true; // a second tap may come while the window closes
        var given = educationData.claimHDRewardByFree(hdRewardData, Event, count);
        CloseBtnEvent();
        educationNode.onClaimReward(given);
    }
}
