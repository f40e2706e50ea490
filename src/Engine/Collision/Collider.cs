using System.Numerics;
using Engine.Scenes;

namespace Engine.Collision;

/// <summary>How a solid collider slides along others (0: freely) and springs off them (0: not at all).</summary>
public readonly record struct ColliderMaterial(float Friction, float Bounciness);

/// <summary>
/// A shape that can touch others. It belongs to the nearest <see cref="Collision.Body"/> at or above its object and counts
/// as a fixed part of the world without one. What it may touch depends on the layer of its own object,
/// see <see cref="Physics.SetLayerCollision"/>.
/// </summary>
public abstract class Collider : Component
{
    private static uint made;

    private readonly Fixtures fixtures;
    private Vector2 offset;
    private Matrix3x2 fitted;
    private bool changed = true;

    private protected Collider() => fixtures = new Fixtures(this);

    /// <summary>Lets things through and only tells of them. Changing it begins and ends no contact.</summary>
    public bool IsTrigger
    {
        get => fixtures.IsTrigger;
        set => fixtures.IsTrigger = value;
    }

    public ColliderMaterial Material
    {
        get => fixtures.Material;
        set => fixtures.Material = value;
    }

    /// <summary>Where the shape's own (0, 0) lies on the object.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            if (offset == value)
                return;

            offset = value;
            Reshaped();
        }
    }

    public Body? Body
    {
        get
        {
            for (var at = Transform; at != null; at = at.Parent)
            {
                if (at.Owner.Body is { } body)
                    return body;
            }

            return null;
        }
    }

    /// <summary>Which collider this is, counted since the program began: the order in which contacts are told.</summary>
    internal uint Number { get; } = ++made;

    internal int Index { get; set; } = -1;

    protected override void OnEnabled() => Physics.Add(this);

    protected override void OnDisabled()
    {
        Physics.Remove(this);
        fixtures.Clear();
    }

    /// <summary>Gives the solver the shape as it lies now. A step calls it for each collider, so nothing changed must cost nothing.</summary>
    internal void Follow()
    {
        var body = Body;
        var toBody = body == null ? Physics.ToSpace(Transform) : Transform.RelativeTo(body.Transform) * body.Shape;
        var moved = fixtures.MoveTo(body, Owner.Layer);
        if (!moved && !changed && toBody == fitted)
            return;

        fitted = toBody;
        changed = false;
        Fit(fixtures, Matrix3x2.CreateTranslation(offset) * toBody);
    }

    internal bool Cast(Vector2 from, Vector2 to, out float share, out Vector2 normal) => fixtures.Cast(from, to, out share, out normal);

    private protected void Reshaped() => changed = true;

    /// <summary>Hands in the shape, its points taken through the matrix.</summary>
    private protected abstract void Fit(Fixtures fixtures, Matrix3x2 toBody);
}
