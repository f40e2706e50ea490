/*
 * Tests what a single piece is worth and how it changes: levels, stars, skills, caps, smithing,
 * saving, automatic choice, sets and merge recipes. The constructor loads the tables of Armoury,
 * and each test makes its pieces with Find and works on them directly, without a hub or a screen.
 * Expected numbers are worked out from those tables. Tests that reload have to fetch their pieces
 * again by id, since the old objects no longer belong to the player's data.
 */
using System.Text.RegularExpressions;
using static Game.Tests.Meta.Armoury;

namespace Game.Tests.Meta;

public sealed class EquipmentTests : GameTest
{
    public EquipmentTests()
    {
        WithoutContent();
        EmptyTables.Load();
        Load();
    }

    [Fact]
    public void All_that_was_put_into_a_piece_is_there_after_a_restart()
    {
        var (sword, hat) = (Find(Sword), Find(Hat));
        // The star comes before the levels, because gaining one sets the level back to 1.
        sword.upgradeQuality();
        sword.upgradeLevel(4);
        sword.skills[1].upgradeLevel(2);
        sword.abilitys[0].upgradeLevel();
        sword.dot!.upgradeLevel();
        sword.upgradeSmith(12);
        // The affix of level 10 exists only once smithing has reached that level, hence the 12
        // levels first.
        sword.smith!.changeLevelRate(sword.smith.levels[10]);
        sword.addSmithCost([new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, 70)]);
        sword.addBeSelectedByEquipmentInstance("other", 2);
        sword.onUpgradeSkill();
        hat.upgradeQuality();
        hat.caps[0].upgradeLevel(3);
        hat.isHC = true;
        var before = Worth(sword, hat);

        Reload(Owned, Saved(Owned));
        // The second round shows that data which was itself read from a save is written out in
        // full again.
        Reload(Owned, Saved(Owned));

        var (swordThen, hatThen) = (Owned.getData(Sword)!.getInstance(sword.id)!, Owned.getData(Hat)!.getInstance(hat.id)!);
        Assert.NotSame(sword, swordThen);
        Assert.Equal(before, Worth(swordThen, hatThen), (a, b) => Math.Abs(a - b) < 1e-6);
        Assert.True(hatThen.isHC && swordThen.checkBeSelectedByEquipmentInstance("other", 2));
        Assert.Empty(Errors);

