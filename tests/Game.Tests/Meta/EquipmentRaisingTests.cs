namespace Game.Tests.Meta;

public sealed class EquipmentRaisingTests : GameTest
{
    private const int Sword1 = 2100, Sword2 = 2200, Sword3 = 2300, Sword4 = 2400, Blade2 = 3200;

    private readonly EducationData hub;

    public EquipmentRaisingTests() => hub = SamplePlayer.New.LoadHub();

    private HeroSuitData Worn => hub.heroData.suitData!;

    [Fact]
    public void Levels_cost_a_tenth_more_each_and_end_at_the_top()
    {
        var sword = Get(Sword1);
        Assert.Equal(11 + 17.1 + 23.31, sword.getUpgradeCostToTargetLevel(4), 3);
        Assert.Equal([1, 2, 3, 15], ((double[])[10.9, 28, 28.2, 1e9]).Select(sword.getFinalUpgradeLevelByCount));

        var counted = new List<(int, double)>();
        hub.statAction += told => counted.Add((told.type, told.cnt));
        hub.upgradeEquipmentInstanceLevel(sword, 99);

        Assert.Equal((15, 0), (sword.level, sword.getFinalUpgradeLevelByCount(1e9)));
        Assert.Equal([(TaskType.ZBSDMJ, 1), (TaskType.SJWQ, 14), (TaskType.SJZB, 14)], counted);
    }

    [Fact]
    public void A_star_takes_its_spares_once_and_refuses_too_few_and_strangers()
    {
        var (sword, one, two, blade) = (Get(Sword2), Get(Sword2), Get(Sword2), Get(Blade2));
        var refusals = new List<string>();
        hub.compoundEquipmentFailEvent += (_, why, _) => refusals.Add(why);
        hub.upgradeEquipmentInstanceLevel(sword, 99);
        hub.setEquipmentProtected(one, true);
        Assert.False(hub.checkEquipCanUpgradeStar(sword));
        hub.setEquipmentProtected(one, false);
        Assert.True(hub.checkEquipCanUpgradeStar(sword));

        List<EquipmentInstance>[] wrong = [[one], [one, one], [one, sword], [one, blade]];
        Assert.All(wrong, spares => Assert.False(hub.compoundEquipmentInstance(sword, spares)));
        Assert.True(hub.compoundEquipmentInstance(sword, [one, two]));

        Assert.Equal((EquipmentQuality.Q3, 1, 25), (sword.quality, sword.level, sword.maxLevel));
        Assert.Equal([sword], sword.equipmentData!.instanceDatas);
        Assert.Equal(2, refusals.Distinct().Count());
    }

    [Fact]
    public void A_reset_pays_what_it_showed_and_leaves_the_piece_as_a_new_one()
    {
        var (sword, fresh) = (Get(Sword4), Get(Sword4));
        hub.addResource(Resource.ResetStone2, 1, SampleShare.Channel);
        hub.upgradeEquipmentInstanceQuality(sword, 1);
        hub.upgradeEquipmentInstanceLevel(sword, 2);
        hub.upgradeEquipmentInstanceSkill(sword, null, 2);
        var shown = hub.getRewardByResetEquipment(sword, Resource.ResetStone2, out _);
        Assert.Equal([(17005, 1), (18300, 3)], shown.Skip(1).Select(entry => (entry.rewardId, entry.count)));
        shown.removeAll(entry => entry.rewardType != SimpleRewardType.Resource);

        hub.resetEquipment(sword, Resource.ResetStone2);

        Assert.Equal((shown[0].count, 0), (hub.resourceShowCount(Resource.Iron), hub.resourceShowCount(Resource.ResetStone2)));
        Assert.Equal(3, hub.equipmentDataRoot.BLGQ4Data!.instanceCount);
        Assert.Equal(Worth(fresh), Worth(sword));

        // Each piece draws its own rate for a cap, so only the range is compared.
        static object Worth(EquipmentInstance piece) => (
            piece.autoEquipValue2, piece.getSkillRate(1), piece.caps[0].actualMaxRate,
            string.Concat(piece.getISkillList().Except(piece.caps).Select(skill => skill.desc)));
    }

