using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>Keeps the sides of the view within a room. The room's height is no limit.</summary>
public sealed class CameraConfiner : Component
{
    /// <summary>The room; none lets the view go anywhere.</summary>
    public Rect? Room { get; set; }

    internal Vector2 Confine(Vector2 position, float halfWidth)
    {
        if (Room is not { } room)
            return position;

        var x = room.Width <= halfWidth * 2 ? room.Center.X : Math.Clamp(position.X, room.X + halfWidth, room.Right - halfWidth);
        return position with { X = x };
    }
}
