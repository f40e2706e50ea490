/*
 * Reads typed values out of protobuf maps and adds small helpers for copying, merging and
 * filtering them. The typed readers answer a null map with the caller's default; otherwise
 * objectValue fetches the entry and ObjectConvert turns it into the wanted type, with the same
 * default passed on. The shorter listValue and mapFieldValue overloads only fix type arguments and
 * hand over to the three-type versions. addEntriesFromDictionary and filterBy change the map they
 * are called on, while the key and value getters return new collections.
 */
using Google.Protobuf.Collections;

namespace Game.Core;

partial class MapFieldConvert
{
    public static long longValue<A, B>(this MapField<A, B>? dictionary, A key, long defaultValue = 0) =>
        dictionary == null ? defaultValue : ObjectConvert.toLong(objectValue(dictionary, key, default), defaultValue);

    public static float floatValue<A, B>(this MapField<A, B>? dictionary, A key, float defaultValue = 0) =>
        dictionary == null ? defaultValue : ObjectConvert.toFloat(objectValue(dictionary, key, default), defaultValue);

    public static bool boolValue<A, B>(this MapField<A, B>? dictionary, A key, bool defaultValue = false) =>
        dictionary == null ? defaultValue : ObjectConvert.toBool(objectValue(dictionary, key, default), defaultValue);

    public static string? stringValue<A, B>(this MapField<A, B>? dictionary, A key, string? defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toString(objectValue(dictionary, key, default), defaultValue);

    public static Vector2 vector2Value<A, B>(this MapField<A, B>? dictionary, A key, Vector2 defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toVector2(objectValue(dictionary, key, default), defaultValue);

    /// <summary>
    /// ObjectConvert.toVector3 casts rather than converts: a null entry gives the default, but an
    /// entry of another type throws InvalidCastException. vector4Value and rectValue follow the
    /// same rule.
    /// </summary>
    public static Vector3 vector3Value<A, B>(this MapField<A, B>? dictionary, A key, Vector3 defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toVector3(objectValue(dictionary, key, default), defaultValue);

    public static Vector4 vector4Value<A, B>(this MapField<A, B>? dictionary, A key, Vector4 defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toVector4(objectValue(dictionary, key, default), defaultValue);

    public static Rect rectValue<A, B>(this MapField<A, B>? dictionary, A key, Rect defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toRect(objectValue(dictionary, key, default), defaultValue);

    public static List<object?>? listValue<A, B>(this MapField<A, B>? dictionary, A key, List<object?>? defaultValue) =>
        listValue<A, B, object?>(dictionary, key, defaultValue);

    public static List<C>? listValue<C>(this MapField<string, object>? dictionary, string key, List<C>? defaultValue) =>
        listValue<string, object, C>(dictionary, key, defaultValue);

    public static List<C>? listValue<A, B, C>(this MapField<A, B>? dictionary, A key, List<C>? defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toList(objectValue(dictionary, key, default), defaultValue);

    public static MapField<string, object>? mapFieldValue<A, B>(
        this MapField<A, B>? dictionary, A key, MapField<string, object>? defaultValue) =>
        mapFieldValue<A, B, object>(dictionary, key, defaultValue);

    /// <summary>
    /// The entry must already be a MapField&lt;string, C&gt;. The default stands in for a null map
    /// or a null entry only; an entry of any other type gives null, even when a default was passed.
    /// </summary>
    public static MapField<string, C>? mapFieldValue<A, B, C>(
        this MapField<A, B>? dictionary, A key, MapField<string, C>? defaultValue) =>
        dictionary == null ? defaultValue : ObjectConvert.toMapField(objectValue(dictionary, key, default), defaultValue);

    public static bool containsKey<A, B>(this MapField<A, B>? dictionary, A key) =>
        dictionary != null && dictionary.ContainsKey(key);

    /// <summary>
    /// The result is the stored flag itself, not whether the key was found, so a null map and a
    /// stored false both give false.
    /// </summary>
    public static bool tryGetBoolValue(this MapField<string, object>? dictionary, string key) => boolValue(dictionary, key);

    public static bool isEmpty(this MapField<string, object>? dictionary) => dictionary == null || dictionary.Count == 0;

    /// <summary>
    /// The array is a snapshot, so a caller can add or remove entries while walking it. Unlike the
    /// readers above, this needs a map that isn't null.
    /// </summary>
    public static A[] getKeys<A, B>(this MapField<A, B> dictionary) => [.. dictionary.Keys];

    public static B[] getValues<A, B>(this MapField<A, B> dictionary) => [.. dictionary.Values];

    public static List<A> getKeysList<A, B>(this MapField<A, B> dictionary) => [.. dictionary.Keys];

    public static List<B> getValuesList<A, B>(this MapField<A, B> dictionary) => [.. dictionary.Values];

    public static void addEntriesFromDictionary<A, B>(this MapField<A, B>? dictionary, MapField<A, B>? entries)
    {
        // Merging a map into itself would change nothing, so it stops before the loop writes to
        // the map it is reading.
        if (dictionary == null || entries == null || ReferenceEquals(dictionary, entries))
            return;
        // The indexer overwrites, so on a shared key the incoming entry wins: {1: a, 2: b} with
        // {2: c} becomes {1: a, 2: c}.
        foreach (var (key, value) in entries)
            dictionary[key] = value;
    }

    /// <summary>Removes the filter's keys from the map itself.</summary>
    public static MapField<A, B>? filterBy<A, B, C>(this MapField<A, B>? dictionary, MapField<A, C>? filter)
    {
        if (dictionary == null || filter == null)
            return dictionary;
        // Only the keys of the filter count, and one that the map lacks is passed over: keys 1, 2,
        // 3 filtered by 2, 9 leave 1, 3.
        foreach (var key in filter.Keys)
            dictionary.Remove(key);
        return dictionary;
    }
}
