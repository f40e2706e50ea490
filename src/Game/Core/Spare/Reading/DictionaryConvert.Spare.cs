using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

partial class DictionaryConvert
{
    public static int intValue<TKey>(this Dictionary<TKey, int>? dictionary, TKey key, int defaultValue = 0) where TKey : notnull =>
        dictionary != null && dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    public static bool tryGetBoolValue(this Dictionary<string, object?>? dictionary, string key) => boolValue(dictionary, key);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static TValue? objectValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, TKey key1, TValue? defaultValue) where TKey : notnull =>
        objectValue(dictionary, Present(dictionary, key, key1), defaultValue);

    public static bool isEmpty([NotNullWhen(false)] this Dictionary<string, object?>? dictionary) =>
        dictionary == null || dictionary.Count == 0;

    public static List<C>? listValue<TKey, TValue, C>(this Dictionary<TKey, TValue>? dictionary, TKey key, List<C>? defaultValue)
        where TKey : notnull => ObjectConvert.toList(Stored(dictionary, key), defaultValue);

    public static Dictionary<string, C>? dictionaryValue<TKey, TValue, C>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, Dictionary<string, C>? defaultValue) where TKey : notnull =>
        ObjectConvert.toDictionary(Stored(dictionary, key), defaultValue);

    public static Vector3 vector3Value<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, Vector3 defaultValue)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toVector3);

    public static Vector4 vector4Value<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, Vector4 defaultValue)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toVector4);

    public static Rect rectValue<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, Rect defaultValue)
        where TKey : notnull => Read(dictionary, key, defaultValue, ObjectConvert.toRect);

    /// <summary>Also accepts a single number as a list of one; -1 gives an empty list.</summary>
    public static List<int> adaptedIntListValue(this Dictionary<string, object?>? parameters, string key)
    {
        if (listValue(parameters, key) != null)
            return intListValue(parameters, key);

        var single = intValue(parameters, key, -1);
        return single == -1 ? [] : [single];
    }

    /// <summary>Also accepts a single text as a list of one.</summary>
    public static List<string> adaptedStringListValue(this Dictionary<string, object?>? parameters, string key)
    {
        if (listValue(parameters, key) != null)
            return stringListValue(parameters, key);

        var single = stringValue(parameters, key, "");
        return single == "" ? [] : [single];
    }

    public static List<List<double>> doubleListListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadLists(parameters, key, static element => ObjectConvert.toDouble(element));

    public static List<List<bool>> boolListListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadLists(parameters, key, static element => ObjectConvert.toBool(element));

    public static List<List<string>> stringListListValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadLists(parameters, key, Text);

    public static Dictionary<string, float> stringFloatDictValue(this Dictionary<string, object?>? parameters, string key) =>
        ReadEntries(parameters, key, static name => name, static value => ObjectConvert.toFloat(value));

    /// <summary>Read from a list of two numbers.</summary>
    public static Vector2 vector2ListValue<TKey, TValue>(
        this Dictionary<TKey, TValue>? dictionary, TKey key, Vector2 defaultValue) where TKey : notnull
    {
        if (listValue(dictionary, key) is not { } numbers)
            return defaultValue;

        try
        {
            return new Vector2(At(0), At(1));
        }
        catch (Exception error) when (BadValue.PassedBy(key, error))
        {
            throw;
        }

        float At(int index) => index < numbers.Count ? ObjectConvert.toFloat(numbers[index]) : 0;
    }

    /// <summary>Read from a list of numbers; with fewer than four it is zero.</summary>
    public static Vector4 vec4Value(this Dictionary<string, object?>? parameters, string key)
    {
        var numbers = floatListValue(parameters, key);
        return numbers.Count < 4 ? default : new Vector4(numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    public static Dictionary<int, T> objectDictValueByList<T>(this Dictionary<string, object?>? parameters, string key)
        where T : NSConfigObject, new()
    {
        var result = new Dictionary<int, T>();
        foreach (var entry in objectListValue<T>(parameters, key))
            result[entry.id] = entry;
        return result;
    }
}