    [Fact]
    public void A_dismantled_piece_pays_once_and_leaves_loadout_preset_and_lists()
    {
        var (sword, better) = (Get(Sword1), Get(Sword3));
        var preset = Worn.suitSettingList[0];
        hub.upgradeEquipmentInstanceLevel(sword, 4);
        hub.setSuitSlot(hub.heroData, Worn, EquipmentSlot.Weapon, sword);
        hub.saveSuitToSuitSetting(Worn, preset);
        Assert.Equal([sword, better], hub.getEquipmentInstanceList(Equipment.Weapon, WeaponCategory.Sword));

        hub.disassembleEquipment([sword, sword]);
        hub.disassembleEquipment([sword]);

        Assert.Equal((22, null, null), (hub.resourceShowCount(Resource.Iron), Worn.weapon, preset.weapon));
        Assert.Equal([better], hub.getEquipmentInstanceList(Equipment.Weapon, WeaponCategory.Sword));
    }

    [Fact]
    public void Auto_equip_takes_the_best_weapon_of_a_school_that_the_other_loadout_does_not_use()
    {
        var (best, _, blade) = (Get(Sword4), Get(Sword3), Get(Blade2));
        var second = hub.heroData.suitList[1];

        Assert.True(AutoEquip(Worn) && AutoEquip(second));

        Assert.Equal((best, blade), (Worn.weapon, second.weapon));
        Assert.False(AutoEquip(Worn));
    }

    [Fact]
    public void Auto_equip_completes_a_set_but_not_at_the_price_of_a_weapon_with_more_stars()
    {
        var (plain, hat, coat) = (Get(Sword2), Get(12211), Get(12221));
        Assert.True(AutoEquip(Worn));
        Assert.Equal((plain, hat, coat), (Worn.weapon, Worn.getInstance(EquipmentSlot.Helmet), Worn.getInstance(EquipmentSlot.Armor)));

        var (fine, finerHat) = (Get(Sword4), Get(12311));
        Assert.True(AutoEquip(Worn));
        Assert.Equal((fine, finerHat), (Worn.weapon, Worn.getInstance(EquipmentSlot.Helmet))); // two pieces make no set

        Get(12231);
        Assert.True(AutoEquip(Worn));
        Assert.Equal((fine, hat), (Worn.weapon, Worn.getInstance(EquipmentSlot.Helmet)));
        Assert.False(AutoEquip(Worn));

        var (_, _, warmHat) = (Get(12223), Get(12233), Get(12213)); // another set of as many stars
        hub.upgradeEquipmentInstanceLevel(warmHat, 5);
        Assert.True(AutoEquip(Worn));
        Assert.Equal((fine, warmHat), (Worn.weapon, Worn.getInstance(EquipmentSlot.Helmet)));
        Assert.False(AutoEquip(Worn));
    }

    [Fact]
    public void A_recipe_lets_go_of_a_piece_that_is_protected_and_makes_nothing_until_it_is_full()
    {
        var config = new EquipMergeConfig();
        config.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(
            """{"resultId": 2300, "material": [{"equipId": [2100]}, {"equipId": [2100]}]}"""));
        var recipe = new EquipMergeData();
        recipe.reloadByConfig(config);
        var (one, two) = (Get(Sword1), Get(Sword1));
        hub.addEquipMergeDataInstance(recipe.material[0], one);
        hub.addEquipMergeDataInstance(recipe.material[1], two);

        hub.setEquipmentProtected(two, true);
        Assert.Empty(hub.mergeEquipment(recipe));
        hub.addEquipMergeDataInstance(recipe.material[1], Get(Sword1));

        Assert.Equal(Sword3, Assert.Single(hub.mergeEquipment(recipe)).config.id);
        Assert.Empty(hub.mergeEquipment(recipe));
        Assert.Equal([two], two.equipmentData!.instanceDatas);
    }

    private bool AutoEquip(HeroSuitData suit)
    {
        var better = hub.getAutoEquipInstance(suit);
        hub.Wear(suit, better);
        return better.Count > 0;
    }

    private EquipmentInstance Get(int id) => hub.addEquipmentInstance(id, SampleShare.Channel)!;
}
