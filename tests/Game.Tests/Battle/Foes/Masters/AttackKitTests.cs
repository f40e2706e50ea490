/*
 * Runs small attacks against the hero and checks hits, positions and states. Attacker writes a
 * one-row set of foe files, puts the foe at a chosen gap to the hero's right and starts the
 * attack; the test then plays on until the foe reaches the state it waits for. Two attacks are
 * scripted here as iterators of steps that go to Perform, and the others belong to the game. A
 * handler set up in the constructor counts the hits on the hero.
 */
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>The building blocks of the masters' attacks, each in a small attack of its own.</summary>
public sealed class AttackKitTests : BoutTest
{
    /// <summary>
    /// Leaves out ranges: the first test needs that gap to provoke the error, and the dash test
    /// appends its own value.
    /// </summary>
    private const string Dashes = """
        "speed": 5, "moveTime": 0.5, "interval": 0.6, "rangeType": "circle",
        "warningTimes": [0.5], "aimTimes": [0.5], "prepareTimes": [1], "atkIndexes": [5], "eftIndexes": [1]
        """;

    /// <summary>
    /// xUnit builds a new instance for each test case, so the count starts at zero.
    /// </summary>
    private int hits;

    public AttackKitTests() => Hero.hurtEvent += _ => hits++;

    [Fact]
    public void A_row_that_breaks_a_limit_is_reported_when_it_is_read_and_its_attack_ends()
    {
        var foe = Attacker<Foe25Attack1>(Dashes, nameof(Foe25Attack1Config));
        Play(0.1);
        // Two reports must come in this order: one names the row and the field on reading, the
        // other comes from the fight.
        Assert.Collection(
            TakeErrors(),
            read => Assert.Equal("foe: config.1.attack: ranges needs 1 entries, but has 0", read),
            fought => Assert.Contains("ranges needs 1 entries", fought));
        Assert.Equal((Role.Dull, 0), (Doing(foe), hits));
    }

    /// <summary>
    /// Speed 5 for 0.5 seconds allows 2.5, so from a gap of 6 he stops 3.5 away and misses. From 3
    /// he goes only 1.9, stops 1.1 away and hits.
    /// </summary>
    [Theory]
    [InlineData(6, 2.5f, 0)] // no farther than speed times time
    [InlineData(3, 3 - 1.1f, 1)] // to his side
    public void An_aimed_dash_goes_as_far_as_it_can_and_hits_at_its_end(float gap, float way, int hit)
    {
        var foe = Attacker<Foe25Attack1>(Dashes + """, "ranges": [3]""", nameof(Foe25Attack1Config), gap);
        Assert.False(foe.canBeFindObj.result);
        Play(1.4);
        // He can be found again by now but has not hit yet, so the blow must come after the dash.
        Assert.Equal((0, true), (hits, foe.canBeFindObj.result));
        PlayUntil(() => Doing(foe) == Role.Dull);
        Assert.Equal(hit, hits);
        Assert.Equal(gap - way, foe.footCenter.X - Hero.footCenter.X, 0.2f);
    }

    [Fact]
    public void A_dash_volley_darts_to_both_sides_before_the_attack()
    {
        const string Volley = """
            "moveCount": 2, "moveRange": 3, "direction": [-1, 1], "moveTime": 0.2, "interval": 0.2, "prepareName": "atkpre1", "atkName": "atk1"
            """;
        var foe = Attacker<DashVolleyAttack>(Volley, nameof(Foe56AttackConfig), character: 56);
        // He starts 4 to the right, so standing more than 2 to the left proves the first dart;
        // being on the right again at Prepare proves the second.
        PlayUntil(() => foe.footCenter.X - Hero.footCenter.X < -2);
        PlayUntil(() => foe.currentState is FoeAttack { status: FoeAttackStatus.Prepare });
        Assert.InRange(foe.footCenter.X - Hero.footCenter.X, 2, 3.5f);
    }

    /// <summary>
    /// The ring's 4 and 8 are widths, so it strikes between 2 and 4 from its centre: 1 is in the
    /// hole, 3.5 in the band, 6 outside.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3.5f, 1)]
    [InlineData(6, 0)]
    public void A_ring_spares_who_stands_in_its_hole(float gap, int hit)
    {
        var foe = Attacker<RingAttack>("", gap: gap);
        PlayUntil(() => Doing(foe) == Role.Dull);
        Assert.Equal(hit, hits);
    }

