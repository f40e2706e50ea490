namespace Game.Core;

/// <summary>A key of a description with the source of its value.</summary>
public sealed class DescFormatObject(int index, string key, Func<string?> func)
{
    public readonly int index = index;
    public readonly string key = key;
    public Func<string?> func = func;
}
