/*
 * Fires the skills of the listed weapons on the range, where foes are healed in every frame, and
 * checks what the skills add and what they leave behind. Tests start with EnterRange, trigger a
 * slot with Fire and let time pass with Spar, which also returns the health lost in attacks of the
 * hero. Looks and Traces turn the hero's state into values that can be compared before and after.
 * The damage test also writes its story to a ledger, while the description test needs no battle.
 */
using System.Globalization;

namespace Game.Tests.Battle;

/// <summary>The named weapons against foes who cannot die.</summary>
[BeginsFirst]
public sealed class WeaponSkillTests : WeaponRange
{
    public static TheoryData<int> Weapons =>
    [
        1205, 1206, 1207, 1303, 1304, 1305, 1403, 1500, 1600,
        2202, 2301, 2302, 2303, 2304, 2402, 2403, 2404, 2405, 2406, 2500, 2501, 2502, 2503, 2600,
        3301, 3305, 3401, 3402, 3403, 3404, 3405, 3500, 3600,
        4205, 4206, 4304, 4401, 4402, 4403, 4404, 4405, 4500, 4600,
    ];

    [Theory]
    [MemberData(nameof(Weapons))]
    [InlineData(2401)] // fires what it borrows
    public void Attacks_fire_each_skill_and_a_swap_in_the_middle_leaves_nothing_behind(int item)
    {
        // The state with weapon 1100 is the reference, and the same weapon is put on again at the
        // end.
        EnterRange(1100);
        var before = Looks();
        Wear(item);
        var fired = new HashSet<int>();
        Hero.eSkillEffectEvent += (skill, _) => fired.Add(skill.skillOrder);
        // Ends as soon as three different slots have fired by themselves, or after 30 s.
        for (var second = 0; second < 30 && fired.Count < 3; second++)
            Spar(1);
        Assert.Equal([1, 2, 3], fired.Order());

        // Starts all three once more, so that they are under way when the weapon is swapped 0.3 s
        // later.
        for (var slot = 1; slot <= 3; slot++)
            Fire(slot);
        Spar(0.3f);
        Wear(1100);
        // Effects may take up to 20 s to run out; the loop stops early once the state matches.
        for (var second = 0; second < 20 && Looks() != before; second++)
            Spar(1);
        Assert.Equal(before, Looks());
    }

    [Fact]
    public void A_skill_that_only_strengthens_the_hero_is_seen_behind_him()
    {
        EnterRange(3500);
        // Without this a charged skill could show an emblem of its own, and the counts below would
        // not belong to the one fired.
        StopCharging();
        Assert.Empty(Emblems());

        Fire(3);
        Spar(0.3f);
        // The hero is moved by 2 while the emblem is up. Finding it within 1 of him afterwards
        // shows that it follows him.
        Hero.xy += new Vector2(2, 0);
        Spar(0.4f);
        Assert.InRange(Vector2.Distance(Assert.Single(Emblems()).xy, Hero.groundCenter), 0, 1);

        Spar(2);
        Assert.Empty(Emblems());

        static IEnumerable<SkeletonAnimation> Emblems() => Hero.parent!.childrenArray.OfType<SkeletonAnimation>()
            .Where(static figure => figure is { visible: true, zLayer: SortingLayer.Ground, zOrder: GroundZorder.SkillEmblem });
    }

    /// <summary>The skills of 4304 only strengthen the waves of others, and have their own test.</summary>
    [Theory]
    [MemberData(nameof(Weapons))]
    [InlineData(3403, false)] // it throws gold, and something else when there is none
    public void Each_skill_adds_damage_to_the_same_fight(int item, bool hasGold = true)
    {
        var hits = new Dictionary<Unit, int>();
        // What was seen in the run without a skill; the stories of the slots are told as
        // differences from it.
        List<(string Name, double Count)> usual = [];
        var done = new List<string>();
        // Slot 0 is the run to compare with. It must come first, because it also fills the usual
        // counts.
        var without = DamageAfterFiring(0);
        // A slot must add more than 0.2 attacks of the hero. For 4304 the list is empty, so only
        // the run without a skill is noted.
        foreach (var slot in (int[])(item == 4304 ? [] : [1, 2, 3]))
            Assert.True(DamageAfterFiring(slot) > without + 0.2, $"Slot {slot} adds nothing.");
        var ledger = new Ledger("Game.Tests/Battle/EquipmentSkills/skills.txt");
        ledger.Note($"{item}", done);
        ledger.Compare(isAll: false);

        double DamageAfterFiring(int slot)
        {
            EnterRange(item);
            if (!hasGold)
                Hub.costGold(Hub.totalShowGold);
            RandomSync._randomSharedInstance = new AlwaysLucky(); // a skill's own draws must not shift the critical hits after it
            // Takes away what the worn weapon does by itself, so that the runs differ by the fired
            // slot alone.
            Hero.removeEquipmentAbility(Hero.equipmentInsList.First(static worn => worn.config.isWeapon), []);
            if (item == 3401)
                StopCharging(); // by itself it keeps the bonus of its first skill up all the time
            Spar(0.1f);
            var says = slot == 0 ? "" : $" {Changes.Plain(Hero.curWeaponData!.skills[slot - 1].desc)}";
            var foe = Hero.findNearestTarget();
            Hero.addSignToUnit(foe, 3);
            hits.Clear();
            // Counts hits for each foe: seven hits on three foes are told as "7 hits (4 2 1)".
            Hero.hurtUnitEvent += hit => hits[hit.targetUnit] = hits.GetValueOrDefault(hit.targetUnit) + 1;
            // Taken after the signs were added and before the first shot, as the state that
            // LastingSince compares with.
            var before = Traces();
            var story = new FieldStory(Hero);
            AfterEachFrame = story.Look;
            var damage = 0.0;
            for (var round = 0; round < 3; round++)
            {
                // Wounds are added anew in each of the three rounds, in the run without a skill
                // too, so skills that feed on wounds find some.
                foreach (var wounded in Hero.unitMgr.activeEnemies().OfType<Foe>())
                    Hero.addDotsToUnit(wounded, Hero.curWeaponData!.dotObjs(Hero));
                Fire(slot);
                damage += Spar(2);
            }

            // Stops the story before LastingSince plays its 15 s, whose frames would otherwise be
            // counted.
            AfterEachFrame = null;
            usual = slot == 0 ? [.. story.Counts] : usual;
            done.Add(string.Create(
                CultureInfo.InvariantCulture,
                $"skill {slot}{says}: {hits.Values.Sum()} hits ({string.Join(' ', hits.Values.OrderDescending())}), {damage:0.0} attacks"));
            if (slot > 0)
                done.Add($"  seen: {Changes.Between(usual, story.Counts)}");
            if (slot > 0 && LastingSince(before) is { Length: > 0 } lasting)
                done.Add(lasting);
            return damage;
        }
    }

