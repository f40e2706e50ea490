/*
 * Applies each ability, buff and blessing to the hero on a controlled field and checks that it has
 * an effect, reads sensibly and can be taken away without a trace. Compare does this for abilities
 * and buffs: it calls Provoke once without the row and once with it, and the two result strings
 * must differ. Provoke drives the fight through Target, Attack, Hit and Raise, and fills seen with
 * named measurements. Compare turns these into lines in effects, which CompareLedger checks
 * against a text file. Both runs must start from the same state and random seed, or the difference
 * would not belong to the row.
 */
using System.Reflection;
using Game.Tests.Battle;

namespace Game.Tests.Meta;

/// <summary>Abilities, buffs and blessings of the content, on a field where only the test triggers events.</summary>
public sealed class RunSkillTests : BattleTest
{
    private const int Raiders = 100;

    /// <summary>A placeholder that was not filled, or a zero.</summary>
    private const string Gap = @"\[(?!/?color)|(?<![\d.#F])0(?![\d.])";

    /// <summary>
    /// Reads the names from the public string constants by reflection, so a property added there is
    /// measured without a change here; constants of other types are dropped.
    /// </summary>
    private static readonly string[] Properties =
        [.. typeof(BattleProperty).GetFields().Where(field => field.IsLiteral).Select(field => field.GetRawConstantValue()).OfType<string>()];

    /// <summary>
    /// Measurements of the latest Provoke only, which clears the list at its start. Names may
    /// repeat, once for each time something happened.
    /// </summary>
    private readonly List<(string What, double Value)> seen = [];
    private readonly List<string> effects = [];

    public RunSkillTests()
    {
        SetUpFoeFight();
        UIRoot.Instance.AddChild(Main); // so that the words over his head can be read
        UIAction.battleCamera = BattleCameraRig.Create().Camera;
        foreach (var handler in new IConfigHandler[] { AbilityDataHandler.Instance, BuffDataHandler.Instance, BlessDataHandler.Instance })
        {
            // Loading must finish before LoadConfig returns, because the user data is reloaded on
            // top of the configuration right after it.
            handler.loadAsync = false;
            handler.LoadConfig();
            ((IDataHandler)handler).ReloadUserData(null, null);
        }
    }

    [Fact]
    public void Every_ability_changes_the_fight_and_leaves_nothing_behind()
    {
        var faults = new List<string>();
        foreach (var ability in Hub.abilityDataRoot.dataList)
        {
            // The abilities 1001 to 1010 and 4001 to 4012 build on the first of their sect.
            if (ability.id / 1000 is var sect and (1 or 4))
                Hero.addAbility(Ability(sect));
            // A base ability added above is present in both runs of Compare, so it does not count
            // as an effect of this row. For id 4012, 4012 / 1000 = 4 is the base.
            Compare(faults, $"ability {ability.id}", ability.unlockActualDesc, () => Hero.addAbility(ability), () => Hero.removeAbility(ability));
            Hero.clearAbility();
        }

        // It waits for a deadly blow, and has a test of its own.
        Assert.Equal(["ability 9022 changes nothing"], faults);
        CompareLedger("abilities");
    }

    [Fact]
    public void Each_level_of_an_ability_reads_like_more_than_the_one_before()
    {
        foreach (var ability in Hub.abilityDataRoot.dataList)
        {
            // An ability must be gained before it can be upgraded. The loop ends when an upgrade
            // moves the status on from Gain, so the number of levels is not assumed.
            ability.gain();
            while (ability.status == AbilityStatus.Gain)
            {
                var before = ability.maxLevelActualDesc;
                ability.upgradeLevel();
                Assert.NotEqual(before, ability.maxLevelActualDesc);
            }
        }
    }

    [Fact]
    public void Every_buff_changes_the_fight_and_leaves_nothing_behind()
    {
        var faults = new List<string>();
        foreach (var buff in BuffDataHandler.Instance.dataRoot.dataList)
            Compare(faults, $"buff {buff.id}", buff.desc, () => Hero.addBuff(buff), () => Hero.removeBuff(buff));

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        CompareLedger("buffs");
    }

    [Fact]
    public void A_second_life_leaves_its_share_of_health_once()
    {
        var foe = Target(2);
        Hero.addAbility(Ability(9022));

        Hit(foe, Hero, Hero.healthIns.maxHealth * 5);
        Assert.Equal(0.3, Hero.healthIns.healthObj.floatProgress, 3);
        // A second deadly blow right after the revival must take nothing; 2.1 seconds later the
        // protection is over, the ability is spent and the same blow kills.
        Hit(foe, Hero, Hero.healthIns.maxHealth * 5);
        Assert.Equal(0.3, Hero.healthIns.healthObj.floatProgress, 3);

        Play(2.1);
        Hit(foe, Hero, Hero.healthIns.maxHealth * 5);
        Assert.Equal(0, Hero.healthIns.currentHealth);
    }

