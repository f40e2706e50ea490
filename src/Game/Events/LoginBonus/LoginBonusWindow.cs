/*
 * Fills the login bonus window once, then keeps it current through a timer and two events. A
 * changed reward state refreshes the purchase state and the day count, while a new period reloads
 * the list of days. The price is set only at the start.
 */
using LoginBonusUI;

namespace Game.Events;

/// <summary>The days of the login bonus, and the offer of its advanced track.</summary>
public sealed class LoginBonusWindow : BattleWindow<LoginBonusMainNode, LoginBonusNode>
{
    private const string Rules =
        "1、活动周期内登录游戏可累积领取进度\n2、达到指定天数可领取对应天数的奖励，免费领取普通奖励，付费激活进阶奖励\n3、每期活动持续14天，到期后会重置进度，开启新的一期。\n4、活动结束后，未领取的奖励通过邮件进行补发";

    private LoginBonusDataRoot Bonus => educationData.loginBonusDataRoot!;

    protected override void OnInit()
    {
        // The handlers only react to later changes, so the closing reloadView call supplies the
        // first state.
        base.OnInit();
        viewNode.rewardList.LabelOf = static row => LocalizedUtils.Format("第{0}天", row.id);
        viewNode.rewardList.reload(educationNode, Bonus);
        viewNode.claimAllButton.reload(educationNode, Bonus);
        viewNode.infoButton.Clicked.Add(ShowRules);
        viewNode.buyButton.Clicked.Add(educationData.buyLoginBonusRewardType);
        ShowPrice();
        // Without opening data the countdown shows the text for 0 seconds.
        Scope.EverySecond(() => viewNode.timeLabel.Text = LocalizedUtils.Format(
            "距离结束剩余：[color=#ff9f40]{0}[/color]", DateTimeFormatter.Default2Unit.GetFormatString(Bonus.openData?.remainTime ?? 0)));
        Scope.Listen(Bonus, it => it.anyRewardStateChangeEvent += reloadView);
        Scope.Listen(Bonus, it => it.newPeriodEvent += () => viewNode.rewardList.reload(educationNode, Bonus));
        reloadView();
    }

    private static void ShowRules() => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(LocalizedUtils.StringForKey("活动规则"), LocalizedUtils.StringForKey(Rules), SimpleAlertWindowType.NoBtn)
        {
            alignType = Align.Start,
        });

    private void ShowPrice()
    {
        // Without a product the price labels keep what the layout gave them.
        if (educationData.loginBonusShopProductConfig is not { } product)
            return;

        viewNode.buyButton.Text = product.getProductPrice();
        viewNode.vipCountLabel.Text = $"+{product.VipPoint}";
        var former = Bonus.config.AdvancedPriceBeforeDiscount;
        viewNode.priceBeforeDiscountLabel.Visible = former != null;
        // With no former price the rate falls back to 1, but the label is already hidden then.
        viewNode.priceBeforeDiscountLabel.Text = product.getProductPriceByRate(former?.getLocalPrice() ?? 1);
    }

    private void reloadView()
    {
        viewNode.valid.SelectedIndex = Bonus.HasBought(RewardTrack.Paid) ? 0 : 1;
        viewNode.loginDayLabel.Text = ObjectConvert.toString(Bonus.loginDays, "");
    }
}
