/*
 * Fires single bullets from the hero at foes who don't act and checks whom they hurt, how often,
 * and when they end. Stand places a foe at a given distance ahead and adds it to the shared hit
 * list at each hurt, so the list counts hurts and not foes. Fire builds a path and a bullet from a
 * configuration row, which is either looked up by id or class in the loaded configuration or made
 * by Row. A test then lets battle time pass and compares hit, the hero's bonus or the bullet's
 * active flag with what it expects.
 */
namespace Game.Tests.Battle;

/// <summary>The bullets of weapons and books, fired at foes who stand still.</summary>
public sealed class HeroSkillBulletTests : BattleTest
{
    private readonly List<Unit> hit = [];

    public HeroSkillBulletTests() => SetUpFoeFight();

    private static BulletConfigRoot Rows => BulletDataHandler.Instance.configRoot;

    [Fact]
    public void Every_row_of_a_weapon_hits_a_foe_ahead_and_ends()
    {
        // These need a skill, signs, or hurt nobody.
        string[] harmless = [nameof(JZBullet6), nameof(WJGZBullet), nameof(LiangYiBullet1)];
        // Faults are gathered and asserted after the loop, so one bad row doesn't hide the rows
        // behind it.
        var faults = new List<string>();
        // Takes ids whose last three digits are 000 to 009: 2202002 leaves 2 and passes, 2202012
        // would leave 12 and be skipped.
        foreach (var row in Rows.Config.Values.Where(static row => row.id is > 1_000_000 and < 5_000_000 && row.id % 1000 < 10)
                     .Where(static row => row.className != nameof(FTHJBullet3))) // needs a camera
        {
            var foe = Stand(2);
            // A row with speed has to cross the 2 metres from the hero by itself; one without
            // speed is placed 0.3 before the foe's feet, since it wouldn't get there.
            var bullet = Fire(row, foe, row.speed > 0 ? Hero.bodyCenter : foe.footCenter - new Vector2(0.3f, 0));
            Play(Math.Max(3, row.time + 2.5));
            // The equality catches both mistakes: a harmless class that hits gives true == true,
            // and any other that misses gives false == false. A bullet that is still active is a
            // fault in both cases.
            if (hit.Contains(foe) == harmless.Contains(row.className) || bullet.active)
                faults.Add($"{row.id} {row.className}: hits {hit.Count}, active {bullet.active}");
            // The foe goes before the list is cleared, so a late hurt during the 0.1 seconds isn't
            // counted for the next row.
            foe.deleteDirty();
            Play(0.1);
            hit.Clear();
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void A_flying_cut_also_hits_a_foe_who_stands_right_there()
    {
        var foe = Stand(0.5f);
        // No target is handed over, so the hit must come from the cut's own way past the foe and
        // not from aiming.
        Fire(Rows.getConfig(420401)!, null, Hero.footCenter);
        Play(1);
        Assert.Equal(foe, Assert.Single(hit));
    }

    [Fact]
    public void A_zone_stops_its_spawners_when_the_hero_leaves_the_field()
    {
        var row = Rows.Config.Values.First(static row => row.className == nameof(JZBullet7));
        var zone = (JZBullet7)Fire(row, Stand(2), Hero.footCenter);
        // The hero is removed only after the zone has reached Stay and run in it for a moment; the
        // zone must then last half a second without its source.
        PlayUntil(() => zone.status == ZoneStatus.Stay);
        Play(0.1);
        Hero.deleteDirty();
        Play(0.5);
        Assert.True(zone.active);
    }

    [Theory]
    [InlineData(nameof(XTBullet), "fist_fall", 2)]
    [InlineData(nameof(XTBullet1), "fist_fall", 1)]
    [InlineData(nameof(DGBullet), "fist_fall", 1)]
    [InlineData(nameof(Hero66Bullet1), "fist_fall", 1)]
    [InlineData(nameof(SHBullet1), "sword_sweep", 4)] // both, in each of two windows
    [InlineData(nameof(JLDFBullet), "rooster_helper", 1)]
    [InlineData(nameof(Book11Bullet), "sword_dive", 1)]
    [InlineData(nameof(Book30Bullet), "charm_dart", 1)]
    [InlineData(nameof(Book45Bullet), "cash_spin", 1)]
    [InlineData(nameof(BombBullet), "trap", 2)]
    [InlineData(nameof(HeroBombBullet), "trap", 2)]
    [InlineData(nameof(HeroBombBullet1), "trap", 2)]
    [InlineData(nameof(HeroFollowBombBullet), "trap", 2)]
    [InlineData(nameof(HeroSkinBombBullet), "trap", 2)]
    public void Of_two_foes_in_reach_it_hits_so_many(string className, string figure, int hits)
    {
        // The foes stand half a metre apart and the bullet starts at the feet of the nearer one,
        // so both are in reach though only the first is its target.
        var foe = Stand(2);
        Stand(2.5f);
        var bullet = Fire(Row(className, figure), foe, foe.footCenter);
        Play(4);
        Assert.Equal((hits, false), (hit.Count, bullet.active));
    }

    [Theory]
    [InlineData(20071)]
    [InlineData(190021)]
    [InlineData(190231)]
    [InlineData(190241)]
    [InlineData(190251)]
    public void A_shot_of_a_growth_skill_flies_to_a_far_foe_and_is_gone_after_the_wave(int id)
    {
        var (row, foe) = (Rows.getConfig(id)!, Stand(5));
        var bullet = Fire(row, null, Hero.bodyCenter);
        Play(7);
        // The status is set by hand, as the foe who is still standing would keep the wave going.
        Fight.battleStatus = BattleStatus.WaveOver;
        Play(0.1);
        Assert.Equal((true, false), (hit.Contains(foe), bullet.active));
    }

    [Fact]
    public void A_blessing_zone_strengthens_the_hero_only_while_he_stands_in_it()
    {
        double Bonus() => Hero.getProperty(BattleProperty.NormalDamageRate);
        var (before, home) = (Bonus(), Hero.footCenter);
        Fire(Rows.getConfig(2202002)!, null, home);
        // Each step is the offset from home, the seconds to wait and the expected gain in
        // thousandths. The third step must give 1 again and not 2, so re-entering doesn't stack;
        // the last outlasts the zone while the hero still stands in it.
        foreach (var (aside, seconds, gain) in new[] { (0, 0.3, 1), (8, 0.3, 0), (0, 0.3, 1), (0, 7.0, 0) })
        {
            Hero.footCenter = home + new Vector2(aside, 0);
            Play(seconds);
            Assert.Equal(before + gain * 0.001, Bonus(), 4);
        }
    }

    [Fact]
    public void A_copy_in_the_blessing_zone_does_not_keep_the_blessing_from_the_hero()
    {
        double Bonus() => Hero.getProperty(BattleProperty.NormalDamageRate);
        var (before, home) = (Bonus(), Hero.footCenter);
        var zone = Fire(Rows.getConfig(2202002)!, null, home);
        // The hero steps out first, so the copy is alone in the zone when it appears and the hero
        // enters as the second.
        Hero.footCenter = home + new Vector2(8, 0);
        Play(0.3);
        Hero.createMirror(new HealthUnitMirrorParameters { pos = home, category = HealthUnitCategory.AIOnlyAtk });
        Play(0.3);
        Hero.footCenter = home;
        Play(0.3);
        Assert.Equal((true, before + 0.001), (zone.active, Math.Round(Bonus(), 4)));
    }

    [Fact]
    public void The_storm_of_swords_hits_only_marked_foes_and_takes_their_signs()
    {
        var marked = Stand(2);
        Stand(4);
        marked.addSign(3, 3);
        Fire(Rows.getConfig(2600002)!, null, Hero.footCenter);
        Play(3);
        // Single fails on no hit as well as on a second one, so the unmarked foe at 4 metres must
        // stay unhurt. A missing sign object counts as zero signs.
        Assert.Equal((marked, 0), (Assert.Single(hit), marked.signObj?.count ?? 0));
    }

    [Theory]
    [InlineData(BattleStatus.WaveOver, 0.1)]
    [InlineData(BattleStatus.WaveStay, 60)]
    public void A_shadow_that_stands_still_leaves_when_the_wave_ends_or_takes_too_long(BattleStatus then, double seconds)
    {
        Stand(9);
        var shadow = Fire(Row(nameof(HeroShadowBullet), ""), null, Hero.footCenter);
        Play(3);
        // Shows that three seconds alone don't end the shadow, so its leaving below is due to the
        // new status or the long wait.
        Assert.True(shadow.active);
        Fight.battleStatus = then;
        Play(seconds);
        Assert.False(shadow.active);
    }

    [Fact]
    public void A_sword_that_a_likeness_of_the_hero_raised_still_falls_after_it_has_left()
    {
        var foe = Stand(5);
        var likeness = (Hero)Hero.createMirror(new HealthUnitMirrorParameters { pos = Hero.footCenter, category = HealthUnitCategory.Shadow })!;
        var sword = Fire(Row(nameof(DFBullet2), "sword_fall"), null, Hero.bodyCenter, likeness);
        Play(0.5);
        likeness.deleteNow();
        // Confirms that the removed likeness finds no target any more, so the sword has to fall
        // without help from its source.
        Assert.Null(likeness.findNearestTarget(Hero));
        Play(4);
        Assert.Equal((foe, false), (Assert.Single(hit), sword.active));
    }

    /// <summary>
    /// Makes a row that isn't in the loaded configuration, so a test depends on the bullet class
    /// and these fixed values and not on the content's balance.
    /// </summary>
    private static BulletConfig Row(string className, string figure)
    {
        var row = new BulletConfig
        {
            Id = 1, ClassName = className, Sa = figure, Size = { 4, 3 }, Scale = 1, AttackRate = 1, Visible = true, Ani = "skill1",
            Speed = 6, WarningTime = 0.5f, PrepareTime = 0.3f, EffectTime = 1, Count = 1,
        };
        row.reload(Rows);
        return row;
    }

    /// <summary>
    /// The source, or the hero if none is given, serves as owner of the path, owner of the bullet
    /// data and creator alike, so a likeness's bullet is its own throughout. The path ends after a
    /// range of 12.
    /// </summary>
    private static Bullet Fire(BulletConfig row, Foe? target, Vector2 from, Hero? source = null)
    {
        var way = new LocusData(row.locus, source ?? Hero)
        {
            speed = row.speed, targetUnit = target, moveRange = 12, deleteType = BulletDeleteType.moveRange,
        };
        way.Wind();
        return (source ?? Hero).createBullet(new BulletInstanceData(row, source ?? Hero, from)
        {
            attackRate = 0.001, // nobody dies
            targetUnit = target,
            probability = 1,
            locus = way,
        })!;
    }

    private TestFoe Stand(float ahead)
    {
        var foe = EnterFoe();
        // The hurt body is removed and created again after the size is set, so that it is built
        // for a foe 1 wide and 3 high.
        foe.node.size = new Vector2(1, 3);
        foe.removeHurtBody();
        foe.createHurtBody();
        foe.footCenter = Hero.footCenter + new Vector2(ahead, 0);
        foe.hurtEvent += _ => hit.Add(foe);
        return foe;
    }
}