    [Fact]
    public void The_marks_that_a_buff_adds_do_not_set_it_off_again()
    {
        var (foe, buff) = (Target(2), BuffDataHandler.Instance.dataRoot.getData(113)!);
        Hero.addBuff(buff);

        Hero.addSignToUnit(foe, 3);

        // Of the marks on the foe, 3 are the test's own. The rest must fit a single triggering of
        // the buff; if its own marks set it off again, they would exceed count1.
        Assert.InRange(foe.signObj!.count - 3, buff.config.count, buff.config.count1);
    }

    [Fact]
    public void Life_steal_ends_at_the_limit_of_each_wave_and_says_so_once()
    {
        var foe = Target(2); // so near that the numbers over it rise where he is told
        var story = new FieldStory(Hero, withUnits: true);
        Hero.addAbility(Ability(9006));
        // Starting at half health leaves room for both waves: each may give back 0.2 of the
        // maximum, so the bar stops at 0.7 and then at 0.9.
        Hero.healthIns.setCurrentHealth(Hero.healthIns.maxHealth * 0.5);
        AfterEachFrame += story.Look;
        foreach (var health in (double[])[0.7, 0.9])
        {
            // A new wave opens a new allowance. The 100 hits must be enough to use it up, since
            // the assert expects the exact limit.
            Raise(Fight, "waveStartEvent");
            for (var hits = 0; hits < 100; hits++)
            {
                Hit(Hero, foe, 1);
                Frames(12);
            }

            Assert.Equal(health, Hero.healthIns.healthObj.floatProgress, 3);
        }

        // The message appears twice in all, once for each of the two waves, however many hits
        // follow the limit.
        Assert.Contains(("\"本關吸血已達上限\"", 2), story.Counts);
    }

    [Fact]
    public void A_blessing_works_for_its_school_until_its_time_is_up_and_rests_in_trials()
    {
        NTPManager.Instance.UseOwnClock();
        var (fist, sword) = (Hub.blessDataRoot!.getData(11)!, Hub.blessDataRoot.getData(21)!);
        Hub.addBless(fist, 2, BlessSourceType.WeekHD);
        Hub.addBless(sword, 1, BlessSourceType.WeekHD); // the same property, for a weapon that he does not hold
        Hub.addBless(fist, 1, BlessSourceType.WeekHD);
        // The grants of 2 and 1 for the same blessing join into one remaining time of 5400, 1800
        // for each unit. The sword blessing adds nothing to the rate while he holds another
        // weapon.
        Assert.Equal((5400, 0.3), (fist.remainTime, Math.Round(Hero.skillDamageRate, 3)));

        Fight.trialStartEvent!();
        Assert.Equal(0, Hero.skillDamageRate);
        Fight.trialStopEvent!();
        Assert.Equal(0.3, Hero.skillDamageRate, 3);

        // Passing the blessing's own end time as the present shows that it is already over at that
        // very moment, not just after it.
        Assert.True(Hub.blessDataRoot.updateByNtpTime(fist.effectTime));
        Assert.Equal(0, Hero.skillDamageRate);
        Hub.addBless(99, 1, BlessSourceType.WeekHD);
        ExpectError("has no blessing");
    }

    [Fact]
    public void Every_blessing_raises_the_property_that_its_text_names_for_its_school_only()
    {
        NTPManager.Instance.UseOwnClock();
        // Taken before any blessing, this is the state to which the hero must return after each
        // reset; otherwise one row would distort the next.
        var bare = Traces();
        foreach (var bless in Hub.blessDataRoot!.dataList)
        {
            var (row, before) = (bless.config, Hero.getProperty(bless.config.property!));
            Assert.Contains(BattlePropertyDataHandler.Instance.configRoot.GetConfig(row.property!).localizedName, row.desc);
            Assert.Contains(row.desc, Hub.blessDataRoot.Describe(row.category!.id));
            Assert.DoesNotMatch(Gap, row.desc.Replace("#FF6600", ""));

            Hub.addBless(bless, 1, BlessSourceType.WeekHD);
            // A blessing for another weapon type must add exactly 0, one for the hero's type
            // exactly its configured rate.
            Assert.Equal(row.weaponType == Hero.weaponType ? row.rate : 0, Hero.getProperty(row.property!) - before, 3);
            Hub.resetBless(BlessSourceType.WeekHD);
            Frames(2);
            Assert.Equal(bare, Traces());
        }
    }

    private static AbilityData Ability(int id) => Hub.abilityDataRoot.getData(id)!;

