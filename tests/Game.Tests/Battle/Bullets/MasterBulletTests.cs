/*
 * Has one paused foe shoot a bullet at the hero in each test and checks its warning, hits, path
 * and end. The constructor places the foe and records the hero's losses in the shared hits list.
 * Row makes a configuration of two linked rows, and Shoot lets a test fill in the shot before the
 * bullet is created. Tests then play until Out, the foe's bullets on the field, is empty or a
 * state is reached. As the hero stands to the left, a path towards him has negative X or the angle
 * PI.
 */
namespace Game.Tests.Battle;

/// <summary>The masters' bullets, fired by a foe who stands still 4 metres to the right of the hero.</summary>
public sealed class MasterBulletTests : BoutTest
{
    /// <summary>
    /// Row writes this into each configuration and the warning test measures against it, so both
    /// change together.
    /// </summary>
    private const float Warning = 0.5f;

    /// <summary>Any figure with a wind-up, a beat and move events would do.</summary>
    private const string Fighter = "enemy25";

    private readonly List<double> hits = [];
    private readonly Foe foe;

    public MasterBulletTests()
    {
        foe = Meet(100);
        // Without its state machine and velocity the foe neither attacks nor drifts, so hits come
        // from the test's own shot and the foe's feet can serve as a fixed origin.
        foe.stateMachine.paused = true;
        foe.removeLinearVelocity();
        foe.footCenter = Hero.footCenter + new Vector2(4, 0);
        foe.targetUnit = Hero;
        // A loss arrives as a negative change and is stored as a positive amount.
        Hero.hurtEvent += hit => hits.Add(-hit.change);
    }

    /// <summary>
    /// Built anew at each reading, so a polled condition sees the present field, including bullets
    /// that other bullets have dropped.
    /// </summary>
    private static List<Bullet> Out => [.. Units.activeUnits(UnitGroup.FoeBullet).OfType<Bullet>()];

    [Theory]
    [InlineData("Foe5Bullet")]
    [InlineData("Foe5Bullet1")]
    [InlineData("Foe24Bullet", Fighter)]
    [InlineData("Foe24Bullet1", Fighter)]
    [InlineData("Foe26Bullet")]
    [InlineData("Foe27Bullet")]
    [InlineData("Foe28Bullet")]
    [InlineData("Foe29Bullet")]
    [InlineData("Foe60Bullet")]
    [InlineData("Foe66Bullet1")]
    [InlineData("Foe66Bullet2")]
    [InlineData("Foe66Bullet3", "foe_burst", "ammo")]
    [InlineData("Foe66Bullet4", "foe_burst", "ammo")]
    [InlineData("Foe90Bullet")]
    [InlineData("Foe90Bullet1")]
    [InlineData("Foe95Bullet1", Fighter)]
    [InlineData("Foe95Bullet2", Fighter)]
    [InlineData("Foe103Bullet", Fighter)]
    [InlineData("Foe105Bullet", Fighter, "atkpre1")]
    [InlineData("Foe27Bullet1", Fighter, "skill1", 0)] // so short a dash lies on him whatever its slant
    [InlineData("Foe43Bullet")]
    [InlineData("Foe98Bullet")]
    [InlineData("Foe64Bullet")]
    public void It_warns_hits_once_and_goes(string kind, string figure = "foe_burst", string anime = "skill1", float moveRange = 1)
    {
        // The duration stays under the half second between two hits of a beam, so Foe43Bullet too
        // can hit only once here.
        var row = Row(kind, figure, anime);
        (row.MoveRange, row.Duration) = (moveRange, 0.45f);
        Shoot(row, Hero.footCenter, shot => (shot.targetUnit, shot.warningTime) = (Hero, Warning));
        // The clock starts when the mark appears and not at the shot. Playing 0.45 of the 0.5
        // seconds must then bring no hit yet.
        PlayUntil(() => Fight.warningAreaObjs.Count > 0);
        Play(Warning - 0.05);
        Assert.Empty(hits);
        PlayUntil(() => Out.Count == 0);
        // The mark has to be gone together with the bullet, or it would stay on the ground after
        // the strike.
        Assert.Equal((1, 0), (hits.Count, Fight.warningAreaObjs.Count));
    }

