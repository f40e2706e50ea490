/*
 * Checks how the hub hands out equipment and chips, merges chips into pieces and takes rewards
 * back, against a table of two kinds: stick 2 and straw hat 3, both of quality 0. The constructor
 * loads the tables, preloads the hub and then listens to its statistics. Each test claims a reward
 * or adds chips, and reads the result from the hub's data roots.
 */
namespace Game.Tests.Meta;

/// <summary>Equipment that the player finds, and what he makes of pieces.</summary>
public sealed class EquipmentGainTests : GameTest
{
    /// <summary>
    /// Field initializers run before the constructor's body, so the hub exists before the tables
    /// are loaded; preload follows once they are in.
    /// </summary>
    private readonly EducationData hub = new();
    private readonly List<string> counted = [];

    public EquipmentGainTests()
    {
        WithoutContent();
        EmptyTables.Load();
        EmptyTables.Load(EquipmentDataHandler.Instance, """
            {"config":{"2":{"name":"捡来的树枝","quality":0,"type":0,"weaponType":"stick","wt":4,"upgrade":1},
                "3":{"name":"草帽","quality":0,"type":1,"wt":5,"upgrade":1}},
            "upgrade":{"1":{"effect":{},"quality":{"level":0,"maxLevel":5,"attack":{"base":40}}}}}
            """);
        hub.preload();
        // Attached after preload, so the list holds nothing that preload might report. An entry
        // reads type:count/quality.
        hub.statAction += ps => counted.Add($"{ps.type}:{ps.cnt}/{ps.quality}");
    }

    [Fact]
    public void It_remembers_where_it_came_from()
    {
        // A reward key is a kind's name followed by its id, and the value is the amount:
        // "equipment2" = 2 means two sticks.
        var reward = hub.instantiateReward(new SimpleRewardListConfig(new Dictionary<string, object?> { ["equipment2"] = 2 }));
        reward[0].sourceChestId = 201;
        hub.claimReward(reward, RewardChannel.Store);
        var saved = EquipmentDataHandler.Instance.dataRoot.toCacheData();
        var found = hub.equipmentDataRoot.getData(2)!.instanceDatas;
        Assert.Equal(2, found.Count);
        Assert.Contains(found, piece => piece.sourceChestId == 201);
        Assert.All(found, piece => Assert.Equal("sto", piece.rewardChannel!.channel));
        Assert.NotEmpty(saved);
    }

    [Fact]
    public void Pieces_make_as_many_as_they_can()
    {
        var data = hub.equipmentDataRoot.getData(3)!;
        hub.claimReward(new SimpleRewardListConfig(new Dictionary<string, object?> { ["equipmentChip3"] = 25 }), RewardChannel.Store);
        Assert.Equal((25, true), (data.chipCnt, hub.hasChipCanMerge()));
        // A hat costs 10 of its own chips: 25 make two and leave 5, too few for another, so the
        // next call returns null.
        Assert.Equal(2, hub.addEquipmentInstancesByChip(data)!.Count);
        Assert.Equal((5, null), (data.chipCnt, hub.addEquipmentInstanceByChip(data)));
        // Both tasks are told of the two pieces in one entry with count 2, not in one entry per
        // piece.
        Assert.Equal([$"{TaskType.SPHCZB}:2/1", $"{TaskType.SPHCFJ}:2/1"], counted[^2..]);
    }

    [Theory]
    [InlineData(Resource.Q0StickChip, 2)]
    [InlineData(Resource.Q0EChip, 3)]
    [InlineData(Resource.Q0SwordChip, 0)]
    [InlineData(Resource.Q1StickChip, 0)]
    public void Pieces_of_a_kind_make_any_of_it(int pieces, int made)
    {
        // General chips cost 20 a piece, so 30 leave 10. The table has no sword and no stick of
        // quality 1; in those cases nothing is made and all 30 stay.
        hub.addResource(pieces, 30);
        Assert.Equal(made, hub.addEquipmentInstanceByChip(pieces)?.config.id ?? 0);
        Assert.Equal(made == 0 ? 30 : 10, hub.resourceCount(pieces));
    }

    [Fact]
    public void There_are_sixty_six_kinds_of_pieces()
    {
        Assert.Equal(66, EquipmentChip.Objs.Count);
        // Chest 324 agrees with the rule in EquipmentSourceTests: 301 + 10 × 2 + 3, for type 2 and
        // quality 3.
        Assert.Equal((3, 60, "cloth", 324), (EquipmentChip.Objs[72].quality, EquipmentChip.Objs[72].chip, EquipmentChip.Objs[72].type, EquipmentChip.Objs[72].chestId));
    }

    [Fact]
    public void A_reward_that_is_taken_back_is_gone_even_if_he_wears_it()
    {
        // Wearing the hat needs a hero with an outfit, so this test loads one.
        EmptyTables.Load(HeroDataHandler.Instance, """{"config":{"1":{"basic":{},"suit":{"1":{}}}}}""");
        var reward = hub.instantiateReward(
            new SimpleRewardListConfig(new Dictionary<string, object?> { ["equipment3"] = 1, ["equipmentChip3"] = 4 }));
        reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, 50));
        hub.claimReward(reward, RewardChannel.Store);
        var hats = hub.equipmentDataRoot.getData(3)!;
        var hat = Assert.Single(hats.instanceDatas);
        var suit = hub.equipEquipment(hat)!;
        hub.costGold(20);

        // ToList runs the lazy Select, so everything has been taken back before the checks below.
        // The counts are sorted to make the comparison independent of the reward's order.
        var taken = reward.Select(entry => hub.reverseRewardWithOutIAP(entry)!.count).Order().ToList();
        Assert.Equal([1, 4, 50], taken);
        // All 50 gold are taken although 20 were spent, so the balance ends at 50 - 20 - 50 = -20.
        Assert.Equal((0, 0, -20), (hats.instanceDatas.Count, hats.chipCnt, hub.resourceCount(Resource.Gold)));
        Assert.Null(suit.getInstance(hat.config.type));
    }

    [Fact]
    public void What_was_never_given_cannot_be_taken_back()
    {
        Assert.Null(hub.reverseRewardWithOutIAP(new SimpleRewardConfig(SimpleRewardType.Equipment, 3, 1)));
        Assert.Contains("无法正确收回装备:3", Assert.Single(TakeErrors()));
    }
}
