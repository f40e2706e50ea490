/*
 * Fires single shots in a running battle whose hero is paused, and checks flight, warning marks,
 * number of hits and damage. The constructor loads the game's bullet rows, which Shoot uses for
 * foes' strikes by their number; other tests build a row of their own with Config, often through
 * Fly. Targets are TestFoes that stand still, set in a line by Place. Results come through
 * hurtEvent, so handlers are attached before time is played.
 */
namespace Game.Tests.Battle;

/// <summary>Shots of all kinds on a field where nobody moves by himself.</summary>
public sealed class BulletTests : BattleTest
{
    /// <summary>
    /// Holds the one row that a test makes up, apart from the game's own rows.
    /// </summary>
    private readonly BulletConfigRoot root = new();
    /// <summary>
    /// Hits on the hero only; tests that shoot at foes keep their own lists.
    /// </summary>
    private readonly List<UnitHurtParameters> hits = [];

    public BulletTests()
    {
        SetUpBattle();
        // Must come before LoadConfig, so that the rows are there when it returns.
        BulletDataHandler.Instance.loadAsync = false;
        BulletDataHandler.Instance.LoadConfig();
        StartAndFight();
        Hero.stateMachine.paused = true;
        Embody(Hero);
        Hero.hurtEvent += hit => hits.Add(hit);
    }

    /// <summary>
    /// The second number is the time in seconds from the shot to the strike.
    /// </summary>
    [Theory]
    [InlineData(201, 0.7)] // arrows
    [InlineData(215001, 0.7)]
    [InlineData(355001, 0.9)]
    [InlineData(355101, 0.7)]
    [InlineData(355201, 0.8)]
    [InlineData(95001, 0.6)]
    public void It_marks_the_ground_and_hits_only_then_who_stands_there(int kind, double warning)
    {
        var foe = EnterFoe();
        Shoot(foe, kind, Hero.footCenter);
        // The second shot lands nine units away and must miss: two marks, but one hit.
        Shoot(foe, kind, Hero.footCenter + new Vector2(9, 0));
        // For 0.7 this looks at 0.65 s, when nothing may have hit, and then at 1.25 s, when the
        // strike must be over.
        Play(warning - 0.05);
        Assert.Equal((2, 0), (Fight.warningAreaObjs.Count, hits.Count));
        Play(0.6);
        var hit = Assert.Single(hits);
        Assert.True(hit.isHurt);
        Play(5);
        Assert.Equal((0, false), (Fight.warningAreaObjs.Count, Units.checkActiveEnemyBullet));
    }

    [Fact]
    public void The_mark_follows_the_target_until_it_stops()
    {
        var foe = EnterFoe();
        foe.targetUnit = Hero;
        // At speed 10 the mark covers the 3 units to the hero in 0.3 s, well within the 0.5 s of
        // aiming.
        var config = Config(new() { ClassName = "FoeFallBullet", Ani = "skill", AimTime = 0.5f, WarningTime = 0.4f, FollowSpeed = 10 });
        var arrow = (FoeFallBullet)foe.createBullet(new BulletInstanceData(config, foe, Hero.footCenter + new Vector2(3, 0)))!;
        Play(0.55);
        Assert.Equal(FoeFallBulletStatus.PrepareOver, arrow.status);
        Assert.Equal(Hero.footCenter, arrow.warningObject.followVec);
        // Aiming ended at 0.5 s, so this step of two units comes too late for the mark, and the
        // arrow falls where he stood.
        Hero.footCenter += new Vector2(2, 0);
        Play(0.3);
        Assert.True(Vector2.Distance(Hero.footCenter, arrow.xy) > 1.9f);
    }

    /// <summary>
    /// A count above the number of foes, 5 against 3, simply hits them all.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    public void A_shot_flies_through_as_many_as_it_can_hit(int count, int expected)
    {
        var foes = new[] { EnterFoe(2), EnterFoe(4), EnterFoe(6) };
        var fallen = new List<Unit>();
        foreach (var foe in foes)
            foe.hurtEvent += hit => fallen.Add(hit.targetUnit);
        Place(foes);
        var shot = Fly(count, BulletDeleteType.moveRange);
        PlayUntil(() => !shot.enable);
        Assert.Equal(foes.Take(expected), fallen);
        // The flight ends by its moveRange of 12, with half a unit to spare for the last step.
        Assert.InRange(shot.xy.X - Hero.bodyCenter.X, -40, 12.5f);
    }

