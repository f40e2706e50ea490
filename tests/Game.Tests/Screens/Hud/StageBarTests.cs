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
}