    [Fact]
    public void A_routine_digs_blinks_flies_and_shoots_in_its_order()
    {
        var foe = Attacker<TourAttack>("""  "moveDistance": 2, "type": "front"  """);
        // The first hiding is the tunnel, which leads to 3 left of the hero; the second, below, is
        // the blink, which ends 2 beside him.
        PlayUntil(() => foe.isHidden && foe.footCenter.X < Hero.footCenter.X - 2);
        PlayUntil(() => !foe.isHidden);
        PlayUntil(() => foe.isHidden);
        PlayUntil(() => !foe.isHidden);
        Assert.Equal(2, MathF.Abs(foe.footCenter.X - Hero.footCenter.X), 0.1f);
        PlayUntil(() => Doing(foe) == Role.Dull);
        // One hit for each of the three arrows in the series.
        Assert.Equal(3, hits);
    }

    [Fact]
    public void An_attack_that_is_broken_off_in_the_air_is_undone()
    {
        var foe = Attacker<TourAttack>("");
        PlayUntil(() => foe.xyType == UnitXYType.Air);
        Assert.True(foe.enterStunState(3));
        // The stun lasts 3 seconds, so the checks see him still in it, before another attack could
        // reset his values.
        Play(2);
        Assert.Equal((UnitXYType.Ground, 1f, true, 0), (foe.xyType, foe.timeScaleRate, foe.canBeFindObj.result, hits));
        Assert.Equal(Hero.footCenter.Y, foe.footCenter.Y, 0.5f);
    }

    /// <summary>
    /// The foe's width is 2.2 less the hero's, so half of both widths makes 1.1, the distance at
    /// which they stand side by side. The dull time of 9 seconds keeps him in Dull while a test
    /// looks at him.
    /// </summary>
    private Foe Attacker<T>(string attack, string config = nameof(FoeAttackConfig), float gap = 4, int character = 25)
        where T : FoeAttack
    {
        // The state row names the attack by its class name, so the type has to be registered
        // before Meet creates the foe.
        ClassNames.Add<T>();
        FoeFiles.Use(
            $$"""{"1": {"category": 1, "character": {{character}}, "size": [{{2.2f - Hero.size.X}}, 3]} }""",
            $$"""
            {"1": {"basic": {"property": 1}, "prepare": {}, "dull": {"dullTime": 9}, "move": {"cooldown": [[99]]}, "attack": { {{attack}} } } }
            """,
            """{"1": {"health": 1000, "attack": 1}}""",
            $$"""{"1": {"state": {"attack": "{{typeof(T).Name}}"}, "config": {"attack": "{{config}}"} } }""");
        var foe = Meet(1);
        // Set after his arrival, so that the gap is exact when the attack starts.
        foe.footCenter = Hero.footCenter + new Vector2(gap, 0);
        Assert.True(foe.enterAttackState(FoeAttackType.Normal, Role.Attack));
        Frames(1);
        return foe;
    }

    private sealed class RingAttack : FoeAttack
    {
        public override void prepare() => Perform(Steps());

        private IEnumerable<AttackStep> Steps()
        {
            // One ring both draws the warning and decides the hit, so the marked ground and the
            // struck ground agree.
            var ring = new RingBlow(4, 8);
            ring.Warn(warningObject, 0.5f);
            yield return 0.5f;
            if (ring.Reaches(enemy, attackTarget!))
                hurtAttackTarget(attackTarget!);
            status = FoeAttackStatus.Over;
        }
    }

    private sealed class TourAttack : FoeAttack
    {
        public override void prepare() => Perform(Steps());

        /// <summary>
        /// Takes back pending shots when the state is left, so that a broken-off attack does not
        /// still release them.
        /// </summary>
        public override void WillExit(Role? next, bool disposed)
        {
            Shots.TakeBackPending();
            base.WillExit(next, disposed);
        }

        private IEnumerable<AttackStep> Steps()
        {
            yield return Dig.Sink();
            Dig.StartTrail();
            yield return Dig.Tunnel(Shots.TargetFoot - new Vector2(3, 0), 0.5f);
            yield return Dig.Surface();
            yield return Blink.Vanish(0.3f);
            Blink.MoveBesideTarget();
            yield return Blink.Appear();
            // Height, double speed and not being findable are what the break-off test expects to
            // find undone.
            TakeOff(5);
            (enemy.timeScaleRate, canBeFind) = (2, false);
            var arrow = BulletDataHandler.Instance.configRoot.getConfig(201)!;
            yield return AttackStep.Series(3, 0.6f, _ => Shots.Put(arrow, Shots.TargetFoot));
            // The limit of 5 seconds lets the attack end even if an arrow stays out.
            yield return AttackStep.Until(() => !Shots.Out.Any(), atMost: 5);
            status = FoeAttackStatus.Over;
        }
    }
}
