namespace Server.Tests;

/// <summary>The program ends while the player is in a trial.</summary>
public sealed class ClosedInTrialTests : GameTest
{
    private const int Learned = 1001;
    private const int NotLearned = 1002;

    private static (double Gold, int Learned, int NotLearned) Own => (
        Hub.resourceShowCount(Resource.BattleGold),
        Hub.abilityDataRoot.getData(Learned)!.level,
        Hub.abilityDataRoot.getData(NotLearned)!.level);

    private static int Picks => Fight.hero.ins.techParams.Count + Fight.hero.ins.abilityParams.Count;

    /// <summary>A run in the forge has gold of its own, and raises the levels of abilities until its end.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void He_has_his_own_gold_and_levels_again_whether_he_goes_on_or_not(bool goesOn)
    {
        LaunchAs(SamplePlayer.Mid);
        var before = OwnWith500Gold();
        var during = PlayTheForge();

        ComeBack();
        Assert.Equal(before, Own); // before anything else opens, such as the event where they count
        var question = Open<SimpleAlertWindow>();
        Tap(goesOn ? question.ConfirmButton : question.CancelButton);
        PlayRun(() => Fight is { battleStatus: BattleStatus.WaveStay });
        Assert.Equal(goesOn, Fight.isTrialBattle);
        Assert.Equal(goesOn ? during : before, Own);

        Fight.stopBattle();
        Assert.Equal(before, Own);
    }

    [Fact]
    public void On_his_other_machine_he_has_them_and_the_run_too_which_is_then_over_here()
    {
        LaunchAs(SamplePlayer.Mid);
        var before = OwnWith500Gold();
        var away = Directory.CreateDirectory(Path.Join(Folder, "away")).FullName;
        File.WriteAllBytes(Path.Join(away, "player.store"), KeyValueStore.Player.WrittenBytes()); // he has played there, too
        PlayTheForge();

        ComeTo("away");
        Assert.Equal(before, Own);
        Tap(Open<SimpleAlertWindow>().CancelButton);
        Give("battleGold", 100);

        ComeTo(SamplePlayer.Mid.Key);
        Assert.Equal((before.Gold + 100, 0), (Own.Gold, Hub.recordDataRoot.dataList.Count));

        void ComeTo(string machine)
        {
            BeginLaunch(machine);
            PlayUntil(() => SamplePlayer.IsOnMainScreen);
        }
    }

    [Theory]
    [InlineData(ChapterMode.Trial3)]
    [InlineData(ChapterMode.Trial4)]
    [InlineData(ChapterMode.Trial9)]
    public void An_offer_that_he_has_not_answered_comes_again(ChapterMode mode)
    {
        LaunchAs(SamplePlayer.Mid);
        Enter(mode);
        PlayRun(() => Top is TrialLearnWindow);
        Play(1);
        var picks = Picks;
        ComeBack();
        Open<SimpleAlertWindow>();
        Press(Key.Escape);
        Enter(ChapterMode.Trial1); // each trial asks again
        Tap(Open<SimpleAlertWindow>().ConfirmButton);
        Play(1);
        Assert.DoesNotContain(UIRoot.Instance.Children, static window => window is TrialWindow); // or he would enter again, and lose the run
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay } || Top is TrialLearnWindow);
        Assert.Equal(picks, Picks);
        PlayRun(() => Picks == picks + 1);
        Assert.Equal(1, Fight.currentStage);
    }

    [Fact]
    public void Who_had_his_points_in_a_forge_has_them_after_a_restart_and_wins()
    {
        SetDate(new DateTimeOffset(2027, 2, 9, 9, 0, 0, TimeSpan.Zero)); // the sword forge's day
        LaunchAs(SamplePlayer.Late);
        Enter(ChapterMode.Trial5);
        Tap(Open<TrialEquipAlertWindow>().viewNode.continueBtn);
        PlayRun(() => Fight.stageObj is HpTrialStageObject run && run.checkSuccess());
        Play(1);

        KillAndComeBack();
        Tap(Open<SimpleAlertWindow>().ConfirmButton);
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Fight.stageObj.quitBattle();
        Assert.Equal("trialWin", Open<RewardWindow>().bgType);
    }

    [Fact]
    public void A_level_is_won_though_he_never_closed_the_window_with_its_reward()
    {
        LaunchAs(SamplePlayer.Mid);
        var won = Hub.trial1Obj.currentChapterData!.id;
        Enter(ChapterMode.Trial1);
        PlayRun(() => Top is RewardWindow);
        Play(1);
        Assert.Equal("trialWin", Open<RewardWindow>().bgType);
        ComeBack();
        Assert.Equal((won, won + 1), (Hub.trial1Obj.maxPassChapter, Hub.trial1Obj.currentChapterData!.id));
    }

    private static (double Gold, int Learned, int NotLearned) OwnWith500Gold()
    {
        Give("battleGold", 500);
        Hub.gainAbility(Hub.abilityDataRoot.getData(Learned)!);
        return Own;
    }

    /// <returns>The gold and the levels of this run.</returns>
    private static (double Gold, int Learned, int NotLearned) PlayTheForge()
    {
        Enter(ChapterMode.Trial9);
        PlayRun(() => Fight is { isTrialBattle: true, currentStage: 2, battleStatus: BattleStatus.WaveStay });
        int[] picks = [Learned, NotLearned, NotLearned];
        foreach (var id in picks)
            Fight.hero.addAbility(Hub.abilityDataRoot.getData(id)!);
        Hub.saveAbility();
        Assert.Equal((2, 2), (Own.Learned, Own.NotLearned));
        Fight.recordParameters();
        return Own;
    }

    private static void Enter(ChapterMode mode)
    {
        var trial = Hub.getChapterObject(mode)!;
        if (mode == ChapterMode.Trial3)
            Hub.resetChapter(trial, 2, passed: false); // the first level has no offers
        Tap(Open((TrialWindow)TrialWindow.GetTrialWindowByDataRoot((TrialDataRoot)trial.dataRoot)).viewNode.enterBtn);
    }
}
