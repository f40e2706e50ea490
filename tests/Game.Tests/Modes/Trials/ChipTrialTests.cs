/*
 * Plays the chip trial from its entrance window to its result and compares tickets, scores and
 * rewards with the trial's own data. `Enter` opens the entrance, taps its button and waits for the
 * first pause between waves. From then on `Run` gives the stage object of the fight, while `Level`
 * keeps the best score and stage across runs.
 */
namespace Game.Tests.Modes;

/// <summary>The blade's chip trial, with the game's own ladder.</summary>
public sealed class ChipTrialTests : GameTest
{
    private static TrialData Level => Trial20DataHandler.Instance.dataRoot.curTrialData!;

    /// <summary>
    /// The cast throws unless a chip trial is being fought, so read it only after `Enter` and
    /// before the road is back.
    /// </summary>
    private static ChipTrialStageObject Run => (ChipTrialStageObject)Fight.stageObj;

    private static int Tickets => Hub.totalEnergy(Energy.ChipTrial);

    [Fact]
    public void A_run_has_three_buffs_and_a_foe_who_stays_whole_and_pays_the_level_that_it_reached()
    {
        EnterAs(SamplePlayer.Mid);
        var tickets = Tickets;
        Enter();
        Assert.Equal(3, Fight.hero.ins.buffInses.Count);
        PlayRun(() => Run.currentTrialStage > 2);
        // Two levels have been climbed by now, yet the foe's health is still full: hits count as
        // score and take nothing from him.
        Assert.Equal(Run.totalHealth, Run.curHealth);

        PlayRun(() => Top is ChipTrialResultWindow);
        var result = Open<ChipTrialResultWindow>();
        // The promise is looked up by the level reached. Both lists are sorted before they are
        // compared, so their order does not matter.
        var promised = Level.config.getTrialScoreRewardConfigByStage(Run.currentTrialStage)!.reward;
        Assert.Equal(
            promised.Select(one => (one.rewardId, one.count)).Order(), result.reward.Select(one => (one.rewardId, one.count)).Order());
        Assert.Equal((tickets - 1, true, Run.currentTrialScore), (Tickets, Run.newRecord, Level.trialScore));

        PlayUntil(() => result.viewNode.Touchable);
        Tap(result.viewNode.retryBtn);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        // The best score is noted after the retry has begun. Quitting at once ends a poorer run,
        // which costs a second ticket but must leave the record alone.
        var best = Level.trialScore;
        Run.quitBattle();
        Open<ChipTrialResultWindow>().CloseBtnEvent();
        Assert.Equal(Level.trialStage, Open<ChipTrialWindow>().rewardConfig!.count);
        Assert.Equal((tickets - 2, best, 0, 0), (Tickets, Level.trialScore, Fight.hero.ins.buffInses.Count, Main.pauseCount));
    }

    [Fact]
    public void Whoever_leaves_his_result_alone_is_back_on_the_road_with_his_reward()
    {
        EnterAs(SamplePlayer.Mid);
        Enter();
        // Read after entering, so the ticket for this run is already gone and the result must not
        // take another.
        var tickets = Tickets;
        Run.quitBattle();
        var reward = Open<ChipTrialResultWindow>().reward[0];
        // Counted while the result is still open. The same number at the end shows that the reward
        // was already in it and is not paid twice.
        var given = Hub.resourceCount(reward.rewardId);
        AppLife.Leave();
        AppLife.Return();
        Assert.IsType<ChipTrialResultWindow>(Top); // nothing is left to be paused or given up
        Play(200, framesPerSecond: 10);
        Assert.Equal((null, true, true), (Top, Fight.isNormalBattle, Fight.isProgress));
        Assert.Equal((tickets, given), (Tickets, Hub.resourceShowCount(reward.rewardId)));
    }

    [Fact]
    public void One_hit_climbs_one_level_and_the_score_stops_at_the_top()
    {
        EnterAs(SamplePlayer.Mid);
        Enter();
        var (top, level) = (Level.config.getTrialLastStageScore(), Run.currentTrialStage);
        // Half the top score in one call lifts the level by just one, and the negative sign does
        // not turn the climb round. The second call would pass the top, so the score is held there
        // while the level again gains one.
        Run.collectTrialScore(-top / 2);
        Assert.Equal(level + 1, Run.currentTrialStage);
        Run.collectTrialScore(top);
        Assert.Equal((top, level + 2), (Run.currentTrialScore, Run.currentTrialStage));
    }

    [Fact]
    public void Both_boosts_together_promise_four_times_as_much()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.propDataRoot.Boosts[PropType.DoubleChipTrialReward].Extend(1);
        Hub.propDataRoot.Boosts[PropType.ThreeChipTrialReward].Extend(1);
        // The boosts do not multiply to 2 * 3 = 6. Their extra shares add up: 1 + 1 + 2 = 4, here
        // on 10 and 100.
        Assert.Equal([4 * 10, 4 * 100], Open(new ChipTrialWindow(Level.dataRoot)).rewards.Select(one => one.count).Order());
    }

    private static void Enter()
    {
        Tap(Open(new ChipTrialWindow(Level.dataRoot)).viewNode.enterBtn);
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
    }
}
