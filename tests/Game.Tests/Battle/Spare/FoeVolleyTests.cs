/*
 * Plays the shooting patterns of foes through a fight and checks where and when their shots
 * appear. A test builds its bullets with Shot and hands them, with the name of a pattern, to
 * Attack or Begin, which bring a foe into the nested Shooting state. That state passes its Plan to
 * the base attack, notes in Made what the pattern creates, and ends when the pattern reports its
 * end. The lob test alone plays nothing and checks the arithmetic of a flight directly.
 */
using Google.Protobuf;
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>Timed shots, fired by an attack that does nothing else.</summary>
public sealed class FoeVolleyTests : BattleTest
{
    private const int Arrow = 201;
    private const int Cut = 65001;

    public FoeVolleyTests() => SetUpFoeFight();

    [Fact]
    public void Rows_of_shots_come_in_their_time_and_the_attack_hears_of_the_last()
    {
        // The first row's shots are due at 0.5 + 0.25, 0.5 + 0.5 and 0.5 + 0.75, and its two
        // places are taken in turn, so the third shot is back at 1. The second row's time counts
        // on from that of the first: 0.5 + 1 + 0.5 = 2.
        var attack = Attack(
            FoeVolleyPattern.Foe29Attack2,
            Shot(Arrow, """ "time": 0.5, "duration": 0.25, "count": 3, "location": [1, 2] """),
            Shot(Arrow, """ "time": 1, "duration": 0.5, "count": 1, "location": [-4] """));
        // The state ends through the event for the last shot, so this wait also proves that the
        // event came.
        PlayUntil(() => Doing(attack.enemy) == Role.Dull);

        Assert.Equal([1f, 2, 1, -4], attack.Made.Select(static made => made.Place.X - Shooting.Start.X));
        Assert.All(attack.Made.Zip([0.75, 1, 1.25, 2]), static pair => Assert.Equal(pair.Second, pair.First.Time, 0.1));
        Play(0.1);
        Assert.Empty(attack.enemy.createBulletObjects);
    }

    [Theory]
    [InlineData("", false, 0)]
    [InlineData(""", "type": "hero", "location": [3]""", false, 3)]
    [InlineData(""", "type": "foe", "location": [1]""", true, 1)]
    public void A_rain_is_laid_around_its_middle(string where, bool fromFoe, float offset)
    {
        // The text in where brings its own leading comma, so an empty one still leaves valid JSON.
        var attack = Attack(
            FoeVolleyPattern.GroupShootFoeAttack, Shot(Arrow, $$""" "bulletGroupCount": 2, "bulletGroupInterval": 4 {{where}} """));
        PlayUntil(() => attack.Made.Count > 0);

        var middle = (fromFoe ? attack.enemy.xy.X : Hero.xy.X) + offset;
        // Two groups 4 apart have their middles at -2 and 2, and the two shots of a group stand
        // 0.5 to either side of its middle.
        Assert.Equal([-2.5, -1.5, 1.5, 2.5], attack.Made.Select(made => Math.Round(made.Place.X - middle, 1)));
        Assert.All(attack.Made, made => Assert.Equal(Hero.footCenter.Y, made.Place.Y, 0.01f));
    }

    [Theory]
    [InlineData(Arrow, """ "bulletCount": 1 """)]
    [InlineData(Cut, """ "className": "LineBullet", "bulletGroupCount": 1, "bulletCount": 1 """)]
    public void A_rain_hurts_whom_it_is_aimed_at_whether_its_shots_fly_or_not(int bullet, string more)
    {
        Attack(FoeVolleyPattern.GroupShootFoeAttack, Shot(bullet, more));
        PlayUntil(() => Hero.healthIns.currentHealth < Hero.healthIns.maxHealth);
        // With a single attack on record, the lost health can't be the work of a second one.
        Assert.Equal(1, States.Count(static role => role == Role.Attack));
    }

