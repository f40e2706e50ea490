using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// Contacts between units. A class of units that needs to know when it touches foes has a method
/// <c>beginContactWithFoe(Contact2D)</c>. Likewise, <c>presolveContactWith...</c> is called as long as they touch and
/// <c>endContactWith...</c> at the end, each with the other's
/// <see cref="unitType"/>. Nothing has to be registered; other contacts are ignored.
/// </summary>
public partial class Unit
{
    /// <summary>The handlers that were looked up so far; null for those that this class lacks.</summary>
    public Dictionary<string, Action<Contact2D>?> contactDelegates { get; private set; } = null!;

    public void BeginContact(in Contact contact) => OnBeginContact(new Contact2D(this, contact));

    public void StayContact(in Contact contact) => OnPresolveContact(new Contact2D(this, contact));

    public void EndContact(in Contact contact) => OnEndContact(new Contact2D(this, contact));

    public void OnBeginContact(Contact2D contact)
    {
        if (contact.otherUnit != null)
            invokeContact(DataUtils.Instance.getBeginContact(contact.otherUnit.unitType), contact);
    }

    public void OnPresolveContact(Contact2D contact)
    {
        if (contact.otherUnit != null)
            invokeContact(DataUtils.Instance.getPresolveContact(contact.otherUnit.unitType), contact);
    }

    public void OnEndContact(Contact2D contact)
    {
        if (contact.otherUnit != null)
            invokeContact(DataUtils.Instance.getEndContact(contact.otherUnit.unitType), contact);
    }

    public void invokeContact(string name, Contact2D contact)
    {
        if (!contactDelegates.TryGetValue(name, out var handler))
        {
            handler = DataUtils.getMethod(this, name, simple: true)?.CreateDelegate<Action<Contact2D>>(this);
            contactDelegates[name] = handler;
        }

        handler?.Invoke(contact);
    }

    /// <summary>Calls a method by its name, with one argument or none.</summary>
    /// <returns>Whether such a method exists.</returns>
    public bool invokeMethod(string name, params object[] arguments)
    {
        if (arguments.Length > 1 || DataUtils.getMethod(this, name, arguments) is not { } method)
            return false;

        method.Invoke(this, System.Reflection.BindingFlags.DoNotWrapExceptions, null, arguments, null);
        return true;
    }
}
