/*
 * Follows two ranked events, the flower path and the trial, over several runs: players score, see
 * the board, and get their reward by mail once a run has ended. The client keeps a current and a
 * previous run. The previous one goes through fetching the reward and acknowledging it, and ends
 * with status None, which the tests wait for before they count letters. Runs end while he plays,
 * while he is away, while the machine sleeps and while the line is broken. Walk and the local
 * Score bring in the points and return once the server has them.
 */
using YLXXUI;

namespace Server.Tests;

/// <summary>The boards of live events as players meet them: they see each other, and are paid by mail after each run.</summary>
public sealed class EventBoardPlayTests : GameTest
{
    /// <summary>
    /// From any moment in one run to the same moment in the next.
    /// </summary>
    private static TimeSpan UntilNextRun => TimeSpan.FromDays(7 * EventCalendar.Weeks);

    private static ScoreRankData Orchids => Hub.getScoreRankDataByKey("ylxx")!;

    private static List<MailInstance> Letters(string title) => [.. Hub.rewardMailData.instanceDatas.Where(mail => mail.name == title)];

    [Fact]
    public void Two_walkers_see_each_other_and_each_run_pays_once_by_mail()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        // The first player's score stays on the server when the second one logs in, so 5 stops
        // against 3 give ranks 1 and 2.
        Walk(stops: 5);
        LaunchAs(SamplePlayer.Mid);
        Walk(stops: 3);

        var window = OpenFromList<YLXXWindow>(Hub.activeYlxxData!);
        window.ShowTab(HDModule.Rank);
        var page = window.Page<YLXXRankNode>()!;
        // The pattern waits for an answer with both players in which the second already has his 3
        // stops, since an earlier answer may lack them.
        PlayUntil(() => page.updateLabel.Text != "" && Orchids.getModel!.List is [_, { Data.Count: 3 }]);
        Assert.Equal(
            [(SamplePlayer.Late.Name, 1, 5.0), (SamplePlayer.Mid.Name, 2, 3)],
            Orchids.getModel!.List.Select(user => (user.UserName, user.Data.No, user.Data.Count)));
        Assert.Equal("normal", page.posPage.SelectedPage);
        Tap(page.list.list.GetItem(0)!);
        Assert.True(Open<RankPlayerWindow>().Stats.attack > 0);
        Press(Key.Escape);

        // The run ends while he looks at the board.
        Skip(TimeSpan.FromDays(7) - TimeSpan.FromHours(9));
        PlayUntil(() => Orchids.prev.status == RankSelfDataStatus.AckComplete);
        Assert.False(Top is YLXXWindow);
        var letter = Assert.Single(Letters("蘭花有主放榜"));
        Assert.Equal(("你在榜上排第2名，彩頭附上。", 100), (letter.desc, letter.rewards["gem"]));
        // Stops 0 to 2 were walked, so 3 would be next, but a run that is over gives nothing.
        Assert.Null(Hub.ClaimFlowerNode(Hub.activeYlxxData!, Hub.activeYlxxData!.lotteryData.treeData.Stops[3]));
        Assert.False(Main.redPointManager.getRedPointObj(Hub.activeYlxxData!.redPointKey).isRedPoint);

        KillAndComeBack();
        // Time enough for a second letter to arrive, if the restart had asked for the reward
        // again.
        Play(12, framesPerSecond: 10);
        Assert.Single(Letters("蘭花有主放榜"));

