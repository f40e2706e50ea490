/*
 * Lets a player trade an event's points for a reward, either once or as often as his points allow.
 * OnInit shows the reward and hands each button its count through Offer, and a click then runs Buy
 * with that count. Buy asks CanBuyOrTell again, lets the reward carry out the purchase, closes the
 * window and passes on what was given.
 */
using EducationUI;
using HDUI;

namespace Game.Events;

/// <summary>Shows what the points buy before they are spent: one, or where that is allowed all that he can afford.</summary>
public sealed class HDPurchaseWindow(IPointReward reward) : BattleWindow<HDPurchaseMainNode, HDPurchaseNode>
{
    private bool hasBought;

    private IPointEvent Event => reward.Owner;

    public static bool CanBuyOrTell(EducationNode main, IPointReward reward)
    {
        // The limit comes before the price, so a reward that is used up gives this notice even
        // when points are short as well.
        if (reward.reachMaxCount)
            Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey("已到达领取上限"), default);
        else if (reward.Owner.hdPoint < reward.Good.cost)
            main.ResourceNotEnough(reward.Owner.resourceType);
        else
            return true;
        return false;
    }

    protected override void OnInit()
    {
        base.OnInit();
        var (good, most) = (reward.Good, reward.Affordable());
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("兑换奖励");
        viewNode.itemNode.reload(good.reward[0]);
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        viewNode.btnStatus.SelectedPage = most > 1 && good.canPurchaseAll ? "twoBtn" : "oneBtn";
        Offer(viewNode.btn, viewNode.resourceLabel, 1);
        Offer(viewNode.btn2, viewNode.resourceLabel2, most);
        Scope.OnRunEnd(educationData, Event, CloseBtnEvent);
    }

    private void Offer(Button button, Label price, int count)
    {
        price.Icon = Resource.getResourceIcon(Event.resourceType);
        // Points owned stand before the price: with 25 points, a cost of 10 and a count of 2, the
        // numbers are 25 and 20.
        price.Text = $"{ObjectConvert.toMPString(Event.hdPoint)}/{ObjectConvert.toMPString(reward.Good.cost * count)}";
        button.Text = LocalizedUtils.Format("兑换{0}次", count);
        Scope.On(button.Clicked, () => Buy(count));
    }

    private void Buy(int count)
    {
        if (hasBought || !CanBuyOrTell(educationNode, reward))
            return;

        hasBought = true; // a second tap may come while the window closes
        var given = reward.Buy(educationData, count);
        CloseBtnEvent();
        educationNode.onClaimReward(given);
    }
}
