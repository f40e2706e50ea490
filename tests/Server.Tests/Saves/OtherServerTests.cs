/*
 * Moves one player's game between test servers and machines and checks what survives: bought pass,
 * claimed tasks, arena score, race group and gold. LaunchAs starts the player at home, StartServer
 * makes a second server, and MoveTo or the local Begin points the game at it. The static
 * properties read the live Hub at each access, so they show the state after the latest move. Since
 * the game runs only while a test plays, a wait through PlayUntil stands between an act and the
 * check of its effect.
 */
namespace Server.Tests;

/// <summary>A player takes his game to a friend's server, which has counted its days, runs and periods from another beginning.</summary>
public sealed class OtherServerTests : GameTest
{
    private static TaskDataRoot Daily => Hub.dailyTaskObj.dataRoot;

    private static TaskData Login => Daily.dataList.Single(task => task.taskType == TaskType.DTMRDL);

    private static BPDataRoot Pass => Hub.bpDataRoot;

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    [Fact]
    public void What_he_has_bought_and_done_holds_there_and_back_and_ends_with_its_day_and_season()
    {
        LaunchAs(SamplePlayer.Mid);
        var home = World;
        // Home has six weeks behind it before the other server starts, so the two count their
        // periods differently.
        for (var week = 0; week < 6; week++)
            ComeBack(TimeSpan.FromDays(7));
        Give("bpActivateObj", 1);
        Hub.claimBPRewardByPaid(Pass.currData!.rewards[1]);
        ClaimLogin();
        // Taken before the first move, as the values that each server must show afterwards.
        var (joined, season) = (Account.JoinTime, Pass.period);

        var away = StartServer(GameTables.Load());
        // The second visit to the away server meets one that has seen him before. In each round
        // the task must still be claimed on arrival, then become claimable a day later, because
        // ClaimLogin waits for Complete.
        foreach (var server in (TestServer[])[away, home, away])
        {
            MoveTo(server);
            Assert.Equal((true, season, TaskStatus.Claim, joined), (Pass.cycle.paid, Pass.period, Login.status, Account.JoinTime));
            ComeBack(TimeSpan.FromDays(1));
            ClaimLogin();
        }

        // Goes a minute past the end of the season. The period may rise by one only, and coming
        // back once more must not raise it again.
        Skip(TimeSpan.FromSeconds(Pass.RemainTime + 60));
        PlayUntil(() => !Pass.cycle.paid);
        Assert.Equal(season + 1, Pass.period);
        ComeBack();
        Assert.Equal(season + 1, Pass.period);
    }

    [Fact]
    public void His_score_of_the_arena_stands_on_the_board_there_and_is_paid_though_he_was_paid_for_a_period_of_that_number()
    {
        LaunchAs(SamplePlayer.Mid);
        MoveTo(StartServer(GameTables.Load()));
        PlayUntil(() => Hub.rankData.curr.no == 1);

        ComeBack(TimeSpan.FromDays(14));
        Assert.Equal("4400分", TakeSettlement());
        Hub.addPvpScore(4400, Hub.pvpTrialDataRoot!);
        // Read after the score is added and before the move, to compare with the tiers on the next
        // server.
        var tiers = Tiers();
        MoveTo(StartServer(GameTables.Load()));
        // The next server is in period 1 as well, the number he has just been paid for. The
        // settlement of 5 below shows that the earlier payment does not block this one.
        Assert.Equal((1, tiers), (Hub.rankData.curr.period, Tiers()));
        Hub.rankSet(Hub.rankData, 5, null, "");
        ComeBack(TimeSpan.FromDays(14));
        Assert.Equal("5分", TakeSettlement());
    }

    [Fact]
    public void He_joins_a_group_of_the_running_race_there()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(static () => Race.curr.no > 0);
        ComeBack(TimeSpan.FromDays(21));
        PlayUntil(static () => Race.curr is { period: 2, no: > 0 });

        MoveTo(StartServer(GameTables.Load()));
        // The group is looked up by the id he holds now, so the wait ends only when that group has
        // a ranking.
        PlayUntil(static () => Hub.getRaceHDRank(Race.curr.rankId) != null);
        Assert.Equal(2, Race.curr.period);
    }

    /// <summary>His friend's server is off for an evening. In the morning he plays there on his second machine first.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void Who_has_gone_on_at_home_and_there_chooses_which_game_he_keeps(bool here, int treasures)
    {
        // So large that the cast to int below drops ordinary gold: 1e9 plus some millions, divided
        // by 1e9, gives 1.
        const double treasure = 1e9;
        LaunchAs(SamplePlayer.Mid);
        var (home, friends) = (World, StartServer(GameTables.Load()));
        Enter("mid", friends);
        // The game on the first machine quits before its store is copied, and both machines then
        // go on from the same state.
        Global.Instance.quitApplication();
        StartProgram("store", Now);
        Directory.CreateDirectory(Path.Join(Folder, "laptop"));
        File.Copy(Path.Join(Folder, "mid/player.store"), Path.Join(Folder, "laptop/player.store"));

        Enter("mid", home);
        Give("gold", treasure);
        Play(1);
        Enter("laptop", friends);
        Give("gold", 2 * treasure);
        Play(1);
        Begin("mid", friends);
        var question = Open<SimpleAlertWindow>();
        Tap(here ? question.ConfirmButton : question.CancelButton);
        // The check comes before the start, so the first machine is checked after the choice and
        // again after a restart, then the laptop. The choice must hold for both.
        foreach (var machine in (string[])["mid", "laptop", "mid"])
        {
            PlayUntil(() => IsThere);
            Assert.Equal(treasures, (int)(Hub.resourceCount(Resource.Gold) / treasure));
            Begin(machine, friends);
        }

        void Enter(string machine, TestServer server)
        {
            Begin(machine, server);
            PlayUntil(() => IsThere);
        }

        // Returns without waiting for the main screen, so that the test can answer the question
        // that comes up during the launch.
        void Begin(string machine, TestServer server)
        {
            BeginLaunch(machine);
            HttpConfig.UseServer(server.Running.Address, isRemote: server == friends);
        }
    }

    /// <summary>
    /// The main screen can already be there beneath the loading node, which would be too early to
    /// act.
    /// </summary>
    private static bool IsThere => SamplePlayer.IsOnMainScreen && Top?.Content is not LoadingUI.LoadingNode;

    private static string Tiers() =>
        string.Join(' ', Hub.pttDataRoot.dataList.Select(static theme => ((TrialDataRoot)theme.trialObj!.dataRoot).pvpChapterIndex));

    /// <summary>
    /// Escape closes whatever else is on top until the reward window shows. After reading the score
    /// it waits for AckComplete, so the caller goes on only when the payment is acknowledged.
    /// </summary>
    private static string TakeSettlement()
    {
        PlayUntil(static () =>
        {
            if (Top is not (null or RankGetRewardWindow))
                Press(Key.Escape); // what greets him
            return Top is RankGetRewardWindow;
        });
        var score = Open<RankGetRewardWindow>().viewNode.scoreLabel.Text;
        Press(Key.Escape);
        PlayUntil(() => Hub.rankData.prev.status == RankSelfDataStatus.AckComplete);
        return score;
    }

    private static void ClaimLogin()
    {
        PlayUntil(() => Login.status == TaskStatus.Complete);
        Hub.claimTask(Hub.dailyTaskObj, Login);
        Play(1);
    }
}
