namespace Game.Core;

/// <summary>A key in a text; as text it is its present value.</summary>
public class BaseSubFormatKeyObj(string key)
{
    public readonly string key = key;

    public sealed override string? ToString() => getString();

    public virtual string? getString() => "";
}
