using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

/// <summary>
/// Reads and writes configuration and saved data, one call for each field: <c>parameters.intValue("hp", 100)</c>.
/// If the dictionary, the key or the value is missing, the caller's default is returned. A value of the wrong type
/// throws, see <see cref="ObjectConvert"/>; <see cref="BadValue"/> then tells its path.
/// </summary>
public static partial class DictionaryConvert
{
    public static int intValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, int defaultValue = 0)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toInt);

    public static int intValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, TKey key1, int defaultValue = 0) where TKey : notnull =>
        Read(dictionary, Present(dictionary, key, key1), defaultValue, ObjectConvert.toInt);

    public static long longValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, long defaultValue = 0)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toLong);

    public static float floatValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, float defaultValue = 0)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toFloat);

    public static double doubleValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, double defaultValue = 0)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toDouble);

    public static bool boolValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, bool defaultValue = false)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toBool);

    public static bool boolValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, TKey key1, bool defaultValue = false) where TKey : notnull =>
        Read(dictionary, Present(dictionary, key, key1), defaultValue, ObjectConvert.toBool);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static string? stringValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, string? defaultValue)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toString);

    /// <summary>The stored value as it is; only a missing key gives the default.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static TValue? objectValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, TValue? defaultValue)
        where TKey : notnull => dictionary != null && dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    public static bool containsKey<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key) where TKey : notnull =>
        dictionary != null && dictionary.ContainsKey(key);

    /// <summary>The stored list itself. A value of another type gives null, not the default.</summary>
    public static List<object?>? listValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, List<object?>? defaultValue = null) where TKey : notnull =>
        ObjectConvert.toList(Stored(dictionary, key), defaultValue);

    /// <summary>The stored dictionary itself. A value of another type gives null, not the default.</summary>
    public static Dictionary<string, object?>? dictionaryValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, Dictionary<string, object?>? defaultValue = null) where TKey : notnull =>
        ObjectConvert.toDictionary(Stored(dictionary, key), defaultValue);

    public static Vector2 vector2Value<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, Vector2 defaultValue)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toVector2);

    private static T Read<TKey, TValue, T>(
        Dictionary<TKey, TValue>? dictionary, TKey key, T defaultValue, Func<object?, T, T> convert) where TKey : notnull
    {
        if (dictionary == null || !dictionary.TryGetValue(key, out var value) || value == null)
            return defaultValue;

        try
        {
            return convert(value, defaultValue);
        }
        catch (Exception error) when (BadValue.PassedBy(key, error))
        {
            throw; // never reached: the filter only notes the key
        }
    }

    private static object? Stored<TKey, TValue>(Dictionary<TKey, TValue>? dictionary, TKey key) where TKey : notnull =>
        dictionary != null && dictionary.TryGetValue(key, out var value) ? value : null;

    private static TKey Present<TKey, TValue>(Dictionary<TKey, TValue>? dictionary, TKey key, TKey key1) where TKey : notnull =>
        containsKey(dictionary, key) ? key : key1;
}
