using System.Numerics;
using Engine.Scenes;

namespace Engine.Collision;

/// <summary>
/// Walks its object to a destination, avoids other agents and stays on the walkable ground. There are no obstacles, so the path
/// is a straight line.
/// </summary>
public sealed class PathAgent : Component
{
    private const float SlowdownDistance = 0.3f;
    private const float ArriveDistance = 0.2f;

    private Vector2 goal;
    private float goalAge = float.MaxValue;
    private SceneObject? destination;

    /// <summary>The object to walk to; it may move. With null the agent stands still.</summary>
    public SceneObject? Destination
    {
        get => destination;
        set
        {
            destination = value;
            goalAge = float.MaxValue;
        }
    }

    /// <summary>Units per second; 0 stops at once.</summary>
    public float MaxSpeed { get; set; }

    /// <summary>If false, the agent stays where it is; others still walk around it.</summary>
    public bool CanMove { get; set; } = true;

    /// <summary>A standing agent drifts away from others that overlap it.</summary>
    public bool MakesRoom { get; set; }

    /// <summary>Radius in units: two agents keep a distance of both their radii.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>Additional radius in units that the agent keeps free when it makes room.</summary>
    public float ElbowRoom { get; set; }

    /// <summary>No effect: nobody walks over or under anybody. Kept for code that sets it.</summary>
    public float Height { get; set; }

    /// <summary>Seconds between two looks at where the destination is.</summary>
    public float RepathInterval { get; set; } = 0.2f;

    /// <summary>The area that no agent leaves. Null is endless ground.</summary>
    public static Rect? WalkableArea { get; set; }

    internal Vector2 Place { get; private set; }

    /// <summary>The velocity that the agent would have without others in its way.</summary>
    internal Vector2 Wish { get; private set; }

    /// <summary>Moves the object at once, for a knock-back for example, but not off the walkable ground.</summary>
    public void Move(Vector2 delta)
    {
        Place = Physics.ToSpace(Transform).Translation;
        MoveOnGround(delta);
    }

    protected override void OnEnabled()
    {
        goalAge = float.MaxValue;
        PathAgents.Add(this);
    }

    protected override void OnDisabled() => PathAgents.Remove(this);

    internal bool IsFree => CanMove && MaxSpeed > 0;

    internal void Look()
    {
        Place = Physics.ToSpace(Transform).Translation;
        Wish = Vector2.Zero;
        if (!IsFree || !Destination.IsAlive())
            return;

        goalAge += Time.FixedStep;
        if (goalAge >= RepathInterval)
        {
            goalAge = 0;
            goal = Physics.ToSpace(Destination.Transform).Translation;
        }

        var way = goal - Place;
        var distance = way.Length();
        if (distance > ArriveDistance)
            Wish = way / distance * Math.Min(MaxSpeed * Math.Min(1, distance / SlowdownDistance), distance / Time.FixedStep);
    }

    internal void Drift(Vector2 velocity)
    {
        if (velocity != Vector2.Zero)
            MoveOnGround(velocity * Time.FixedStep);
    }

    internal void Walk(Vector2 velocity)
    {
        var speed = velocity.Length();
        if (speed > MaxSpeed)
            velocity *= MaxSpeed / speed;
        if (velocity != Vector2.Zero)
            MoveOnGround(velocity * Time.FixedStep);
    }

    private void MoveOnGround(Vector2 delta)
    {
        var place = Place + delta;
        if (WalkableArea is { } area)
        {
            // An agent that enters from outside may walk in but no further away.
            place = Vector2.Clamp(
                place,
                Vector2.Min(area.Position, Place),
                Vector2.Max(area.Position + area.Size, Place));
        }

        Place = place;
        Physics.PutAt(Transform, place);
    }
}