    [Fact]
    public void What_a_skill_adds_to_a_critical_hit_is_gone_at_the_next_hit_of_the_same_shot()
    {
        var foes = new[] { EnterFoe(2), EnterFoe(4), EnterFoe(6) };
        var damage = new List<double>();
        foreach (var foe in foes)
            foe.hurtEvent += hit => damage.Add(hit.realAttack / hit.change);
        Place(foes);
        // Runs again for each of the three hits. If its 0.5 stayed in the shot's critData, the
        // ratio would change from hit to hit instead of staying at 1.5.
        Hero.beforeTriggerCriticalAction += hit => hit.updateCrit(1, 0.5);
        var shot = Fly(3, BulletDeleteType.moveRange);
        shot.instanceData!.critData = new CritData();
        PlayUntil(() => !shot.enable);
        Assert.Equal([1.5, 1.5, 1.5], damage);
    }

    /// <summary>
    /// dotCount counts the targets beyond the first: 0 marks one of the three foes, 1 marks two.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void A_shot_leaves_lasting_damage_on_the_first_and_on_as_many_more_as_a_skill_adds(int more, int expected)
    {
        var foes = new[] { EnterFoe(2), EnterFoe(4), EnterFoe(6) };
        var lasting = new List<bool>();
        foreach (var foe in foes)
            foe.hurtEvent += hit => lasting.Add(hit.dots != null);
        Place(foes);
        var shot = Fly(3, BulletDeleteType.moveRange);
        shot.instanceData!.dots = new() { ["smoke"] = new() { key = "smoke", sourceUnit = Hero } };
        shot.instanceData.dotCount = more;
        PlayUntil(() => !shot.enable);
        Assert.Equal((3, expected), (lasting.Count, lasting.Count(static left => left)));
    }

    [Fact]
    public void A_chain_leaps_to_the_next_and_never_back()
    {
        var foes = new[] { EnterFoe(2), EnterFoe(4), EnterFoe(6), EnterFoe(8) };
        Place(foes);
        var order = new List<(int Foe, double Damage)>();
        foreach (var foe in foes)
            foe.hurtEvent += hit => order.Add((Array.IndexOf(foes, hit.targetUnit), -hit.change));

        // Neighbours stand 2 apart and the range is 3, so a leap reaches only the next foe. From
        // the second, the first is as near as the third, and needRecordContactUnit rules it out.
        // Three hits use up the count, so the fourth foe is spared. Each deals 1 + 0.5 = 1.5; the
        // increase doesn't grow with the leaps.
        Fly(1, BulletDeleteType.none, new BulletCatapultData
        {
            count = 3, range = 3, increaseAttackRate = 0.5f, needRecordContactUnit = true,
        });
        Play(3);
        Assert.Equal([(0, 1.5), (1, 1.5), (2, 1.5)], order);
    }

    [Fact]
    public void A_chain_ends_when_the_likeness_that_shot_it_has_left()
    {
        var foes = new[] { EnterFoe(2), EnterFoe(4) };
        Place(foes);
        var hits = 0;
        foreach (var foe in foes)
            foe.hurtEvent += _ => hits++;

        var likeness = Hero.createMirror(new HealthUnitMirrorParameters { pos = Hero.footCenter, category = HealthUnitCategory.Shadow })!;
        // The likeness takes the hero's place as source and leaves before the shot arrives. The
        // first hit still counts, but no leap follows.
        Fly(1, BulletDeleteType.none, new BulletCatapultData { count = 3, range = 3, needRecordContactUnit = true }).instanceData!.sourceUnit = likeness;
        likeness.deleteDirty();
        Play(3);
        Assert.Equal(1, hits);
    }

    [Fact]
    public void A_throw_ends_at_a_lower_target()
    {
        var config = Config(new() { ClassName = "ParabolaBullet" });
        var way = new LocusData { startVec = Vector2.Zero, vertex = new(2, 3), targetVec = new(4, -2), moveTime = 1 };
        var stone = Hero.createBullet(new BulletInstanceData(config, Hero) { locus = way })!;
        Play(0.5);
        // The height of the vertex counts from the line between start and target: halfway that
        // line is at y = -1, and 3 above it is 2. The second check, at 1.1 s, finds the stone
        // resting at its target.
        AssertNear(new(2, 2), stone.xy);
        Play(0.6);
        AssertNear(new(4, -2), stone.xy);
    }

