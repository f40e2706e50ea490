using System.Reflection;

namespace Game.Core;

/// <summary>Finds members by name, for configuration and contacts. Slow: keep the result.</summary>
public static partial class ObjectConvert
{
    private const BindingFlags OfObjects = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The method that takes arguments of these types.</summary>
    public static MethodInfo? getMethodInfo(object obj, string? methodString, IReadOnlyList<Type>? ts, bool simple)
    {
        if (methodString == null)
            return null;

        return simple
            ? obj.GetType().GetMethod(methodString, OfObjects)
            : obj.GetType().GetMethod(methodString, OfObjects, [.. ts ?? []]);
    }

    public static T? getStaticProperty<T>(Type? type, string? propertyName)
    {
        const BindingFlags inherited = BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;
        var property = propertyName == null ? null : type?.GetProperty(propertyName, inherited);
        var getter = property?.GetMethod;
        // The runtime compiles code for every getter that is invoked twice, but none for a delegate. There is one for each module.
        var value = getter is { ReturnType.IsValueType: false }
            ? getter.CreateDelegate<Func<object?>>()()
            : getter?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
        return value is T wanted ? wanted : default;
    }
}
