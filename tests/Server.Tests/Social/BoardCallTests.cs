/*
 * Checks that a call over a bad line takes effect once, both in the game and at the server. A test
 * hands HappensOnce the call, the step that causes it and a pair of tallies, the game's first and
 * the server's second, along with a step that prepares a round. The field score ties these
 * together: Better raises it, the steps play for it and Reached compares both sides with it. Tests
 * of live events set the week before they launch, because it decides which event is running.
 */
namespace Server.Tests;

/// <summary>The calls of boards and races on a bad line.</summary>
public sealed class BoardCallTests : GameTest
{
    private static readonly TimeSpan Run = TimeSpan.FromDays(7), UntilNextRun = TimeSpan.FromDays(7 * EventCalendar.Weeks);

    /// <summary>
    /// Grows by one with each call of Better. For the rewards of events it starts at 0 and so
    /// doubles as the number of the run, which BeginRun relies on.
    /// </summary>
    private int score;

    private static TrialHDData Trial => Hub.trialHDDataRoot!.getData(1)!;

    private static TrialHDRankData TrialBoard => Hub.trialHDRankDataRoot.getData(1)!;

    private static ScoreRankData Orchids => Hub.getScoreRankDataByKey("ylxx")!;

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    /// <summary>
    /// FindAll makes a new list, so BeginRun can remove these letters from the mail while going
    /// through them. A mail without a name does not match.
    /// </summary>
    private static List<MailInstance> Letters =>
        Hub.rewardMailData.instanceDatas.FindAll(static mail => mail.name?.EndsWith("放榜", StringComparison.Ordinal) == true);

    [Theory, Call("rank/set")]
    public void A_score_of_the_arena(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        score = 100_000;
        HappensOnce(call, () => Hub.rankSet(Hub.rankData, score, null, ""), () => Reached(Hub.rankData.curr.count, "rank1"), Better, UploadAgain);
    }

