/*
 * Checks that a random costume is drawn from those the player lacks, and becomes gems when none is
 * left.
 */
namespace Game.Tests.Meta;

public sealed class RandomVanityTests : GameTest
{
    [Fact]
    public void A_costume_by_chance_is_a_new_one_and_gems_for_a_player_who_has_them_all()
    {
        var hub = SamplePlayer.New.LoadHub();
        EmptyTables.Load(VanityDataHandler.Instance, EmptyTables.Config([1, 2, 3, 4, 5], """{"gainCost":900}"""));
        EmptyTables.Load(RandomVanityDataHandler.Instance, """
            {"config":{"1":{"reward":{"vanity1":1,"vanity2":1,"vanity3":1,"vanity4":1,"vanity5":1}}}}
            """);
        SimpleRewardListConfig chance = [new SimpleRewardConfig(SimpleRewardType.RandomVanity, 1, 1)];
        // Five draws from a pool of five can own them all just if none repeats. The sixth comes to
        // the 900 gems of gainCost.
        for (var i = 0; i < 5; i++)
            hub.claimRewardByInstantiate(chance, RewardChannel.Task);

        Assert.All(hub.vanityDataRoot!.dataList, static vanity => Assert.True(vanity.alreadyOwned));
        Assert.Equal((Resource.Gem, 900), hub.instantiateReward(chance).Select(static one => (one.rewardId, (int)one.count)).Single());
    }
}
