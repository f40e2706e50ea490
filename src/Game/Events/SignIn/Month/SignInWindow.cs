/*
 * Shows the month's calendar with a cell for each day, the time left, and the offer of the pass
 * with its extra presents. OnInit fills the window from the current calendar and attaches the
 * listeners; without a calendar it stops after the base set-up. Later changes arrive by events:
 * the cycle's updates redraw the time left, a purchase redraws the pass rewards through
 * reloadPurchaseReward, and a reset closes the window. The peek at a later chest is switched by
 * the isReward controller, which showRewardMask sets to 1 and a click on the mask sets back to 0.
 */
using CommonUI;
using SignInUI;

namespace Game.Events;

/// <summary>The calendar of the month, with a present for every day, and the offer of its pass.</summary>
public sealed class SignInWindow : BattleWindow<SignInMainNode, SignInNode>
{
    /// <summary>The names of the months, from January on.</summary>
    private static readonly string[] monthDict =
        ["一月", "二月", "三月", "四月", "五月", "六月", "七月", "八月", "九月", "十月", "十一月", "十二月"];

    public SignInWindow() => AddPackages("StoreUI");

    public bool CameByItself { get; init; }

    /// <summary>
    /// Requires signInDataRoot to exist. The handlers that read this are attached only after OnInit
    /// has found a calendar.
    /// </summary>
    private SignInCycleData Month => educationData.signInDataRoot!.cycle;

    /// <summary>Shows what the chest of a later day holds, above that day's cell.</summary>
    public void showRewardMask(SignInCellNode cell)
    {
        var peek = viewNode.rewardNode;
        // Puts the middle of the peek's lower edge on the middle of the cell's upper edge, in the
        // coordinates of viewNode.
        var over = cell.ConvertTo(new Vector2(cell.Width / 2, 0), viewNode) - new Vector2(peek.Width / 2, peek.Height);
        // Keeps the peek within the window's sides. With a window 1000 wide, a peek 300 wide and a
        // cell centred at 100, X would be -50 and becomes 0. The peek must not be wider than the
        // window, or Math.Clamp throws.
        peek.Position = over with { X = Math.Clamp(over.X, 0, viewNode.Width - peek.Width) };
        peek.list.FillRewards(cell.rewardData.config.reward);
        viewNode.isReward.SelectedIndex = 1;
    }

    protected override void OnInit()
    {
        base.OnInit();
        if (educationData.signInDataRoot?.currData is not { } calendar)
            return;

        // Months count from 1 and the array from 0, so month 3 takes index 2, "三月".
        var monthName = monthDict[Month.month - 1];
        viewNode.titleLabel.Text = LocalizedUtils.Format("{0}签到奖励", monthName);
        viewNode.sloganLabel.Text = LocalizedUtils.Format("购买{0}签到通行证,每天签到奖励双倍,还有额外赠礼！", monthName);
        viewNode.vipLabel.Text = $"+{calendar.config.paidReward.VipPoints}";
        viewNode.list.Fill(calendar.Days, (SignInCellNode cell, SignInRewardData day) => cell.reload(educationNode, calendar, day, this));
        viewNode.purchaseBtn.Text = SignInPurchaseWindow.ProductOf(educationData)?.getProductPrice() ?? "";
        viewNode.purchaseBtn.Clicked.Add(onClickPurchaseBtn);
        viewNode.firstPayNode.reload(educationNode);
        viewNode.maskNode.Clicked.Add(() => viewNode.isReward.SelectedIndex = 0);
        Scope.Listen(Month, it =>
        {
            it.resetEvent += CloseBtnEvent;
            it.updateEvent += updateEvent;
        });
        Scope.Listen(educationData, it => it.paidSignInSuccEvent += () => reloadPurchaseReward(calendar));
        // Fills in the time at once, without waiting for the first update event. Above one day,
        // updateEvent adds a day less one, so that a day already begun counts whole: one day and
        // one second becomes two full days.
        updateEvent(Month.timeObj.targetTime - NTPManager.Instance.time);
        reloadPurchaseReward(calendar);
    }

    /// <summary>Counts a day that has begun; the last one ends by hours, minutes and seconds.</summary>
    private void updateEvent(int remainTime) => viewNode.remainTimeLabel.Text = LocalizedUtils.Format(
        "[color=#ff9f40]{0}[/color]后刷新",
        DateTimeFormatter.Default1Unit.GetFormatString(remainTime > IC.OneDay ? remainTime + IC.OneDay - 1 : remainTime));

    private void reloadPurchaseReward(SignInData calendar)
    {
        viewNode.isPaid.SelectedIndex = Month.paid ? 1 : 0;
        // The extra presents share one state, because the pass unlocks them together.
        var state = Month.paid ? TrackStatus.Claim : TrackStatus.Lock;
        viewNode.rewardList.Fill(calendar.config.paidReward.WithoutVipPoints, (TrackItemNode item, SimpleRewardConfig one) => item.reload(one, state));
    }

    private void onClickPurchaseBtn()
    {
        // The calendar stays open after a purchase, so payment is checked again at each click.
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.SignIn) && !Month.paid)
            PopupManager.Instance.ShowWindow(new SignInPurchaseWindow());
    }
}
