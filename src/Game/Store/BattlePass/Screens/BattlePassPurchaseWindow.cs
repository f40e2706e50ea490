/*
 * Binds the base purchase window to the season's paid track: the overrides supply owner, product,
 * rewards and picture from the player's data. OnInit registers the timer that rewrites the
 * countdown label, and closes the window when the pass raises its start action. A tap on the
 * purchase button reaches the base purchase either directly or through a question that passes it
 * as the callback.
 */
namespace Game.Store;

/// <summary>Sells the paid track of the season. In its last week it asks first.</summary>
public sealed class BattlePassPurchaseWindow() : TrackPurchaseWindow(RewardTrack.Paid)
{
    protected override ITrackOwner Owner => Pass;

    protected override ShopProductConfig? productConfig =>
        educationData.shopProductConfigRoot.getConfigByType(ShopProductType.battlePass);

    protected override SimpleRewardListConfig paidReward => Pass.ShownTable!.config.paidReward;

    protected override string Picture => "ui://BattlePassUI/BattlePassHeadNode";

    protected override (int Type, int Id)[] Foremost { get; } =
    [
        (SimpleRewardType.Chest, 400), (SimpleRewardType.Chest, 304), (SimpleRewardType.Resource, Resource.Gem),
        (SimpleRewardType.Resource, Resource.Key4), (SimpleRewardType.Resource, Resource.Key3),
    ];

    private BPDataRoot Pass => educationData.bpDataRoot;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.EverySecond(ShowTimeLeft);
        Scope.Listen(Pass, it => it.startAction += CloseBtnEvent);
    }

    protected override void onClickPurchaseBtn()
    {
        // The comparison is strict, so a pass with exactly one week left already asks.
        if (Pass.RemainTime > IC.OneWeek)
        {
            base.onClickPurchaseBtn();
            return;
        }

        var left = StringConvert.colorString(DateTimeFormatter.Default1Unit.GetFormatString(Pass.RemainTime));
        var question = new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), LocalizedUtils.Format("本期江湖令将于{0}后结束，是否确认购买？", left), base.onClickPurchaseBtn, null);
        Scope.Fresh("question").Defer(question.HideImmediately);
        PopupManager.Instance.ShowWindow(question);
    }

    private void ShowTimeLeft()
    {
        // The arms run from the largest unit down, and the first that fits gives both divisor and
        // word: 25 hours counts in days, 23 hours in hours. Below a minute, zero included, the
        // divisor is 1 and the number is plain seconds.
        var (seconds, unit) = Pass.RemainTime switch
        {
            >= IC.OneDay => (IC.OneDay, LocalizedUtils.StringForKey("天")),
            >= IC.OneHour => (IC.OneHour, LocalizedUtils.StringForKey("小时")),
            >= IC.OneMinute => (IC.OneMinute, LocalizedUtils.StringForKey("分钟")),
            _ => (1, LocalizedUtils.StringForKey("秒")),
        };
        viewNode.timeLabel.Text = LocalizedUtils.Format(
            "距离本期圣火令结束还有[size=75][color=#ff9c00]{0}[/color][/size]{1}", Pass.RemainTime / seconds, unit);
    }
}
