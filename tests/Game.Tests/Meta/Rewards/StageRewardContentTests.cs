namespace Game.Tests.Meta;

public sealed class StageRewardContentTests : GameTest
{
    /// <summary>Otherwise an update that adds a loan for an early stage puts a beginner's weapon in the hand of everybody who is past it.</summary>
    [Fact]
    public void Weapons_are_lent_only_to_players_who_reach_the_stage()
    {
        var lent = SamplePlayer.Late.LoadHub().stageRewardDataRoot.dataList
            .Where(static row => row.config.reward.Any(static one => one.rewardType == SimpleRewardType.EquipmentTryUse));
        Assert.All(lent, static row => Assert.True(row.config.closeByGTStage, $"stage {row.id}"));
    }
}