    [Theory, Call("scoreRank/set")]
    public void A_ticket_spent_on_a_board(string call)
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        HappensOnce(call, Walk, () => Reached(Orchids.curr.count, "scoreRank:ylxx"), Better, UploadAgain);
    }

    [Theory, Call("trialHDRank/set")]
    public void A_score_of_a_trial_event(string call)
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        HappensOnce(call, FightTrial, () => Reached(TrialBoard.curr.count, "trialHDRank:1"), Better, UploadAgain);
    }

    [Theory, Call("raceHDRank/set")]
    public void A_stage_won_in_a_race(string call)
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0);
        score = 200;
        // The tallies ask for at least the score, not for exactly that one. Better has raised 200
        // to 201 when the first stage is won.
        HappensOnce(
            call, () => DevSteps.GoToStage(score), () => (Race.curr.score >= score ? 1 : 0, AtServer("SELECT score FROM racers") >= score ? 1 : 0), Better);
    }

    [Theory, Call("raceHDRank/create")]
    public void A_place_in_the_next_race(string call)
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0);
        HappensOnce(
            call, () =>
            {
                Skip(UntilNextRun / 2);
                // A new race has to begin within each half of the calendar's cycle. The prizes of
                // the old one are closed so that they don't stand in the way.
                CloseAll();
            },
            () => (Race.curr.rankId == 0 ? Race.curr.period - 1 : Race.curr.period, AtServer("SELECT count(*) FROM racers")));
    }

    [Theory, Call("rank/getRewardAck")]
    public void The_reward_of_the_arena(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        // The prize starts at 1 so that the division gives 0 before anything is paid. If he has
        // 1000 gems and the tap brings 300, the tally is 1, and a second payment would make it 2.
        var (gems, prize) = (0.0, 1.0);
        HappensOnce(
            call, () =>
            {
                Tap(Open<RankGetRewardWindow>().viewNode.btn);
                prize = Hub.totalGem - gems;
            },
            () => ((Hub.totalGem - gems) / prize, Paid("rank1")),
            prepare: () =>
            {
                Hub.rankSet(Hub.rankData, 10, null, "", force: true);
                PlayUntil(() => Hub.rankData.curr.status == RankSelfDataStatus.None);
                Skip(TimeSpan.FromDays(14));
                CloseUntil<RankGetRewardWindow>();
                gems = Hub.totalGem;
            });
    }

    /// <summary>His game ends before the server has it with the reward.</summary>
    [Fact]
    public void Who_goes_on_at_another_machine_is_offered_the_reward_of_the_arena_again()
    {
        LaunchAs(SamplePlayer.Mid);
        Hub.rankSet(Hub.rankData, 10, null, "", force: true);
        PlayUntil(static () => Hub.rankData.curr.status == RankSelfDataStatus.None);
        var away = Directory.CreateDirectory(Path.Join(Folder, "away")).FullName;
        // This copy is from before the fortnight ends, so the other machine knows nothing of the
        // reward.
        File.WriteAllBytes(Path.Join(away, "player.store"), KeyValueStore.Player.WrittenBytes());
        Skip(TimeSpan.FromDays(14));
        CloseUntil<RankGetRewardWindow>();
        // Killed while the update still can't get through, so the server never hears that the
        // reward is in his game. The fault is lifted before the other machine starts.
        using (LineFor(Http.packUpdateRequest, Fault.Gone))
        {
            Tap(Open<RankGetRewardWindow>().viewNode.btn);
            Play(3);
            Kill();
        }

        BeginLaunch("away");
        CloseUntil<RankGetRewardWindow>();
    }

    [Theory, Call("scoreRank/getRewardAck")]
    public void The_reward_of_a_board(string call)
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        HappensOnce(call, EndRun, () => (Letters.Count, Paid("scoreRank:ylxx")), prepare: () => BeginRun(Walk, () => Orchids.curr));
    }

    [Theory, Call("trialHDRank/getRewardAck")]
    public void The_reward_of_a_trial_event(string call)
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        HappensOnce(call, EndRun, () => (Letters.Count, Paid("trialHDRank:1")), prepare: () => BeginRun(FightTrial, () => TrialBoard.curr));
    }

    [Theory, Call("trial/set")]
    public void A_mystery_trial(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        HappensOnce(
            call, static () => Hub.addTrialEnterCount("trial3", 6, 6),
            () => (Hub.mysteryDataRoot.dataList.Count(static one => one.isOpen),
                AtServer("SELECT count(*) FROM trials WHERE ends > ?1", Now.ToUnixTimeSeconds())),
            prepare: static () => Skip(TimeSpan.FromDays(1)));
    }

    private static void EndRun()
    {
        Skip(Run);
        CloseAll();
    }

    /// <summary>The prizes of other events come in windows, one after the other.</summary>
    private static void CloseAll()
    {
        for (var second = 0; second < 5; second++)
        {
            // What was waiting behind a hidden window may open in the second that follows, so
            // hiding is repeated five times.
            Popups.HideAllWindow();
            Play(1, framesPerSecond: 10);
        }
    }

    /// <summary>The upload may fail while he is asked whether to try again.</summary>
    private static void UploadAgain()
    {
        // Does nothing unless the question is there and can be tapped, so it can be called at any
        // moment of a round.
        if (Top is ScoreUploadWindow { Touchable: true } question)
            Tap(question.ConfirmButton);
    }

    private static void CloseUntil<T>() where T : Window => PlayUntil(() =>
    {
        if (Top is { } other and not T && SamplePlayer.IsOnMainScreen)
            other.HideImmediately();
        return Top is T;
    });

    private void BeginRun(Action play, Func<EventBoardEntry> entry)
    {
        CloseAll();
        // From the second run on, EndRun has already moved the clock by one run, so only the rest
        // of the cycle is left to pass.
        if (score > 0)
            ComeBack(UntilNextRun - Run);
        CloseAll();
        Better();
        // Better has just raised score to the number of this run, so waiting for that period with
        // a count of 0 makes sure that the game has left the last run behind.
        PlayUntil(() => entry().count == 0 && entry().period == score);
        play();
        PlayUntil(() => entry() is { count: > 0, status: RankSelfDataStatus.None });
        // Letters of earlier runs are removed, so that the tally of the test counts just the one
        // for this run.
        Letters.ForEach(Hub.rewardMailData.removeInstanceData);
        Hub.saveMail();
    }

    private void Better()
    {
        ReadsPrompts = true; // he is asked whether to upload a score again
        score++;
    }

    private void Walk()
    {
        var path = Hub.activeYlxxData!;
        Hub.addResource(path.resourceType, 1);
        // The count reached so far picks the next stop: at 0 he claims Stops[0], at 1 Stops[1].
        // One unit of the resource is added first to pay for it.
        Hub.ClaimFlowerNode(path, path.lotteryData.treeData.Stops[Math.Max(0, (int)Orchids.curr.count)]);
    }

    private void FightTrial()
    {
        Hub.addHDTrialScore(score, Trial.trialData!);
        Hub.trialHDRankSetRequestAll();
    }

    private (double, double) Reached(double count, string board) =>
        (count == score ? 1 : 0, AtServer("SELECT count FROM scores WHERE board = ?1", board) == score ? 1 : 0);

    /// <summary>The last run whose reward the server knows to be paid.</summary>
    private double Paid(string board) => AtServer(
        "SELECT (SELECT coalesce(max(period), 0) FROM pastScores WHERE board = ?1) - (SELECT count(*) FROM settlements WHERE board = ?1)", board);
}
