using Engine.Collision;

namespace Game.Battle;

/// <summary>Two units touch, seen from one of them.</summary>
public readonly struct Contact2D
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

    /// <summary>None when the other side is no unit, or is one no longer.</summary>
    public Unit? otherUnit { get; }

    public Collider? otherCollider { get; }

    /// <summary>The middle of the points where solid things meet; (0, 0) for all others.</summary>
    public Vector2 contactPoint { get; }

    /// <summary>What the unit calls this part of itself, such as "body".</summary>
    public string? colliderName { get; }

    public string? otherColliderName { get; }

    /// <summary>Lets the other side be solid, or lets everything pass through it.</summary>
    public void setEnabled(bool enabled)
    {
        if (otherCollider != null)
            otherCollider.IsTrigger = !enabled;
    }
}
