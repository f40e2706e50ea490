using System.Numerics;

namespace Engine.Collision;

/// <summary>A filled outline. It may be written again at any time; one without area touches nothing.</summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[] points = [];

    public ReadOnlySpan<Vector2> Points => points;

    /// <param name="path">The corners in order, either way round.</param>
    public void SetPoints(params ReadOnlySpan<Vector2> path)
    {
        if (path.SequenceEqual(points))
            return;

        if (path.Length != points.Length)
            points = new Vector2[path.Length];
        path.CopyTo(points);
        Reshaped();
    }

    public void SetBox(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        SetPoints(new(-x, -y), new(x, -y), new(x, y), new(-x, y));
    }

    private protected override void Fit(Fixtures fixtures, Matrix3x2 toBody)
    {
        Span<Vector2> fitted = points.Length <= 32 ? stackalloc Vector2[points.Length] : new Vector2[points.Length];
        for (var i = 0; i < fitted.Length; i++)
            fitted[i] = Vector2.Transform(points[i], toBody);
        fixtures.SetPolygon(fitted);
    }
}