        // Each number depends on something changed above, so a part lost in the save shows up as a
        // difference in at least one place.
        static double[] Worth(EquipmentInstance sword, EquipmentInstance hat) =>
        [
            sword.autoEquipValue2, sword.currentAttackWithSmith, sword.hitflyDamageRate, sword.dotRate, sword.skills[1].totalDamageRate,
            sword.skills[0].finalAttackRate, sword.abilitys[0].finalMul, sword.smith!.totalCost[0].count, hat.caps[0].actualRate,
        ];
    }

    [Fact]
    public void Levels_that_an_ability_no_longer_has_go_to_the_other_skills()
    {
        var sword = Find(Sword);
        sword.abilitys[0].upgradeLevel(4);
        // The ability stands at 1 + 4 = 5, its maxLevel. Replace alters every "lv":5 in the text,
        // so nothing else in this save may be at level 5.
        var saved = JsonParse.SerializeObject(Owned.toCacheData()).Replace("\"lv\":5", "\"lv\":8"); // it has had eight
        Reload(Owned, Parse(saved));
        sword = Owned.getData(Sword)!.getInstance(sword.id)!;
        // The three levels above the ability's limit of 5 are shared out, one to each of the other
        // three entries, which rise from 1 to 2.
        Assert.Equal([2, 2, 5, 2], sword.getISkillList().Select(static skill => skill.level));
    }

    [Fact]
    public void A_star_raises_all_that_a_weapon_does_and_ends_the_half_price()
    {
        var sword = Find(Sword);
        sword.isHC = true;
        sword.upgradeLevel(19);
        // 180 × 1.8 = 324, and a tenth of 180 adds 18, which makes 342.
        Assert.Equal(342, sword.currentAttack, 0.01); // 180 for two stars, 80 % more at their last level, and a tenth of the second star
        Assert.Equal(324 + 18 + 32.4, sword.getNextProperty("attack"), 0.01);
        var raised = 0;
        sword.upgradeSkillAction += (_, _) => raised++;

        sword.upgradeQuality();

        // The level falls back to 1 and the half price ends. The star multiplies hitflyRate 2 by
        // 1.5, giving 3, and the dot's damageRate 0.25 by 2, giving 0.5.
        Assert.Equal((1, 3.0, 0.5f, 2, false), (sword.level, sword.hitflyDamageRate, sword.dotRate, raised, sword.isHC));
    }

    [Fact]
    public void The_range_of_a_cap_grows_with_the_stars_and_its_draw_stays_within()
    {
        var hat = Find(Hat);
        var cap = hat.caps[0];
        Assert.Equal((0.4f, 0.8f), (cap.actualMinRate, cap.actualMaxRate)); // doubled for each of two stars above the first
        hat.upgradeQuality();
        // 99 levels stop at the cap's maxLevel 5, four above the first. The new star doubles once
        // more: 0.1 × 2 × 2 × 2 = 0.8, and 4 × 0.01 makes 0.84.
        cap.upgradeLevel(99);
        Assert.Equal(0.84f, cap.actualMinRate, 1e-5f);
        Assert.InRange(cap.actualRate, cap.actualMinRate, cap.actualMaxRate);
    }

    [Fact]
    public void A_description_follows_the_level_of_the_skill()
    {
        var skill = Find(Sword).skills[0];
        Assert.Equal("100% 1", Plain(skill.desc));
        skill.upgradeLevel(2);
        // At first 0.5 × 2 triggers = 100%; two levels of 0.25 raise it by half, to 150%. The
        // config's own text has to stay at level 1, as it is shared by all pieces of the kind.
        Assert.Equal(("150% 3", "100% 1"), (Plain(skill.desc), Plain(skill.config.localizedDesc)));

        // Removes the colour tags, so that just the numbers are compared.
        static string Plain(string text) => Regex.Replace(text, @"\[/?color[^\]]*\]", "");
    }

    [Fact]
    public void Smithing_brings_affixes_on_its_way_and_a_reset_takes_all_back()
    {
        var sword = Find(Sword);
        var plain = sword.currentAttack;
        // The smithing tables have a key 2, the sword's "wt", but none for the blade's 3.
        Assert.Null(Find(Blade).smith);

        sword.upgradeSmith(15);
        Assert.Equal(plain + 40, sword.currentAttack, 1e-6);
        // Two levels at 0.01 each, plus q3Rate 0.1 for each of the 2 + 1 pieces in
        // smithUpgradeMaterial.
        Assert.Equal(0.02 + 0.3, sword.smith!.skill.getRate(2), 1e-6); // two levels, and the three pieces that both took
        Assert.Equal(0.1 + 0.1, sword.smith.skill.actualRate, 1e-6); // ten levels of the first stretch, five of the second
        // Skill 21 hits at 0.5 and 1, together 1.5, and the affix adds its 0.04 to that sum.
        Assert.Equal(0.04 * 1.5, sword.skills[0].attackRateBySmith, 1e-6); // a share of both hits
        Assert.Equal((0, 160), (sword.skills[1].attackRateBySmith, sword.smithUpgradeCost));

        sword.upgradeSmith(99);
        Assert.Equal(30, sword.smithLevel);
        sword.resetSmith();
        Assert.Equal((plain, 0), (sword.currentAttackWithSmith, sword.skills[0].attackRateBySmith));
        Assert.DoesNotContain("smith", sword.toCacheData());
    }

    [Fact]
    public void An_old_save_is_read_and_a_retired_affix_becomes_another_as_good()
    {
        // The width of the affix's range at level 10. The save holds half of it as eVal, so the
        // affix that replaces the retired one has to land in the middle, at 0.04 + range / 2.
        var range = 0.04 * Math.Pow(1.08, 10) + 0.2 - 0.04;
        // The save names affix 3, whose place is taken by affix 2, with the same equipment and
        // forgeLevel. HALF is filled in afterwards with the invariant culture, since a decimal
        // comma would break the JSON.
        Reload(Owned, Parse("""
            {"data":{"1":{"id":1,"instId":0,"maxId":9,"list":[{"id":4,"isNew":true,"smith":{"lv":10,"l":{"10":{"id":10,"cId":3,"eVal":HALF}}}}]}}}
            """.Replace("HALF", FormattableString.Invariant($"{range / 2}"))));

        var sword = Owned.getData(Sword)!.getInstance(4)!;
        Assert.True(sword.isNew);
        Assert.Equal(1.5 * (0.04 + range / 2), sword.skills[0].attackRateBySmith, 1e-6);
        // The saved maxId is the next id to be given out, not the last one used.
        Assert.Equal(9, Find(Sword).id);
    }

    [Fact]
    public void The_best_piece_is_chosen_by_its_stars_then_by_its_skills_and_never_taken_from_another_outfit()
    {
        var (levelled, skilled, fine) = (Find(Hat), Find(Hat), Find(FineHat));
        levelled.upgradeLevel(20);
        skilled.caps[0].upgradeLevel();
        skilled.onUpgradeSkill();
        Find(Ring);
        // The fine hat has quality 3 against 2 for the others, which outweighs both the levels and
        // the skill.
        Assert.Same(fine, Owned.getEquipmentInstanceByAutoEquip(1, [2], Equipment.Helmet));
        fine.equip(2, EquipmentSlot.Helmet);
        // With the fine hat worn by outfit 2, one skill level beats twenty levels.
        Assert.Same(skilled, Owned.getEquipmentInstanceByAutoEquip(1, [2], Equipment.Helmet));
        Assert.Null(Owned.getEquipmentInstanceByAutoEquip(1, [2], Equipment.Ring));
    }

    [Fact]
    public void An_outfit_can_complete_a_set_only_with_pieces_that_are_free()
    {
        var (sets, outfit) = (EquipmentSuitDataHandler.Instance.dataRoot, HeroDataHandler.Instance.dataRoot.getData(1)!.suits[1]);
        Find(Sword);
        Find(Hat);
        Assert.Null(sets.getSuitData(outfit, 2));
        var coat = Find(Coat);
        // Two pieces are too few and three give the first level. Once outfit 2 wears the coat, two
        // free pieces are left and the set is gone again.
        Assert.Equal(1, sets.getSuitData(outfit, 2)?.suitLevel);
        coat.equip(2, EquipmentSlot.Armor);
        Assert.Null(sets.getSuitData(outfit, 2));
    }

    /// <summary>
    /// The recipe asks for a piece of type 1 with quality 2 at level 10. A star gained by the piece
    /// stands in for the level, whereas the quality a kind starts with does not. The coat fails by
    /// its type, whatever its stars.
    /// </summary>
    [Theory]
    [InlineData(Hat, 0, 5, false)]
    [InlineData(Hat, 0, 10, true)]
    [InlineData(Hat, 1, 1, true)] // a new star has set its level back
    [InlineData(FineHat, 0, 5, false)] // it came with that star
    [InlineData(Coat, 3, 10, false)]
    public void A_recipe_takes_only_what_it_asks_for(int id, int starsGained, int level, bool fits)
    {
        var piece = Find(id);
        piece.upgradeQuality(starsGained);
        // With replace the number is the level to reach, not levels to add, so it holds even after
        // a star has reset the level.
        piece.upgradeLevel(level, replace: true);
        var slot = Owned.merges[1].material[0];
        slot.setSelectedInstance(piece);
        // A piece that does not fit is refused without an exception; it just does not become the
        // selected one.
        Assert.Equal(fits, slot.selectedInstance == piece);
    }
}
