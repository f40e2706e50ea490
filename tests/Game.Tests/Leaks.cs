/*
 * Walks the object graph by reflection, starting from the nodes, managers and static timer fields
 * that stay alive while the game runs. Find keeps a stack of reached objects, each with the field
 * that led to it, and opens them until none is left. A delegate is split into its handlers: one
 * whose owner is a disposed UIObject is reported, and the target of another is searched in turn.
 * FieldsOf and MayHoldHandlers call each other to leave out fields whose type cannot lead to a
 * handler, which keeps the search small.
 */
using System.Reflection;
using EducationUI;

namespace Game.Tests;

/// <summary>Searches everything that the running game references for event handlers of elements that have ended.</summary>
public static class Leaks
{
    /// <summary>
    /// DeclaredOnly leaves inherited fields to FieldsOf, which climbs the base types itself,
    /// because reflection does not return a base class's private fields for a derived type.
    /// </summary>
    private const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The handlers of the player's data, and the managers.</summary>
    private static readonly PropertyInfo[] Singletons =
    [
        .. typeof(EducationNode).Assembly.GetTypes()
            .Where(static type => type is { IsAbstract: false, ContainsGenericParameters: false })
            .Select(static type =>
                type.GetProperty("Instance", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy))
            .OfType<PropertyInfo>()
            .Where(static instance => instance.DeclaringType is { IsGenericType: true } family
                && family.Name != typeof(Singleton<>).Name),
    ];

    private static readonly Dictionary<Type, FieldInfo[]> Known = [];

    /// <returns>For each, the field that holds it and the handler: "EducationData.addMailEvent holds MailWindow.onAddMail".</returns>
    public static IReadOnlyCollection<string> Find()
    {
        SortedSet<string> found = [];
        // Compares by reference, so that two equal but distinct objects are both searched, and
        // cycles end.
        HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        Stack<(object Thing, FieldInfo? Holder)> open = [];
        object?[] roots =
        [
            EducationNode.Instance, UIRoot.Instance, Global.Instance, NTPManager.Instance, NotificationCenter.Default,
            .. Singletons.Select(static instance => instance.GetValue(null)),
            .. typeof(UITimers).GetFields(Any | BindingFlags.Static).Select(static field => field.GetValue(null)),
        ];
        foreach (var root in roots)
            Reach(root, null);

        while (open.TryPop(out var next))
        {
            if (next.Thing is Delegate handlers)
            {
                foreach (var handler in Delegate.EnumerateInvocationList(handlers))
                {
                    // This check must come before Reach, which silently drops disposed elements.
                    if (OwnerOf(handler.Target) is UIObject { IsDisposed: true } ended)
                        found.Add(
                            $"{next.Holder?.DeclaringType!.Name}.{next.Holder?.Name} holds {ended.GetType().Name}.{handler.Method.Name}");
                    else
                        Reach(handler.Target, next.Holder);
                }
            }
            else if (next.Thing is Array array)
            {
                foreach (var element in array)
                    Reach(element, next.Holder);
            }
            else
            {
                // A field of a library type, such as the array inside a List, keeps the holder it
                // was reached by, so the report names the game's or UI library's own field.
                foreach (var field in FieldsOf(next.Thing.GetType()))
                    Reach(field.GetValue(next.Thing), IsOurs(field.DeclaringType!) ? field : next.Holder);
            }
        }

        return found;

        void Reach(object? thing, FieldInfo? holder)
        {
            if (thing is null or UIObject { IsDisposed: true })
                return;

            var type = thing.GetType();
            // An array is judged by its element type, so an array of numbers is never opened.
            if (MayHoldHandlers(type.GetElementType() ?? type) && (type.IsValueType || seen.Add(thing))) // a value is a new copy each time
                open.Push((thing, holder));
        }
    }

    /// <summary>A lambda that uses local variables belongs to a closure, which references the object that created it.</summary>
    private static object? OwnerOf(object? target) =>
        target?.GetType().GetField("<>4__this")?.GetValue(target) ?? target;

    private static bool IsOurs(Type type) =>
        type.Assembly == typeof(EducationNode).Assembly || type.Assembly == typeof(UIObject).Assembly;

    /// <summary>
    /// Primitives must be ruled out before FieldsOf is asked: an int has a field of type int, so
    /// the two methods would recurse without end. Interfaces and object pass because the actual
    /// value may be anything; Reach then judges its runtime type.
    /// </summary>
    private static bool MayHoldHandlers(Type type) => type.IsValueType
        ? !type.IsPrimitive && !type.IsEnum && FieldsOf(type).Length > 0
        : IsOurs(type) || type.IsArray || type.IsInterface || type == typeof(object) || type.IsAssignableTo(typeof(Delegate))
            || type.Namespace == "System.Collections.Generic";

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (Known.TryGetValue(type, out var fields))
            return fields;

        return Known[type] =
        [
            .. type.GetFields(Any | BindingFlags.Instance).Where(static field => MayHoldHandlers(field.FieldType)),
            .. type.BaseType is { } parent ? FieldsOf(parent) : [],
        ];
    }
}
