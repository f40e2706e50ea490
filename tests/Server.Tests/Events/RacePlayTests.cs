/*
 * Runs the race against the robots through its windows, its marks on the main screen and its
 * prize. The tests wait until the player has a rank id and the main screen is free, then move him
 * with DevSteps.GoToStage and let the place follow. PlaceIn reads the place from the list as
 * shown, which may lag behind Race.curr.no. Greeting and CloseOthersUntil clear away other windows
 * until the expected one is on top.
 */
using HDCommonUI;
using RaceHDUI;

namespace Server.Tests;

/// <summary>The race as a lone player meets it: nineteen robots, a place for each stage that he wins, and the prize after the run.</summary>
public sealed class RacePlayTests : GameTest
{
    /// <summary>
    /// The race comes every three weeks, in weeks 2 and 5 of the calendar.
    /// </summary>
    private static readonly TimeSpan UntilNextRun = TimeSpan.FromDays(21);

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    private static EducationUI.RaceHDRankBtn Button => Main.uiNode.raceHDRankBtn;

    private static RedPointObj Mark => Main.redPointManager.getRedPointObj(RedPointKey.RaceHDRankSideBtn);

    [Fact]
    public void He_overtakes_nineteen_robots_is_paid_once_and_finds_the_next_run_fresh()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0 && IsOnMainScreen);
        Assert.True(Mark.isNew);
        var window = OpenRace();
        // Nineteen robots and the player himself.
        PlayUntil(() => window.viewNode.list.list.ItemCount == 20);
        Assert.Equal(19, Hub.getRaceHDRank(Race.curr.rankId)!.List.List.Count(racer => racer.Player.UserId.StartsWith("robot")));
        var first = Race.curr.no;
        Assert.InRange(first, 2, 15);
        Assert.Equal(first, PlaceIn(window));
        Close(window);
        // Opening the window once has settled the mark for the new race.
        Assert.False(Mark.isNew || Mark.isRedPoint);

        DevSteps.GoToStage(161);
        PlayUntil(() => Race.curr.no == 1);
        Assert.True(Mark.isRedPoint);
        window = OpenRace();
        // The list opens with the place he last saw and then moves him up, so the place read first
        // is the old one although the race already has him as first.
        Assert.Equal(first, PlaceIn(window)); // he climbs before the player's eyes
        PlayUntil(() => PlaceIn(window) == 1);
        Close(window);
        Assert.False(Mark.isRedPoint);

        // The run ends while he plays.
        var gems = Hub.totalGem;
        // Six days and fifteen hours: the week began nine hours before the launch and the run ends
        // with it.
        Skip(TimeSpan.FromDays(7) - TimeSpan.FromHours(9));
        var prize = Open<RaceHDRankGetRewardWindow>();
        Assert.Equal(("第1名", "161關"), (prize.viewNode.rankLabel.Text, prize.viewNode.scoreLabel.Text));
        Assert.InRange(Hub.totalGem - gems, 180, 300);
        Tap(prize.viewNode.boardBtn);
        Tap(Open<RaceHDResultWindow>().viewNode.confirmBtn);
        // Closing the result brings him back to the prize window, which has to be closed by its
        // own button.
        PlayUntil(() => Top == prize);
        Tap(prize.viewNode.btn);
        CloseOthersUntil(() => IsOnMainScreen);
        Assert.False(Button.Visible || Mark.isNew || Mark.isRedPoint);
        ComeBack();
        PlayUntil(() => Hub.getRaceHDRank(Race.prev.rankId) != null);
        // The prize was shown before the restart and must not be queued a second time.
        Assert.False(Popups.HadPopupOption(PopupNodeOption.RaceHDRankGetRewardWindow));

        // The next run greets him; what his first place brings is still there.
        ComeBack(UntilNextRun - TimeSpan.FromDays(7) + TimeSpan.FromHours(9));
        // The two jumps add up to 21 days: 6 days 15 hours to the end of the first run, then 14
        // days 9 hours to here.
        window = Greeting<RaceHDWindow>();
        PlayUntil(() => Race.curr.no > 1);
        // The new run does not start from zero: its score is the stage he has reached, 161.
        Assert.Equal((2, 161), (Race.curr.period, Race.curr.score));
        var keys = Hub.resourceCount(Resource.Key1);
        Tap(window.viewNode.stageNode.Children.OfType<StageChestNode>().First());
        Open<RewardWindow>().CloseBtnEvent();
        PlayUntil(() => Top == window);
        Assert.Equal(keys + 1, Hub.resourceCount(Resource.Key1));

        // Away while it ended, he is paid when he comes back, and is in the next run.
        ComeBack(UntilNextRun);
        Greeting<RaceHDRankGetRewardWindow>().CloseBtnEvent();
        Greeting<RaceHDWindow>();
        // The second run is settled and the third has begun, both within this one return.
        Assert.Equal((RaceHDRankStatus.Claimed, 3, RaceHDRankStatus.Normal), (Race.prev.status, Race.curr.period, Race.curr.status));
    }

    [Fact]
    public void He_is_paid_the_prizes_that_were_shown_and_a_win_counts_by_the_final_place()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0 && IsOnMainScreen);
        DevSteps.GoToStage(120);
        PlayUntil(() => Race.curr.no == 1);
        // Kept from before the jump, since the race then offers the prizes of the next run.
        var shown = Race.curWeekReward!;

        // The robots overtake him while he is away. He comes back in the next run, which has other prizes.
        ComeBack(UntilNextRun);
        var prize = Greeting<RaceHDRankGetRewardWindow>().viewNode;
        Assert.Equal("第7名", prize.rankLabel.Text);
        Assert.NotEqual(shown, Race.curWeekReward);
        // Only the ids from the window are sorted, so the expected list, gems first, must already
        // be in ascending order.
        Assert.Equal(
            [Resource.Gem, .. shown.getRewardConfig(7)!.reward.Select(static reward => reward.rewardId)],
            prize.list.Children.Cast<CommonUI.ItemNode>().Select(static cell => cell.rewardCfg!.rewardId).Order());
        // He was first for a while but finished seventh, so no win is counted.
        Assert.Equal(0, Race.stageReward.firstNoCnt);
    }

    [Fact]
    public void A_result_whose_answer_was_lost_comes_while_he_plays_on()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0 && IsOnMainScreen);
        var call = HttpUtils.Instance!.raceHDRankGetRequest;
        using var line = LineFor(call, Fault.Cut);
        Skip(TimeSpan.FromDays(7));
        // The call must have failed before the line is mended, otherwise no answer would have been
        // lost. The prize window then has to come without a restart.
        PlayUntil(() => call.status == HttpStatus.Fail);
        line.FaultyCall = null;
        Greeting<RaceHDRankGetRewardWindow>();
    }

    [Fact]
    public void The_open_list_follows_him()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0 && IsOnMainScreen);
        // Opened once and left open, so the change of place must reach the list that is already on
        // the screen.
        var window = OpenRace();
        PlayUntil(() => PlaceIn(window) > 1);
        DevSteps.GoToStage(161);
        PlayUntil(() => PlaceIn(window) == 1);
    }

    [Fact]
    public void Who_comes_far_enough_in_its_week_joins_at_once()
    {
        SetWeek(5);
        LaunchAs(SamplePlayer.New);
        // The race is running in week 5, but a new player has not come far enough: it is locked
        // and its button hidden.
        Assert.Equal((RaceHDStatus.Lock, false), (Race.status, Button.Visible));
        DevSteps.GoToStage(53);
        Greeting<RaceHDWindow>();
        // Waits for the place and for originNo as well as the score, because the score alone does
        // not show that he has been ranked.
        PlayUntil(() => Race is { curr: { score: 53, no: > 0 }, originNo: > 0 });
        Assert.True(Button.Visible);
    }

    /// <summary>
    /// His own row is the one whose myRank has index 1. While no row is his, FindIndex gives -1 and
    /// the place is 0, so waits for 1 or for more than 1 go on.
    /// </summary>
    private static int PlaceIn(RaceHDWindow window) =>
        1 + window.viewNode.list.list.Children.ToList().FindIndex(row => ((RaceHDRankCellNode)row).node.myRank.SelectedIndex == 1);

    private static T Greeting<T>() where T : Window
    {
        CloseOthersUntil(() => Top is T);
        return Open<T>();
    }

    /// <summary>
    /// Looks first and closes afterwards, so that the wanted window is not closed with the others.
    /// It asks again after closing, because that may already have brought the wanted state.
    /// </summary>
    private static void CloseOthersUntil(Func<bool> isSo) => PlayUntil(() =>
    {
        if (!isSo())
            Popups.HideAllWindow();
        return isSo();
    });

    private static RaceHDWindow OpenRace()
    {
        Tap(Button);
        return Open<RaceHDWindow>();
    }

    private static void Close(RaceHDWindow window)
    {
        Tap(window.viewNode.closeButton);
        PlayUntil(() => IsOnMainScreen);
    }
}
