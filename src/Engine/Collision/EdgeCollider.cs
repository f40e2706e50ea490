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
        SetWalls(path);
    }
}
