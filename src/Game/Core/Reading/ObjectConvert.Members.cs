using System.Reflection;

namespace Game.Core;

/// <summary>Finds members by name, for configuration and contacts. Slow: keep the result.</summary>
public static partial class ObjectConvert
{
    private const BindingFlags OfObjects = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    private const BindingFlags OfClass = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The method without parameters, or with <paramref name="simple"/> the only one of that name.</summary>
    public static MethodInfo? getMethodInfo(object obj, string? methodString, bool simple = false) =>
        getMethodInfo(obj, methodString, null, simple);

    /// <summary>The method that takes arguments of these types.</summary>
    public static MethodInfo? getMethodInfo(object obj, string? methodString, IReadOnlyList<Type>? ts, bool simple)
    {
        if (methodString == null)
            return null;

        return simple
            ? obj.GetType().GetMethod(methodString, OfObjects)
            : obj.GetType().GetMethod(methodString, OfObjects, [.. ts ?? []]);
    }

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

    public static T? getStaticProperty<T>(Type? type, string? propertyName)
    {
        const BindingFlags inherited = BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;
        var property = propertyName == null ? null : type?.GetProperty(propertyName, inherited);
        return property?.GetMethod?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null) is T value ? value : default;
    }

    public static T? getDelegate<T>(object obj, string? methodString) where T : Delegate =>
        getMethodInfo(obj, methodString, simple: true)?.CreateDelegate<T>(obj);
}
