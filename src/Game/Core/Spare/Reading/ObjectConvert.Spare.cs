using System.Reflection;
using Google.Protobuf.Collections;

namespace Game.Core;

partial class ObjectConvert
{
    /// <summary>True for null, and for a destroyed scene object.</summary>
    public static bool isNull(object? o) => o is null or IMortal { Destroyed: true } || o.Equals(null);

    /// <summary>A copy of configuration or saved data by way of JSON; null for types that JSON can't represent.</summary>
    public static T? DeepCopy<T>(object? obj) => JsonParse.DeserializeObject<T>(JsonParse.SerializeObject(obj));

    /// <summary>
    /// Merges <paramref name="b"/> into <paramref name="a"/>: dictionaries key by key and lists index by index, where a
    /// null entry changes nothing. Anything else is replaced.
    /// </summary>
    public static void replaceValue(ref object? a, ref object? b)
    {
        if (a is Dictionary<string, object?> dictionary)
        {
            if (b is not Dictionary<string, object?> changes)
                return;

            foreach (var (key, change) in changes)
                dictionary[key] = dictionary.TryGetValue(key, out var old) ? Merged(old, change) : change;
        }
        else if (a is List<object?> list)
        {
            if (b is not List<object?> changes)
                return;

            for (var i = 0; i < changes.Count; i++)
            {
                if (i >= list.Count)
                    list.Add(changes[i]);
                else if (changes[i] != null)
                    list[i] = Merged(list[i], changes[i]);
            }
        }
        else
        {
            a = b;
        }
    }

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    private static object? Merged(object? old, object? change)
    {
        replaceValue(ref old, ref change);
        return old;
    }

    public static string? toPowerString(object? obj) => toString(obj, null);

    public static MapField<string, T>? toMapField<T>(object? obj, MapField<string, T>? defaultValue) =>
        obj == null ? defaultValue : obj as MapField<string, T>;

    /// <summary>A single value counts as a list of one.</summary>
    public static List<object?>? toObjectList(object? obj, List<object?>? defaultValue) =>
        obj == null ? defaultValue : obj as List<object?> ?? [obj];

    public static Vector3 toVector3(object? obj, Vector3 defaultValue) => obj == null ? defaultValue : (Vector3)obj;

    public static Vector4 toVector4(object? obj, Vector4 defaultValue) => obj == null ? defaultValue : (Vector4)obj;

    public static Rect toRect(object? obj, Rect defaultValue) => obj == null ? defaultValue : (Rect)obj;

    private const BindingFlags OfClass = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The method without parameters, or with <paramref name="simple"/> the only one of that name.</summary>
    public static MethodInfo? getMethodInfo(object obj, string? methodString, bool simple = false) =>
        getMethodInfo(obj, methodString, null, simple);

    /// <summary>The method that takes these arguments; none of them may be null.</summary>
    public static MethodInfo? getMethodInfo(object obj, string? methodString, IReadOnlyList<object>? os) =>
        getMethodInfo(obj, methodString, os?.Select(argument => argument.GetType()).ToArray(), false);

    /// <summary>Calls the method that takes these arguments, if there is one.</summary>
    public static void invokeMethod(object obj, string? methodString, object[]? ps) =>
        getMethodInfo(obj, methodString, ps)?.Invoke(obj, BindingFlags.DoNotWrapExceptions, null, ps, null);

    public static T? invokeStaticMethod<T>(Type? type, string? methodString)
    {
        var method = methodString == null ? null : type?.GetMethod(methodString, OfClass);
        return method?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null) is T result ? result : default;
    }

    public static T? getDelegate<T>(object obj, string? methodString) where T : Delegate =>
        getMethodInfo(obj, methodString, simple: true)?.CreateDelegate<T>(obj);

    /// <summary>Like <see cref="toMPString(object?, double)"/>, but numbers of up to five digits are written in full.</summary>
    public static string toMPLString(object? obj) => toMPString(obj, WrittenOut);

    /// <summary>With a sign, and rounded away from zero to a whole number: +3, -123K.</summary>
    public static string toMPNString(float number) => Signed(number);
}
