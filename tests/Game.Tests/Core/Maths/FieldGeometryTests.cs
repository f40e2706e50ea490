/*
 * Checks the geometry used on the field: turned boxes, line stretches, circles, areas, rays,
 * easing curves and the transforms of nested scene objects. Most tests call one static helper with
 * points whose answer can be worked out by hand, many against the same square from (0, 0) to (2,
 * 2). Edge cases matter most here, as the helpers differ in whether touching or lying inside
 * counts as a hit. The easing test instead walks through the whole enum and compares each curve
 * with its slope.
 */
using static Game.Core.GameLib;

namespace Game.Tests.Core;

public class FieldGeometryTests
{
    private static readonly Rect Square = new(0, 0, 2, 2);

    [Theory]
    [InlineData(0.9f, 0, 1, true)]
    [InlineData(1, 0, 1, false)] // touching is not meeting
    [InlineData(1.3f, MathF.PI / 4, 1, false)]
    [InlineData(1.2f, MathF.PI / 4, 1, true)]
    [InlineData(1.3f, 0, 2, true)]
    public void Turned_boxes_meet_when_no_side_parts_them(float distance, float rotation, float scale, bool expected)
    {
        var (one, other) = (new OBB(), new OBB());
        // The last two numbers are half sizes: boxes with 0.5 each part at a distance of 1.
        one.start(0, 0, 0.5f, 0.5f);
        other.start(distance, 0, 0.5f, 0.5f);
        other.setRotation(rotation).setScale(scale, scale);

        Assert.Equal(expected, one.isCollision(other));
        // Asked from both sides, since the answer must not depend on which box is tested against
        // the other.
        Assert.Equal(expected, other.isCollision(one));
    }

    [Fact]
    public void Stretches_meet_at_their_ends_but_not_along_each_other()
    {
        Assert.True(GeometryHelper.intersectLineLine(new(0, 0), new(1, 1), new(1, 1), new(2, 0)));
        Assert.False(GeometryHelper.intersectLineLine(new(0, 0), new(2, 0), new(1, 0), new(3, 0)));
        Assert.False(GeometryHelper.intersectLineLine(new(0, 0), new(1, 0), new(2, -1), new(2, 1)));
        Assert.True(GeometryHelper.intersectLineRectangle(new(1, 1), new(3, 1), Square));
        // A line wholly inside crosses no edge, so it does not count, unlike in the circle test
        // below.
        Assert.False(GeometryHelper.intersectLineRectangle(new(0.5f, 1), new(1.5f, 1), Square));
    }

    [Theory]
    [InlineData(-0.5f, 0, 0.5f, 0, true)] // wholly inside
    [InlineData(-5, 1, 5, 1, false)] // only touches
    [InlineData(0, 0, 5, 0, true)]
    [InlineData(2, 0, 5, 0, false)]
    [InlineData(-5, 0, -2, 0, false)]
    public void An_attack_line_hits_a_round_target(float x1, float y1, float x2, float y2, bool expected) =>
        Assert.Equal(expected, GeometryHelper.intersectCircleLine(new(x1, y1), new(x2, y2), default, 1));

    [Fact]
    public void An_area_holds_its_left_edge_but_not_its_right_one()
    {
        Vector2[] area = [new(0, 0), new(2, 0), new(2, 2), new(0, 2)];

        Assert.True(GeometryHelper.testPoint(new Vector2(0, 1), area));
        // With one edge in and the opposite one out, a point on the border of two adjoining areas
        // belongs to one of them.
        Assert.False(GeometryHelper.testPoint(new Vector2(2, 1), area));
        Assert.False(GeometryHelper.testPoint(new Vector2(1, 3), area));
    }

    [Theory]
    [InlineData(9, 0, true)]
    [InlineData(10, 0, true)]
    [InlineData(11, 0, false)]
    [InlineData(-1, 0, false)]
    [InlineData(5, 1, false)]
    public void A_point_lies_on_a_stretch_from_end_to_end(float x, float y, bool expected) =>
        Assert.Equal(expected, GeometryHelper.testPoint(new Vector3(x, y, 0), default, new Vector3(10, 0, 0)));

