/*
 * Checks how VIP points turn into levels and how a level's perks build on those of the level
 * before. The constructor loads empty tables first and the small JSON table over the VIP one
 * afterwards, so both tests start from known costs of 10 and 20.
 */
namespace Game.Tests.Store;

public sealed class VipLevelTests : GameTest
{
    private const string ThreeLevels = """
        {"skillDesc": {"A": {"desc": "a [value%]", "upgradeDesc": "a [preValue%] to [value0.0%]"}, "B": "b [valueCount]"}, "config": {
          "1": {"upgradeCost": 10, "skills": [{"type": "A", "value": 0.1}, {"type": "B", "value": 2.5}]},
          "2": {"upgradeCost": 20, "skills": [{"type": "A", "value": 0.25}, {"type": "NoAds"}, {"type": "B", "delete": true}]},
          "3": {"reward": {"bucket205": 2}}}}
        """;

    public VipLevelTests()
    {
        EmptyTables.Load();
        EmptyTables.Load(VipDataHandler.Instance, ThreeLevels);
    }

    private static VipDataRoot Levels => VipDataHandler.Instance.dataRoot;

    /// <summary>
    /// Costs are taken off on the way up and paid back on the way down. 31 points pay 10 and 20 and
    /// leave 1 at level 3; taking 2 makes that -1, so level 2 returns with 20 - 1 = 19. Level 1 is
    /// the floor, where -5 simply stays.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 1, 9)]
    [InlineData(10, 0, 2, 0)]
    [InlineData(35, 5, 3, 10)]
    [InlineData(10, -15, 1, -5)]
    [InlineData(31, -2, 2, 19)]
    public void Points_move_the_level_both_ways(int first, int second, int level, int left)
    {
        Levels.addPoint(first);
        Levels.addPoint(second);
        Assert.Equal((level, left, first + second), (Levels.level, Levels.vipPoint, Levels.totalVipPoint));
    }

    [Fact]
    public void A_level_inherits_upgrades_and_drops_perks()
    {
        var (first, second, third) = (Levels.dataList[0].config, Levels.dataList[1].config, Levels.dataList[2].config);
        Assert.Equal(["a 10%", "b 2"], first.skillList.Select(perk => perk.desc));
        // The deleted B is still listed at this level, and gone from level 3, which names no
        // skills and inherits the rest.
        Assert.Equal(["NoAds", "A", "B"], second.skillList.Select(perk => perk.type));
        Assert.Equal(("a 10% to 25.0%", "a 25%"), (second.skills["A"].desc, second.skills["A"].briefDesc));
        Assert.Equal(["A", "NoAds"], third.skillList.Select(perk => perk.type));
        Assert.Equal((2, VipSpecial.BucketWeapon, 2), (Levels.noAdsLevel, third.special, third.reward.count));
    }
}
