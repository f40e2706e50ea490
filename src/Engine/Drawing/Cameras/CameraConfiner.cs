using System.Numerics;
using Engine.Collision;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>Keeps the left and right side of the view within a room. The room's height is no limit.</summary>
public sealed class CameraConfiner : Component
{
    /// <summary>The room; null sets no limit.</summary>
    public PolygonCollider? Shape { get; set; }

    internal Vector2 Confine(Vector2 position, float halfWidth)
    {
        if (!Shape.IsAlive() || Shape.Points.IsEmpty)
            return position;

        // The room's position without the camera shake.
        var placed = Matrix3x2.CreateTranslation(Shape.Offset) * Physics.ToSpace(Shape.Transform);
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var point in Shape.Points)
        {
            var x = Vector2.Transform(point, placed).X;
            (left, right) = (Math.Min(left, x), Math.Max(right, x));
        }

        var isNarrow = right - left <= halfWidth * 2;
        return position with { X = isNarrow ? (left + right) / 2 : Math.Clamp(position.X, left + halfWidth, right - halfWidth) };
    }
}
