/*
 * Plays whole runs of the arena and of other trials against a server, and checks what a run costs
 * and what is left of it when the game is killed, the run is given up or its period ends. Most
 * tests go in through Enter, or tap through the entrance and the choice of a loadout themselves,
 * and then compare Tickets with a count taken earlier. Where that count is taken decides what the
 * test proves: before the entry it includes the ticket of the run, after it only later costs.
 * Arena, Run and Tickets read the live state, so a test that outlives a run or a period keeps the
 * old object in a local.
 */
namespace Server.Tests;

/// <summary>Real runs in the arena, with the server.</summary>
public sealed class ArenaRunTests : GameTest
{
    private static TrialDataRoot Arena => Hub.pvpTrialDataRoot!;

    /// <summary>
    /// The cast holds only while a run of the arena is the current stage; during another kind of
    /// battle it throws.
    /// </summary>
    private static PvpTrialStageObject Run => (PvpTrialStageObject)Fight.stageObj;

    private static int Tickets => Hub.totalEnergy(Energy.PvpTrial);

    [Fact]
    public void A_run_that_was_killed_after_two_picks_goes_on_with_them_and_its_score_for_no_second_ticket()
    {
        LaunchAs(SamplePlayer.Mid);
        Tap(Open(new PvpTrialWindow(Arena)).viewNode.enterBtn);
        Tap(((TrialUI.TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(1)!).btn);
        PlayRun(() => Fight is { currentStage: 2, battleStatus: BattleStatus.WavePrepare or BattleStatus.WaveStay });
        // Tickets are counted after the entry has been paid, so an equal count later means that
        // going on was free. Loadout is 2 because the second item of the list was tapped.
        var before = (Picks(), Math.Round(Run.totalPvpScore), Tickets, Loadout: 2);
        Assert.Equal(2, Fight.hero.ins.techParams.Count);
        Assert.True(Run.currentPvpScore > 0);

        KillAndComeBack();
        Assert.Equal(1, Hub.heroData.suitData!.id); // the one of the road, in case that he doesn't go on
        Confirm("還未完成");
        PlayUntil(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal(before, (Picks(), Math.Round(Run.totalPvpScore), Tickets, Hub.heroData.suitData.id));
        Assert.Equal(2, Fight.currentStage);

        static string Picks() => string.Join(' ', Fight.hero.ins.techInsList.Select(tech => (tech.data.id, tech.data.level)));
    }

    [Fact]
    public void A_ticket_is_not_lost_if_the_game_closes_while_the_trial_is_being_introduced()
    {
        LaunchAs(SamplePlayer.Mid);
        Tap(Open(new TrialWindow(Hub.ironTrialDataRoot)).viewNode.enterBtn);
        PlayRun(() => Top is TrialIntroduceWindow);
        // The run has taken its ticket by now, so the same count after the restart shows that he
        // goes on without paying again.
        var tickets = Hub.totalEnergy(Energy.Trial);
        Play(3); // until it is saved

        KillAndComeBack();
        Confirm("還未完成");
        PlayUntil(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal((tickets, "trial4"), (Hub.totalEnergy(Energy.Trial), ((TrialData)Fight.chapterData!).config.module));
        Assert.Equal(RecordStatus.Battle, Hub.recordDataRoot.dataList.Single().status);
    }

    [Fact]
    public void Killed_as_soon_as_a_second_run_has_taken_its_ticket_he_still_has_that_run()
    {
        LaunchAs(SamplePlayer.Mid);
        Enter();
        Run.quitBattle();
        var result = Open<TrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        var tickets = Tickets;
        Tap(result.viewNode.retryBtn);
        Tap(((TrialUI.TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(0)!).btn);
        // The kill must fall after the ticket is gone but before the run is properly under way, so
        // the test waits for the count to drop and then lets just three frames pass.
        PlayUntil(() => Tickets < tickets);
        Frames(3); // until it is saved

        KillAndComeBack();
        Confirm("還未完成");
    }

    [Fact]
    public void Only_a_refusal_gives_an_interrupted_run_up()
    {
        LaunchAs(SamplePlayer.Mid);
        Enter();
        Play(1);
        KillAndComeBack();
        Ask();
        // Escape closes the question without answering it, so the record must survive and the
        // question must come again after the next restart.
        Press(Key.Escape);
        PlayUntil(() => IsOnMainScreen);

        KillAndComeBack();
        Ask();
        Press(Key.Escape);
        var tickets = Tickets;
        var entrance = Open(new PvpTrialWindow(Arena));
        Tap(entrance.viewNode.enterBtn); // another run would take its place
        // The cancel button is the refusal that gives the run up: the record is gone afterwards,
        // but no ticket is taken or given back.
        Tap(Ask().CancelButton);
        CloseRewards();
        Assert.Equal((tickets, 0), (Tickets, Hub.recordDataRoot.dataList.Count));

        static SimpleAlertWindow Ask()
        {
            var question = Open<SimpleAlertWindow>();
            Assert.Contains("入場次數也不退", question.mainNode!.adapterNode.contentNode.contentLabel.Text);
            return question;
        }
    }

    [Fact]
    public void A_run_into_the_next_tier_reaches_the_board_and_returns_its_ticket_and_a_worse_one_lowers_nothing()
    {
        // Late plays first so that the board has a rival above Mid, which is why Mid's place is
        // expected to be 2.
        LaunchAs(SamplePlayer.Late);
        LaunchAs(SamplePlayer.Mid);
        var tickets = Tickets;
        Enter();
        var missing = Arena.getStartPvpScoreByIndex(Arena.pvpChapterIndex + 1) - Run.startPvpScore;
        var opponent = Main.unitMgr.activeEnemies().OfType<Foe>().First();
        // The missing score is divided by the tier's rate, so that it reaches the next tier once
        // the rate is applied: 1000 missing at a rate of 2 would be passed as 500.
        Run.collectPvpScore(opponent, missing / Run.pvpTierCon.rate, LeaveBattleType.Hurt, needAni: false); // so he wins however weak he is
        PlayRun(() => Top is TrialResultWindow);
        var (result, best) = (Open<TrialResultWindow>(), Run.totalPvpScore);
        PlayUntil(() => Hub.rankData.curr.status == RankSelfDataStatus.None && result.viewNode.Touchable);
        Assert.Equal((true, true, best, 2), (result.passed, Arena.pvpChapterIndex > 2, Hub.rankData.curr.count, Hub.rankData.curr.no));
        // The count was taken before the entry, so an equal one means that the ticket came back
        // with the win. The run that he quits below costs one for good.
        Assert.Equal(tickets, Tickets);

        Tap(result.viewNode.retryBtn);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        Run.quitBattle();
        result = Open<TrialResultWindow>();
        Assert.Equal((false, false, tickets - 1), (result.passed, Run.newRecord, Tickets));
        Assert.Equal((best, best), (Arena.pvpScore, Hub.rankData.curr.count));
    }

    [Fact]
    public void Who_looks_at_the_board_from_his_result_gets_from_there_into_another_run()
    {
        LaunchAs(SamplePlayer.Mid);
        Enter();
        // Tickets are counted inside the first run, so the one missing at the end belongs to the
        // second. The run is kept to tell the new stage object from the old.
        var (first, tickets) = (Run, Tickets);
        first.quitBattle();
        var result = Open<TrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        Tap(result.viewNode.rankNode.rankBtn);
        Tap(Open<RankWindow>().viewNode.trialBtn);
        Tap(Open<PvpTrialWindow>().viewNode.enterBtn);
        Tap(((TrialUI.TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(0)!).btn);
        PlayRun(() => Top == null && Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal((true, tickets - 1), (Run != first, Tickets));
    }

    [Fact]
    public void A_run_that_outlasts_its_period_is_no_win_and_scores_on_no_board()
    {
        LaunchAs(SamplePlayer.Mid);
        var arena = Arena; // the next period has another
        // Gives him a score before the run, so that the zero at the end shows the old arena was
        // really reset.
        Hub.addPvpScore(arena.getStartPvpScoreByIndex(2), arena);
        Enter();
        Skip(TimeSpan.FromDays(7));
        Tells("本期比拼已經收場，這一場不再計分", static () => Hub.rankGet(Hub.rankData));
        Assert.False(Run.needStatPvpScore);
        var tickets = Tickets;
        // Quitting comes after the count of tickets, so the assert below also shows that a run
        // without a result gives none back.
        Run.quitBattle();
        var result = Open<TrialResultWindow>();
        Assert.Equal((false, "暫無排名"), (result.passed, result.viewNode.rankNode.rankLabel.Text));
        Assert.Equal((1, tickets), (arena.pvpChapterIndex, Tickets));
        Assert.Equal((0.0, 0.0), (Hub.rankData.curr.count, arena.pvpScore));
    }

    [Fact]
    public void Once_the_theme_has_ended_no_ticket_buys_another_run_in_it()
    {
        LaunchAs(SamplePlayer.Mid);
        var arena = Arena;
        Enter();
        Run.quitBattle();
        var result = Open<TrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        Skip(TimeSpan.FromDays(14));
        Hub.rankGet(Hub.rankData);
        // The new period reaches the game with the answer to rankGet; tapping before Arena has
        // changed would test the old theme while it is still open.
        PlayUntil(() => Arena != arena);
        var tickets = Tickets;
        Tap(result.viewNode.retryBtn);
        Play(2);
        // The refused retry must also leave the result window usable, not locked as if a run were
        // starting.
        Assert.Equal((tickets, true, true), (Tickets, result.IsShowing, result.Touchable));
        Assert.Equal("當前試煉不開放", Open(new PvpTrialWindow(arena)).viewNode.themeTimeLabel.Text);
    }

    [Fact]
    public void A_theme_that_ends_while_he_chooses_his_loadout_takes_no_ticket()
    {
        LaunchAs(SamplePlayer.Mid);
        var arena = Arena;
        var entrance = Open(new PvpTrialWindow(arena));
        Tap(entrance.viewNode.enterBtn);
        var choice = Open<TrialSuitChooseWindow>();
        // The entrance was passed while the theme was open, so the refusal has to come at the
        // choice of the loadout, the last step before the ticket is taken.
        Skip(TimeSpan.FromDays(14));
        Hub.rankGet(Hub.rankData);
        PlayUntil(() => Arena != arena);
        var tickets = Tickets;
        Tells("當前試煉不開放", () => Tap(((TrialUI.TrialSuitChooseCellNode)choice.viewNode.list.GetItem(0)!).btn));
        Play(2);
        Assert.Equal((tickets, false, true), (Tickets, Fight.isTrialBattle, entrance.Touchable));
    }

    [Fact]
    public void An_opened_mystery_is_reported_once_and_is_there_after_a_restart()
    {
        LaunchAs(SamplePlayer.Mid);
        Hub.addTrialEnterCount("trial3", 6, 6);
        PlayUntil(() => Hub.mysteryDataRoot.status == MysteryDataSyncStatus.Uploaded);
        // The prize is kept from before the restart to compare with the restored one. Single fails
        // on no trial as well as on two, so a mystery that was lost or entered twice is noticed.
        var prize = Trial12DataHandler.Instance.dataRoot.equipment;

        ComeBack(TimeSpan.FromHours(1));
        Assert.Equal(prize, ((TrialDataRoot)Hub.trialModuleObject3.trialList.Single().dataRoot).equipment);
    }

    private static void Enter()
    {
        Tap(Open(new PvpTrialWindow(Arena)).viewNode.enterBtn);
        // PlayRun also gets him past the choice of a loadout, which the entrance opens first. When
        // this returns, the ticket is paid and the first wave stands.
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
    }
}