    /// <summary>
    /// Deals one blow at once and returns it, so that a caller can hand it on to an event. Only the
    /// hero can land critical hits, with a chance of one half; blows from a foe do not vary in this
    /// way. Damage is given as a positive number and stored as a negative change.
    /// </summary>
    private static UnitHurtParameters Hit(HealthUnit from, HealthUnit to, double damage, UnitHurtType? alsoType = null)
    {
        var hit = new UnitHurtParameters(UnitHurtType.Normal)
        {
            sourceUnit = from, targetUnit = to, change = -damage, triggerNegative = false,
            critData = new CritData { critChance = from == Hero ? 0.5 : 0, critDamageRate = 2 },
        };
        hit.addHurtSource(UnitHurtSource.Normal);
        if (alsoType is { } type)
            hit.addHurtType(type);
        hit.hurt();
        return hit;
    }

    private static void Raise(object source, string name, params object?[] arguments)
    {
        // Looks for the field behind an event on each class in turn, because reflection does not
        // return a base class's private fields from a derived type. An event without subscribers
        // is skipped.
        for (var type = source.GetType(); type != null; type = type.BaseType)
            (type.GetField(name, BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(source) as Delegate)?.DynamicInvoke(arguments);
    }

    private void Compare(List<string> faults, string row, string text, Action add, Action remove)
    {
        // A lone zero as in "+0%" is caught, while 10 and 0.3 pass because a digit or a dot stands
        // next to the zero.
        if (System.Text.RegularExpressions.Regex.IsMatch(text, Gap))
            faults.Add($"{row} reads '{text}'");

        var before = Traces();
        var without = Provoke(() => { });
        // The copy is needed because the next Provoke clears seen before filling it again.
        var plain = seen.ToList();
        if (Provoke(add) == without)
            faults.Add($"{row} changes nothing");
        effects.Add($"{row} {Changes.Plain(text)}: {Changes.Between(plain, seen)}");
        remove();
        // Removal gets two frames to take effect before the hero is compared with his state before
        // the first run.
        Frames(2);
        if (Traces() != before)
            faults.Add($"{row} leaves something behind");
    }

    /// <summary>Compares what each of them does with `runSkills.txt`.</summary>
    private void CompareLedger(string kind)
    {
        // Abilities and buffs share this file but come from two tests, so each run notes one kind
        // only and the comparison is not for the whole ledger.
        var ledger = new Ledger("Game.Tests/Meta/runSkills.txt");
        ledger.Note(kind, effects);
        ledger.Compare(isAll: false);
    }

    /// <summary>Whether a text has a number, which <see cref="seen"/> has already.</summary>
    private static bool IsSign(char letter) => letter is '-' or '+';

    /// <summary>
    /// Rounding to three decimals keeps tiny floating-point remainders from looking like something
    /// left behind.
    /// </summary>
    private static string Traces() => $"{Hero.invincibleCount} {Hero.ins.realAttack:0.###} {Hero.healthIns.maxHealth:0.###} "
        + string.Join(' ', Properties.Select(name => $"{Hero.getProperty(name):0.###}"));

    /// <summary>Triggers everything to which a row can react, at full and at low health, and returns the results.</summary>
    private string Provoke(Action add)
    {
        Hero.healthIns.recover();
        var foe = Target(1.5f);
        var told = new List<object?>();
        // The listeners below read this variable when an event fires, not when they are attached,
        // so the same handlers label the second pass as "wounded ".
        var state = "";
        var story = new FieldStory(Hero, withUnits: true);
        seen.Clear();
        AfterEachFrame += story.Look;
        using var scope = new Scope();
        scope.Listen(Hero, it =>
        {
            it.hurtUnitEvent += hit =>
            {
                // The order of entries in told counts, since they are joined into the result; seen
                // gets the unrounded damage, turned positive, under a name.
                told.Add((Math.Round(hit.realChange), hit.lockTime));
                seen.AddRange(($"{state}hits", 1), ($"{state}damage", -hit.realChange));
            };
            it.eSkillByOthersTriggerAction += asked =>
            {
                told.Add(asked.order);
                seen.Add(($"{state}skill {asked.order}", 1));
            };
            it.addSignToUnitAction += (_, _, count, _) =>
            {
                told.Add(count);
                seen.Add(($"{state}signs", count));
            };
        });

        // The same seed before each run gives both the same sequence of chances. It comes before
        // add, so that chances drawn while adding are covered too.
        RandomSync._randomSharedInstance = new Random(1);
        // The row must be in place before the wave events are raised, or effects that begin with a
        // wave would be missed.
        add();
        Raise(Fight, "waveStartEvent");
        Raise(Fight, "waveStayEvent");
        Stage.timeLimit = 0;
        Raise(Stage, "startTimeLimitWaveEvent", Stage);
        // Two passes, at full health and at 30 percent, reach effects that work only for a healthy
        // or only for a wounded hero.
        foreach (var health in (double[])[1, 0.3])
        {
            state = health < 1 ? "wounded " : "";
            Fight.autoAttacking = true;
            Hero.healthIns.setCurrentHealth(Hero.healthIns.maxHealth * health);
            var marked = Fight.addWarningArea(foe, FoeRangeType.circle, 9, UnitWarningFollowType.Position, Hero.footCenter);
            Play(0.3);
            told.Add(Traces());
            seen.AddRange(Properties.Select(name => (state + name, Hero.getProperty(name))));
            Attack(foe, told);
            // The argument is evaluated first, so the foe's blow of 50 lands before the dodge
            // event is raised with it.
            Raise(Hero, "triggerDodgeEvent", Hit(foe, Hero, 50), new DodgeData());
            told.Add(Traces());
            Attack(foe, told);
            told.Add(Math.Round(Hero.healthIns.currentHealth));
            seen.AddRange(
                (state + "health", Hero.healthIns.currentHealth), (state + "invincible", Hero.invincibleCount),
                (state + "attack", Hero.ins.realAttack),
                (state + "full health", Hero.healthIns.maxHealth));
            Fight.removeWarningArea(marked);
            // Gives timed effects 7 seconds to run out before the next pass, or before the row is
            // removed.
            Play(7, framesPerSecond: 20);
            Hero.triggerBackStart();
            Play(1, framesPerSecond: 20);
        }

        foe.deleteDirty();
        // The list is copied first because deleting shots may change the group while it is being
        // walked.
        foreach (var shot in Units.activeUnits(UnitGroup.HeroBullet).ToList())
            shot.deleteDirty();
        Frames(2);
        AfterEachFrame -= story.Look;
        // Sights of the enemy and texts with a plus or minus are left out; the numbers in the
        // latter are already measured through the hits.
        seen.AddRange(story.Counts.Where(static sight => !sight.Name.StartsWith("enemy", StringComparison.Ordinal) && !sight.Name.Any(IsSign)));
        seen.Add(("seconds", Stage.timeLimit));
        return $"{Stage.timeLimit} {string.Join(' ', told)}";
    }

    /// <summary>
    /// Sets off what answers the hero's own attacks: first a flying bullet, then twenty blows on a
    /// locked foe, and last a burst on a marked one. Each step writes its outcome to both told and
    /// seen.
    /// </summary>
    private void Attack(Foe foe, List<object?> told)
    {
        var wave = (Bullet)Hero.createBullet(
            new BulletInstanceData(BulletDataHandler.Instance.configRoot.getConfig(430901)!, Hero, new(0, 30)))!;
        Play(0.15);
        told.Add(wave.instanceData?.finalFgDamageRate);
        // The bullet may have lost its data after 0.15 seconds; that counts as 0 here and as an
        // empty entry in told.
        seen.Add(("wave", wave.instanceData?.finalFgDamageRate ?? 0));
        foe.enterLockState(1);
        Hero.triggerBackStart();
        for (var blow = 0; blow < 20; blow++)
        {
            Raise(Hero, "heroOnAttackEvent", foe);
            Hit(Hero, foe, 100, UnitHurtType.Charge);
            Hero.eSkillTriggerOverAction?.Invoke(new AnySkill(), false);
            // A new counter for each blow keeps the marks of one blow from adding to those of the
            // next.
            var signs = new SignCountObject();
            Hero.updateSignByAtkAction?.Invoke(signs);
            told.Add(signs.count);
            seen.Add(("signs of blows", signs.count));
            foe.healthIns.recover();
        }

        told.Add(Traces());
        Hero.addSignToUnit(foe, 2);
        var burst = new BulletInstanceData(BulletDataHandler.Instance.configRoot.getConfig(0)!, Hero) { jqybSignCount = 9 };
        Hero.createJQYBBulletAction?.Invoke(null!, burst);
        told.Add(burst.attackRate);
        seen.Add(("burst", burst.attackRate));
    }

    /// <summary>A foe who stands still and survives everything.</summary>
    private Foe Target(float fromHero)
    {
        var foe = Enter(Raiders, fromHero);
        // The foe is paused only once it is moving, so its entrance is complete before the test
        // places it.
        PlayUntil(() => Doing(foe) == Game.Battle.State.Move);
        foe.stateMachine.paused = true;
        // The sign of scaleX puts the foe on the side the hero faces: with -1 and a distance of 2
        // it stands 2 to his left.
        foe.footCenter = Hero.footCenter + new Vector2(fromHero * Math.Sign(Hero.scaleX), 0);
        foe.healthIns.changeMaxHealth(1e9);
        // Raising the maximum comes first, so that recovering fills the foe up to the new value.
        foe.healthIns.recover();
        return foe;
    }

    private sealed class AnySkill : EquipmentSkill
    {
        public override int skillOrder => 1;
    }
}
