using System.Numerics;
using Engine.Scenes;
using Dynamics = nkast.Aether.Physics2D.Dynamics;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine.Collision;

public enum BodyKind
{
    /// <summary>Never moves by itself. Two bodies touch only if at least one is dynamic.</summary>
    Static,

    /// <summary>Moves by its velocity and passes through everything.</summary>
    Kinematic,

    /// <summary>Moves by its velocity and is stopped by solid colliders.</summary>
    Dynamic,
}

/// <summary>
/// Joins all colliders on an object and below it into one physical body. The body always follows the transform; between steps
/// only <see cref="Velocity"/> moves it.
/// </summary>
public sealed class Body : Component
{
    private Vector2 velocity;
    private BodyKind kind = BodyKind.Dynamic;
    private Vector2 placed;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            if (kind == value)
                return;

            kind = value;
            LeaveSolver(); // the next step takes it up again as what it is now
        }
    }

    /// <summary>Units per second in the space of <see cref="Physics.Space"/>. A wall removes the part that points into it.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            if (!float.IsFinite(value.X + value.Y))
            {
                Log.WarnOnce($"velocity {Owner.Name}", $"'{Owner.Name}' was given a speed that is no number; it stands still");
                value = Vector2.Zero;
            }

            velocity = value;
            Solver?.LinearVelocity = new SolverVector(value.X, value.Y);
        }
    }

    /// <summary>Degrees per second. Turns the object unless <see cref="FreezeRotation"/> is set.</summary>
    public float AngularVelocity { get; set; }

    /// <summary>Ignores <see cref="AngularVelocity"/>: the body turns only with its transform.</summary>
    public bool FreezeRotation { get; set; }

    // There is no gravity and no drag, and bodies only push against walls. The values below are kept for code that sets and
    // reads them; they have no effect.
    public float Mass { get; set; } = 1;

    public float GravityScale { get; set; }

    public float LinearDamping { get; set; }

    public float AngularDamping { get; set; }

    public Vector2 CenterOfMass { get; set; }

    public bool Continuous { get; set; } = true;

    internal Dynamics.Body? Solver { get; private set; }

    /// <summary>Rotation and scale of the object in physics space, without its position.</summary>
    internal Matrix3x2 Shape { get; private set; }

    internal int Index { get; set; } = -1;

    protected override void OnEnabled()
    {
        Owner.Body = this;
        Physics.Add(this);
    }

    protected override void OnDisabled()
    {
        if (Owner.Body == this)
            Owner.Body = null;
        Physics.Remove(this);
        LeaveSolver();
    }

    /// <summary>Reads the position from the transform.</summary>
    internal void Follow()
    {
        if (AngularVelocity != 0 && !FreezeRotation && kind != BodyKind.Static)
            Transform.Rotation += AngularVelocity * Time.FixedStep;

        var toSpace = Physics.ToSpace(Transform);
        var place = toSpace.Translation;
        toSpace.Translation = Vector2.Zero;
        Shape = toSpace;
        if (place == placed || !float.IsFinite(place.X + place.Y))
            return;

        placed = place;
        if (Solver == null)
            return;

        var at = new SolverVector(place.X, place.Y);
        Solver.SetTransformIgnoreContacts(ref at, 0);
    }

    /// <summary>Gives the body to the solver. Only bodies with solid colliders need that; all others just move by their velocity.</summary>
    internal Dynamics.Body EnterSolver()
    {
        if (Solver != null)
            return Solver;

        Solver = new Dynamics.Body
        {
            BodyType = (Dynamics.BodyType)kind,
            Position = new SolverVector(placed.X, placed.Y),
            FixedRotation = true,
            SleepingAllowed = false,
            LinearVelocity = new SolverVector(velocity.X, velocity.Y),
        };
        Physics.World.Add(Solver);
        return Solver;
    }

    /// <summary>Writes the position after this step to the transform.</summary>
    internal void Move()
    {
        if (kind == BodyKind.Static)
            return;

        var moved = placed + velocity * Time.FixedStep;
        if (Solver != null)
        {
            moved = new Vector2(Solver.Position.X, Solver.Position.Y);
            velocity = new Vector2(Solver.LinearVelocity.X, Solver.LinearVelocity.Y);
        }

        if (moved == placed)
            return;

        Physics.PutAt(Transform, moved);
        placed = moved;
    }

    private void LeaveSolver()
    {
        if (Solver != null)
            Physics.World.Remove(Solver);
        Solver = null;
    }
}