    [Theory]
    [InlineData("Foe28PercentBullet")]
    [InlineData("Foe66PercentBullet2")]
    [InlineData("Foe90PercentBullet1")]
    [InlineData("Foe43PercentBullet")]
    [InlineData("Foe30PercentBullet")]
    [InlineData("Foe66PercentBullet")]
    [InlineData("Foe91PercentCircle1Bullet")]
    public void A_percent_hit_ignores_the_attack_of_its_foe(string kind)
    {
        Shoot(Row(kind), Hero.footCenter, shot => (shot.attackRate, shot.duration) = (0.1, 0.45f));
        PlayUntil(() => hits.Count > 0);
        // A rate of 0.1 must take a tenth of the hero's full health, say 50 of 500, whatever the
        // foe's attack is. The comparison rounds to whole points.
        Assert.Equal(Hero.healthIns.maxHealth * 0.1, hits[0], 0);
    }

    [Fact]
    public void A_hero_felled_by_a_burst_of_the_whole_field_still_sees_it()
    {
        // With one point of health left, the burst's hit is sure to fell him.
        Hero.healthIns.setCurrentHealth(1);
        Shoot(Row("FieldBurstBullet"), Hero.footCenter);
        PlayUntil(() => Fight.battleStatus == BattleStatus.FailAnime);
        Frames(2);
        Assert.Empty(Out);
        // The quake must be found in the scene's own effect layer, since no bullet of the foe is
        // left to carry it.
        Assert.Contains(
            Main.battleScene.downEffectNode.childrenArray.OfType<SkeletonAnimation>(), static figure => figure.state.Data!.Key == "foe_quake");
    }

    [Theory]
    [InlineData("Foe29Bullet", 0, -2)] // aims for a second
    [InlineData("Foe29Bullet", 0.8f, 0)] // a shot with a warning time of its own doesn't
    [InlineData("Foe60Bullet", 0.8f, -2)]
    [InlineData("Foe43Bullet", 0, -2)]
    public void Its_mark_creeps_after_the_target_while_it_aims(string kind, float ownWarning, float crept)
    {
        var row = Row(kind);
        (row.AimTime, row.FollowSpeed) = (1, 2);
        var bullet = Shoot(row, foe.footCenter, shot => (shot.warningTime, shot.duration) = (ownWarning, 1));
        Play(1.2);
        // One second of aiming at a follow speed of 2 moves the mark 2 metres to the left, towards
        // the hero, hence -2. He is 4 metres away, so the mark can't have stopped because it
        // reached him.
        Assert.Equal(crept, bullet.footCenter.X - foe.footCenter.X, 0.1f);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(-3)]
    public void A_slash_reaches_out_to_the_side_of_its_target(float fromHero)
    {
        // The slash starts 3 metres to the right or left of the hero, so it only hits if it turns
        // towards its target.
        Shoot(Row("Foe24Bullet", Fighter, size: 3), Hero.footCenter + new Vector2(fromHero, 0), shot => shot.targetUnit = Hero);
        PlayUntil(() => Out.Count == 0);
        Assert.Single(hits);
    }

    [Theory]
    [InlineData("Foe5Bullet", 0)]
    [InlineData("Foe66Bullet1", 1)]
    [InlineData("Foe66Bullet2", 1)]
    public void A_heavy_strike_hits_even_who_has_left_before_its_beat(string kind, int expected)
    {
        var strike = (GroundStrikeBullet)Shoot(Row(kind), Hero.footCenter);
        // The hero leaves after the strike has entered Stay but before its beat, so a hit can't
        // come from his being there at that moment.
        PlayUntil(() => strike.status == GroundStrikeStatus.Stay);
        Play(0.05);
        Hero.footCenter -= new Vector2(3, 0);
        PlayUntil(() => Out.Count == 0);
        Assert.Equal(expected, hits.Count);
    }

    [Fact]
    public void A_beam_hits_twice_a_second()
    {
        Shoot(Row("Foe43Bullet"), Hero.footCenter, shot => shot.duration = 1.2f);
        PlayUntil(() => Out.Count == 0);
        // Hits at 0, 0.5 and 1 second fit into the 1.2 seconds, which makes three.
        Assert.Equal(3, hits.Count);
    }

