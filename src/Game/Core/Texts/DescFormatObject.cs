namespace Game.Core;

/// <summary>A key of a description and where its value comes from.</summary>
public sealed class DescFormatObject(int index, string key, Func<string?> func)
{
    public readonly int index = index;
    public readonly string key = key;
    public Func<string?> func = func;
}
