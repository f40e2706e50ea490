/*
 * Checks how units move and how far their attacks reach, with positions worked out for frames of
 * 1/60 second. Rock is a solid box that cannot be knocked back and serves as wall, target or
 * attacker. Walker adds a dynamic body and a doubled knock-back, for the tests in which physics or
 * blows move the unit. Values are set directly on the units, then Frames runs the movement before
 * positions are compared; tests of reach and direction need no frames.
 */
using Engine.Collision;

namespace Game.Tests.Battle;

public sealed class UnitMovementTests : BattleTest
{
    public UnitMovementTests() => SetUpField();

    [Fact]
    public void A_blow_knocks_back_in_a_curve_that_a_second_one_takes_on()
    {
        var unit = Enter<Walker>();
        unit.updateLinearVelocity(60, 0f);
        Frames(2);
        AssertNear(new Vector2(2, 0), unit.xy);

        // Over five frames the way covered after frame k is 2 * (1 - (1 - k/5)^5), fast at first
        // and then slower. After one frame that is about 1.34, so x goes from 2 to about 0.66.
        unit.triggerMoveBack(new Vector2(-1, 0), 5 / 60f);
        Frames(1);
        var first = unit.xy.X;
        AssertNear(new Vector2(2 - 2 * (1 - MathF.Pow(0.8f, 5)), 0), unit.xy); // this kind is thrown twice as far

        // The second blow brings its own direction but continues the running curve at its second
        // frame: y is 2 * (1 - 0.6^5), about 1.84. x is back at 2, so nothing of the first blow's
        // way remains.
        unit.triggerMoveBack(new Vector2(0, 1), 5 / 60f);
        Frames(1);
        AssertNear(new Vector2(2, 2 * (1 - MathF.Pow(0.6f, 5))), unit.xy);
        // These complete the five frames. The last one ends the movement without a further step,
        // hence 0.2^5 and not 0 in the formula. The walking speed set at the start is gone as
        // well.
        Frames(3);
        Assert.Equal(UnitMoveStatus.Stay, unit.moveStatus);
        AssertNear(new Vector2(2, 2 * (1 - MathF.Pow(0.2f, 5))), unit.xy);
        Assert.Equal(Vector2.Zero, unit.velocity);
        Assert.True(first < 1);

        var heavy = Enter<Rock>();
        // Rock does not ask for knock-back, so the blow changes neither its status nor its vector.
        heavy.triggerMoveBack(Vector2.One);
        Assert.Equal((UnitMoveStatus.Stay, Vector2.Zero), (heavy.moveStatus, heavy.moveBackVector));
    }

    [Theory]
    [InlineData(UnitMoveType.Position)]
    [InlineData(UnitMoveType.Speed)]
    public void Solid_feet_stay_on_this_side_of_a_wall(UnitMoveType type)
    {
        Enter<Rock>(UnitGroup.Edge).xy = new Vector2(2, 0);
        var runner = Enter<Walker>();
        runner.moveType = type;
        // The vector only gives the direction; its length of 9 does not count. At a speed of 3, 15
        // frames lead to 0.75.
        runner.updateLinearVelocity(3, new Vector2(9, 0));
        Frames(15);
        Assert.Equal(0.75f, runner.xy.X, 0.001f);
        // Without the wall the runner would now be at 3. Both boxes are half a unit deep on the
        // side where they touch, so it stops near 1, with some room for the physics.
        Frames(45);
        Assert.InRange(runner.xy.X, 0.95f, 1.1f);

        runner.removeLinearVelocity();
        Assert.Equal(Vector2.Zero, runner.body!.Velocity);
    }

    [Theory]
    [InlineData(FixAngleType.None, 150, 1, 10)]
    [InlineData(FixAngleType.Normal, 150, 1, 160)]
    [InlineData(FixAngleType.Skeleton, 30, 1, 20)]
    [InlineData(FixAngleType.Skeleton, 150, -1, -40)] // seen in a mirror: its nose points up as well
    [InlineData(FixAngleType.SkeletonOnlyScaleX, 150, -1, 0)]
    [InlineData(FixAngleType.Rotate, 150, 1, 0)]
    public void A_unit_turns_into_the_direction_it_moves_in(FixAngleType type, float degrees, float scaleX, float rotation)
    {
        var unit = Enter<Rock>();
        unit.fixAngleType = type;
        // Normal adds these 10 degrees, 150 + 10 = 160, and Skeleton subtracts them, 30 - 10 = 20.
        // To the left Skeleton mirrors the figure and turns by what is left: 150 - 180 - 10 = -40.
        // None shows the 10 alone.
        unit.fixRotation = 10;
        unit.updateLinearVelocity(1, FloatConvert.toRadian(degrees));
        Assert.Equal(scaleX, unit.scaleX);
        Assert.Equal(rotation, unit.rotation, 0.001f);
    }

