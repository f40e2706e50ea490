/*
 * Drives a trial through Main and Fight without the menus, on a tiny table of one level with one
 * stage and one wave, to check the handover between the main line and a trial. The constructor
 * loads that table and plays until the main battle waits for a wave, the common starting point.
 * Entering takes two calls, changeTrialWait and then changeTrialBattle, and has succeeded once
 * Fight.chapterData is the trial. AssertBackAtTheEntrance checks the way back up to the next
 * waiting wave.
 */
namespace Game.Tests.Modes;

public sealed class TrialFlowTests : GameTest
{
    private readonly TrialData trial;

    public TrialFlowTests()
    {
        EnterAs(SamplePlayer.New);
        Main.mainData.accountData!.userId = "player";
        EmptyTables.Load(Trial3DataHandler.Instance, """{"key":"gold","config":{"1":{"name":"A","reward":{"gold":5},"stage":[{"id":1}]}},"wave":{"1":{} }}""");
        Trial3DataHandler.Instance.dataRoot.setChapterMode(ChapterMode.Trial3);
        trial = (TrialData)Main.mainData.getChapterObject(ChapterMode.Trial3)!.dataRoot.getChapterData(1)!;
        Main.mainData.unlockSystemDataRoot.offlineUnlockData.unlock();
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_trial_begins_when_the_battle_has_ended_and_the_way_in_was_shown_whichever_comes_first(double secondsOfTheWayIn)
    {
        // With 0 seconds changeTrialBattle follows at once, with 1 the way in has already played
        // for a second. Either way the trial may not become current before that second call.
        Assert.True(Main.changeTrialWait(trial, hadChooseSuit: true));
        Play(secondsOfTheWayIn);
        Assert.NotSame(trial, Fight.chapterData);
        Main.changeTrialBattle(trial);
        PlayUntil(() => Fight.chapterData == trial);
        Assert.Null(Main.nextStageObj);
        Assert.Same(Main.topNode2, Main.curTopNode);
        Assert.False(Main.uiNode.offlineBtn.Visible);
    }

    [Fact]
    public void What_waited_for_the_player_does_not_get_lost_on_the_way_into_a_trial()
    {
        Main.changeTrialWait(trial, hadChooseSuit: true);
        Popups.AddPopupOption(PopupNodeOption.UpgradeVersionWindow);
        Popups.TriggerPopupOption();
        Main.changeTrialBattle(trial);
        PlayUntil(() => Fight.chapterData == trial);
        Assert.True(Popups.HadPopupOption(PopupNodeOption.UpgradeVersionWindow));
    }

    [Fact]
    public void After_a_trial_that_was_won_the_main_line_goes_on()
    {
        Enter();
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        // Ends the trial without a fight. A reward window may lie on top afterwards, and the
        // null-tolerant cast below closes it only if it does.
        Fight.checkChapterOver();
        PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
        (PopupManager.Instance.GetTopWindow() as RewardWindow)?.CloseBtnEvent();
        Assert.True(trial.passStatus);
        AssertBackAtTheEntrance();
    }

    [Fact]
    public void Who_turns_back_before_he_has_chosen_his_gear_leaves_no_run_behind()
    {
        Enter();
        // Entering has already written a record, so checkContinueBattle can be false below only
        // because the cancellation took effect.
        Assert.NotNull(Main.mainData.getRecordData(trial.id));
        Main.cancelTrialBeforeSuitChoose();
        Assert.False(trial.passStatus || Main.checkContinueBattle());
        AssertBackAtTheEntrance();
    }

    [Fact]
    public void No_trial_can_be_entered_while_a_defeat_is_shown()
    {
        Fight.stopBattleDirty();
        PlayUntil(() => Fight.battleStatus == BattleStatus.StopAnime);
        Assert.False(Main.changeTrialWait(trial));
        Assert.True(Main.inNormalBattle);
    }

    private void Enter()
    {
        Main.changeTrialWait(trial, hadChooseSuit: true);
        Main.changeTrialBattle(trial);
        PlayUntil(() => Fight.chapterData == trial);
    }

    private void AssertBackAtTheEntrance()
    {
        Assert.IsType<MainStageObject>(Fight.stageObj);
        Assert.Equal((EduTab.Trial, Main.topNode, true), (Main.uiNode.eduTab, Main.curTopNode, Main.uiNode.offlineBtn.Visible));
        // Closing the window leaves the trial tab open, so a second tap, on the tab button itself,
        // has to fold it away.
        Tap(Open<TrialWindow>().viewNode.closeButton);
        Play(1);
        Tap(Main.uiNode.trialTabBtn);
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Empty(Errors);
    }
}
