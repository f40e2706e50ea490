/*
 * Builds each object with its parameterless constructor and then lets initialize read the fields.
 * Single objects and list elements go through Filled, dictionary entries through
 * objectDictValueByStringDict, which also passes the entry's name to initialize. Both add their
 * key to an exception that passes, so nested objects build up the full path.
 */
namespace Game.Core;

/// <summary>
/// Creates configuration objects from stored values. In dictionaries by id or name, a later object replaces an
/// earlier one.
/// </summary>
public static partial class DictionaryConvert
{
    /// <summary>Never null; without a stored dictionary the object's fields keep their defaults.</summary>
    public static T objectValue<T>(this Dictionary<string, object?>? parameters, string key) where T : NSObject, new() =>
        Filled<T>(dictionaryValue(parameters, key), key);

    public static T objectValueByDict<T>(this Dictionary<string, object?>? parameters, string key) where T : NSObject, new() =>
        objectValue<T>(parameters, key);

    public static List<T> objectListValue<T>(this Dictionary<string, object?>? parameters, string key) where T : NSObject, new() =>
        FilledList<T>(listValue(parameters, key), key);

    /// <summary>Elements of the outer list that are no lists are skipped.</summary>
    public static List<List<T>> objectListListValue<T>(this Dictionary<string, object?>? parameters, string key)
        where T : NSObject, new()
    {
        var rows = listValue(parameters, key) ?? [];
        // The row's index goes into the key, so a bad "hp" in the third object of the second row
        // is noted as "waves.1.2.hp".
        return [.. rows.OfType<List<object?>>().Select((row, index) => FilledList<T>(row, $"{key}.{index}"))];
    }

    /// <summary>
    /// Keyed by the id that each object holds after initialize, not by the name it is stored under.
    /// </summary>
    public static Dictionary<int, T> objectDictValueByDict<T>(this Dictionary<string, object?>? parameters, string key)
        where T : NSConfigObject, new()
    {
        var result = new Dictionary<int, T>();
        foreach (var entry in objectDictValueByStringDict<T>(parameters, key).Values)
            result[entry.id] = entry;
        return result;
    }

    public static Dictionary<string, T> objectDictValueByStringDict<T>(this Dictionary<string, object?>? parameters, string key)
        where T : NSObject, new()
    {
        var result = new Dictionary<string, T>();
        foreach (var (name, value) in dictionaryValue(parameters, key) ?? [])
        {
            var entry = new T();
            try
            {
                // A value that is no dictionary arrives as null, and the entry is still added
                // under its name.
                entry.initialize(name, value as Dictionary<string, object?>);
            }
            catch (Exception error) when (BadValue.PassedBy($"{key}.{name}", error))
            {
                throw;
            }

            result[name] = entry;
        }

        return result;
    }

    private static List<T> FilledList<T>(List<object?>? entries, string key) where T : NSObject, new()
    {
        var result = new List<T>(entries?.Count ?? 0);
        // Without a list the comparison with null is false, and the result stays empty. An element
        // that is no dictionary still gets an object, so length and order match the stored list.
        for (var i = 0; i < entries?.Count; i++)
            result.Add(Filled<T>(entries[i] as Dictionary<string, object?>, $"{key}.{i}"));
        return result;
    }

    private static T Filled<T>(Dictionary<string, object?>? parameters, string key) where T : NSObject, new()
    {
        var entry = new T();
        try
        {
            entry.initialize(parameters);
        }
        catch (Exception error) when (BadValue.PassedBy(key, error))
        {
            throw;
        }

        return entry;
    }
}