    [Theory]
    [InlineData(FoeVolleyPattern.Foe24Attack12, true)]
    [InlineData(FoeVolleyPattern.Foe24Attack11, false)]
    public void Some_shots_begin_under_the_ground(string pattern, bool underTarget)
    {
        var attack = Attack(pattern, Shot(Arrow, """ "height": 2, "location": [1] """));
        PlayUntil(() => attack.Made.Count > 0);
        // The height counts downwards from the ground here. A shot under the target ignores the
        // location of 1, while the other adds it to the start.
        Assert.Equal(new Vector2(underTarget ? Hero.xy.X : Shooting.Start.X + 1, BattleObject.groundY - 2), attack.Made.Single().Place);
    }

    [Fact]
    public void A_throw_goes_from_the_hand_to_its_place()
    {
        var attack = Attack(FoeVolleyPattern.Foe30Attack1, Shot(Cut, """ "className": "LineBullet", "location": [1] """));
        PlayUntil(() => attack.Made.Count > 0);
        var (shot, from, _) = attack.Made.Single();
        Assert.InRange(Vector2.Distance(from, attack.enemy.center), 0, 3);
        // The shot sets out near the foe's centre, so startVector serves for the target alone: (8,
        // 1) + (1, 0) = (9, 1).
        Assert.Equal(Shooting.Start + Vector2.UnitX, ((Bullet)shot).instanceData.locus!.targetVec);
        PlayUntil(() => !shot.enable);
    }

