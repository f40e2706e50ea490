/*
 * Checks the clock, the saved state, the introduction and the rewards of a trial. Trial and Module
 * build a configuration of three equal stages, to which a test adds its own settings, and Begin
 * starts it and plays on until the fight is on. The test of the interrupted run goes the longest
 * way: it records a run, catches the saved text, loads it again and starts the trial from that
 * record.
 */
namespace Game.Tests.Battle;

public sealed class TrialRunTests : BattleTest
{
    public TrialRunTests() => SetUpBattle();

    [Fact]
    public void The_clock_of_a_trial_goes_on_from_stage_to_stage_and_ends_it()
    {
        var stage = Begin(""","timeLimit":3""");
        Play(2);
        Assert.Equal(0, stage.curChapterDelay);
        Fight.triggerFoePrepareOver(EnterFoe()); // it waits until somebody has come
        Play(1);
        Fight.pauseTimingCount++;
        Play(1);
        Fight.pauseTimingCount--;
        Play(1.5);
        // Of the seconds since the foe came, 1 + 1.5 count and the paused one doesn't. That leaves
        // 2.5 of the 3 allowed, so the fight is still on and the next wait sees it end.
        Assert.Equal((BattleStatus.WaveStay, 2.5), (Fight.battleStatus, Math.Round(stage.curChapterDelay, 1)));
        PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
    }

    [Fact]
    public void A_run_goes_on_where_the_end_of_the_program_interrupted_it()
    {
        ModuleManager.Instance.ReadConfig("""{"config":[{"class":"RecordDataHandler","module":"record","tableName":"record"}]}"""u8.ToArray());
        EmptyTables.Load(Trial3DataHandler.Instance, Module(""","timeLimit":30"""));
        Trial3DataHandler.Instance.dataRoot.setChapterMode(ChapterMode.Trial3);
        var run = Begin(Trial3DataHandler.Instance.dataRoot.curTrialData!);
        Fight.triggerFoePrepareOver(EnterFoe());
        Play(2);
        run.changeStage(2);
        run.markHadChooseSuit();
        // Recording takes the values of the moment, so the stage and the suit are set before this,
        // and the health before the hero is recorded.
        Fight.recordParameters();
        var health = Fight.heroIns.maxHealth / 4;
        Fight.heroIns.setCurrentHealth(health);
        Fight.recordHeroParameters();
        var (saved, spent) = ("", run.curChapterDelay);
        // Has to be in place before lateUpdate, which sends out the changed records; the text is
        // caught here to be loaded again below.
        RecordDataHandler.Instance.packAction = (_, text) => saved = text;
        Main.mainData.lateUpdate(0);

        Fight.stopBattle();
        Assert.False(Main.checkContinueBattle()); // what has come to its end can't go on
        // Loading the caught text puts back what was saved before the battle was stopped, as a new
        // start of the program would.
        RecordDataHandler.Instance.ReloadUserData(null, new() { ["record"] = saved });
        StartAndFight();
        Assert.True(Main.checkContinueBattle());
        Assert.IsType<SimpleAlertWindow>(PopupManager.Instance.GetTopWindow()).HideImmediately();
        Fight.stopBattle();
        Fight.startBattle(run.chapterData!, null, Main.mainData.getRecordData(1));
        PlayTo(BattleStatus.WaveStay);
        var later = Assert.IsType<TrialStageObject>(Fight.stageObj);
        // The spent time can be compared exactly, because the clock stands still until a foe has
        // come and none has in the new fight.
        Assert.Equal((2, true, spent), (later.currentStage, later.hadChooseSuit, later.curChapterDelay));
        Assert.Equal(health, Fight.heroIns.currentHealth, 0.01);
    }

    [Fact]
    public void What_a_trial_tells_changes_with_each_visit()
    {
        var stage = Begin("");
        Assert.Equal(("A", "first", "book"), stage.getTrialIntroduceWindowTitleAndDescAndBookDesc());
        Assert.Equal(0, stage.getReward(false).count);
        Assert.False(Begin(""","canToggleWeapon":false""").needTrialChooseWindow); // it forces a weapon on him
    }

    [Fact]
    public void A_trial_pays_first_timers_and_those_who_are_far()
    {
        Chapter.updateParams(50);
        var stage = Begin(""","firstReward":{"gem":3},"reward":{"gold":100},"stageReward":[{"stage":60,"reward":{"gold":7}},{"stage":10,"reward":{"gold":5}}]""");
        // At stage 50 the entry for stage 10 pays and that for 60 doesn't: 100 + 5 = 105 gold,
        // besides the 3 gems of the first win.
        Assert.Equal(
            [(Resource.Gold, 105), (Resource.Gem, 3)], stage.getReward(true).Select(static one => (one.rewardId, (int)one.count)).Order());
    }

    [Fact]
    public void Doubling_a_reward_leaves_the_configuration_as_it_is()
    {
        var stage = Begin(""","rewardType":"randomOne","reward":{"gold":100}""");
        typeof(TrialStageObject).GetProperty(nameof(stage.doubleReward))!.SetValue(stage, true);
        // If the configured amount itself were doubled, the calls would give 200, 400 and 800.
        Assert.Equal([200, 200, 200], Enumerable.Range(0, 3).Select(_ => stage.getReward(true)[0].count));
    }

    private TrialStageObject Begin(string more) => Begin(Trial(more));

    private TrialStageObject Begin(TrialData trial)
    {
        // A test may begin a second trial, so a battle that is still on is stopped first.
        if (Fight.chapterData != null)
            Fight.stopBattle();
        Fight.startBattle(trial, null, null);
        PlayTo(BattleStatus.WaveStay);
        return (TrialStageObject)Fight.stageObj;
    }

    private static TrialData Trial(string more)
    {
        var root = new TrialConfigRoot();
        root.initialize(JsonParse.DeserializeObject(Module(more)));
        var trials = new TrialDataRoot();
        trials.reloadData(null, root);
        trials.setChapterMode(ChapterMode.Trial3);
        return trials.curTrialData!;
    }

    /// <summary>
    /// The added settings follow the list of stages directly, so they have to begin with a comma.
    /// </summary>
    private static string Module(string more) => $$$"""
        {"key":"gold","forceWeaponType":2,"firstEnterDesc":"first","firstBookName":"book",
        "config":{"1":{"name":"A","stage":[{"id":1},{"id":1},{"id":1}]{{{more}}} }},"wave":{"1":{} }}
        """;
}
