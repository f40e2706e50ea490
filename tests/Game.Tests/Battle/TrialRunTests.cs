/*
 * Runs trials, a battle mode with its own clock, rewards and introduction, and checks their
 * TrialStageObject. Trial builds the data from a small JSON with optional extra settings, and
 * Begin starts a battle with it and plays up to WaveStay. Begin may be called again within a test,
 * as it stops the running battle first.
 */
using Game.Battle;
using Game.Battle.Stages;
using Game.Core;
using Game.Meta.Chapters;
using Game.Meta.Records;
using Game.Meta.Rewards;
using Game.Modes;

namespace Game.Tests.Battle;

public sealed class TrialRunTests : BattleCourse
{
    [Fact]
    public void The_clock_of_a_trial_goes_on_from_stage_to_stage_and_ends_it()
    {
        var stage = Begin(""","timeLimit":3""");
        Play(2);
        Assert.Equal(0, stage.curChapterDelay);
        Fight.triggerFoePrepareOver(EnterFoe()); // it waits until somebody has come
        // The clock gains 1 here, nothing during the paused second, and 1.5 after it, which gives
        // the 2.5 below. The limit of 3 then ends the stay half a second later.
        Play(1);
        Fight.pauseTimingCount++;
        Play(1);
        Fight.pauseTimingCount--;
        Play(1.5);
        Assert.Equal((BattleStatus.WaveStay, 2.5), (Fight.battleStatus, Math.Round(stage.curChapterDelay, 1)));
        PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_run_goes_on_as_it_was_recorded()
    {
        var run = Begin(""","timeLimit":30""");
        Fight.triggerFoePrepareOver(EnterFoe());
        Play(2);
        run.changeStage(2);
        run.markHadChooseSuit();
        // The record needs the configuration of the run, because the later stage is restored from
        // it.
        var record = new RecordData { config = run.chapterConfig! };
        run.saveRecord(record);

        // This stage has no time limit and has played no frame, so its clock value can only come
        // from the record. It is not the battle's own stage, so the test starts and stops it
        // itself.
        var later = new TrialStageObject { mainNode = Main, chapterData = Trial("") };
        later.start();
        later.loadByRecord(record);
        Assert.Equal((2, true, run.curChapterDelay), (later.currentStage, later.hadChooseSuit, later.curChapterDelay));
        later.stop();
    }

    [Fact]
    public void What_a_trial_tells_changes_with_each_visit()
    {
        var stage = Begin("");
        Assert.Equal(("A", "first", "book"), stage.getTrialIntroduceWindowTitleAndDescAndBookDesc());
        Assert.Equal(0, stage.getReward(false).count);
        // A second visit: with a forced weapon and no right to change it there is nothing left to
        // choose.
        Assert.False(Begin(""","canToggleWeapon":false""").needTrialChooseWindow); // it forces a weapon on him
    }

    [Fact]
    public void A_trial_pays_first_timers_and_those_who_are_far()
    {
        Chapter.updateParams(50);
        var stage = Begin(""","firstReward":{"gem":3},"reward":{"gold":100},"stageReward":[{"stage":60,"reward":{"gold":7}},{"stage":10,"reward":{"gold":5}}]""");
        // At 50 the step for stage 10 is reached and the one for 60 is not: 100+5=105 gold. The
        // first reward adds three gems, and sorting makes the order of payment irrelevant.
        Assert.Equal([(Resource.Gold, 105), (Resource.Gem, 3)], stage.getReward(true).Select(static one => (one.rewardId, (int)one.count)).Order());
    }

    private TrialStageObject Begin(string more)
    {
        if (Fight.chapterData != null)
            Fight.stopBattle();
        Fight.startBattle(Trial(more), null, null);
        PlayTo(BattleStatus.WaveStay);
        return (TrialStageObject)Fight.stageObj;
    }

    /// <summary>
    /// The extra text follows the stage list directly, so it must be empty or begin with a comma.
    /// </summary>
    private static TrialData Trial(string more)
    {
        var root = new TrialConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>($$$"""
            {"key":"gold","forceWeaponType":2,"firstEnterDesc":"first","firstBookName":"book",
            "config":{"1":{"name":"A","stage":[{"id":1},{"id":1},{"id":1}]{{{more}}} }},"wave":{"1":{} }}
            """));
        var trials = new TrialDataRoot();
        trials.reloadData(null, root);
        // The mode is chosen after loading, and curTrialData is read after that.
        trials.setChapterMode(ChapterMode.Trial3);
        return trials.curTrialData!;
    }
}
