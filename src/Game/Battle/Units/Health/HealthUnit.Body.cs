/*
 * Creates and removes the two colliders of a unit, one over its whole figure for hits and a flat
 * one at its feet for standing. Each has a contact node under the unit's node and a field for node
 * and collider, filled together by the create method and set to null together by the remove
 * method. Subclasses can switch either off or resize the land body.
 */
using Engine.Collision;

namespace Game.Battle;

/// <summary>The unit's colliders: where it can be hit, and where it stands.</summary>
public partial class HealthUnit
{
    private Collider? hurtCollider;
    private Collider? landCollider;

    public UnitContactNode? hurtNode { get; private set; }

    public UnitContactNode? landNode { get; private set; }

    public virtual bool needHurtBody => true;

    public virtual bool needLandBody => true;

    /// <summary>
    /// A unit of size 2 by 4 gets a land body of 1.2 by 0.4.
    /// </summary>
    public virtual Vector2 landBodySize => new(0.6f * size.X, 0.1f * size.Y);

    public virtual void createHurtBody()
    {
        if (!needHurtBody)
            return;

        // The node comes first because the fixture is created on its game object. Remove an
        // existing body before creating another, as the fields hold only the latest.
        hurtNode = AddPart(Lowercase.Body);
        // Moved up by half the height, so that the box stands on the node's origin instead of
        // being centred on it.
        hurtCollider = createFixture(
            new PolygonCollider2DShape(size.X / 2, size.Y / 2, new Vector2(0, size.Y / 2)), Lowercase.Body, hurtNode.go);
    }

    public virtual void createLandBody()
    {
        if (!needLandBody)
            return;

        landNode = AddPart(Lowercase.LandBody);
        landCollider = createFixture(new CapsuleCollider2DShape(landBodySize, Vector2.Zero), Lowercase.LandBody, landNode.go);
    }

    public virtual void removeHurtBody()
    {
        RemovePart(hurtNode, hurtCollider);
        hurtNode = null;
        hurtCollider = null;
    }

    public virtual void removeLandBody()
    {
        RemovePart(landNode, landCollider);
        landNode = null;
        landCollider = null;
    }

    private UnitContactNode AddPart(string name)
    {
        var part = createUnitNode<UnitContactNode>(UnitNode.contactClassName, name);
        node.addChild(part);
        return part;
    }

    private void RemovePart(UnitContactNode? part, Collider? collider)
    {
        if (part == null)
            return;

        // A collider that is already destroyed is not deleted again, but its node is still taken
        // off below.
        if (collider is { Destroyed: false })
        {
            deleteFixture(collider);
            collider.Owner.Remove(collider);
        }

        part.unit = null;
        part.removeFromParent();
    }
}
