namespace Game.Core;

/// <summary>
/// The property's value comes from the configuration: from the key with its name, or from the given one. If that is absent, it gets its
/// initial value; a list or object that can't be null is then empty. The class must be partial, because the code that reads is generated.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ReadAttribute(string? key = null) : Attribute
{
    public string? Key => key;
}
