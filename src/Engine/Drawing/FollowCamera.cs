using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>A place from which the battle may be seen, which keeps up with somebody.</summary>
public sealed class FollowCamera : Component
{
    public Transform? Follow { get; set; }

    public float HalfHeight { get; set; }

    /// <summary>Share of the screen's height within which the followed one may move without taking the view along.</summary>
    public float DeadZoneHeight { get; set; } = 1;

    /// <summary>Share of the screen's height that the followed one never leaves.</summary>
    public float SoftZoneHeight { get; set; } = 1;

    public Vector2 Position => Transform.Position;

    internal Vector2 ShownPosition => Position;

    /// <summary>Puts the view there at once, without damping.</summary>
    public void ForcePosition(Vector2 position) => Transform.Position = position;

    internal void Advance(float seconds)
    {
    }
}
