using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Game.Core;

/// <summary>Copies, merges and prints whole dictionaries.</summary>
public static partial class DictionaryConvert
{
    public static void addEntriesFromDictionary<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, Dictionary<TKey, TValue>? entries) where TKey : notnull
    {
        if (dictionary == null || entries == null || ReferenceEquals(dictionary, entries))
            return;

        foreach (var (key, value) in entries)
            dictionary[key] = value;
    }

    /// <summary>Removes the filter's keys from the dictionary itself.</summary>
    [return: NotNullIfNotNull(nameof(dictionary))]
    public static Dictionary<TKey, TValue>? filterBy<TKey, TValue, TOther>(
        this Dictionary<TKey, TValue>? dictionary, Dictionary<TKey, TOther>? filter) where TKey : notnull
    {
        if (dictionary == null || filter == null)
            return dictionary;

        foreach (var key in filter.Keys.ToArray()) // the filter may be the dictionary itself
            dictionary.Remove(key);
        return dictionary;
    }

    public static Dictionary<TKey, TValue> copy<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        new(dictionary);

    [return: NotNullIfNotNull(nameof(dict))]
    public static Dictionary<TKey, TValue>? shadowCopy<TKey, TValue>(this Dictionary<TKey, TValue>? dict) where TKey : notnull =>
        dict == null ? null : new Dictionary<TKey, TValue>(dict);

    /// <summary>Only for configuration and saved data; any other kind of dictionary gives null.</summary>
    public static Dictionary<TKey, TValue>? deepCopy<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary)
        where TKey : notnull => ObjectConvert.DeepCopy<Dictionary<TKey, TValue>>(dictionary);

    public static TKey[] getKeys<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        [.. dictionary.Keys];

    public static TValue[] getValues<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        [.. dictionary.Values];

    public static List<TKey> getKeysList<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        [.. dictionary.Keys];

    public static List<TValue> getValuesList<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        [.. dictionary.Values];

    /// <summary>
    /// Merges one configuration into another: dictionaries are merged, the text "delete" removes a key, everything else is replaced.
    /// The base itself stays unchanged.
    /// </summary>
    public static Dictionary<string, object?>? overrideDict(
        this Dictionary<string, object?>? dictionary, Dictionary<string, object?>? baseDict)
    {
        if (isEmpty(dictionary))
            return baseDict;
        if (isEmpty(baseDict))
            return dictionary;

        var result = deepCopy(baseDict)!;
        foreach (var (key, value) in dictionary)
        {
            if (value is Dictionary<string, object?> changes)
                result[key] = dictionaryValue(result, key) is { } old ? overrideDict(changes, old) : changes;
            else if (value is "delete")
                result.Remove(key);
            else
                result[key] = value;
        }

        return result;
    }

    /// <summary>A short form for people: not quite JSON, as texts are not escaped and a comma follows every element.</summary>
    public static string serialize(List<object?> list) => Show(new StringBuilder(), list).ToString();

    public static string serialize(Dictionary<string, object?> dictionary) => Show(new StringBuilder(), dictionary).ToString();

    private static StringBuilder Show(StringBuilder text, object? value)
    {
        switch (value)
        {
            case Dictionary<string, object?> dictionary:
                text.Append('{');
                foreach (var (key, inner) in dictionary)
                    Show(text.Append('"').Append(key).Append("\":"), inner).Append(',');
                return text.Append('}');
            case List<object?> list:
                text.Append('[');
                foreach (var element in list)
                    Show(text, element).Append(',');
                return text.Append(']');
            case string words:
                return text.Append('"').Append(words).Append('"');
            case bool flag:
                return text.Append(flag ? "true" : "false");
            default:
                return text.Append(ObjectConvert.toString(value, ""));
        }
    }
}
