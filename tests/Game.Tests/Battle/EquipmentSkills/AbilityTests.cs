/*
 * Shows for each ability that it makes a difference, by fighting with and without it. A test names
 * a row's id, the steps that set it off and the number to watch; ProveMore finds a weapon with
 * that row, calms the fight, provokes, measures and demands a higher result with the ability. Most
 * tests share Damage and Signs from the bench, while others gather their own number in a captured
 * variable that they reset at the start of provoke. The last test reads the descriptions of the
 * configuration and needs no fight.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Game.Tests.Battle;

[BeginsFirst]
public sealed class AbilityTests : AbilityBench
{
    /// <summary>
    /// The steps have to create the ability's condition first and its occasion after it. "low wait
    /// fire3" lowers health, gives the ability 1.2 s to notice and then uses the third skill. A
    /// star stands where one try might miss a chance.
    /// </summary>
    [Theory]
    [InlineData(101, "hitfly*")]
    [InlineData(102, "low skill1*")]
    [InlineData(103, "dodge*")]
    [InlineData(104, "hurt* skill1")]
    [InlineData(105, "low wait fire3")]
    [InlineData(106, "hurt* skill1")]
    [InlineData(107, "skill3*")]
    [InlineData(108, "full wait fire3")]
    [InlineData(109, "crit crit crit crit")]
    [InlineData(110, "hitfly*")]
    [InlineData(112, "dodge* attack")]
    [InlineData(113, "danger attack")]
    [InlineData(120504, "over3")]
    [InlineData(120604, "dodge* attack")]
    [InlineData(120704, "attack*")]
    [InlineData(129904, "lock attack")]
    [InlineData(130404, "dodge* attack")]
    [InlineData(130504, "attack*")]
    [InlineData(139904, "danger attack")]
    [InlineData(205, "signs charged1 fight")]
    [InlineData(206, "burst")]
    [InlineData(207, "critskill2")]
    [InlineData(210, "burst")]
    [InlineData(219, "fire1 fire2 fire3")]
    [InlineData(221, "low wait attack")]
    [InlineData(301, "wound wait tick*")]
    [InlineData(303, "low wait tick")]
    [InlineData(304, "dodge")]
    [InlineData(305, "wound hurt*")]
    [InlineData(306, "launch*")]
    [InlineData(307, "tick*")]
    [InlineData(308, "tick")]
    [InlineData(309, "skill2*")]
    [InlineData(314, "crit* tick*")]
    [InlineData(315, "full wait tick")]
    [InlineData(316, "tick*")]
    [InlineData(317, "wound skill1*")]
    [InlineData(318, "wound*")]
    [InlineData(319, "attack*")]
    [InlineData(322, "crit*")]
    [InlineData(401, "hitfly*")]
    [InlineData(402, "hurt")]
    [InlineData(403, "dodge")]
    [InlineData(404, "hitfly*")]
    [InlineData(406, "hurt*")]
    [InlineData(407, "skill3*")]
    [InlineData(408, "skill1*")]
    [InlineData(409, "crit*")]
    [InlineData(410, "over3*")]
    [InlineData(411, "hitfly*")]
    [InlineData(412, "low over3 wait wait")]
    [InlineData(413, "attack*")]
    [InlineData(420504, "danger swing*")]
    [InlineData(420604, "dodge")]
    [InlineData(430404, "over2*")]
    [InlineData(440404, "danger fire3")]
    public void An_ability_adds_damage(int id, string steps) => ProveMore("Ability", id, () => Provoke(steps), () => Damage);

    /// <summary>
    /// The effects of these abilities are smaller than the random differences between two fights, so all draws are fixed.
    /// </summary>
    [Theory]
    [InlineData(111, "over3*")]
    [InlineData(302, "hitfly*")]
    public void A_lucky_ability_adds_damage(int id, string steps) => ProveMore("Ability", id, measure: () => Damage, provoke: () =>
    {
        Hero.clearEquipmentCap();
        // Set before the steps and in both runs, so that the two fights differ by the ability and
        // not by their draws.
        RandomSync._randomSharedInstance = new AlwaysLucky();
        Provoke(steps);
    });

    /// <summary>
    /// Works like the damage test, but watches the signs put on foes. In "fire2 wait join attack"
    /// the target changes to the foe whom the ally fights, so the ally has to be there before
    /// "join".
    /// </summary>
    [Theory]
    [InlineData(201, "hitfly*")]
    [InlineData(202, "hitfly")]
    [InlineData(203, "hurt")]
    [InlineData(204, "dodge*")]
    [InlineData(208, "burst")]
    [InlineData(209, "crit")]
    [InlineData(211, "burst*")]
    [InlineData(212, "danger attack")]
    [InlineData(213, "crit")]
    [InlineData(214, "danger attack*")]
    [InlineData(215, "dodge*")]
    [InlineData(216, "fire2 wait join attack wait attack wait attack")]
    [InlineData(217, "danger wait skill1")]
    [InlineData(220, "danger attack")]
    public void An_ability_adds_signs(int id, string steps) => ProveMore("Ability", id, () => Provoke(steps), () => Signs);

    /// <summary>
    /// The wait is the time in seconds before the property is read. It is 0 where the bonus must be
    /// there at once and longer where the ability needs time to switch on, such as 8 s for 218.
    /// </summary>
    [Theory]
    [InlineData(112, BattleProperty.Dodge, 0)]
    [InlineData(120604, BattleProperty.Dodge, 6.5f)]
    [InlineData(213, BattleProperty.CritChance, 0)]
    [InlineData(215, BattleProperty.Dodge, 0)]
    [InlineData(218, BattleProperty.Dodge, 8)]
    [InlineData(222, BattleProperty.MinDodge, 2)]
    public void An_ability_raises_a_property(int id, string property, float wait) =>
        ProveMore("Ability", id, () => Play(wait), () => Hero.getProperty(property));

    [Fact]
    public void Abilities_of_a_run_strengthen_bursts_and_repeat_them()
    {
        Begin(ItemWith("Ability", 206));
        Calm();
        // Replaces the random source before the first measurement, so the plain burst and the
        // later ones can be compared as exact ratios.
        RandomSync._randomSharedInstance = new AlwaysLucky();
        var damage = 0.0;
        // Counts just the hits of bullets that carry a sign count above 0, which keeps other
        // damage out of the ratio.
        Hero.hurtUnitEvent += hit => damage -= hit.bulletInstanceData is { jqybSignCount: > 0 } ? hit.realChange : 0;
        var plain = BurstDamage();

        // The bonus of 0.3 gives 1.3 times the plain burst.
        Hero.addAbility(Hub.abilityDataRoot.getData(2004)!);
        Assert.Equal(1.3, BurstDamage() / plain, 2);
        // The burst now comes twice, and its bonuses are added rather than multiplied: 2 * (1 +
        // 0.3 + 0.15) = 2.9.
        Hero.addAbility(Hub.abilityDataRoot.getData(2002)!);
        Assert.Equal(2 * (1 + 0.3 + 0.15), BurstDamage() / plain, 2);

        double BurstDamage()
        {
            damage = 0;
            // The two waits give 2.4 s for the bullets and the repeated burst to land before the
            // sum is read.
            Provoke("burst wait wait");
            return damage;
        }
    }

    [Fact]
    public void The_mirror_image_fights_and_goes_with_the_sword()
    {
        var lost = 0.0;
        ProveMore("Ability", 214, measure: () => lost, provoke: () =>
        {
            // The variable outlives a run, so without this the second run would start with the
            // first one's sum.
            lost = 0;
            foreach (var foe in Hero.unitMgr.activeEnemies())
                ((Foe)foe).hurtEvent += hit => lost += hit.sourceUnit is Hero { isNormal: false } ? -hit.realChange : 0;
            Play(2);
        });
        // Checked after the comparison is over, when no image may be left among the heroes.
        foreach (var hero in Hero.unitMgr.activeHeroes())
            Assert.Same(Hero, hero);
    }

    [Fact]
    public void Gold_multiplies_the_damage_of_some_skills()
    {
        // Keeps the best single hit as a multiple of its attack. A sum would also grow with the
        // number of hits and hide whether the damage was multiplied.
        var best = 0.0;
        ProveMore("Ability", 321, measure: () => best, provoke: () =>
        {
            best = 0;
            Hero.hurtUnitEvent += hit => best = Math.Max(best, hit.isHurt ? hit.realChange / hit.realAttack : 0);
            Provoke("fight");
            // Six charged uses give the multiplier several occasions to appear.
            for (var i = 0; i < 6; i++)
                Provoke("charged1 wait skill1");
        });
    }

    [Fact]
    public void At_low_health_the_second_skill_shoots_larger()
    {
        var scale = 0.0;
        ProveMore("Ability", 405, measure: () => scale, provoke: () =>
        {
            // Holds the size of the latest shot, and the second skill is the last thing that
            // shoots here.
            Hero.createFgBulletAction += shot => scale = shot.scale;
            Provoke("low fire2");
        });
    }

    [Theory]
    [MemberData(nameof(Attacks))]
    public void An_attack_leaves_signs_or_wounds(int id)
    {
        var wounds = 0;
        // Some rows leave signs and others wounds, so both are added and one test serves the two
        // kinds.
        ProveMore("Atk", id, measure: () => Signs + wounds, provoke: () =>
        {
            wounds = 0;
            Hero.hurtUnitDotByAtkEvent += foe => wounds += foe.isDot ? 1 : 0;
            // Thirty triggers on the same target give effects that depend on a chance enough
            // tries.
            for (var i = 0; i < 30; i++)
                Hero.triggerOnAttack(Target);
            Provoke("attack");
        });
    }

    public static TheoryData<int> Attacks => [200, 201, 202, 203, 204, 205, 206, 207, 310, 311, 312, 313];

    [Fact]
    public void No_description_shows_a_gap_or_a_zero()
    {
        SamplePlayer.New.LoadHub();
        // Builds a real piece from each weapon's row, because the text of an ability on a piece is
        // made there and not in the configuration.
        var pieces = Items.configs.Values.Where(static item => item.isWeapon).Select(static item =>
        {
            var piece = new EquipmentInstance();
            piece.reloadByConfig(item);
            return piece;
        }).ToList();
        string[] texts =
        [
            .. pieces.SelectMany(static piece => piece.abilitys).Select(static ability => ability.desc),
            .. Items.abilitys.Values.Concat<EquipmentTraitConfig>(Items.atks.Values).Select(static row => row.localizedDesc),
            .. Items.abilitys.Values.SelectMany(static row => row.upgradeDescObjs ?? []).Select(static step => step.getResult()),
        ];
        // Colour tags go first, as their brackets would look like gaps. What is left must have no
        // "[" of an unfilled place, no lone 0 and no three decimals: "0 %" and "1.125" fail, "10
        // %" and "0.5" pass.
        Assert.All(texts, static text =>
            Assert.DoesNotMatch(@"\[|(?<![\d.])0(?![\d.])|\.\d{3}", Regex.Replace(text, @"\[/?color[^\]]*\]", "")));
    }

    private static EquipmentConfigRoot Items => EquipmentDataHandler.Instance.configRoot;

    /// <summary>
    /// Checks the result on the first weapon with this row. It must be higher: a mere difference could come from one more random
    /// draw.
    /// </summary>
    private void ProveMore(
        string kind, int id, Action provoke, Func<double> measure, [CallerArgumentExpression(nameof(measure))] string effect = "")
    {
        var item = ItemWith(kind, id);
        var results = new List<double>();
        // Calm runs before the steps in each fight, so both count from zero and no leftover enters
        // the comparison.
        Prove(item, $"Equipment{kind}{id}", seconds: 2, provoke: () =>
        {
            Calm();
            provoke();
        }, measure: () =>
        {
            // Kept in the order of the fights: first the one without the ability, then the one
            // with it.
            results.Add(measure());
            return results[^1];
        }, effect: effect);
        // Asks for more than 2 % on top: 100 without it needs over 102 with it. From 0, any
        // positive result is enough.
        Assert.True(results[1] > results[0] * 1.02, $"{results[0]} without it, {results[1]} with it.");
    }

    /// <summary>
    /// Takes the first weapon in the configuration that has the row, and throws if there is none.
    /// "Atk" searches atkIds, any other kind abilityIds. The hub is loaded first, since the search
    /// reads the configuration.
    /// </summary>
    private static int ItemWith(string kind, int id)
    {
        SamplePlayer.New.LoadHub();
        return Items.configs.Values.First(item => (kind == "Atk" ? item.atkIds : item.abilityIds).Contains(id)).id;
    }
}
