/*
 * Checks the gift that follows the first defeat on a part of the road. Lose ends the fight, the
 * battle then stops in WaveStartReward with the gift in a window, and the next wave starts once
 * that is closed or the player has been away long enough.
 */
namespace Game.Tests.Meta;

/// <summary>Rewards of the road that wait for a defeat.</summary>
public sealed class ConsolationTests : GameTest
{
    [Fact]
    public void The_first_defeat_on_a_part_of_the_road_is_consoled_before_the_next_fight()
    {
        EnterAs(SamplePlayer.Mid);
        DevSteps.GoToStage(102);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        var pills = Hub.resourceCount(Resource.ResourceForUpgradeBreakthrough);
        Lose();
        var gift = Open<RewardWindow>();
        Assert.Equal("過來人", gift.title);
        Assert.Equal(BattleStatus.WaveStartReward, Fight.battleStatus);

        gift.CloseBtnEvent();
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal(pills + 2, Hub.resourceCount(Resource.ResourceForUpgradeBreakthrough));
        Lose();
        // The second defeat on the same part prepares no gift.
        Assert.Null(Fight.nextPrepareStageReward);
    }

    [Fact]
    public void It_does_not_stop_the_fight_for_the_night_behind_a_page_that_he_has_left_open()
    {
        EnterAs(SamplePlayer.Mid);
        DevSteps.GoToStage(102);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        var pills = Hub.resourceCount(Resource.ResourceForUpgradeBreakthrough);
        Main.uiNode.eduTab = EduTab.Equipment;
        // The key press counts as a sign of the player and starts the waiting time just before the
        // defeat.
        Press(Key.Left);
        Lose();
        Play(60, framesPerSecond: 10);
        Assert.Equal(BattleStatus.WaveStartReward, Fight.battleStatus); // he may be back soon
        Play(70, framesPerSecond: 10);
        // After 130 seconds without input the fight goes on, and the two pills are paid although
        // nobody closed the window.
        Assert.True(Fight.battleStatus != BattleStatus.WaveStartReward);
        Assert.Equal(pills + 2, Hub.resourceCount(Resource.ResourceForUpgradeBreakthrough));
    }

    /// <summary>
    /// Both steps of a death are called in order, so the defeat is complete without waiting for it
    /// to play out.
    /// </summary>
    private static void Lose()
    {
        Fight.triggerHeroDeath();
        Fight.triggerHeroDeathOver();
    }
}
