namespace Game.Tests.Meta;

public sealed class ChestTests : GameTest
{
    private const string Own = """
        {"category":{"1":{}},"config":{
        "1":{"count":5,"certainChestId":2,"pool":[{"rate":1,"reward":{"gold":7}}]},
        "2":{"count":2,"pool":[{"rate":1,"reward":{"gem":1}}]},
        "3":{"pool":[{"rate":1,"reward":{"gold":1},"minStage":10,"maxStage":20},{"rate":0,"reward":{"gem":1}}]},
        "4":{"pool":[{"rate":1,"type":"random","reward":{"iron":2},"maxCount":[5]}]},
        "5":{"pool":[{"rate":1,"type":"equipmentChip","equipmentType":[0],"quality":[2],"count":30,"rewardType":"Q2WChip"}]},
        "6":{"count":3,"certainChestId":2,"pool":[{"rate":1,"type":"equipment","equipmentType":[100],"quality":[0],"count":1}]},
        "7":{"pool":[{"rate":1,"type":"reset","reward":{"gold":0.5,"gem":2}}]},
        "8":{"stageConvert":{"200":{"rate":[60,30,10]},"100":{"rate":[75]}},
             "pool":[{"rate":5,"quality":[4]},{"rate":80,"quality":[2]},{"rate":15,"quality":[3]}]}}}
        """;

    private readonly EducationData hub;

    public ChestTests() => hub = SamplePlayer.Mid.LoadHub();

    [Fact]
    public void A_hundred_thousand_draws_of_each_chest_match_its_odds()
    {
        const int Draws = 100_000;
        var equipment = EquipmentDataHandler.Instance.configRoot;
        foreach (var chest in hub.chestConfigRoot.configList.Concat([hub.chestConfigRoot.getConfig(3015)!, hub.chestConfigRoot.getConfig(2045)!]))
        {
            var seen = Enumerable.Range(0, Draws).Select(_ => hub.getRewardByChest(chest)[0]).CountBy(Outcome).ToDictionary();
            var pools = chest.poolList.FindAll(pool => pool.isEffective(hub.chapterData!.maxStage));
            foreach (var alike in pools.GroupBy(pool => pool.reward.count > 0 ? Outcome(pool.reward[0]) : pool.quality[0]))
            {
                var share = alike.Sum(static pool => pool.rate) / pools.Sum(static pool => pool.rate);
                var leeway = 5 * Math.Sqrt(Draws * share * (1 - share));
                Assert.InRange(seen.GetValueOrDefault(alike.Key), Draws * share - leeway, Draws * share + leeway);
            }
        }

        int Outcome(SimpleRewardConfig one) => one.rewardType switch
        {
            SimpleRewardType.Equipment => equipment.getConfig(one.rewardId)!.quality.id,
            SimpleRewardType.Sticker => hub.stickerConfigRoot.getConfig(one.rewardId)!.quality,
            _ => one.sortingOrder,
        };
    }

    [Theory]
    [InlineData(3235, 32, "3-5", new[] { 76.0, 19, 1 })]
    [InlineData(235, 23, "", new[] { 1.0 })]
    [InlineData(2012, 41, "1-2", new[] { 1216.0, 304 })]
    public void An_id_without_a_row_makes_its_own_chest(int id, int category, string starLabel, double[] rates)
    {
        var chest = hub.chestConfigRoot.getConfig(id)!;

        Assert.Equal((category, starLabel), (chest.category.id, chest.starLabel));
        Assert.Equal(rates, chest.poolList.Select(static pool => pool.rate));
        Assert.Same(chest, hub.chestConfigRoot.getConfig(id));
        Assert.Null(hub.chestConfigRoot.getConfig(99));
        Assert.Null(hub.chestConfigRoot.getConfig(391));
    }

    [Theory]
    [InlineData(235, Equipment.Weapon, WeaponCategory.Blade)]
    [InlineData(32332, Equipment.Armor, WeaponCategory.Sword)]
    public void A_chest_of_one_school_holds_nothing_else(int id, int type, int school)
    {
        var found = hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, id, 50)]);

        Assert.Equal(50, found.count);
        Assert.All(found, one => Assert.Equal(
            (type, school, id), (one.equipmentData!.config.type, one.equipmentData.config.showWeaponCategory, one.sourceChestId)));
    }

    [Fact]
    public void The_certain_chest_comes_first_and_uses_up_draws() =>
        Assert.Equal([2, 2, 1, 1, 1], Open(1).Select(static one => one.sourceChestId));

    [Theory]
    [InlineData(9, Resource.Gem)]
    [InlineData(10, Resource.Gold)]
    [InlineData(19, Resource.Gold)]
    [InlineData(20, Resource.Gem)]
    public void A_pool_is_drawn_only_at_its_stages(int stage, int resource) => Assert.Equal(resource, Open(3, stage)[0].rewardId);

    [Fact]
    public void Each_type_of_pool_has_its_own_amounts()
    {
        Assert.Equal([2, 3, 4, 5], Enumerable.Range(0, 100).Select(_ => Open(4)[0].count).Distinct().Order());
        Assert.Equal([(SimpleRewardType.EquipmentChip, 30)], Open(5).Select(static one => (one.rewardType, (int)one.count)));
        Assert.Equal([(Resource.Gold, 500)], Open(7).Select(static one => (one.rewardId, (int)one.count)));
        Assert.Equal("30個[color=#ff6600]3星武器碎片[/color]", Chest(5).getDesc().Replace('个', '個'));
    }

    [Fact]
    public void A_draw_without_an_outcome_is_logged_and_the_others_stand()
    {
        Assert.Equal(2, Open(6).count);
        ExpectError("chest 6 has no outcome");
    }

    [Fact]
    public void Best_stage_and_fixed_share_change_the_odds_together_and_leave_no_trace()
    {
        var chest = Chest(8);
        chest.updateByStage(100);
        Assert.Equal([75, 15, 5], Rates());
        Assert.Equal(200, chest.getNextConvertStageData()!.startStage);

        chest.updateFinalRate(0.2f);
        chest.updateByStage(200);
        chest.updateFinalRate(0.2f);
        Assert.Equal([50, 30, 20], Rates());

        chest.updateByStage(0);
        chest.updateFinalRate(-1);
        Assert.Equal([80, 15, 5], Rates());

        IEnumerable<double> Rates() => chest.poolList.Select(static pool => Math.Round(pool.rate, 3));
    }

    [Fact]
    public void Draws_and_the_favoured_weapon_are_saved()
    {
        hub.instantiateReward(
            [new SimpleRewardConfig(SimpleRewardType.Chest, 201, 3), new SimpleRewardConfig(SimpleRewardType.Chest, 201, 2)]);
        var saved = JsonParse.DeserializeObject<Dictionary<string, object?>>(JsonParse.SerializeObject(hub.chestDataRoot.toCacheData()));
        var loaded = new ChestDataRoot();
        loaded.reloadByData(saved, hub.chestConfigRoot);

        Assert.Equal(5, loaded.drawCount[201]);
        Assert.Equal(hub.chestDataRoot.majorEquipChipType, loaded.equipChipWeightList.Single(static kind => kind.weight == 700).value);
    }

    private static ChestConfig Chest(int id)
    {
        var root = new ChestConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(Own));
        return root.getConfig(id)!;
    }

    private static SimpleRewardListConfig Open(int id, int stage = 0) =>
        new ChestOpener(EquipmentDataHandler.Instance.configRoot.configList, stage, ChestDataRoot.WeightsFor(1))
        {
            ResetReward = static () => [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, 1000)],
        }.Open(Chest(id));
}
