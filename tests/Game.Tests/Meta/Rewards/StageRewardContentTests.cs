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

    [Fact]
    public void What_an_update_moves_to_a_stage_that_he_has_passed_reaches_him_once()
    {
        const int Sword = 2200, Book = 45;
        var hub = SamplePlayer.New.LoadHub();
        foreach (var reward in hub.stageRewardDataRoot.dataList.Where(static reward => reward.id <= 35))
            hub.setStageRewardClaimed(reward); // when these stages gave something else

        for (var start = 0; start < 2; start++)
        {
            hub.stop();
            hub = new EducationData();
            hub.preload();
        }

        Assert.Equal(1, hub.equipmentDataRoot!.getData(Sword)!.instanceCount);
        Assert.False(hub.bookDataRoot!.getData(Book)!.IsLocked);
    }
}
