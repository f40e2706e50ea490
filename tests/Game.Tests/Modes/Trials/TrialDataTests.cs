/*
 * Checks the data behind the trials without playing a fight: lookup tables, draws, bonuses, tiers
 * and saves. Some tests build a trial from a few lines of JSON through `Trial`, so every number
 * they expect can be read from that text. Others load a sample player's hub and use the game's own
 * tables.
 */
namespace Game.Tests.Modes;

public sealed class TrialDataTests : GameTest
{
    [Theory]
    [InlineData(0, -1, 0)]
    [InlineData(1, 0, 5)]
    [InlineData(9, 0, 7)]
    [InlineData(10, 10, 7)]
    [InlineData(99, 30, 7)]
    public void Scored_stages_look_up_their_step_and_repeat_the_last_score(int stage, double step, double score)
    {
        // The steps are out of order on purpose for the lookup, which takes the highest one not
        // above the stage: 9 gives 0, 10 gives 10 and 99 gives 30. Stage 0 has none, hence -1. The
        // scores go by position, so stage 1 gives 5, later ones repeat 7, and stage 0 gives 0.
        var level = Trial("""{"config":{"1":{"scoreReward":[{"count":30},{"count":0},{"count":10}],"nextStageScore":[5,7]}}}""").dataList[0];
        Assert.Equal(step, level.config.getTrialScoreRewardConfigByStage(stage)?.count ?? -1);
        Assert.Equal(score, level.config.getTrialNextStageScore(stage));
    }

    [Fact]
    public void A_level_without_stages_takes_those_of_the_trial()
    {
        var levels = Trial("""
            {"config":{"1":{},"2":{"stage":[{"id":3}]}},"wave":{"3":{},"4":{}},"stageByStage":{"1":{"stage":[{"id":3},{"id":4}]}}}
            """).config.configList;
        // Level 1 has no stages and takes the trial's two, so its wave is that of the last, 4.
        // Level 2 keeps its own single stage with wave 3.
        Assert.Equal([(2, 4), (1, 3)], levels.Select(level => (level.max, level.waveConfig!.id)));
        Assert.Equal(4, levels[0].wave[1]!.id);
    }

    [Fact]
    public void No_sect_comes_twice_before_the_pool_is_used_up()
    {
        var level = Trial("""{"config":{"1":{"abilitySelect":{"initSect":[2],"abilityList":[{"id":1},{"id":2},{"id":3}]}}}}""").dataList[0];
        // The initial sect 2 comes first and one of the others second. The next call must return
        // the one still missing, for example 2 and 3, then 1.
        var first = level.getSectIdByBattle(2);
        Assert.Equal(2, first[0]);
        Assert.Equal([1, 2, 3], first.Concat(level.getSectIdByBattle(1)).Order());
    }

    [Theory]
    [InlineData(TrialKey.Gold, BattleProperty.CoinTrialGetCoinRate)]
    [InlineData(TrialKey.Iron, BattleProperty.IronTrialRewardRate)]
    [InlineData(TrialKey.CommonForgeMat, BattleProperty.CommonMatTrialRewardRate)]
    [InlineData(TrialKey.FistForgeMat, BattleProperty.FistMatTrialRewardRate)]
    [InlineData(TrialKey.SwordForgeMat, BattleProperty.SwordMatTrialRewardRate)]
    [InlineData(TrialKey.BladeForgeMat, BattleProperty.BladeMatTrialRewardRate)]
    [InlineData(TrialKey.StickForgeMat, BattleProperty.StickMatTrialRewardRate)]
    public void A_bonus_raises_what_its_trial_pays(string trial, string bonus)
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var level = hub.chapterObjs.Values.Select(static one => one.dataRoot).OfType<TrialDataRoot>()
            .First(root => root.trialKey == trial).dataList[0];
        var before = Pay();
        // A bonus of 0.5 is added to a rate of 1, so a pay of 100 becomes 150. Pay is worked out
        // anew at each call, which is why the first result is kept before the bonus is set.
        hub.setPropertyValue(bonus, "test", 0.5);
        Assert.Equal(before * 1.5, Pay(), 3);

        double Pay() => hub.getTrialReward(level).First(static one => one.rewardType == SimpleRewardType.Resource).count;
    }

    [Fact]
    public void A_tier_rises_with_the_score_and_falls_only_by_force_or_with_a_new_period()
    {
        var arena = SamplePlayer.Mid.LoadHub().trial10Obj.dataRoot as TrialDataRoot;
        var tiers = arena!.config.pvpTiers;
        arena.clearAllPvp();
        arena.updatePvpScore(tiers[3].min + 1);
        // A score of 1 would belong to a lower tier, but the tier stays at 3 and the score shown
        // does not fall below that tier's minimum.
        arena.updatePvpScore(1);
        Assert.Equal((3, tiers[3].min), (arena.pvpChapterIndex, arena.showPvpScore));
        // A new period takes him one tier down, from 3 to 2, with a score of 0. The forced update
        // after it may go down further, to tier 1.
        arena.clearPvp();
        Assert.Equal((2, 0), (arena.pvpChapterIndex, arena.pvpScore));
        arena.updatePvpScoreByForce(tiers[1].min + 1);
        Assert.Equal((1, tiers[1].min + 1), (arena.pvpChapterIndex, arena.startPvpScore));
    }

    [Fact]
    public void The_first_run_begins_as_the_road_is_fought_and_later_ones_as_he_left_the_trial()
    {
        var hub = SamplePlayer.New.LoadHub();
        var trial = (TrialDataRoot)hub.trial10Obj.dataRoot;
        // The first entry takes the road's setting over. The second must not, or his own choice in
        // the trial would be lost while the road still says true.
        hub.setNeedAutoAttack(ChapterMode.Normal, true);
        hub.enterTrial(trial, 0);
        Assert.True(trial.needAutoAttack);

        trial.setNeedAutoAttack(false);
        hub.enterTrial(trial, 0);
        Assert.False(trial.needAutoAttack);
    }

    [Fact]
    public void Entries_the_double_switch_and_the_stacks_are_saved_and_the_stacks_end_with_the_day()
    {
        const string Config = """{"config":{"1":{"energy":1}}}""";
        var before = Trial(Config);
        (before.enterCount, before.currentGemStackCount) = (4, 2);
        before.setRewardTime(2);
        // The double switch is on, but the cost stays 1 until the first reward of level 1 has been
        // claimed. After that the same level costs 2, as the reloaded trial shows.
        Assert.Equal(1, before.dataList[0].energy);
        before.claimFirstReward(1);

        var after = Trial(Config, JsonParse.SerializeObject(before.toCacheData()));
        // Two of the day's five stacks were used, so three remain after the reload. Once a day and
        // five seconds have passed, all five are back.
        Assert.Equal((4, 3, 2), (after.enterCount, after.gemStackRemainCount, after.dataList[0].energy));
        Assert.True(after.updateByNtpTime(NTPManager.Instance.time + IC.OneDay + 5));
        Assert.Equal(5, after.gemStackRemainCount);
    }

    /// <summary>
    /// Builds the trial as a load does, with the table first and then the saved data. Null stands
    /// for a player without a save.
    /// </summary>
    private static TrialDataRoot Trial(string config, string? saved = null)
    {
        var root = new TrialConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(config));
        var trial = new TrialDataRoot();
        trial.reloadData(saved == null ? null : JsonParse.DeserializeObject<Dictionary<string, object?>>(saved), root);
        return trial;
    }
}
