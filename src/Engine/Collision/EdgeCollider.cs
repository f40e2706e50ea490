using System.Numerics;

namespace Engine.Collision;

/// <summary>A line of walls without an inside. With the first point repeated at the end it closes.</summary>
public sealed class EdgeCollider : Collider
{
    private Vector2[] points = [];

    public ReadOnlySpan<Vector2> Points => points;

    public void SetPoints(params ReadOnlySpan<Vector2> path)
    {
        points = path.ToArray();
        Reshaped();
    }

    private protected override void Fit(Fixtures fixtures, Matrix3x2 toBody)
    {
        var fitted = new Vector2[points.Length];
        for (var i = 0; i < fitted.Length; i++)
            fitted[i] = Vector2.Transform(points[i], toBody);
        fixtures.SetChain(fitted);
    }
}
