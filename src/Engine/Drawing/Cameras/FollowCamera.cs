using System.Numerics;
using Engine.Collision;
using Engine.Scenes;
using Engine.Window;

namespace Engine.Drawing;

/// <summary>
/// A possible position of the battle's camera. It follows its target sideways at all times, and upwards only when the target leaves
/// the dead zone; otherwise the view stands on the ground.
/// </summary>
public sealed class FollowCamera : Component
{
    /// <summary>Seconds after which the view has almost reached its target.</summary>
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

    /// <summary>Fraction of the screen's height in which the target may move without moving the view.</summary>
    public float DeadZoneHeight { get; set; } = 1;

    /// <summary>Fraction of the screen's height that the target never leaves.</summary>
    public float SoftZoneHeight { get; set; } = 1;

    /// <summary>How far the view has stepped back: 1 is the usual distance, and 1.5 shows half as much again.</summary>
    public float Distance { get; set; } = 1;

    /// <summary>Offset of the view in units: sideways from the target, upwards from the view's usual position on the ground.</summary>
    public Vector2 Lean { get; set; }

    /// <summary>The middle of the view at the usual distance.</summary>
    public Vector2 Position => Transform.Position;

    /// <summary>The middle of the view at its present distance. From the ground, height 0 is always seen at the same place on the screen.</summary>
    internal Vector2 Middle => Position + new Vector2(0, (Ground + HalfHeight) * (Distance - 1));

    private float HalfWidth => HalfHeight * Distance * Screen.Width / Screen.Height;

    /// <summary>Moves the view there at once, without damping.</summary>
    public void ForcePosition(Vector2 position)
    {
        Transform.Position = position;
        hasArrived = true;
    }

    /// <summary>Moves the view to its position before there is a target.</summary>
    internal void Rest() => Transform.Position = new Vector2(HalfWidth, Ground + HalfHeight);

    internal void Advance(float seconds)
    {
        var position = Position;
        if (follow is { Owner.Destroyed: false })
        {
            var share = hasArrived ? 1 - MathF.Pow(0.01f, seconds / Damping) : 1;
            hasArrived = true;
            var target = Physics.ToSpace(follow).Translation; // without the shaking of the battle's space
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
