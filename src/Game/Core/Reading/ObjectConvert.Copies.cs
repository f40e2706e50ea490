using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Game.Core;

/// <summary>Copies and merges values.</summary>
public static partial class ObjectConvert
{
    /// <summary>True for null, and for a destroyed scene object.</summary>
    public static bool isNull(object? o) => o is null or IMortal { Destroyed: true } || o.Equals(null);

    /// <summary>A copy of configuration or saved data by way of JSON; null for types that JSON can't represent.</summary>
    public static T? DeepCopy<T>(object? obj) => JsonParse.DeserializeObject<T>(JsonParse.SerializeObject(obj));

    /// <summary>A copy of the object and of everything that it refers to. References to the same object stay that in the copy.</summary>
    public static T? deepCopy<T>(T? obj) => (T?)CopyGraph(obj, new Dictionary<object, object>(ReferenceEqualityComparer.Instance));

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

    private static object? CopyGraph(object? source, Dictionary<object, object> copies)
    {
        if (source is null or string or Type or MemberInfo)
            return source;
        if (copies.TryGetValue(source, out var known))
            return known;

        var type = source.GetType();
        if (type.IsPrimitive || type.IsEnum)
            return source;
        if (source is Delegate or Pointer or SafeHandle or Thread or Stream)
            throw new NotSupportedException($"a {type.Name} cannot be copied");

        if (source is Array array)
            return CopyArray(array, copies);
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>)
            ? CopyDictionary((IDictionary)source, copies)
            : CopyFields(source, copies);
    }

    /// <summary>The position of an entry depends on the identity of its key, so a copied dictionary is filled anew.</summary>
    private static object CopyDictionary(IDictionary source, Dictionary<object, object> copies)
    {
        var type = source.GetType();
        var copy = (IDictionary)Activator.CreateInstance(type, type.GetProperty("Comparer")!.GetValue(source))!;
        copies[source] = copy;
        foreach (DictionaryEntry entry in source)
            copy.Add(CopyGraph(entry.Key, copies)!, CopyGraph(entry.Value, copies));
        return copy;
    }

    private static object CopyFields(object source, Dictionary<object, object> copies)
    {
        var type = source.GetType();
        var copy = RuntimeHelpers.GetUninitializedObject(type);
        if (!type.IsValueType)
            copies[source] = copy;
        for (var declaring = type; declaring != null; declaring = declaring.BaseType)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            foreach (var field in declaring.GetFields(own))
                field.SetValue(copy, CopyGraph(field.GetValue(source), copies));
        }

        return copy;
    }

    private static Array CopyArray(Array source, Dictionary<object, object> copies)
    {
        var copy = (Array)source.Clone();
        copies[source] = copy;
        var element = source.GetType().GetElementType()!;
        if (element.IsPrimitive || element == typeof(string))
            return copy;
        if (source.Rank > 1)
            throw new NotSupportedException("an array of several dimensions cannot be copied");

        for (var i = source.GetLowerBound(0); i <= source.GetUpperBound(0); i++)
            copy.SetValue(CopyGraph(source.GetValue(i), copies), i);
        return copy;
    }
}