        // The nine hours missing from the jump above are added here, so both together make one
        // whole UntilNextRun.
        ComeBack(UntilNextRun - TimeSpan.FromDays(7) + TimeSpan.FromHours(9));
        PlayUntil(() => Orchids.curr.period == 2);
        Assert.Equal((0.0, RankSelfDataStatus.None), (Orchids.curr.count, Orchids.prev.status));
        Walk(stops: 1);
        ComeBack(UntilNextRun); // away while it ended: the next run settles it
        PlayUntil(() => Orchids.prev.status == RankSelfDataStatus.None && Letters("蘭花有主放榜").Count > 0);
        // Only one walker took part in the second run, so the newest letter says first place.
        Assert.Equal("你在榜上排第1名，彩頭附上。", Letters("蘭花有主放榜")[^1].desc);
        Assert.Equal((3, 0.0), (Orchids.curr.period, Orchids.curr.count));
    }

    [Fact]
    public void A_trial_events_best_score_is_ranked_paid_and_gone_in_the_next_run()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        var window = OpenFromList<TrialHDWindow>(Event);
        var page = window.Page<TrialHDUI.TrialHDTrialNode>()!;
        // A score is ranked only once it has been sent, so the board starts without a place.
        Assert.Equal("暫無排名", page.noLabel.Text);
        Hub.addHDTrialScore(900, Event.trialData!);
        Hub.trialHDRankSetRequestAll(); // as the next start does for a score that never left the machine
        PlayUntil(() => page.noLabel.Text == "第1名");
        Tap(page.rankBtn);
        var board = Open<TrialHDRankWindow>();
        PlayUntil(() => board.viewNode.firstNode.isEmpty.SelectedIndex == 0);
        Assert.Equal(SamplePlayer.Late.Name, board.viewNode.firstNode.userName.Text);

        ComeBack(TimeSpan.FromDays(8));
        PlayUntil(() => Rank.prev.status == RankSelfDataStatus.AckComplete);
        var letter = Assert.Single(Letters("胖僧討糖放榜"));
        Assert.Equal((1, 100), (letter.rewards.Count(reward => reward.Key == "title21"), letter.rewards["gem"]));

        // Eight days have gone by already and are taken off, which leads to the same moment of the
        // next run.
        ComeBack(UntilNextRun - TimeSpan.FromDays(8));
        PlayUntil(() => Rank.curr.period == 2);
        Play(12, framesPerSecond: 10);
        // The old 900 must be gone from the trial as well as from the board, or the 500 below
        // could not become the best score.
        Assert.Equal((0.0, 0.0, 0), (Rank.curr.count, Event.trialData!.hdTrialScore, Rank.curr.no));
        Hub.addHDTrialScore(500, Event.trialData!);
        Hub.trialHDRankSetRequestAll();
        PlayUntil(() => Rank.curr is { count: 500, no: 1 });

        ComeBack(UntilNextRun); // away while it ended
        PlayUntil(() => Letters("胖僧討糖放榜").Count > 0 && Rank.prev.status == RankSelfDataStatus.None);
        Play(12, framesPerSecond: 10);
        Assert.Equal([100, 100], Letters("胖僧討糖放榜").Select(static letter => letter.rewards["gem"])); // the first one has waited, too
        Assert.Equal((3, 0.0, 0.0), (Rank.curr.period, Rank.curr.count, Event.trialData!.hdTrialScore));

        Hub.addHDTrialScore(300, Event.trialData!);
        Hub.trialHDRankSetRequestAll();
        PlayUntil(() => Rank.curr is { count: 300, no: 1 });
        Skip(UntilNextRun); // the machine slept while it ended
        PlayUntil(() => Rank is { curr.period: 4, prev: { period: 3, status: RankSelfDataStatus.None } });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Rewards_that_have_piled_up_all_reach_him(bool isTrial)
    {
        SetWeek(isTrial ? 3 : 1);
        LaunchAs(SamplePlayer.Late);
        Score(5);
        // While the reward cannot be fetched, the next run begins and gets a score of its own.
        // When that run has ended too, two rewards are waiting.
        using (LineFor(isTrial ? HttpUtils.Instance!.trialHDRankGetRewardRequest : HttpUtils.Instance!.scoreRankGetRewardRequest, Fault.Gone))
        {
            Skip(UntilNextRun);
            PlayUntil(() => (isTrial ? Rank.curr.period : Orchids.curr.period) == 2);
            Play(30, framesPerSecond: 5);
            Score(3);
        }

        ComeBack(UntilNextRun);
        HttpRequest paid = isTrial ? Http.trialHDRankGetRewardAckRequest : Http.scoreRankGetRewardAckRequest;
        using (var line = LineFor(paid, Fault.Cut)) // the server deletes the first reward, and the game tells it again that it was paid
        {
            // Waits until the broken call has happened and the request has ended. The reward was
            // offered twice by then, but there may be only one letter.
            PlayUntil(() => line.LastFaultyCall != null && paid.status != HttpStatus.Send);
            Assert.Single(Letters(isTrial ? "胖僧討糖放榜" : "蘭花有主放榜"));
        }

        // The request is set back after the broken line is gone, and then the second reward has to
        // come through.
        paid.initialize();
        PlayUntil(() => Letters(isTrial ? "胖僧討糖放榜" : "蘭花有主放榜").Count == 2);
        PlayUntil(() => Rank.prev.status == RankSelfDataStatus.None && Orchids.prev.status == RankSelfDataStatus.None);

        // Brings the same points into either event: 5 means five stops on the path, or a trial
        // score of 500.
        void Score(int points)
        {
            if (!isTrial)
            {
                Walk(points);
                return;
            }

            Hub.addHDTrialScore(points * 100, Event.trialData!);
            Hub.trialHDRankSetRequestAll();
            PlayUntil(() => Rank.curr is { no: 1 });
        }
    }

    private static TrialHDData Event => Hub.trialHDDataRoot!.getData(1)!;

    private static TrialHDRankData Rank => Hub.trialHDRankDataRoot.getData(1)!;

    /// <summary>So many tickets are spent on the path, and the server has the score.</summary>
    private static void Walk(int stops)
    {
        var data = Hub.activeYlxxData!;
        Hub.addResource(data.resourceType, stops);
        // Begins at the first stop each time, so it needs a run in which none has been taken.
        for (var i = 0; i < stops; i++)
            Hub.ClaimFlowerNode(data, data.lotteryData.treeData.Stops[i]);
        // A count above zero alone would not do: the status returns to None only when the exchange
        // with the server is over.
        PlayUntil(() => Orchids.curr is { count: > 0, status: RankSelfDataStatus.None });
    }
}
