using Engine.Collision;

namespace Game.Battle;

/// <summary>Tells its unit what the colliders on this node touch.</summary>
public class UnitContactNode : UnitNode, IContactListener
{
    public void OnContactBegin(Contact contact) => unit?.BeginContact(contact);

    public void OnContactEnd(Contact contact) => unit?.EndContact(contact);
}
