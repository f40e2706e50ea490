namespace Game.Core;

/// <summary>A key in a text. Converted to a string, it gives its current value.</summary>
public class BaseSubFormatKeyObj(string key)
{
    public readonly string key = key;

    public sealed override string? ToString() => getString();

    public virtual string? getString() => "";
}
