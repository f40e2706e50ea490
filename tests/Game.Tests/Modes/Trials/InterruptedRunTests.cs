/*
 * Stages a program that ended in the middle of a trial and checks the question that the next start
 * puts to the player. `Interrupt` begins a trial through `Begin`, keeps its record as text, loads
 * that text back and starts the road. `checkContinueBattle` then finds the record and raises the
 * alert whose two buttons the tests tap.
 */
namespace Game.Tests.Modes;

public sealed class InterruptedRunTests : GameTest
{
    public InterruptedRunTests() => EnterAs(SamplePlayer.New);

    /// <summary>As the next start finds it: the program ended in the middle of a trial.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_player_is_asked_whether_he_goes_on(bool goesOn)
    {
        Main.mainData.accountData!.userId = "player";
        // Gives trial 3 a single level with one stage, whose id 1 names the wave of the same
        // number.
        EmptyTables.Load(Trial3DataHandler.Instance, """{"key":"gold","config":{"1":{"name":"A","stage":[{"id":1}]}},"wave":{"1":{} }}""");
        Trial3DataHandler.Instance.dataRoot.setChapterMode(ChapterMode.Trial3);
        var trial = Main.mainData.getChapterObject(ChapterMode.Trial3)!.dataRoot.getChapterData(1)!;
        Interrupt(trial);

        Assert.True(Main.checkContinueBattle());
        Play(0.5);
        var question = Assert.IsType<SimpleAlertWindow>(Popups.GetTopWindow());
        Tap(goesOn ? question.ConfirmButton : question.CancelButton);
        Play(0.5);
        Assert.Equal(goesOn, Fight.stageObj is TrialStageObject);
        Assert.Equal(goesOn, Main.uiNode.inTrial.SelectedIndex == 1); // the tabs are out of reach
        // The record outlives the question only if he goes on. Declining removes it, so he would
        // not be asked about it again.
        Assert.Equal(goesOn, Main.mainData.getRecordData(1) != null);
    }

    [Fact]
    public void Who_gives_up_a_duel_gets_the_honour_that_the_question_promises()
    {
        Interrupt(Hub.pvpTrialDataRoot!.curTrialData!);
        Assert.True(Main.checkContinueBattle());
        Play(0.5);
        var question = Assert.IsType<SimpleAlertWindow>(Top);
        Assert.Contains("段位的榮譽照給", question.mainNode!.adapterNode.contentNode.contentLabel.Text);
        var honour = Hub.resourceCount(Resource.Honor);
        Tap(question.CancelButton);
        CloseRewards();
        Assert.True(Hub.resourceCount(Resource.Honor) > honour);
    }

    [Fact]
    public void Nobody_asks_about_the_run_that_the_player_is_in()
    {
        // This run is still being fought, so its record must raise no question. The option counts
        // as had all the same.
        Begin(Main.mainData.trial1Obj.currentChapterData!);
        Popups.AddPopupOption(PopupNodeOption.ContinueBattleWindow);
        Popups.TriggerPopupOption();
        Assert.Equal((null, true), (Popups.GetTopWindow(), Popups.HadPopupOption(PopupNodeOption.ContinueBattleWindow)));
    }

    /// <summary>
    /// The order matters: the record is turned to text while the trial runs, then the fight stops,
    /// and only then is the text loaded as saved data. The road starts last, as it does after a
    /// real launch.
    /// </summary>
    private void Interrupt(ISimpleChapterData trial)
    {
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Begin(trial);
        var saved = RecordDataHandler.Instance.GetStringByEncrptUserData();
        Fight.stopBattle();
        RecordDataHandler.Instance.ReloadUserData(null, new() { ["record"] = saved });
        Main.startMainBattle(false);
    }

    /// <summary>
    /// Ends the fight under way first. The last argument is the saved record, and null begins the
    /// trial afresh.
    /// </summary>
    private static void Begin(ISimpleChapterData trial)
    {
        Fight.stopBattle();
        Main.startBattleGame(trial, null, null);
    }
}
