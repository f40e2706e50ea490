using System.Numerics;

namespace Engine.Collision;

/// <summary>Two touching colliders, as seen by one of them.</summary>
public readonly struct Contact
{
    private readonly Vector2 first;
    private readonly Vector2 second;

    internal Contact(Collider own, Collider? other, bool isTrigger, int pointCount, Vector2 first, Vector2 second)
    {
        Own = own;
        Other = other;
        IsTrigger = isTrigger;
        PointCount = pointCount;
        this.first = first;
        this.second = second;
    }

    public Collider Own { get; }

    /// <summary>Null if the contact ended because the other collider was destroyed: its object may have been reused by now.</summary>
    public Collider? Other { get; }

    /// <summary>At least one of the two is a trigger.</summary>
    public bool IsTrigger { get; }

    /// <summary>0 to 2. Triggers have no contact points.</summary>
    public int PointCount { get; }

    /// <summary>The middle of the contact points; (0, 0) without any.</summary>
    public Vector2 Center => PointCount switch { 0 => Vector2.Zero, 1 => first, _ => (first + second) / 2 };
}

/// <summary>
/// Implemented by components that want to know what the colliders of their object touch. Called after the physics step, when
/// objects may be created, moved and destroyed.
/// </summary>
public interface IContactListener
{
    void OnContactBegin(Contact contact);

    /// <summary>Called once for every begin, unless the component's own collider is gone.</summary>
    void OnContactEnd(Contact contact);
}

/// <summary>Also called in every further step of a contact. Implement it only where needed: most contacts last long.</summary>
public interface IContactStayListener
{
    void OnContactStay(Contact contact);
}
