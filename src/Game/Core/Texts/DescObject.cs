namespace Game.Core;

/// <summary>
/// A description with keys, such as "伤害提高[rate]". The owner binds a value to each key, and the player
/// reads the translated sentence with the values in place.
/// </summary>
/// <param name="refreshResult">Whether the values are read anew each time, or kept from the first.</param>
public sealed class DescObject(string? source, bool refreshResult = false)
{
    private readonly List<DescFormatObject> formatObjs = [];
    private string sourceFormat = LocalizedUtils.StringForKey(source);
    private string? result;
    private int index;
    private object?[] os = [];

    /// <summary>Binds a key. A key that the source sentence lacks is ignored; a bound one gets the new value.</summary>
    public void add(string key, Func<string?> func)
    {
        if (string.IsNullOrEmpty(source) || !source.Contains(key))
            return;

        if (formatObjs.Find(bound => bound.key == key) is { } known)
        {
            known.func = func;
            return;
        }

        formatObjs.Add(new DescFormatObject(index, key, func));
        sourceFormat = sourceFormat.Replace(key, $"{{{index}}}");
        index++;
    }

    public string getResult()
    {
        if (result != null && !refreshResult)
            return result;
        // Without keys the sentence is no format string, and its braces are plain text.
        if (formatObjs.Count == 0)
            return result = sourceFormat;

        if (os.Length != formatObjs.Count)
            os = new object?[formatObjs.Count];
        for (var i = 0; i < os.Length; i++)
            os[i] = formatObjs[i].func();
        return result = string.Format(sourceFormat, os);
    }
}