    [Theory]
    [InlineData(FoeRangeType.rect, 3.9f, 0, true)] // half of both widths and the range
    [InlineData(FoeRangeType.rect, 4.1f, 0, false)]
    [InlineData(FoeRangeType.weakRect, -1, 0, false)] // behind
    [InlineData(FoeRangeType.rect, 1, 2, false)] // too high
    [InlineData(FoeRangeType.circle, -1.9f, 0, true)] // half the range and half its width
    [InlineData(FoeRangeType.circle, -2.1f, 0, false)]
    public void Attacks_reach_along_the_ground_or_all_around(int type, float x, float y, bool reached)
    {
        var (unit, target) = (Enter<Rock>(), Enter<Rock>());
        // Half of both widths is 1 + 1. A rect adds the full range of 2 and reaches 4; a circle
        // takes half the range and half of one width and reaches 2, in any direction.
        unit.node.size = target.node.size = new Vector2(2, 2);
        target.xy = new Vector2(x, y);
        Assert.Equal(reached, unit.inAttackRange(target, 2, type, 1.5f));

        // The same to the other side.
        unit.updateScaleX(-1);
        target.xy = new Vector2(-x, y);
        Assert.Equal(reached, unit.inAttackRange(target, 2, type, 1.5f));
        unit.deleteDirty();
        Assert.False(unit.inAttackRange(target, 2, type));
    }

    [Fact]
    public void Whatever_flies_past_within_reach_is_hit()
    {
        var unit = Enter<Rock>();
        unit.node.size = new Vector2(2, 2);
        // Neither end is level with the unit, but the line between them crosses its height at x =
        // 3. Negated, the same line passes behind it, and a circle does not reach that far.
        var (above, below) = (new Vector2(3, 2), new Vector2(3, -2));
        Assert.True(unit.intersectAttackRange(Vector2.Zero, above, below, Vector2.One, 2));
        Assert.False(unit.intersectAttackRange(Vector2.Zero, -above, -below, Vector2.One, 2));
        Assert.False(unit.intersectAttackRange(Vector2.Zero, above, below, Vector2.One, 2, FoeRangeType.circle));
        // The area runs from -1 to 1 around the unit; its lower corner belongs to it, its right
        // border does not.
        Assert.Equal((true, false), (unit.checkInArea(new Vector2(-1, -1)), unit.checkInArea(new Vector2(1, 0))));
    }

    [Fact]
    public void In_the_air_only_the_way_along_the_ground_counts()
    {
        var unit = Enter<Rock>();
        unit.xy = new Vector2(1, 1);
        Assert.Equal(new Vector2(1, 1), unit.groundCenter);
        unit.xyType = UnitXYType.Air;
        // x follows the jump, while the ground height stays at the 1 where the unit took off.
        unit.xy = new Vector2(4, 6);
        Assert.Equal(new Vector2(4, 1), unit.groundCenter);
    }

    [Fact]
    public void A_spinning_body_is_free_to_turn()
    {
        var unit = Enter<Walker>();
        // Half a turn per second for 30 frames makes 90 degrees. Stopping the spin must freeze the
        // rotation again.
        unit.updateAngularVelocity(MathF.PI);
        Frames(30);
        Assert.Equal(90, unit.rotation, 0.1f);
        unit.removeAngularVelocity();
        Assert.True(unit.body!.FreezeRotation);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"{actual} instead of {expected}");

    public class Rock : Unit
    {
        public override UnitLayer originLayer => UnitLayer.Edge;

        /// <summary>
        /// Not a sensor, so the box blocks others; the wall test rests on this.
        /// </summary>
        public override bool sensor(string userData) => false;

        protected override void popFixture() => createFixture(new PolygonCollider2DShape(0.5f, 0.5f), "body");
    }

    public sealed class Walker : Rock
    {
        public override UnitLayer originLayer => UnitLayer.Foe;

        public override bool needMoveBack => true;

        public override float moveBackRate => 2;

        protected override void awake()
        {
            base.awake();
            // A dynamic body is moved and stopped by the physics, which the wall and spin tests
            // need.
            bodyType = BodyKind.Dynamic;
        }
    }
}
