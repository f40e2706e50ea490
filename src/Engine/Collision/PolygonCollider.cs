using System.Numerics;

namespace Engine.Collision;

/// <summary>A filled outline, which may change at any time. Without area it touches nothing.</summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[] points = [];

    public ReadOnlySpan<Vector2> Points => points;

    /// <param name="path">The corners in order, clockwise or not.</param>
    public void SetPoints(params ReadOnlySpan<Vector2> path)
    {
        if (path.SequenceEqual(points))
            return;

        if (path.Length != points.Length)
            points = new Vector2[path.Length];
        path.CopyTo(points);
        Span<Vector2> corners = path.Length <= 32 ? stackalloc Vector2[path.Length] : new Vector2[path.Length];
        path.CopyTo(corners);
        SetPolygon(corners);
    }

    public void SetBox(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        SetPoints(new(-x, -y), new(x, -y), new(x, y), new(-x, y));
    }
}
