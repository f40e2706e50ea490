namespace Game.Data;

/// <summary>
/// The property belongs to the player's save: under the key with its name, or under the given one. If that is absent, and for a new player, it
/// gets its initial value. The class must be partial, because the code that loads and saves is generated.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SavedAttribute(string? key = null) : Attribute
{
    public string? Key => key;
}
