/*
 * Copies an object graph by reflection. CopyGraph decides for each value whether to share it,
 * refuse it or pass it to the method for dictionaries, arrays or other objects, and these call
 * CopyGraph again for what they contain. All share one map from originals to copies, compared by
 * reference, and enter a new copy there before descending, so that cycles end.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Game.Core;

/// <summary>Copies and merges values.</summary>
public static partial class ObjectConvert
{
    /// <summary>A copy of the object and of everything that it refers to. References to the same object stay that in the copy.</summary>
    public static T? deepCopy<T>(T? obj) => (T?)CopyGraph(obj, new Dictionary<object, object>(ReferenceEqualityComparer.Instance));

    private static object? CopyGraph(object? source, Dictionary<object, object> copies)
    {
        // Strings and reflection objects are shared with the original, not copied.
        if (source is null or string or Type or MemberInfo)
            return source;
        if (copies.TryGetValue(source, out var known))
            return known;

        var type = source.GetType();
        if (type.IsPrimitive || type.IsEnum)
            return source;
        // One of these anywhere in the graph, such as a handler in an event's field, stops the
        // whole copy.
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
        // The copy shares the comparer with the original, so keys are matched by the same rules.
        var copy = (IDictionary)Activator.CreateInstance(type, type.GetProperty("Comparer")!.GetValue(source))!;
        copies[source] = copy;
        foreach (DictionaryEntry entry in source)
            copy.Add(CopyGraph(entry.Key, copies)!, CopyGraph(entry.Value, copies));
        return copy;
    }

    private static object CopyFields(object source, Dictionary<object, object> copies)
    {
        var type = source.GetType();
        // No constructor or field initializer runs; the loop below supplies the fields.
        var copy = RuntimeHelpers.GetUninitializedObject(type);
        // A boxed struct isn't entered, so each reference to it gets its own copy.
        if (!type.IsValueType)
            copies[source] = copy;
        // Reflection doesn't list the private fields of base types for a derived type, so each
        // level is asked for its own.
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
        // The clone has the same length and bounds but still holds the original elements. That is
        // enough for primitives and strings, even in several dimensions; others are replaced one
        // by one below.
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
