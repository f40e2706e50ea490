/*
 * Converts a stored list or dictionary element by element. The readers hand a converter to
 * ReadList, ReadLists or ReadEntries, which fetch the raw value with listValue or dictionaryValue.
 * These give null for a value of another type, so it reads as empty, just like a missing key. An
 * element whose conversion throws ends the whole reading: the caller gets no partial result, only
 * the exception with the key noted on it.
 */
namespace Game.Core;

/// <summary>Reads lists and dictionaries of one type of value. The result is always new, and empty if nothing is stored.</summary>
public static partial class DictionaryConvert
{
    public static List<int> intListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, static element => ObjectConvert.toInt(element));

    public static List<float> floatListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, static element => ObjectConvert.toFloat(element));

    public static List<double> doubleListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, static element => ObjectConvert.toDouble(element));

    public static List<bool> boolListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, static element => ObjectConvert.toBool(element));

    /// <summary>A null element stays null; no configuration of ours has one.</summary>
    public static List<string> stringListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, Text);

    /// <summary>
    /// An element that is no dictionary becomes null, so positions stay those of the stored list.
    /// The list is new, but its dictionaries are the stored ones, and a change to them changes the
    /// stored data.
    /// </summary>
    public static List<Dictionary<string, object?>?> dictionaryListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadList(parameters, key, static element => element as Dictionary<string, object?>);

    public static List<Dictionary<string, object?>?> dictListValue(this Dictionary<string, object?>? parameters, string key) =>
        dictionaryListValue(parameters, key);

    /// <summary>Also accepts a single number as a list of one; a negative one gives an empty list.</summary>
    public static List<float> adaptedFloatListValue(this Dictionary<string, object?>? parameters, string key)
    {
        // A stored empty list counts as a list too, so it gives an empty result and is not read as
        // a number.
        if (listValue(parameters, key) != null)
            return floatListValue(parameters, key);

        // The default of -1 marks a missing value and fails the test below: a missing key gives
        // [], 0 gives [0] and 2.5 gives [2.5].
        var single = floatValue(parameters, key, -1f);
        return single >= 0 ? [single] : [];
    }

    public static List<List<int>> intListListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadLists(parameters, key, static element => ObjectConvert.toInt(element));

    public static List<List<float>> floatListListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadLists(parameters, key, static element => ObjectConvert.toFloat(element));

    public static Dictionary<int, int> intDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, WholeNumber, static value => ObjectConvert.toInt(value));

    public static Dictionary<int, float> intFloatDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, WholeNumber, static value => ObjectConvert.toFloat(value));

    public static Dictionary<int, bool> intBoolDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, WholeNumber, static value => ObjectConvert.toBool(value));

    public static Dictionary<string, int> stringIntDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, static name => name, static value => ObjectConvert.toInt(value));

    public static Dictionary<string, string> stringStringDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, static name => name, Text);

    /// <summary>Read from a list of numbers; with fewer than two it is the default.</summary>
    public static Vector2 vec2Value(this Dictionary<string, object?>? parameters, string key, Vector2 defaultValue = default)
    {
        // Numbers after the second are converted but not used: [3, 4, 5] gives (3, 4).
        var numbers = floatListValue(parameters, key);
        return numbers.Count < 2 ? defaultValue : new Vector2(numbers[0], numbers[1]);
    }

    /// <summary>
    /// Unlike in vec2Value, a short row is filled up with zeros: [[1, 2], [3]] gives (1, 2) and (3,
    /// 0).
    /// </summary>
    public static List<Vector2> vec2ListValue(this Dictionary<string, object?>? parameters, string key) =>
        floatListListValue(parameters, key).ConvertAll(static numbers =>
            new Vector2(numbers.ElementAtOrDefault(0), numbers.ElementAtOrDefault(1)));

    /// <summary>
    /// Passes null as the default, so the result can be null in spite of its type; the ! only
    /// quiets the compiler.
    /// </summary>
    private static string Text(object? value) => ObjectConvert.toString(value, null)!;

    private static int WholeNumber(string key) => ObjectConvert.toInt(key);

    private static List<T> ReadList<T>(Dictionary<string, object?>? parameters, string key, Converter<object?, T> convert)
    {
        if (listValue(parameters, key) is not { } elements)
            return [];

        try
        {
            // If this throws, the filter below notes the key and returns false, so the exception
            // travels on and outer readers can put their keys in front. The path names the list,
            // not the element.
            return elements.ConvertAll(convert);
        }
        catch (Exception error) when (BadValue.PassedBy(key, error))
        {
            throw;
        }
    }

    /// <summary>Elements of the outer list that are no lists are skipped.</summary>
    private static List<List<T>> ReadLists<T>(Dictionary<string, object?>? parameters, string key, Converter<object?, T> convert)
    {
        if (listValue(parameters, key) is not { } rows)
            return [];

        try
        {
            // The spread runs the lazy query here, inside the try. Returned as a query, it would
            // convert the rows later, where this filter could not add the key. Skipped rows leave
            // no gap: [5, [1, 2]] gives [[1, 2]].
            return [.. rows.OfType<List<object?>>().Select(row => row.ConvertAll(convert))];
        }
        catch (Exception error) when (BadValue.PassedBy(key, error))
        {
            throw;
        }
    }

    private static Dictionary<TKey, T> ReadEntries<TKey, T>(
        Dictionary<string, object?>? parameters, string key, Func<string, TKey> convertKey, Func<object?, T> convert)
        where TKey : notnull
    {
        var result = new Dictionary<TKey, T>();
        foreach (var (name, value) in dictionaryValue(parameters, key) ?? [])
        {
            // The try is inside the loop because the path needs the entry's name: a bad value
            // under 12 in "costs" is noted as "costs.12".
            try
            {
                // Names that convert to the same key share one entry, and the last one read stays.
                result[convertKey(name)] = convert(value);
            }
            catch (Exception error) when (BadValue.PassedBy($"{key}.{name}", error))
            {
                throw;
            }
        }

        return result;
    }
}
