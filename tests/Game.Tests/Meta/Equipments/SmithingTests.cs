/*
 * Covers smithing from both sides: taps in the smith windows, and the rules for spares, marks,
 * chances and affixes read straight from the hub. A level costs ore and from certain levels on
 * also a chosen spare; the choice is checked again when the level is paid, and a reset returns
 * part of the ore and the spare. Tests with windows enter the game first, while two only load a
 * hub and need no screen. Calling upgradeSmith directly brings a piece to the wanted stage without
 * the window.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

/// <summary>The smithy by taps, and its rules on the shipped tables.</summary>
public sealed class SmithingTests : GameTest
{
    private const int Sword = 2300, OtherSword = 2301, Blade = 3300, Ore = Resource.CommonForgeMat1;

    [Fact]
    public void A_first_level_is_paid_once_and_strengthens_the_hero_until_the_reset_returns_what_it_promised()
    {
        EnterAs(SamplePlayer.Mid);
        var sword = Gain(Sword);
        // The sword must be worn, otherwise neither the level nor the affix would show in the
        // hero's values.
        Hub.setSuitSlot(Hub.heroData.suitData!, EquipmentSlot.Weapon, sword);
        var smithy = Open(new EquipmentSmithWindow(sword));
        var (ore, plain) = (Hub.resourceShowCount(Ore), Might());

        Tap(smithy.viewNode.btn);
        Tap(smithy.viewNode.btn);
        CloseResult();

        // One level costs 2 ore. The second tap lands before the result is closed and must buy
        // nothing more.
        Assert.Equal((1, ore - 2), (sword.smithLevel, Hub.resourceShowCount(Ore)));
        Assert.True(Might() > plain * 1.0031, "The level alone brings 0.3 %; the affix must add to it.");

        Tap(smithy.viewNode.resetBtn);
        var reset = Open<EquipmentResetWindow>();
        // Half of the 2 ore comes back, which leaves the player 1 short of the start after the
        // reset.
        Assert.Equal(1, reset.rewardList.Single(static entry => entry.rewardType == SimpleRewardType.Resource).count);
        Tap(reset.viewNode.btn);
        Open<RewardWindow>();

        Assert.Equal((0, ore - 1), (sword.smithLevel, Hub.resourceShowCount(Ore)));
        Assert.Equal(plain, Might(), 3);
        Assert.Equal("0階", smithy.viewNode.currLevelLabel.Text);

        // Multiplies attack by the skill damage bonus, so an affix that raises that bonus and not
        // the attack counts as well.
        static double Might() => Fight.hero.ins.attack * (1 + Fight.hero.getProperty("skill1DamageRate"));
    }

    [Fact]
    public void A_level_takes_the_chosen_spare_unless_it_was_locked_since_and_the_reset_gives_it_back()
    {
        EnterAs(SamplePlayer.Mid);
        var sword = Gain(Sword);
        // From level 4 the next step asks for a spare besides the ore, so the tap with an empty
        // slot is refused.
        sword.upgradeSmith(4);
        var smithy = Open(new EquipmentSmithWindow(sword));
        Tells("缺少鍛造材料", () => Tap(smithy.viewNode.btn));

        var slot = (EquipmentSmithMaterialNode)smithy.viewNode.materialList.GetItem(0)!;
        Tap(slot);
        var picker = Open<EquipmentSmithSelectMaterialWindow>();
        Tap(picker.viewNode.selectBtn);
        Tap(picker.viewNode.btn);
        PlayUntil(() => Top == smithy);
        var spare = Assert.Single(slot.matObj.materialList);
        var owned = spare.equipmentData!.instanceCount;

        // Locks the spare after it was chosen. The smith must refuse it at payment; once it is
        // unlocked, the tap goes through.
        Hub.setEquipmentProtected(spare, true);
        Tap(smithy.viewNode.btn);
        Assert.Equal((4, false), (sword.smithLevel, spare.deleted));

        Hub.setEquipmentProtected(spare, false);
        Tap(smithy.viewNode.btn);
        CloseResult();
        Assert.Equal((5, owned - 1), (sword.smithLevel, spare.equipmentData.instanceCount));

        Hub.resetSmith(sword);
        // The second reset must return nothing: the count ends at what was owned before, not one
        // above it.
        Hub.resetSmith(sword);
        Assert.Equal(owned, spare.equipmentData.instanceCount);
    }

    [Fact]
    public void Spares_are_untouched_pieces_of_the_asked_sort_and_the_automatic_choice_spares_what_the_player_keeps()
    {
        EnterAs(SamplePlayer.New);
        var sword = Gain(Sword);
        var (copy, other, blade) = (Gain(Sword), Gain(OtherSword), Gain(Blade));
        // These two are swords of the asked kind, but one is smithed and the other has an added
        // star, so neither is offered below.
        Gain(Sword).upgradeSmith();
        Gain(Sword).upgradeQuality();

        sword.upgradeSmith(4);
        Assert.Equal([blade, other, copy], Slot().CheapestFirst());
        Hub.setEquipmentProtected(blade, true);
        Hub.setEquipmentFavor(other.equipmentData!, true);
        // The automatic choice filters through IsToSpare. The blade is locked and the other sword
        // is of a favourite kind, so only the copy remains.
        Slot().FillFrom(Slot().CheapestFirst().Where(Hub.IsToSpare));
        Assert.Equal([copy], Slot().materialList);
        var loadout = Hub.heroData.suitData!;
        // From here the copy is put into the slot again and again, and each time something
        // different must throw it out: joining a preset, having a skill trained, being worn.
        Hub.setSuitSettingSlot(Hub.heroData, loadout.suitSettingList[0], EquipmentSlot.Weapon, copy);
        Assert.Empty(Slot().materialList);
        Hub.clearSuitSetting(loadout.suitSettingList[0]);
        Slot().FillFrom([copy]);
        Hub.upgradeEquipmentInstanceSkill(copy, null, 1);
        Assert.Empty(Slot().materialList);
        Slot().FillFrom([copy]);
        Hub.setSuitSlot(Hub.heroData, loadout, EquipmentSlot.Weapon, copy);
        Assert.Empty(Slot().materialList);

        sword.upgradeSmith(5);
        // Higher levels ask for a narrower sort: first the blade drops out, then the other sword,
        // and finally nothing is asked. The copy is still listed although trained and worn, so
        // being listed does not mean being chosen.
        Assert.Equal([other, copy], Slot().CheapestFirst());
        sword.upgradeSmith(20);
        Assert.Equal([copy], Slot().insts);
        sword.upgradeSmith();
        Assert.Empty(Hub.getSmithUpgradeMaterials(sword, 0));

        // Asks for the slots anew at each call, so the assertions see the choice as it stands
        // after the last change. Single requires that the level has exactly one slot.
        EquipmentSmithMatObject Slot() => EquipmentSmithMatObject.SlotsFor(sword, Hub).Single();
    }

    [Fact]
    public void A_loadout_and_its_piece_are_marked_for_the_smith_only_while_a_spare_is_free()
    {
        EnterAs(SamplePlayer.New);
        var sword = Gain(Sword);
        sword.upgradeSmith(4);
        Hub.setSuitSlot(Hub.heroData.suits[1], EquipmentSlot.Weapon, sword);
        var spare = Gain(Blade);
        // A spare is there but the ore is missing; both are needed for the mark.
        Assert.Equal((false, "none"), Marks());
        Hub.addResource(Ore, 10);
        Assert.Equal((true, "upgrade"), Marks());

        // Worn in another loadout, the spare is no longer free, and the marks go out until it is
        // taken off. A lock has the same effect, until a second blade arrives.
        Hub.setSuitSlot(Hub.heroData.suits[2], EquipmentSlot.Weapon, spare);
        Assert.Equal((false, "none"), Marks());
        Hub.uneqiupEquimentFromSuit(Hub.heroData, spare);
        Assert.Equal((true, "upgrade"), Marks());
        Hub.setEquipmentProtected(spare, true);
        Assert.Equal((false, "none"), Marks());
        Gain(Blade);
        Assert.Equal((true, "upgrade"), Marks());

        // Reads the loadout's mark and the one on the piece together, so they cannot disagree
        // unnoticed.
        static (bool Loadout, string Piece) Marks() => (
            Main.redPointManager.getRedPointObj(RedPointKey.Suit + 1).isUpgrade,
            Main.uiNode.equipNode.heroEquipNode.equipSlotNodeList[EquipmentSlot.Weapon].equipmentNode.upgradeStatus.SelectedPage);
    }

    [Fact]
    public void Ten_tries_stop_at_the_top_and_only_those_made_are_paid()
    {
        EnterAs(SamplePlayer.Mid);
        var sword = Gain(Sword);
        sword.upgradeSmith();
        var place = sword.smith!.levelList[0];
        // So close to the top that a single success reaches it.
        place.setRate(byDefault: true, 0.99);
        var window = Open(new EquipmentSmithChangeRateWindow(sword, place));
        var iron = Hub.resourceShowCount(Resource.Iron);

        Tap(window.viewNode.changeBtn1);
        // At the top a further tap must cost nothing.
        Tap(window.viewNode.changeBtn1);

        // At 70 % a second try cannot fail, and one success is enough.
        var paid = iron - Hub.resourceShowCount(Resource.Iron);
        Assert.True(place.isReachCrMaxVal);
        // A try costs 150: one if it succeeds at once, two if the first fails. Ten paid tries
        // would be 1500.
        Assert.True(paid is 150 or 300, $"{paid} iron");
        // The reset would return half of what was really paid, 75 or 150.
        Assert.Equal(paid / 2, Hub.getRewardByResetEquipmentSmith(sword).Single().count);
    }

    [Fact]
    public void Each_failure_adds_the_base_chance_and_a_success_clears_it()
    {
        var hub = SamplePlayer.Late.LoadHub();
        var weapon = hub.heroData.suitData!.weapon!;
        var (place, failures, mostFailures) = (weapon.smith!.levelList[0], 0, 0);
        for (var i = 0; i < 100; i++)
        {
            var before = place.val;
            failures = hub.changeEquipmentSmithRate(weapon, place) ? 0 : failures + 1;
            mostFailures = Math.Max(mostFailures, failures);
            // The value rises exactly when the try succeeds.
            Assert.Equal(failures == 0, place.val > before);
            // The chance is 0.3 at first, 0.6 after one failure, 0.9 after two and 1.2 after
            // three. The fourth try therefore cannot fail, which gives the upper bound of three
            // failures in a row below.
            Assert.Equal(0.3 * (failures + 1), place.getCrExtraPro(), 6);
        }

        Assert.InRange(mostFailures, 2, 3);
    }

    [Fact]
    public void A_double_click_exchanges_an_affix_once()
    {
        EnterAs(SamplePlayer.Mid);
        var sword = Gain(Sword);
        sword.upgradeSmith();
        var place = sword.smith!.levelList[0];
        var window = Open(new EquipmentSmithChangeAbilityWindow(sword, place));
        var (gems, first) = (Hub.resourceShowCount(Resource.Gem), place.cId);

        Tap(window.viewNode.changeBtn);
        Tap(window.viewNode.changeBtn);

        Assert.NotEqual(first, place.cId);
        // An exchange costs 20 gems; a second one would have made it 40.
        Assert.Equal(gems - 20, Hub.resourceShowCount(Resource.Gem));
    }

    [Fact]
    public void Every_affix_can_be_refined_and_reads_without_gaps()
    {
        var hub = SamplePlayer.New.LoadHub();
        foreach (var kind in hub.equipmentDataRoot.dataList.Where(static owned => owned.config.smithConfig != null))
        {
            var smith = hub.addEquipmentInstance(kind.config.id, "test")!.smith!;
            // Raised to the top so that the places of the higher levels are there to be checked
            // too.
            smith.upgradeLevel(EquipmentSmith.MaxLevel);
            // Allows an opening bracket only before color or /color. Any other one, such as a
            // placeholder that was not filled in, fails the test.
            Assert.DoesNotMatch(@"\[(?!/?color)", smith.skill.getDeltaDescWithLevel(2, null));
            foreach (var affix in smith.levelList.SelectMany(static place => place.abilityList))
            {
                Assert.True(affix.getCrCost() != null && affix.getCrRate() > 0, $"Affix {affix.id} on {kind.config.id} cannot be refined.");
                Assert.DoesNotMatch(@"\[(?!/?color)", affix.getDescWithRange() + affix.getDescWithOriginRangeByCon(1));
            }
        }
    }

    private static EquipmentInstance Gain(int id) => Hub.addEquipmentInstance(id, "test")!;

    private static void CloseResult()
    {
        // The result covers the smithy, and taps meant for the smithy work only when it is on top
        // again.
        Tap(Open<EquipmentSmithResultWindow>().viewNode.btn);
        PlayUntil(() => Top is EquipmentSmithWindow);
    }
}