    [Theory]
    [InlineData(-1, 1, 1, 0, 0, 1)] // level, from outside
    [InlineData(1, 1, 0, -1, 1, 0)] // upright, from inside
    [InlineData(1, 1, 1, 1, 2, 2)]
    [InlineData(-1, -1, 1, 1, 0, 0)]
    [InlineData(3, 1, 1, 0, 0, 1)] // along an axis it looks both ways
    public void A_ray_finds_the_edge(float x, float y, float dx, float dy, float hitX, float hitY)
    {
        Assert.True(GeometryHelper.rayCast(new(x, y), new(dx, dy), Square, out var hit));
        Assert.Equal(new Vector2(hitX, hitY), hit);
    }

    [Fact]
    public void The_way_to_a_target_ends_at_its_edge()
    {
        // The centre is (1, 1), so the way from (5, 1) runs left and meets the edge at x = 2,
        // after 3.
        Assert.Equal(3, GeometryHelper.distanceTowardCenterFromPoint(new(5, 1), Square), 1e-5f);
        Assert.Equal(0, GeometryHelper.distanceTowardCenterFromPoint(new(1, 1), Square)); // stands on the centre
        // On a slant a ray leading away from the square misses it.
        Assert.False(GeometryHelper.rayCast(new(5, 5), new(1, 1), Square, out _));
    }

    [Fact]
    public void Every_numbered_move_runs_from_start_to_end_as_fast_as_its_slope_says()
    {
        foreach (var ease in Enum.GetValues<EasingFunction.Ease>())
        {
            var move = EasingFunction.GetEasingFunction(ease)!;
            var slope = EasingFunction.GetEasingFunctionDerivative(ease)!;

            // The lookup is checked by method name, so a new ease needs a function called like its
            // enum member and a slope with "D" added.
            Assert.Equal(ease.ToString(), move.Method.Name);
            Assert.Equal(ease + "D", slope.Method.Name);
            Assert.Equal(10, move(10, 30, 0), 0.02f);
            Assert.Equal(30, move(10, 30, 1), 0.02f);
            // Adds up the slope at the middle of 1000 thin slices. The sum must come to the
            // distance covered, 30 - 10 = 20. The tolerance is wide because steep or broken curves
            // are summed less exactly.
            var travelled = Enumerable.Range(0, 1000).Sum(i => slope(10, 30, (i + 0.5f) / 1000) / 1000);
            Assert.Equal(20, travelled, 0.3f);
        }
        Assert.Null(EasingFunction.GetEasingFunction((EasingFunction.Ease)32));
        // Past the end the value stays at 30 and does not run on to 50.
        Assert.Equal(30, EasingFunction.Linear(10, 30, 2));
        // The slope of x * x is 2 * x, which is 2 at the end.
        Assert.Equal(2, EasingFunction.EaseInQuadD(0, 1, 1), 0.01f);
    }

    [Fact]
    public void Things_move_relative_to_what_they_hang_on()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        GameObjectSetter.setPosition(parent, 10, 0);
        GameObjectSetter.setRadian(parent, MathF.PI / 2);
        GameObjectSetter.setPosition(child, 1, 0, 5);
        GameObjectSetter.setScale(child, 2);
        GameObjectSetter.setScaleX(child, 3);

        // setScaleX changes x alone and keeps the y of 2 set before it.
        Assert.Equal(new Vector3(3, 2, 0), GameObjectGetter.getScale(child));
        Assert.Equal(90, GameObjectGetter.getRotation(parent), 1e-4f);
        // The parent's quarter turn carries the child's (1, 0) to (0, 1), and its position adds
        // (10, 0). The next line goes the other way and leaves z as it is.
        Assert.True(Vector2.Distance(new(10, 1), TransformGetter.getGlobalXY(child.Transform)) < 1e-5f);
        Assert.True(Vector3.Distance(new(1, 0, 7), GameObjectConvert.convertToNodeSpace(parent, new Vector3(10, 1, 7))) < 1e-5f);
        parent.DestroyNow();
    }
}