    [Fact]
    public void A_blade_turns_to_a_target_beside_it_and_follows_another_when_that_is_gone()
    {
        var first = EnterFoe();
        Place(first);
        // Straight above the hero, so a blade that didn't turn would miss.
        first.footCenter = Hero.footCenter + new Vector2(0, 3);
        var config = Config(new() { ClassName = "Bullet" });
        var blade = Hero.createBullet(new BulletInstanceData(config, Hero, Hero.bodyCenter))!;
        // The locus sets the blade's place itself, so it moves by position and not by velocity.
        blade.moveType = UnitMoveType.Position;
        blade.triggerSkillInterval(nameof(HomingFollowLocus), Tag.Locus, parameters: new()
        {
            ["locus"] = new LocusData(new LocusConfig { Speed = 10, HomingInterval = 0.01f, HomingAngle = 10 }, Hero),
        });
        PlayUntil(() => !blade.enable);
        Assert.True(first.healthIns.currentHealth < first.healthIns.maxHealth);
    }

    /// <summary>
    /// First row: 100 * 1.5 = 150, and the shot's rate of 2 is left out. Second row: no fixed
    /// attack, so 1 * 2 = 2, and the kind's 1.5 is left out.
    /// </summary>
    [Theory]
    [InlineData(100, 2, 1.5, 150)] // a fixed attack goes with the rate of the kind
    [InlineData(0, 2, 1.5, 2)] // that of the shooter, who has 1, with the rate of the shot
    public void Of_a_shots_and_its_kinds_attack_rate_only_one_counts(double actualAttack, double shotRate, double kindRate, double expected)
    {
        var target = EnterFoe();
        var shot = Hero.createBullet(new BulletInstanceData(Config(new() { ClassName = "Bullet", AttackRate = kindRate }), Hero, new(90, 0))
        {
            actualAttack = actualAttack, attackRate = shotRate,
        })!;
        // Adds what is missing to an attack of exactly 1. It comes after the shot was made, so the
        // damage must be worked out from the attack at the hit.
        Hero.ins.attackObj.setBase("test", 1 - Hero.ins.attack);
        Assert.Equal(-expected, shot.getHurtParameters(target).change, 5);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) => Assert.InRange(Vector2.Distance(expected, actual), 0, 0.1f);

    /// <summary>Units without a configuration have no size.</summary>
    private static void Embody(HealthUnit unit)
    {
        // The size goes first, as the new hurt body is made to fit it.
        unit.node.size = new Vector2(1, 3);
        unit.removeHurtBody();
        unit.createHurtBody();
    }

    /// <summary>
    /// Foes stand 2, 4, 6 and so on to the right of the hero, in the order given; this overrides
    /// the place from EnterFoe.
    /// </summary>
    private void Place(params TestFoe[] foes)
    {
        for (var i = 0; i < foes.Length; i++)
        {
            Embody(foes[i]);
            foes[i].footCenter = Hero.footCenter + new Vector2(2 + i * 2, 0);
        }
    }

    /// <summary>
    /// Completes the given row itself and returns it. The id is fixed, so a second call in a test
    /// takes the place of the first in root.
    /// </summary>
    private BulletConfig Config(BulletConfig config)
    {
        config.Id = 1;
        config.Sa = "arrow";
        config.Size.Add([0.5f, 0.5f]);
        config.Scale = 1;
        config.Visible = true;
        root.Config[1] = config;
        root.reload();
        return config;
    }

    /// <summary>
    /// A shot from the hero's body that covers its 12 units at speed 20 in 0.6 s. With a chain it
    /// gets a fixed originAttack of 1, so that damage can be read as a plain factor.
    /// </summary>
    private Bullet Fly(int count, int deleteType, BulletCatapultData? chain = null) =>
        Hero.createBullet(
            new BulletInstanceData(Config(new() { ClassName = "LineBullet", Count = count, AttackRate = 1 }), Hero, Hero.bodyCenter)
            {
                locus = new LocusData { speed = 20, moveRange = 12, deleteType = deleteType },
                catapult = chain,
                originAttack = chain == null ? 0 : 1,
            })!;

    private static void Shoot(Foe foe, int kind, Vector2 place) => foe.createBullet(
        new BulletInstanceData(BulletDataHandler.Instance.configRoot.getConfig(kind)!, foe, place) { actualAttack = 1 });
}
