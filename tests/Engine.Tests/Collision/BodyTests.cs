/*
 * Tests how bodies move, stop, spin and are let go, by setting a velocity, running frames and
 * comparing positions. Field builds a closed rectangular wall from x 1.25 to 35.25 and y -3 to 3,
 * and Walker puts a foe inside whose flat feet are a child object 0.6 wide. A frame lasts a
 * sixtieth of a second, so speed times frames / 60 gives the expected way. Most expected numbers
 * are a wall's place less half the width of the feet.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.Collision;
using Engine.Scenes;

namespace Engine.Tests.Collision;

public sealed class BodyTests : EngineTest
{
    private const int Edge = 17;

    /// <summary>
    /// At speed 90 a single frame covers 1.5 units, more than the feet are wide, so a body that was
    /// only moved and then checked could pass the wall.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(90)]
    public void Feet_stop_at_the_wall_and_rays_report_it(float speed)
    {
        Field();
        var (foe, body) = Walker(30);
        for (var i = 0; i < 120; i++)
        {
            body.Velocity = new(speed, 0);
            Frames(1);
        }

        Assert.Equal(35.25f - 0.3f, foe.Transform.Position.X, 0.03f);
        var hit = Physics.Raycast(foe.Transform.Position, new(1, 0), 10, 1 << Edge);
        Assert.Equal("field", hit?.Collider.Owner.Name);
        Assert.Equal(new Vector2(-1, 0), hit!.Value.Normal);
        Assert.Equal(35.25f, hit.Value.Point.X, 0.001f);
        Assert.Equal(35.25f - foe.Transform.Position.X, hit.Value.Distance, 0.001f);
        // This ray ends at x 20, far short of the wall; the next one is long enough, but its mask
        // leaves out the wall's layer.
        Assert.Null(Physics.Raycast(new(10, 0), new(1, 0), 10, 1 << Edge));
        Assert.Null(Physics.Raycast(foe.Transform.Position, new(1, 0), 10, 1 << 3));
    }

    [Fact]
    public void Sliding_along_a_wall_keeps_the_speed()
    {
        Field();
        var (foe, body) = Walker(20);
        foe.Transform.LocalPosition = new(20, 2.8f, 0);
        for (var i = 0; i < 60; i++)
        {
            body.Velocity = new(-6, 6);
            Frames(1);
        }

        // One second at speed 6 leads from 20 to 14, although the wall stops the upward half of
        // the motion. The feet are 0.1 high, so they rest near y 2.95.
        Assert.Equal(14, foe.Transform.Position.X, 0.05f);
        Assert.InRange(foe.Transform.Position.Y, 2.9f, 3);
    }

    [Theory]
    [InlineData(0, 0.3f)] // its own mirror image
    [InlineData(1, -0.7f)] // a lance that points away from the wall after the turn
    public void Who_turns_round_is_as_wide_as_he_looks(float offset, float reach)
    {
        Field();
        var (foe, body) = Walker(20);
        // With offset 1 the turned capsule lies behind the foe and reaches from -1.3 to -0.7. He
        // therefore passes the wall himself and stops at 35.95.
        foe.Transform.GetChild(0).Owner.Get<CapsuleCollider>()!.Offset = new(offset, 0);
        for (var i = 0; i < 200; i++)
        {
            body.Velocity = new(10, 0);
            // Turns after three frames, when the collider is already in use, so the mirrored shape
            // has to be taken over on the way.
            foe.Transform.LocalScale = new(i < 3 ? 1 : -1, 1, 1);
            Frames(1);
        }

        Assert.Equal(35.25f - reach, foe.Transform.Position.X, 0.03f);
    }

    [Fact]
    public void Free_bodies_move_by_exactly_their_speed_and_by_their_transform()
    {
        var root = Object("root", 3, 1);
        root.Transform.LocalScale = new(-2, 2, 1);
        var unit = Object("unit", 1, 1, root);
        var body = unit.Add<Body>();
        unit.Add<CircleCollider>().Radius = 1;
        var from = unit.Transform.Position;

        body.Velocity = new(6, -3);
        Frames(10);
        // Velocity counts in world units: ten frames give (1, -0.5), although the parent mirrors
        // and doubles its children.
        Assert.Equal(0, Vector2.Distance(from + new Vector2(1, -0.5f), unit.Transform.Position), 1e-4f);

        // Moving the transform by hand carries the body along, and it keeps its speed from the new
        // place.
        unit.Transform.Position = new(20, 20);
        Frames(10);
        Assert.Equal(0, Vector2.Distance(new Vector2(21, 19.5f), unit.Transform.Position), 1e-4f);
    }

    [Fact]
    public void Only_unfrozen_bodies_spin()
    {
        var wheel = Object("wheel").Add<Body>();
        var stone = Object("stone").Add<Body>();
        (wheel.AngularVelocity, stone.AngularVelocity, stone.FreezeRotation) = (90, 90, true);

        Frames(60);

        Assert.Equal(90, wheel.Transform.Rotation, 0.01f);
        Assert.Equal(0, stone.Transform.Rotation);
    }

    [Theory]
    [InlineData(0.5f, 1.4f, true)]
    [InlineData(1.4f, 0.5f, true)]
    [InlineData(1.4f, 1.4f, false)] // in the corner that the outline leaves out
    public void Hollow_outlines_touch_only_where_they_are(float x, float y, bool touches)
    {
        var angle = Object("angle").Add<PolygonCollider>();
        // An L of two arms. The point (1.4, 1.4) is 0.4 from the inner edges, beyond the probe's
        // radius of 0.2, but would lie inside if the shape were filled out to its convex hull.
        angle.SetPoints(new(0, 0), new(0, 2), new(1, 2), new(1, 1), new(2, 1), new(2, 0)); // clockwise, too
        var probe = Object("probe", x, y);
        probe.Add<Body>();
        probe.Add<CircleCollider>().Radius = 0.2f;
        var counter = probe.Add<Counter>();

        Frames(1);

        Assert.Equal(touches ? 1 : 0, counter.Begun);
    }

    [Fact]
    public void A_shrunken_parent_and_wrong_numbers_spoil_nothing()
    {
        Field();
        var parent = Object("parent");
        var child = Object("child", 3, 1, parent);
        child.Add<Body>().Velocity = new(60, 0);
        // A scale of zero can't be undone to turn a world position back into a local one, so the
        // child must keep the place it had.
        parent.Transform.LocalScale = default;
        var (lost, body) = Walker(10);
        body.Velocity = new(float.NaN, 0);
        var (nowhere, _) = Walker(12);
        nowhere.Transform.LocalPosition = new(float.NaN, 0, 0);
        // Starts with its feet 0.05 inside the wall and has to be pushed back, which also shows
        // that the wrong numbers above didn't stop the others.
        var (foe, other) = Walker(35);
        other.Velocity = new(10, 0);

        Frames(30);

        Assert.Equal(new Vector3(3, 1, 0), child.Transform.LocalPosition);
        Assert.Equal(new Vector2(10, 0), lost.Transform.Position);
        Assert.Equal(34.95f, foe.Transform.Position.X, 0.03f);
    }

    [Fact]
    public void Who_has_left_the_field_is_forgotten()
    {
        Field();
        var foe = WalkAndEnd();
        // Collects the foe only if nothing, the physics included, still refers to it.
        GC.Collect();
        Assert.False(foe.IsAlive);
    }

    /// <summary>A method of its own, so that no local variable of the test keeps the foe.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference WalkAndEnd()
    {
        var (foe, _) = Walker(20);
        Frames(3);
        foe.Destroy();
        Frames(3);
        return new WeakReference(foe);
    }

    private static void Field()
    {
        var field = Object("field");
        field.Layer = Edge;
        field.Add<Body>().Kind = BodyKind.Static;
        // The first point is repeated at the end to close the outline.
        field.Add<EdgeCollider>().SetPoints(new(1.25f, -3), new(35.25f, -3), new(35.25f, 3), new(1.25f, 3), new(1.25f, -3));
    }

    private static (SceneObject, Body) Walker(float x)
    {
        var foe = Object("foe", x);
        var body = foe.Add<Body>();
        var feet = Object("landBody", 0, 0, foe).Add<CapsuleCollider>();
        (feet.Size, feet.Horizontal) = (new Vector2(0.6f, 0.1f), true);
        return (foe, body);
    }

    private sealed class Counter : Component, IContactListener
    {
        public int Begun { get; private set; }

        public void OnContactBegin(Contact contact) => Begun++;

        public void OnContactEnd(Contact contact) { }
    }
}
