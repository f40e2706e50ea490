namespace Game.Core;

/// <summary>A text taken apart: the pattern, and which key fills which gap.</summary>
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

    /// <summary>Asks every key for its text of this moment.</summary>
    public string getString() => string.Format(buffer, keyObjArray);
}
