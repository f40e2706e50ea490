namespace Game.Core;

/// <summary>A key whose value is already a text.</summary>
public sealed class SubFormatKeyObjSimple(string key, Func<string?> getStringFunc) : BaseSubFormatKeyObj(key)
{
    private Func<string?> getStringFunc = getStringFunc;

    public void reload(Func<string?> getStringFunc) => this.getStringFunc = getStringFunc;

    public override string? getString() => getStringFunc();
}