    [Fact]
    public void Each_payment_of_health_strengthens_the_waves()
    {
        EnterRange(4304);
        var skill = Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill430403>().Single();
        var (health, bonus) = (Hero.healthIns.currentHealth, Bonus());
        Fire(3);
        PlayUntil(() => skill.skillStatus == EquipmentSkill430401Status.Over);
        // One payment costs a twentieth of the health: 0.95 is left, compared to two decimals.
        Assert.Equal(0.95, Hero.healthIns.currentHealth / health, 2);
        Spar(1);
        Assert.Equal(skill.skillIns.instance.config.mul, Bonus() - bonus, 4);

        double Bonus()
        {
            // Hands an empty wave to the skill's own handler and reads the rate that it put there,
            // so no wave has to be fired.
            var wave = new BulletInstanceData(new BulletConfig());
            skill.createFgBulletAction(wave);
            return wave.fgDamageRate;
        }
    }

    [Fact]
    public void A_skill_that_is_leaving_cannot_be_fired_anew()
    {
        EnterRange(1303);
        Fire(3);
        Spar(0.2f);
        Wear(1100);
        for (var second = 0; second < 10; second++)
        {
            // Keeps asking for slot 3 while the old weapon's skill winds down; a restart would
            // keep it among the hero's skills.
            Fire(3);
            Spar(1);
        }

        Assert.Empty(Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill130303>());
    }

    [Fact]
    public void No_description_has_an_open_gap_or_a_zero()
    {
        SamplePlayer.Mid.LoadHub();
        // Finds a bracket that doesn't open or close a color tag, and a lone zero: "0%" is caught,
        // "10%" and "0.5" are not.
        Assert.All(WeaponDataHandler.Instance.configRoot.skills.Values, static skill =>
            Assert.DoesNotMatch(@"\[(?!/?color)|(?<![\d.#\w])0(?![\d.])", skill.localizedDesc));
    }

    [Fact]
    public void An_ability_that_stops_before_its_beat_leaves_the_shared_look_to_the_other()
    {
        EnterRange(1500);
        Fire(3);
        // Both abilities show skin 900001. The one from slot 3 must have begun before slot 1 is
        // fired, so that they overlap.
        PlayUntil(() => Hero.equipmentSkillAbility15004Object != null);
        Fire(1);
        PlayUntil(() => Hero.skillManager.getAllSkills(all: true).Any(static skill => skill.tag == "EquipmentSkillAbility15004"));
        Hero.removeSkillByTag("EquipmentSkillAbility15004");
        Frames(1);
        Assert.Contains(Hero.skinInses, static skin => skin.config.Id == 900001);

        // With the second ability gone nobody needs the skin any more, so now it must vanish.
        Hero.removeSkillByTag("EquipmentSkillAbility15006");
        Frames(1);
        Assert.DoesNotContain(Hero.skinInses, static skin => skin.config.Id == 900001);
    }

    [Theory]
    [InlineData(1000, 10)]
    [InlineData(4, 4)]
    [InlineData(0, 0)]
    public void A_gold_skill_spends_its_price_or_what_there_is(double owned, double spent)
    {
        EnterRange(3403);
        // Empties the purse first, so that the player owns exactly the given amount.
        Hub.costGold(Hub.totalShowGold);
        Give("gold", (int)owned);
        Play(0.1);
        var before = Hub.totalShowGold;
        Fire(1);
        Frames(2);
        Assert.Equal(spent, before - Hub.totalShowGold, 3);
    }

    private static void StopCharging()
    {
        // Only the charging ends; the skills stay on the hero and can still be triggered by Fire.
        foreach (var skill in Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill>())
            skill.status = EquipmentSkillStatus.None;
    }

    /// <summary>
    /// The hero's properties, skins and forms, and everything of a weapon that still runs on him or fights for him.
    /// </summary>
    private static string Looks() => string.Join(' ', [
        .. Traces().Select(static property => property.ToString()),
        .. Hero.skinInses.Select(static skin => $"skin{skin.config.Id}").Order(),
        .. Hero.skillManager.getAllSkills(all: true).OfType<WeaponSlotSkill>().Select(static skill => skill.tag).Order(),
        $"form{Hero.form} allies{Hero.unitMgr.activeUnits(UnitGroup.Npc).Count()} heroes{Hero.unitMgr.activeHeroes().Count()}",
    ]);
}
