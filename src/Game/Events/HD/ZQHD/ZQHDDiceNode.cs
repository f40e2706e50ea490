namespace ZQHDUI;

/// <summary>
/// The board of the night market: a ring of lanterns, under milestones for all the dice that the player has earned.
/// </summary>
public sealed partial class ZQHDDiceNode : DiceBoard
{
    /// <summary>The id of the pool of effects for a riddle that is solved.</summary>
    private const int RightAnswer = 1;

    /// <summary>The start of the bar and the places of the six milestones on it, from 0 to 1.</summary>
    private static readonly double[] barValueList = [0, 0.07, 0.25, 0.44, 0.62, 0.8, 1];

    public static DiceLook Market { get; } = new()
    {
        Package = "ZQHDUI",
        IconOf = static effect => effect.zqurl,
        NoDice = "骰子不足，通过购买赏灯礼包或者点击获得骰子领取吧~",
        NoEffect = "赏灯事件：暂无",
        RunningEffect = "赏灯事件：{0}",
        RerollScene = AdsScene.SCENE_ZQHD_REROLL,
        DoublingAds = RewardAdsType.ZQHDAds,
        LapBackground = RewardWindowBgType.Normal,
    };

    protected override DiceLook Look => Market;

    /// <summary>How full the bar is, in per cent.</summary>
    public static double BarValue(IEnumerable<int> milestones, int total)
    {
        List<int> wayPointList = [0, .. milestones];
        var next = wayPointList.FindIndex(point => total < point);
        if (next < 1)
            return 100;

        var share = (double)(total - wayPointList[next - 1]) / (wayPointList[next] - wayPointList[next - 1]);
        return 100 * double.Lerp(barValueList[next - 1], barValueList[next], share);
    }

    protected override void Show()
    {
        base.Show();
        Scope.On(getBtn.Clicked, onGetBtnEvent);
        Scope.BindBadge(RedPointKey.ZQHDTask, getBtn.badge);
        getBtn.Greyed = Content.HasDiceSupplyEnded;
        foreach (var (place, stage) in Content.stageList.Index())
            GetChild<ZQHDStageProgressNode>($"stageNode{place + 1}")!.reload(educationNode, Event, stage);
        Scope.Listen(Event, it => it.changeCountAction += _ => ShowTotal());
        ShowTotal();
    }

    protected override void onBuyBtnEvent() => Open(new ZQHDExchangeWindow(Event) { IsOverBoard = true });

    protected override (HDEventEffectConfig? Effect, bool IsLucky) OutcomeOf(StageRewardOption option) =>
        (Content.eventEffectPool.GetValueOrDefault(option.result)?.getRandomListConfigOneByRemove(), option.result == RightAnswer);

    private void ShowTotal()
    {
        bar.Value = BarValue(Content.stageList.Select(static stage => stage.config.count), Event.totalHdPoint);
        countLabel.Text = LocalizedUtils.Format(
            "累计获得骰子可得5星限定秋日时装（已获得{0}:{1}）",
            "<img src='ui://CommonUI/HDPoint10' width=70 height=70 />",
            StringConvert.colorString(LocalizedUtils.Format("{0}个", Event.totalHdPoint), "#ffaa00"));
    }

    private void onGetBtnEvent()
    {
        if (Content.HasDiceSupplyEnded)
            Toast.Show("获得骰子入口已关闭！");
        else
            Open(new ZQHDTaskWindow(Event));
    }
}
