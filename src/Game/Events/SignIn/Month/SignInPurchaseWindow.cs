/*
 * Offers the month's pass and shows how many days have been missed. OnInit needs both a running
 * calendar and a product of type signIn; it then fills in the price, the extra presents and the
 * button, and attaches the listeners. The count of missed days comes from ShowMissed, which runs
 * once at opening and again whenever the calendar's current reward data changes. A successful
 * purchase or the reset of the month closes the window.
 */
using SignInUI;

namespace Game.Events;

/// <summary>Sells the month's pass, and says how many days the player has missed.</summary>
public sealed class SignInPurchaseWindow : BattleWindow<SignInPurchaseMainNode, SignInPurchaseNode>
{
    public static ShopProductConfig? ProductOf(EducationData hub) => hub.shopProductConfigRoot.getConfigByType(ShopProductType.signIn);

    protected override void OnInit()
    {
        base.OnInit();
        // Without a calendar or a product the window stays unfilled and its button does nothing,
        // because everything below needs both.
        if (educationData.signInDataRoot is not { currData: { } calendar, cycle: var month } || ProductOf(educationData) is not { } product)
            return;

        viewNode.descLabel1.Text = LocalizedUtils.Format(
            "确定要花费[color=#ff8a00]{0}[/color]购买{1}月签到通行证，\n获得[color=#ff8a00]本月[/color]签到奖励翻倍权益及额外赠礼吗？",
            product.getProductPrice(), month.month);
        viewNode.rewardList.FillRewards(calendar.config.paidReward.WithoutVipPoints);
        viewNode.btn.Text = product.getProductPrice();
        viewNode.btn.Clicked.Add(() =>
        {
            // Checked at the click and not at opening, since the pass may have been paid for in
            // the meantime.
            if (!month.paid)
                educationData.buyIAP(product);
        });
        Scope.Listen(educationData, it => it.paidSignInSuccEvent += CloseBtnEvent);
        // The texts and the handlers hold on to this month's calendar, so the window must not
        // outlive it.
        Scope.Listen(month, it => it.resetEvent += CloseBtnEvent);
        Scope.Listen(calendar, it => it.changeCurrRewardDataEvent += () => ShowMissed(calendar));
        ShowMissed(calendar);
    }

    private void ShowMissed(SignInData calendar)
    {
        var missed = calendar.rewardList.Count(calendar.IsMissed);
        viewNode.hadLost.SelectedIndex = missed > 0 ? 1 : 0;
        viewNode.descLabel2.Text = LocalizedUtils.Format(
            "（您已错过了[color=#ff8a00]{0}[/color]天的签到，想要拿到全部的奖励需要额外花费宝石补签哦）", missed);
    }
}
