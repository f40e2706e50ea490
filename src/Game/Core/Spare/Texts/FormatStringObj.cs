namespace Game.Core;

/// <summary>A parsed text: the format string, and the key for each of its placeholders.</summary>
public sealed class FormatStringObj
{
    private readonly string buffer;
    private readonly object[] keyObjArray;
    private readonly HashSet<string> keyList = [];

    public FormatStringObj(string rawSz, IEnumerable<BaseSubFormatKeyObj> list)
    {
        var found = list.Where(keyObj => rawSz.Contains(keyObj.key)).ToArray();
        buffer = rawSz;
        for (var n = 0; n < found.Length; n++)
        {
            keyList.Add(found[n].key);
            buffer = buffer.Replace(found[n].key, $"{{{n}}}");
        }
        keyObjArray = found;
    }

    /// <summary>The text with the current values of all keys.</summary>
    public string getString() => string.Format(buffer, keyObjArray);
}
