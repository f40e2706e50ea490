namespace Game.Core;

/// <summary>
/// Fills the same set of keys into any text. Each text is parsed once; a key that is registered later is not
/// found in texts that were used before.
/// </summary>
public sealed class DataStringFormater
{
    private readonly Dictionary<string, FormatStringObj> cachedStringObjDict = [];
    private readonly List<BaseSubFormatKeyObj> formatObjList = [];
    private readonly Dictionary<string, SubFormatKeyObj> formatObjDict = [];

    public void SetFormatObj(string formatStr, Func<string?> getKeyFunc) => KeyObj(formatStr).reload(getKeyFunc);

    public void SetFormatObj<T>(string formatStr, Func<T> getKeyFunc, Func<T, string?> func)
        where T : notnull =>
        KeyObj(formatStr).reload(getKeyFunc, func);

    public string getFormatString(string? rawDesc)
    {
        if (string.IsNullOrEmpty(rawDesc))
            return "";
        if (!cachedStringObjDict.TryGetValue(rawDesc, out var layout))
            cachedStringObjDict[rawDesc] = layout = new FormatStringObj(rawDesc, formatObjList);
        return layout.getString();
    }

    private SubFormatKeyObj KeyObj(string key)
    {
        if (formatObjDict.TryGetValue(key, out var known))
            return known;
        var added = new SubFormatKeyObj(key);
        formatObjList.Add(added);
        return formatObjDict[key] = added;
    }
}
