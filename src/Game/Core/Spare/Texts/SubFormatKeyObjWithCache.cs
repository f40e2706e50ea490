namespace Game.Core;

/// <summary>A key whose value is formatted as text. The texts are cached, for values that change back and forth.</summary>
public sealed class SubFormatKeyObjWithCache<T>(string key, Func<T> getVarFunc, Func<T, string?> getStringFunc)
    : BaseSubFormatKeyObj(key)
    where T : notnull
{
    private readonly LFUCacheObj<T, string?> cacheObj = new();
    private Func<T> getVarFunc = getVarFunc;
    private Func<T, string?> getStringFunc = getStringFunc;

    public void reload(Func<T> getVarFunc, Func<T, string?> getStringFunc)
    {
        this.getVarFunc = getVarFunc;
        this.getStringFunc = getStringFunc;
    }

    public override string? getString() => getString(getVarFunc());

    public string? getString(T key)
    {
        if (cacheObj.tryGet(key, out var text))
            return text;
        text = getStringFunc(key);
        cacheObj.put(key, text);
        return text;
    }
}