    [Theory]
    [InlineData("Foe10Bullet", -0.6f, 1.2)]
    [InlineData("Foe11Bullet", -0.6f, 1.2)]
    [InlineData("Foe70Bullet", -0.6f, 1.2)]
    [InlineData("Foe17Bullet", 0, 1)]
    public void A_lob_hops_on_above_the_ground_and_goes_off(string kind, float hop, double rate)
    {
        var (row, ground) = (Row(kind), Hero.footCenter);
        row.Offset = 0.6f;
        // The arc ends at the hero's feet after half a second; its vertex lies 3 above them and 2
        // towards the foe.
        var way = new LocusData { startVec = foe.footCenter, targetVec = ground, vertex = ground + new Vector2(2, 3), moveTime = 0.5f };
        var carrier = Shoot(row, foe.footCenter, shot => (shot.locus, shot.attackRate) = (way, 1.2));
        PlayUntil(() =>
        {
            // Checked at each poll, so a carrier that dips under the ground on its way fails even
            // if it ends in the right place.
            Assert.True(!carrier.active || carrier.footCenter.Y > ground.Y - 0.01f);
            // Matches only when a single bullet is out and it is the bomb, which means the carrier
            // has already gone.
            return Out is [Foe10BombBullet];
        });
        Assert.Equal(ground.X + hop, Out[0].footCenter.X, 0.02f);
        PlayUntil(() => Out.Count == 0);
        // The 0.5 is the rate of the bomb's row and the other factor what it takes from the shot.
        // With an attack of 100 that is 60 at 1.2, and 50 for Foe17Bullet, which doesn't pass the
        // shot's rate on.
        Assert.Equal(foe.ins.attack * 0.5 * rate, Assert.Single(hits), 0.01);
    }

    [Fact]
    public void A_seed_sprouts_where_it_lands()
    {
        var row = Row("Foe10BloomBullet");
        (row.EnemyId, row.Speed, row.Height) = (200, 8, 2);
        Shoot(row, foe.footCenter, shot => shot.locus = FoeShots.Lob(row, foe.footCenter, foe.footCenter + new Vector2(4, 0)));
        PlayUntil(() => Out.Count == 0);
        // The seed is used up and leaves a foe of the row's EnemyId, 200, behind the shooter, who
        // is 100.
        Assert.Equal([100, 200], Foes.Select(each => each.foeConfig.id));
    }

    [Theory]
    [InlineData("Foe34LineBullet", 5, 2)] // through him and back
    [InlineData("Foe34CircleBullet", 4, 2)] // begins its round on him, and passes him once more
    [InlineData("Foe84CircleBullet", 2, 1)] // its ellipse is twice as wide
    public void It_flies_out_and_ends_by_itself(string kind, float range, int leastHits)
    {
        var row = Row(kind, size: 0.6f);
        // The hero is 4 metres away, so a line of range 5 passes him by one metre and meets him
        // again on its return.
        var way = new LocusData { speed = kind == "Foe84CircleBullet" ? 4 : 12, radian = MathF.PI, targetRange = range };
        Shoot(row, foe.footCenter, shot => (shot.locus, shot.duration, shot.direction) = (way, 2.5f, 1));
        PlayUntil(() => Out.Count == 0);
        Assert.InRange(hits.Count, leastHits, 4);
    }

    [Fact]
    public void A_plate_bounces_out_and_back_and_then_flies_home()
    {
        var way = new LocusData { speed = 12, radian = MathF.PI / 2 };
        var plate = (Foe34ReboundBullet)Shoot(
            Row("Foe34ReboundBullet", size: 0.6f), foe.footCenter, shot => (shot.locus, shot.count) = (way, 3));
        List<(RoamingStatus, int)> legs = [];
        PlayUntil(() =>
        {
            // The pattern always matches and only names the pair of status and vertical direction.
            // A leg is added when it differs from the last, so many frames of one flight give one
            // entry.
            if (plate.active && (plate.status, MathF.Sign(plate.velocity.Y)) is var leg && (legs.Count == 0 || legs[^1] != leg))
                legs.Add(leg);
            return !plate.active;
        });
        Assert.Equal(
            [(RoamingStatus.Stay, 1), (RoamingStatus.Stay, -1), (RoamingStatus.Stay, 1), (RoamingStatus.Back, -1), (RoamingStatus.Back, 1)],
            legs.Take(5));
        // Only the status of the sixth leg is checked; its direction is left open.
        Assert.Equal(RoamingStatus.StayOver, legs[5].Item1);
    }

