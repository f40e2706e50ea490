using Engine.Collision;

namespace Game.Battle;

/// <summary>A contact between two units, as one of them sees it.</summary>
public readonly partial struct Contact2D
{
    public Contact2D(Unit ownUnit, in Contact contact)
    {
        this.ownUnit = ownUnit;
        ownCollider = contact.Own;
        otherCollider = contact.Other;
        otherUnit = contact.Other?.Owner.Get<UnitNode>()?.unit;
        contactPoint = contact.Center;
        colliderName = ownUnit.getColliderName(contact.Own);
        otherColliderName = otherUnit?.getColliderName(contact.Other);
    }

    public Unit ownUnit { get; }

    public Collider ownCollider { get; }

    /// <summary>The other unit; null if the other collider belongs to none, or to one that has left the field.</summary>
    public Unit? otherUnit { get; }

    public Collider? otherCollider { get; }

    /// <summary>The middle of the contact points of solid colliders; (0, 0) for all others.</summary>
    public Vector2 contactPoint { get; }

    /// <summary>The name of the unit's own collider, such as "body".</summary>
    public string? colliderName { get; }

    public string? otherColliderName { get; }
}
