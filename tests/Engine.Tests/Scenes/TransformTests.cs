/*
 * Checks the arithmetic of nested transforms: points and rotations through parents, change of
 * parent, and the range in which angles are read. Each test builds one or two objects with the
 * base class's Object and compares world values with numbers worked out by hand.
 */
using System.Numerics;

namespace Engine.Tests.Scenes;

public sealed class TransformTests : EngineTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1)]
    [InlineData(1e-30f, 1e-30f)]
    public void Scaled_to_nothing_every_point_is_the_origin(float x, float y)
    {
        var parent = Object("parent", 3, 4);
        parent.Transform.LocalScale = new(x, y, 0);
        var child = Object("child", 1, 1, parent);

        Assert.Equal(Vector2.Zero, child.Transform.PointToLocal(new(7, 7)));
    }

    [Fact]
    public void Parents_move_turn_and_mirror_what_is_below()
    {
        var parent = Object("parent", 10, 0);
        var child = Object("child", 2, 1, parent);
        parent.Transform.LocalRotation = 90;
        parent.Transform.LocalScale = new(-1, 1, 0);

        // Scale, then turn, then move: (2, 1) is mirrored to (-2, 1), turned by 90 degrees to (-1,
        // -2) and moved by 10 to (9, -2).
        Assert.Equal(0, Vector2.Distance(new(9, -2), child.Transform.Position), 1e-5f);
        Assert.Equal(0, Vector2.Distance(new(1, 1), child.Transform.PointToLocal(child.Transform.PointToWorld(new(1, 1)))), 1e-5f);
        child.Transform.Position = new(4, 4);
        Assert.Equal(0, Vector2.Distance(new(4, 4), child.Transform.Position), 1e-5f);
        child.Transform.Rotation = 30;
        Assert.Equal(30, child.Transform.Rotation, 1e-3f);
    }

    [Theory]
    [InlineData(true, 5, 5)]
    [InlineData(false, 11, 9)]
    public void A_new_parent_takes_the_place_along_only_when_asked(bool keepWorld, float x, float y)
    {
        var parent = Object("parent", 1, -1);
        parent.Transform.LocalScale = new(2, 2, 1);
        var child = Object("child", 5, 5);

        child.Transform.SetParent(parent.Transform, keepWorld);

        // Without keepWorld, (5, 5) is read as local: doubled and moved by (1, -1), it gives (11,
        // 9), and the scale doubles too.
        Assert.Equal(new Vector2(x, y), child.Transform.Position);
        Assert.Equal(keepWorld ? new Vector2(1, 1) : new Vector2(2, 2), child.Transform.WorldScale);
    }

    /// <summary>
    /// Angles are read above -180 and up to 180 inclusive: -180 becomes 180, 725 loses two turns,
    /// and NaN becomes 0.
    /// </summary>
    [Theory]
    [InlineData(180, 180)]
    [InlineData(-180, 180)]
    [InlineData(540, 180)]
    [InlineData(725, 5)]
    [InlineData(float.NaN, 0)]
    public void Angles_are_read_in_one_turn(float written, float read)
    {
        var transform = Object("").Transform;
        transform.LocalRotation = written;
        Assert.Equal(read, transform.LocalRotation, 1e-3f);
    }

    [Fact]
    public void Nothing_goes_below_itself()
    {
        ExpectedErrors = 1;
        var parent = Object("parent");
        var child = Object("child", 0, 0, parent);

        // Would close a circle, so it is refused with one logged error and the parent stays at the
        // top.
        parent.Transform.SetParent(child.Transform);

        Assert.Null(parent.Parent);
    }
}
