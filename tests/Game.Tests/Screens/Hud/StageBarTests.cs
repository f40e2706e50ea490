/*
 * Checks the stage bar of the battle: the stage it names before the first fight, and the reward
 * stage it aims at as the player moves on.
 */
namespace Game.Tests.Screens;

public sealed class StageBarTests : GameTest
{
    [Fact]
    public void It_knows_the_stage_before_the_first_fight_has_begun()
    {
        EnterAs(SamplePlayer.Late);
        PlayUntil(() => Fight.battleStatus == BattleStatus.Prepare);
        Assert.Equal("301關", Main.battleUINode.gameInfoNode.progressNode.curStageBar.stageLabel.Text);
    }

    [Fact]
    public void It_aims_at_the_next_reward_until_that_stage_is_won()
    {
        EnterAs(SamplePlayer.Mid);
        var (bar, rewards) = (Main.battleUINode.gameInfoNode, Hub.getStageRewardList(ignoreHide: true).ConvertAll(static one => one.id));
        var next = rewards.Find(static stage => stage > 101);
        // On the reward's own stage the bar still aims at it. One stage further it takes the
        // following reward.
        foreach (var (stage, aim) in new[] { (next, next), (next + 1, rewards.Find(stage => stage > next)) })
        {
            DevSteps.GoToStage(stage);
            PlayUntil(() => bar.maxStage == stage);
            Assert.Equal(aim, bar.aimStage);
        }
    }
}
