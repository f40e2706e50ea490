using Messages;
using RaceHDUI;

namespace Game.Events;

/// <summary>
/// The race that is running: all racers, the player's own row, and the rewards for races won. The window grows out of the side
/// button.
/// </summary>
public sealed class RaceHDWindow : BattleWindow<RaceHDMainNode, RaceHDNode>
{
    private const int SecondsBetweenLooks = 30;

    private static readonly Vector2 Tiny = new(0.1f);

    private bool isDirty, isPlaying;
    private int secondsOpen, shownNo;

    public RaceHDWindow(RaceHDData raceHDData)
    {
        this.raceHDData = raceHDData;
        AddPackages("RankUI", "HDCommonUI");
    }

    public RaceHDData raceHDData { get; }

    /// <summary>Null before the server's first answer.</summary>
    private RaceHDRankModel? Standings => educationData.getRaceHDRank(raceHDData.curr.rankId);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rewardBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new RaceHDRankRewardInfoWindow(raceHDData)));
        viewNode.infoBtn.Clicked.Add(ShowRules);
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(raceHDData.name);
        Scope.EverySecond(ShowTimes);
        Scope.OnRunEnd(educationData, raceHDData, CloseBtnEvent);
        Scope.Listen(raceHDData.stageReward, it => it.getFirstNoEvent += _ => viewNode.stageNode.Advance());

        // EducationData has handled each answer before. The one that brings a new group doesn't yet set the player's
        // place, so the standings are fetched once more.
        var http = HttpUtils.Instance;
        Scope.Listen(http?.raceHDRankCreateRequest, it => it.requestSuccEvent += _ => educationData.raceHDRankGetCurr(raceHDData));
        Scope.Listen(http?.raceHDRankGetRequest, it => it.requestSuccEvent += _ => TakeStandings());
        Scope.Listen(http?.raceHDRankSetRequest, it => it.requestSuccEvent += _ => TakeStandings());
        Scope.EverySecond(AskAgain);

        var wins = raceHDData.stageReward;
        viewNode.stageNode.hintLabel.Text = LocalizedUtils.StringForKey("累积第1名可领取奖励");
        viewNode.stageNode.reload(
            educationNode,
            [
                .. wins.rewardList.Select(one => new StageMark(
                    one.config.count, one.reward, () => (int)one.status, () => educationData.claimRaceHDStageReward(one))),
            ],
            () => wins.firstNoCnt, "已获取\n{0}次", "{0}次");
        reloadView();
    }

    protected override void DoShowAnimation()
    {
        if (!HadPopupAni)
        {
            OnShown();
            return;
        }

        DarkenBattle();

        var place = viewNode.Position;
        viewNode.SetPivot(0.5f, 0.5f);
        (viewNode.Scale, viewNode.Alpha, viewNode.Position) = (Tiny, 0, AtSideButton());
        OpenAfter(UIAction.createSequence(this)
            .Wait(1 / 6f)
            .Append(UITweenConvert.fadeTo(viewNode, 1, 1 / 30f))
            .Append(UITweenConvert.moveTo(viewNode, place, 1 / 6f))
            .Join(UITweenConvert.scaleTo(viewNode, Vector2.One, 1 / 6f)), OnShown);
    }

    protected override void DoHideAnimation()
    {
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.FadeTo(0, 1 / 6f);
        CloseAfter(UIAction.createSequence(this)
            .Append(UITweenConvert.scaleTo(viewNode, Tiny, 4 / 15f))
            .Join(UITweenConvert.moveTo(viewNode, AtSideButton(), 4 / 15f)));
    }

    /// <summary>The position at which the middle of the page lies on the side button.</summary>
    private Vector2 AtSideButton()
    {
        var button = educationNode.uiNode.raceHDRankBtn;
        return button.ConvertTo(button.Size / 2, viewNode.Parent!) - viewNode.Size / 2;
    }

    private void ShowTimes()
    {
        if (raceHDData.openData is not { } window)
            return;

        viewNode.timeLabel.Text = LocalizedUtils.Format("距离活动结束剩余：{0}", Left(window.finalRemainTime));
        viewNode.refreshLabel.Text = LocalizedUtils.Format("距离今日结算剩余:{0}", Left(window.remainTime));
        viewNode.refreshLabel.Visible = window.remainTime < window.finalRemainTime; // only in an event of several races

        static string Left(int seconds) => StringConvert.colorString(DateTimeFormatter.Default2Unit.GetFormatString(seconds), "#ff9f40");
    }

    private void ShowRules() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("系统规则"),
        LocalizedUtils.Format(
            "1.活动持续到{0}\n2.活动期间，每位大侠从解锁活动起，每天都可以参与比拼榜排名\n3.比拼榜根据关卡进度排名，排名前10的玩家可以获得丰厚的奖励",
            DataTimeConvert.timestampDefaultForamt(raceHDData.openData?.finalEndTime ?? 0),
            DataTimeConvert.timestampDefaultForamt(raceHDData.stageReward.openData?.finalEndTime ?? 0, "yyyy-MM-dd")),
        SimpleAlertWindowType.NoBtn)
    {
        alignType = Align.Start,
    });

    /// <summary>Fetches the standings regularly: the other racers move on while the player watches.</summary>
    private void AskAgain()
    {
        if (secondsOpen++ % SecondsBetweenLooks == 0 && raceHDData.curr.rankId > 0)
            educationData.raceHDRankGetCurr(raceHDData);
    }

    private void TakeStandings()
    {
        isDirty = true;
        if (!isPlaying)
            reloadView();
    }

    private void reloadView()
    {
        isDirty = false;
        IReadOnlyList<RaceHDRankPlayerInfoObject> racers = Standings is { } standings ? [.. standings.List.List] : [];
        var own = racers.FirstOrDefault(racer => racer.No == Standings?.List.No);
        viewNode.isEmpty.SelectedIndex = racers.Count == 0 ? 1 : 0;
        viewNode.myRankNode.Visible = own != null;
        if (own != null)
            viewNode.myRankNode.reload(educationData, own);

        var (before, list) = (raceHDData.originNo, viewNode.list.list);
        isPlaying = own != null && own.No < before && before <= racers.Count;
        ShowRacers(isPlaying ? [.. racers.Take(before).Where(racer => racer != own), own!, .. racers.Skip(before)] : racers);
        if (isPlaying || (own != null && own.No != shownNo)) // otherwise the list stays where it was scrolled to
            GObjectConvert.scrollToCenter(list, list.GetChildAt((isPlaying ? before : own!.No) - 1), needAni: false);
        shownNo = own?.No ?? 0;
        educationData.viewRaceHD(raceHDData);

        if (isPlaying && OnShowWindow)
            Climb();
        else if (isPlaying)
            onShownEvent += Climb; // only after the window's own opening animation

        void Climb() => RaceHDClimb.Run(list, viewNode, before, own!.No, EndClimb);

        void EndClimb()
        {
            isPlaying = false;
            ShowRacers([]);
            ShowRacers(racers);
            if (isDirty)
                reloadView();
        }
    }

    private void ShowRacers(IEnumerable<RaceHDRankPlayerInfoObject> racers)
    {
        viewNode.list.reload(educationData, racers);
        viewNode.list.list.LayoutNow();
    }
}
