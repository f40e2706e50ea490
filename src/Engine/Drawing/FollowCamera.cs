using System.Numerics;
using Engine.Collision;
using Engine.Scenes;
using Engine.Window;

namespace Engine.Drawing;

/// <summary>
/// A place from which the battle may be seen. Sideways it keeps up with the one it follows; upwards only when that one leaves the
/// dead zone, otherwise the view stands on the ground.
/// </summary>
public sealed class FollowCamera : Component
{
    /// <summary>After this time hardly anything is left of the way to go.</summary>
    private const float Damping = 0.3f;

    private Transform? follow;
    private bool hasArrived;

    public Transform? Follow
    {
        get => follow;
        set
        {
            hasArrived &= follow != null;
            follow = value;
        }
    }

    public float HalfHeight { get; set; } = Screen.Height / 200f;

    /// <summary>Lower edge of the view while it stands on the ground.</summary>
    public float Ground { get; set; } = -7.5f;

    /// <summary>Share of the screen's height within which the followed one may move without taking the view along.</summary>
    public float DeadZoneHeight { get; set; } = 1;

    /// <summary>Share of the screen's height that the followed one never leaves.</summary>
    public float SoftZoneHeight { get; set; } = 1;

    /// <summary>So far it looks past the followed one, and past its place on the ground.</summary>
    public Vector2 Lean { get; set; }

    public Vector2 Position => Transform.Position;

    private float HalfWidth => HalfHeight * Screen.Width / Screen.Height;

    /// <summary>Puts the view there at once, without damping.</summary>
    public void ForcePosition(Vector2 position)
    {
        Transform.Position = position;
        hasArrived = true;
    }

    /// <summary>Where the view stands before there is anybody to follow.</summary>
    internal void Rest() => Transform.Position = new Vector2(HalfWidth, Ground + HalfHeight);

    internal void Advance(float seconds)
    {
        var position = Position;
        if (follow is { Owner.Destroyed: false })
        {
            var share = hasArrived ? 1 - MathF.Pow(0.01f, seconds / Damping) : 1;
            hasArrived = true;
            var target = Physics.ToSpace(follow).Translation; // a hit shakes the battle, not the look at it
            position.X += (target.X + Lean.X - position.X) * share;
            position.Y = FollowUpwards(position.Y, target.Y, share);
        }

        Transform.Position = Get<CameraConfiner>()?.Confine(position, HalfWidth) ?? position;
    }

    private float FollowUpwards(float y, float target, float share)
    {
        if (DeadZoneHeight >= 1)
            return y + (Ground + Lean.Y + HalfHeight - y) * share;

        y += Beyond(target - y, DeadZoneHeight) * share;
        return y + Beyond(target - y, Math.Max(SoftZoneHeight, DeadZoneHeight));
    }

    private float Beyond(float way, float zone)
    {
        var free = zone * HalfHeight; // half the zone, which counts in heights of the whole view
        return way > free ? way - free : way < -free ? way + free : 0;
    }
}
