using Engine.Collision;

namespace Game.Battle;

/// <summary>Reports the contacts of this node's colliders to its unit.</summary>
public class UnitContactNode : UnitNode, IContactListener
{
    public void OnContactBegin(Contact contact) => unit?.BeginContact(contact);

    public void OnContactEnd(Contact contact) => unit?.EndContact(contact);
}
