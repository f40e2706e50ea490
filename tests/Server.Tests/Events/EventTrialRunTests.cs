/*
 * Checks what is left of trials after a restart, a killed fight or the change to the next run.
 * Tests of plain state set it through Hub and compare tuples after ComeBack; tests of fights go
 * through the doors and windows, play until a condition holds and then use KillAndComeBack.
 * Rewards that must come once are checked after two starts in a row, since a second payment would
 * show at the second start. LaunchIntoEvent and OpenTrial bring the player to the event of week 3.
 */
using TrialHDUI;

namespace Server.Tests;

/// <summary>The trials of events after a restart, and for a player who comes back in their next run.</summary>
public sealed class EventTrialRunTests : GameTest
{
    /// <summary>
    /// Looked up again at each access, so after a restart the tests read the current data and not
    /// an object from before.
    /// </summary>
    private static TrialHDData Event => Hub.trialHDDataRoot!.datas[1];

    [Fact]
    public void The_score_stays_through_the_run_and_is_gone_in_the_next()
    {
        LaunchIntoEvent();
        Hub.addHDTrialScore(5000, Event.trialData!);
        Hub.addHDTrialStage(7, Event.trialData!);
        Hub.CountEventDay(Event);
        Give("trialHDPoint", 40);
        Play(1);
        static (int, int, int, double, int) State() =>
            (Event.Run.Period, Event.hdPoint, Event.currDay, Event.trialData!.hdTrialScore, Event.trialData!.hdTrialStage);

        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Event.openData!.model != null);
        Assert.Equal((1, 40, 1, 5000, 7), State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Event.openData!.model != null);
        // The stage of a fresh trial is 1, while points, days and score begin at 0.
        Assert.Equal((2, 0, 0, 0, 1), State());
    }

    [Fact]
    public void A_run_that_was_killed_counts_as_far_as_he_had_come()
    {
        OpenTrial();
        PlayRun(() => Fight.stageObj is HDTrialStageObject { currentHDTrialStage: >= 3 });
        // A lower bound: the fight goes on for another second and a half before the kill, so the
        // saved score may be higher.
        var score = ((HDTrialStageObject)Fight.stageObj).currentHDTrialScore;
        Play(1.5);

        // The first start has to settle the killed run, and the second must leave everything as
        // the first left it.
        for (var start = 0; start < 2; start++)
        {
            KillAndComeBack();
            PlayUntil(() => Hub.BoardOf(Event) is { curr: { status: RankSelfDataStatus.None, no: 1 } });
            var trial = Event.trialData!;
            Assert.True(trial.hdTrialStage >= 3 && trial.hdTrialScore >= score && Hub.BoardOf(Event)!.curr.count == trial.hdTrialScore);
            // The points equal the reward for the stage he reached, after both starts. If the
            // second start paid again, they would be twice that.
            Assert.Equal(trial.config.getTrialScoreRewardConfigByStage(trial.hdTrialStage)!.reward[0].count, Event.hdPoint);
        }

        // The same check for the chip trial, which gets its ticket here. The windows that the
        // restarts brought up are closed first.
        Hub.addEnergyCount(Energy.ChipTrial, 1, "");
        Popups.HideAllWindow();
        Tap(Open(new ChipTrialWindow(Trial20DataHandler.Instance.dataRoot)).viewNode.enterBtn);
        PlayRun(() => Fight.stageObj is ChipTrialStageObject { currentTrialScore: > 0 });
        Play(1.5);
        KillAndComeBack();
        Assert.True(Trial20DataHandler.Instance.dataRoot.curTrialData!.trialScore > 0);
        CloseRewards();
    }

    [Fact]
    public void The_door_takes_ticket_and_day_only_when_the_run_counts()
    {
        OpenTrial();
        Tap(((TrialUI.TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(0)!).btn);
        var tickets = Hub.totalEnergy(Event.trialDataRoot!.config.energy);
        // Stops as soon as either the ticket or the day has been taken, whichever comes first. At
        // that moment the trial must already have its Earned record, or a kill right then would
        // cost him the entry for nothing.
        PlayUntil(() => Hub.totalEnergy(Event.trialDataRoot!.config.energy) < tickets || Event.currDay > 0);
        Assert.NotNull(Event.trialData!.Earned);
    }

    [Fact]
    public void A_long_run_that_was_killed_pays_its_iron_once()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        var data = Hub.tdsHDDataRoot!.datas[1];
        PlayUntil(() => data.isOpen);
        Tap(OpenFromList<TDSHDWindow>(data).Page<TDSHDUI.TDSHDTrialNode>()!.doorNode.enterBtn);
        // The second stage, in the pause between waves: far enough for the run to have iron to
        // pay.
        PlayRun(() => Fight is { stageObj: TDSRuleStageObject, currentStage: 2, battleStatus: BattleStatus.WaveStay });
        Play(1.5);
        // Read during the fight, before anything is paid. Both starts are compared with this same
        // number, so 150 must arrive at the first and nothing more at the second. The last
        // argument of the assertion rounds to one decimal place.
        var iron = Hub.resourceCount(Resource.Iron);
        for (var start = 0; start < 2; start++)
        {
            KillAndComeBack();
            Assert.Equal(iron + 150, Hub.resourceCount(Resource.Iron), 1);
        }
    }

    [Fact]
    public void A_run_that_ends_while_he_chooses_his_loadout_leaves_him_in_his_fight()
    {
        // Midnight at the start of week 4 ends the event of week 3. The test begins two minutes
        // before it, so that the door can still be opened.
        var end = EventCalendar.Monday(4).Date;
        SetDate(new DateTimeOffset(end.AddMinutes(-2), TimeSpan.Zero));
        LaunchAs(SamplePlayer.Late);
        var data = Hub.trialHDDataRoot!.datas[1];
        PlayUntil(() => data.isOpen);
        Tap(OpenFromList<TrialHDWindow>(data).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
        // The window is held from before the end, because the tap that matters is made in it after
        // the event has closed.
        var suits = Open<TrialSuitChooseWindow>();
        Skip(end.AddSeconds(-3) - Now.DateTime);
        PlayUntil(() => !data.isOpen);

        Tells("當前試煉不開放", () => Tap(((TrialUI.TrialSuitChooseCellNode)suits.viewNode.list.Children[0]).btn));
        // The refused tap must leave no trace: no event day counted, the normal battle still
        // running and no other stage waiting to replace it.
        Assert.Equal((0, true, true), (data.currDay, Fight.isNormalBattle, Main.nextStageObj == null));
    }

    [Fact]
    public void A_tea_break_whose_run_never_began_counts_after_a_restart_once()
    {
        LaunchAs(SamplePlayer.Mid);
        // Keeps the break without starting a run, then restarts. The first UseBreak finds it; the
        // one after another restart must not, which shows that its use is saved as well.
        Hub.KeepBreak(AdsScene.SCENE_TRIALHD);
        Play(1);

        KillAndComeBack();
        Assert.True(Hub.UseBreak(AdsScene.SCENE_TRIALHD));
        Play(1);

        KillAndComeBack();
        Assert.False(Hub.UseBreak(AdsScene.SCENE_TRIALHD));
    }

    [Fact]
    public void What_he_learned_for_the_long_run_is_forgotten_in_the_next()
    {
        // Hides the property of the same name: in this test Event() is the long run's data and not
        // the trial event of the class.
        static TDSHDData Event() => Hub.tdsHDDataRoot!.datas[1];
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Event().isOpen);
        Hub.addResource(Resource.BattleGold, 90);
        Hub.gainAbility(Hub.abilityDataRoot.getData(1)!);
        // Gaining the ability and upgrading it once gives level 2. In the next run it is back at
        // level 1 and merely unlocked.
        Hub.upgradeAbility(Hub.abilityDataRoot.getData(1)!);
        Play(1);
        static (int, double, AbilityStatus, int) State() =>
            (Event().Run.Period, Hub.resourceCount(Resource.BattleGold), Hub.abilityDataRoot.getData(1)!.status, Hub.abilityDataRoot.getData(1)!.level);

        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Event().openData!.model != null);
        Assert.Equal((1, 90, AbilityStatus.Gain, 2), State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Event().openData!.model != null);
        Assert.Equal((2, 0, AbilityStatus.Unlock, 1), State());
    }

    /// <summary>
    /// Waits for the event to open, because the server's answer arrives some time after the launch.
    /// </summary>
    private void LaunchIntoEvent()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Event.isOpen);
    }

    /// <summary>Presses the door of the event's trial.</summary>
    private void OpenTrial()
    {
        LaunchIntoEvent();
        Tap(OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
    }
}
