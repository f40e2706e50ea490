using System.Numerics;

namespace Engine.Collision;

/// <summary>A line of walls without an inside. Repeat the first point at the end to close it.</summary>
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
