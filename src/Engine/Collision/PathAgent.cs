using System.Numerics;
using Engine.Scenes;

namespace Engine.Collision;

/// <summary>
/// Walks its object to a destination, gives way to other agents and stays on the walkable ground. The field is open, so the
/// way is straight.
/// </summary>
public sealed class PathAgent : Component
{
    private const float SlowdownDistance = 0.3f;
    private const float ArriveDistance = 0.2f;

    private Vector2 goal;
    private float goalAge = float.MaxValue;
    private SceneObject? destination;

    /// <summary>The object to walk to; it may move. None stands still.</summary>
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

    /// <summary>Off: others still walk around it, but it stays where it is.</summary>
    public bool CanMove { get; set; } = true;

    /// <summary>While it stands, it drifts away from whoever stands inside it.</summary>
    public bool MakesRoom { get; set; }

    /// <summary>How close others come.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>So much more than its radius it likes to have to itself when it makes room.</summary>
    public float ElbowRoom { get; set; }

    /// <summary>Kept for those who set it: nobody walks over or under anybody.</summary>
    public float Height { get; set; }

    /// <summary>So often it looks where its destination is, in seconds.</summary>
    public float RepathInterval { get; set; } = 0.2f;

    /// <summary>Set by the ground it walks on; it never leaves this area. None is endless ground.</summary>
    public static Rect? WalkableArea { get; set; }

    internal Vector2 Place { get; private set; }

    /// <summary>Where it would go if it were alone.</summary>
    internal Vector2 Wish { get; private set; }

    /// <summary>Moves the object at once, a knock-back for example, as far as the ground reaches.</summary>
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
            // Whoever stands outside, because he comes from there, may walk in but no further away.
            place = Vector2.Clamp(
                place,
                Vector2.Min(area.Position, Place),
                Vector2.Max(area.Position + area.Size, Place));
        }

        Place = place;
        Physics.PutAt(Transform, place);
    }
}
