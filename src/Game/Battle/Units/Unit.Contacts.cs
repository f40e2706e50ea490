using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// Who hears that units touch. A kind of units that cares for touching foes has a method <c>beginContactWithFoe(Contact2D)</c>, and
/// likewise <c>presolveContactWith...</c> for as long as they touch and <c>endContactWith...</c>, each with the other's
/// <see cref="unitType"/>. That is all it takes; other contacts are ignored.
/// </summary>
public partial class Unit
{
    /// <summary>The handlers that were looked for so far, also those that this kind lacks.</summary>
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

    public void OnContact(string name, Contact2D contact) => invokeContact(name, contact);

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
    /// <returns>Whether there is such a method.</returns>
    public bool invokeMethod(string name, params object[] arguments)
    {
        if (arguments.Length > 1 || DataUtils.getMethod(this, name, arguments) is not { } method)
            return false;

        method.Invoke(this, System.Reflection.BindingFlags.DoNotWrapExceptions, null, arguments, null);
        return true;
    }
}