    [Fact]
    public void A_hoop_spirals_out_and_can_be_caught_towards_its_end()
    {
        var way = new LocusData { speed = 8, targetRange = 4, moveTime = 2 };
        var hoop = (Foe91CircleBullet)Shoot(Row("Foe91CircleBullet"), foe.footCenter, shot => (shot.locus, shot.duration) = (way, 2));
        var center = foe.footCenter with { Y = foe.foeNode.getShootPos(foe.parentNode).Y };
        Play(1);
        // Doubling Y turns an ellipse half as high as it is wide into a circle, so the length can
        // be compared with one radius: a hoop 2.6 straight above the centre counts as 5.2.
        Assert.Equal(5.2f, ((hoop.footCenter - center) * new Vector2(1, 2)).Length(), 0.05f);
        Assert.False(hoop.recoverable);
        Play(0.5);
        Assert.True(hoop.recoverable);
    }

    [Fact]
    public void An_oar_lies_where_it_fell_until_it_is_called()
    {
        // The throw of 6 metres to the left crosses the hero at 4 and comes to rest 2 metres
        // behind him, so it hits once on the way out and again when called back.
        var oar = (Foe101Bullet)Shoot(
            Row("Foe101Bullet", size: 0.6f), foe.footCenter, shot => (shot.direction, shot.distance, shot.speed) = (MathF.PI, 6, 4));
        var told = 0;
        oar.pushEvent += () => told++;
        Play(3);
        Assert.Equal((1, Foe101BulletStatus.Stay), (hits.Count, oar.status));
        Assert.Equal(-6, oar.footCenter.X - foe.footCenter.X, 0.15f);
        oar.enterBack();
        Play(2);
        Assert.Equal((2, 1), (hits.Count, told));
    }

    [Fact]
    public void A_whirlwind_hits_once_bounces_off_the_wall_and_fades()
    {
        var way = new LocusData { speed = 14, startRadian = MathF.PI, moveTime = 2.2f };
        var wind = Shoot(Row("Foe26Bullet1", "foe_whirl"), foe.footCenter, shot => shot.locus = way);
        Play(2);
        // It started to the left, so a positive X speed proves that it has bounced.
        Assert.True(wind.velocity.X > 0);
        Play(0.6);
        Assert.Equal((1, 0, 0), (hits.Count, Out.Count, Fight.warningAreaObjs.Count));
    }

    [Fact]
    public void A_trail_without_an_animation_goes_with_its_gust()
    {
        // This first shot only serves to find the layer that bullets are put in. The count is
        // taken after it has gone, so a trail left behind by the gust would raise it.
        var layer = Shoot(Row("Foe30Bullet"), foe.footCenter).parentNode;
        PlayUntil(() => Out.Count == 0);
        Frames(2);
        var before = layer.childrenCount;
        var way = new LocusData { speed = 10, targetRange = 2 };
        Shoot(Row("Foe66Bullet"), foe.footCenter, shot => shot.locus = way);
        Play(1);
        Assert.Equal((0, before), (Out.Count, layer.childrenCount));
    }

    private static BulletConfig Row(string kind, string figure = "foe_burst", string anime = "skill1", float size = 2)
    {
        BulletConfig Make(int id, string className, double rate) => new()
        {
            Id = id, ClassName = className, Sa = figure, Ani = anime, Size = { size, size }, Scale = 1, AttackRate = rate, Visible = true,
            WarningTime = Warning, Range = 2, DropoutId = 2,
        };
        var root = new BulletConfigRoot { Config = { [1] = Make(1, kind, 1), [2] = Make(2, nameof(Foe10BombBullet), 0.5) } };
        // Both rows are in the root before either is reloaded, because DropoutId 2 of the first
        // points to the second, the bomb that a lob leaves.
        foreach (var row in root.Config.Values)
            row.reload(root);
        return root.Config[1];
    }

    /// <summary>
    /// The fill step runs before createBullet, so the bullet starts with the test's values and not
    /// with those of the row.
    /// </summary>
    private Bullet Shoot(BulletConfig row, Vector2 place, Action<BulletInstanceData>? fill = null)
    {
        var shot = new BulletInstanceData(row, foe, place);
        fill?.Invoke(shot);
        return foe.createBullet(shot)!;
    }
}
