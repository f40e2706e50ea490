namespace Game.Core;

/// <summary>The key object that parsed texts refer to. The source of its value can be replaced without parsing the texts again.</summary>
public sealed class SubFormatKeyObj(string key) : BaseSubFormatKeyObj(key)
{
    private BaseSubFormatKeyObj subObj = new(key);

    public void reload(Func<string?> getStringFunc) => subObj = new SubFormatKeyObjSimple(key, getStringFunc);

    public void reload<T>(Func<T> getVarFunc, Func<T, string?> getStringFunc)
        where T : notnull =>
        subObj = new SubFormatKeyObjWithCache<T>(key, getVarFunc, getStringFunc);

    public override string? getString() => subObj.getString();
}
