using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle from its corner of smallest x and y. On the field y points up and that corner is the lower left one,
/// on screens y points down and it is the upper left one.
/// </summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float FarY => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect FromCorners(Vector2 a, Vector2 b)
    {
        var min = Vector2.Min(a, b);
        var size = Vector2.Max(a, b) - min;
        return new Rect(min.X, min.Y, size.X, size.Y);
    }

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < FarY;

    public bool Overlaps(Rect other) => other.X < Right && X < other.Right && other.Y < FarY && Y < other.FarY;

    /// <summary>The intersection with the other one; without size if there is none.</summary>
    public Rect Cut(Rect other)
    {
        var (x, y) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new Rect(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(FarY, other.FarY) - y));
    }
}
