/*
 * Checks the vector, rotation, rectangle and rounding helpers against small cases solved by hand.
 * The tests share no state. Many cases sit on a border, such as a zero vector, a pitch of 90
 * degrees or a half to be rounded, where a rewrite would most easily change the result.
 */
namespace Game.Tests.Core;

public class VectorTests
{
    [Theory]
    [InlineData(0, 0, 0, 0, 0.1f, false)] // nothing is similar to no vector
    [InlineData(1, 1, 1, 1, 0.1f, true)]
    [InlineData(1, 1, 1.099f, 1, 0.1f, true)]
    [InlineData(1, 1, 1.1f, 1, 0.1f, false)]
    [InlineData(1, 1, 1.4f, 1.4f, 0.5f, true)]
    public void Similar_vectors_differ_by_less_than_the_offset(
        float ax, float ay, float bx, float by, float offset, bool expected) =>
        Assert.Equal(expected, Vector2Convert.similar(new Vector2(ax, ay), new Vector2(bx, by), offset));

    [Fact]
    public void Angles_are_measured_from_the_x_axis_or_a_given_direction()
    {
        // The second argument is the number of decimals: 0.9273 becomes 0.93.
        Assert.Equal(0.93f, Vector2Convert.radian(new Vector2(3, 4), 2));
        // With two points the angle is that of the way from the first to the second, here straight
        // up.
        Assert.Equal(MathF.PI / 2, Vector2Convert.radian(new Vector2(1, 0), new Vector2(1, 1)), 1e-6f);
        Assert.Equal(0, Vector2Convert.radian(default, 1, 0, default));
        Assert.Equal(180, Vector2Convert.angle(default, 1, 0, new Vector2(-1, 0)), 1e-4f);
        // The angle lies in the x-z plane. The 7 in y is ignored, or the result would be +90.
        Assert.Equal(-90, Vector3Convert.angle(new Vector3(0, 7, -2)), 1e-4f);
    }

    [Fact]
    public void A_direction_bounces_off_a_wall()
    {
        var bounced = Vector2Convert.reflection(new Vector2(1, -1), new Vector2(0, 3));

        // The result has length 1, and the length of the wall's normal, here 3, plays no part.
        Assert.True(Vector2.Distance(bounced, new Vector2(0.70710677f)) < 1e-6f);
        Assert.Equal(new Vector2(-0.8f, 0.6f), Vector2Convert.normalVector(new Vector2(3, 4)));
        Assert.Equal(new Vector2(1, 1), Vector2Convert.lineIntersection(default, new(2, 2), new(0, 2), new(2, 0)));
    }

    [Fact]
    public void An_arc_goes_through_its_three_points()
    {
        var arc = Vector2Convert.getParabolaConfig(new(0, 0), new(1, 1), new(2, 0));
        var lying = Vector2Convert.getParabolaConfig(new(0, 0), new(1, 1), new(0, 2), false);

        Assert.Equal((-1f, 2f, 0f), (arc.a, arc.b, arc.c));
        // With false the roles of x and y are swapped: x = -y * y + 2 * y runs through the same
        // kind of arc lying on its side.
        Assert.Equal((-1f, 2f, 0f), (lying.a, lying.b, lying.c));
        // The slope is 2 * a * x + b = -2 + 2 = 0 at the top.
        Assert.Equal(0, Vector2Convert.getParabolaSlope(arc.a, arc.b, 1));
    }

    [Theory]
    [InlineData(20, 30, 10)]
    [InlineData(0, 0, -170)]
    [InlineData(90, 40, 0)]
    [InlineData(-90, 40, 0)]
    public void The_angles_of_a_rotation_make_the_same_rotation(float pitch, float yaw, float roll)
    {
        var rotation = Vector3Convert.ToQ(new Vector3(pitch, yaw, roll));

        var angles = Vector3Convert.FromQ2(rotation);

        // At a pitch of 90 or -90 yaw and roll turn about the same axis and can't be told apart,
        // so only the pitch is compared by itself.
        Assert.Equal(pitch, angles.X, 0.001f);
        // A quaternion and its negative are the same rotation, hence the absolute value.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(rotation, Vector3Convert.ToQ(angles))), 1e-5f);
    }

    [Fact]
    public void A_rectangle_contains_its_edges_and_moves()
    {
        var rect = new Rect(0, 0, 10, 5);

        Assert.True(RectConvert.containsPoint(rect, new Vector2(10, 5)));
        Assert.False(RectConvert.containsPoint(rect, new Vector2(10.01f, 5)));
        Assert.Equal(new Rect(1, -2, 10, 5), RectConvert.add(rect, new Vector2(1, -2)));
    }

    [Fact]
    public void Halves_go_to_the_even_neighbour()
    {
        Assert.Equal(2, Mathd.Round(2.5));
        Assert.Equal(-4, Mathd.Round(-3.5));
        // 1.005 is stored as slightly less than that, so it is no true half and rounds down.
        Assert.Equal(1, Mathd.Round(1.005, 2));
        // isZero holds for anything below zero too, while isAbsZero goes by the size.
        Assert.True(Mathd.isZero(-7));
        Assert.False(Mathd.isAbsZero(-7));
        // With the bounds swapped, the first is tested first: 5 is below 10 and gives 10, and 20
        // is above 1 and gives 1.
        Assert.Equal(10, Mathd.Clamp(5, 10, 1));
        Assert.Equal(1, Mathd.Clamp(20, 10, 1));
        Assert.Equal(3, Mathl.CeilToLong(2.1f));
    }
}