    [Fact]
    public void An_illusion_has_its_makers_health_and_joins_the_fight()
    {
        var attack = Attack(FoeVolleyPattern.Foe27Attack3, Shot(Arrow, """ "enemyId": 2, "location": [3] """));
        PlayUntil(() => attack.Made.Count > 0);
        var illusion = Assert.IsType<Foe>(attack.Made.Single().Unit);
        // A foe that moves has finished its entrance, so its health and its place in the field are
        // those it fights with.
        PlayUntil(() => Doing(illusion) == Role.Move);
        Assert.Equal((true, 2, 1000), (illusion.isIllusion, illusion.foeConfig.id, illusion.healthIns.currentHealth));
        Assert.InRange(illusion.footCenter.Y, Fight.edge.moveRect.Y, Fight.edge.moveRect.FarY);
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, false)]
    [InlineData(true, true, false)]
    [InlineData(true, false, true)]
    public void Only_shots_that_another_foe_runs_outlast_their_attack_and_not_after_a_stun(bool byOther, bool stunned, bool goesOn)
    {
        var foe = Shooter();
        var runner = byOther ? Enter(2, 5) : foe;
        // The shots are due at 3.1 and 3.2 seconds. The attack is broken off after 1 second and
        // 2.5 more are played, so at 3.5 both would be there if the volley still ran.
        Begin(foe, FoeVolleyPattern.Foe29Attack2, [Shot(Arrow, """ "time": 3, "count": 2, "duration": 0.1 """)], runner);
        Play(1);
        // Both ways end the attack early, but a volley run by another foe survives the removal of
        // the shooter and not his stun.
        if (stunned)
            foe.enterStunState(1);
        else
            foe.deleteDirty();

        Play(2.5);
        Assert.Equal(goesOn ? 2 : 0, Units.activeUnits(UnitGroup.FoeBullet).Count());
        // Whether the volley ran out or was cut off, the runner must not keep it.
        Assert.Empty(runner.createBulletObjects);
    }

    [Theory]
    [InlineData(104, 0.5f, 43.5f)]
    [InlineData(0, 0.5f, 0.5f)]
    [InlineData(4.8f, 0.5f, 5)]
    [InlineData(4, 0, 3)]
    public void A_lob_comes_down_short_of_its_place_and_neither_too_far_nor_too_near(float x, float offset, float lands)
    {
        // The flight starts at x = 4. A target 100 away is cut to 40 and then shortened by the
        // offset: 4 + 40 - 0.5 = 43.5. At 4.8 only 0.3 would be left, so the least distance of 1
        // applies and it lands at 5; with no distance at all it goes 1 to the left. The vertex
        // lies halfway and 3 higher, and the time is the distance divided by the speed of 2.
        var way = FoeShots.Lob(new BulletConfig { Offset = offset, Speed = 2, Height = 3 }, new Vector2(4, 1), new Vector2(x, 1));
        Assert.Equal(
            (new Vector2(lands, 1), new Vector2((4 + lands) / 2, 4), MathF.Abs(lands - 4) / 2), (way.targetVec, way.vertex, way.moveTime));
    }

    /// <param name="more">Settings that differ from the game's bullet.</param>
    private static BulletConfig Shot(int bullet, string more)
    {
        // The clone keeps the shared table unchanged for other tests. Merging replaces single
        // values but appends to repeated ones, and reload comes last so that it sees the merged
        // settings.
        var shot = BulletDataHandler.Instance.configRoot!.getConfig(bullet)!.Clone();
        shot.MergeFrom(JsonParser.Default.Parse<BulletConfig>("{" + more + "}"));
        shot.reload(BulletDataHandler.Instance.configRoot);
        return shot;
    }

    /// <summary>
    /// Plan must be set before the foe enters the state, because the overridden properties read it
    /// from there. The wait makes sure that DidEnter has run, without which Made is still null.
    /// </summary>
    private Shooting Begin(Foe foe, string pattern, BulletConfig[] shots, Foe runner)
    {
        var attack = foe.stateMachine.states.OfType<Shooting>().Single();
        attack.Plan = (pattern, shots, runner);
        foe.enterAttackState(FoeAttackType.Counter, Role.Attack);
        PlayUntil(() => foe.currentState == attack);
        return attack;
    }

    private Foe Shooter()
    {
        // The category names the state by its class name, so the class has to be registered before
        // the foe is built.
        ClassNames.Add<Shooting>();
        return Raider(cooldown: 100, category: """{"state": {"attack": "Shooting"} }""");
    }

    private Shooting Attack(string pattern, params BulletConfig[] shots)
    {
        var foe = Shooter();
        return Begin(foe, pattern, shots, foe);
    }

    /// <summary>An attack that fires from its first frame and ends with the last shot.</summary>
    private sealed class Shooting : FoeBaseAttack
    {
        public static readonly Vector2 Start = new(8, 1);

        /// <summary>
        /// Seconds since the state was entered, by the frames it has received.
        /// </summary>
        private double time;

        public (string Pattern, BulletConfig[] Shots, Foe Runner) Plan { get; set; }

        public List<(Unit Unit, Vector2 Place, double Time)> Made { get; private set; } = null!;

        public override bool needCreateBulletObject => true;

        public override IReadOnlyList<BulletConfig> createBulletConfigs => Plan.Shots;

        public override string createBulletSkillClass => Plan.Pattern;

        public override Foe createBulletEnemy => Plan.Runner;

        public override void DidEnter(Role? previous)
        {
            // The base call comes first because it provides createBulletObject, which is changed
            // below. Made and time start afresh at each entry.
            base.DidEnter(previous);
            (Made, time) = ([], 0);
            createBulletObject!.startVector = Start;
            createBulletObject.needUpdate = true;
        }

        public override void Update(float dt)
        {
            base.Update(dt);
            // Added after the base update, so a shot made during that update carries the time at
            // which its frame began.
            time += dt;
        }

        /// <summary>
        /// A bullet's place is read from its instance data; a unit that is no bullet, such as an
        /// illusion, gives its own position.
        /// </summary>
        public override void CreateBulletObject_CreateUnitEvent(Unit unit) =>
            Made.Add((unit, (unit as Bullet)?.instanceData.pos ?? unit.xy, time));

        public override void CreateBulletObject_UpdateOverEvent() => stateOver();
    }
}
