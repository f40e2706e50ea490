using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.UI;

/// <summary>
/// Records which event handlers a piece of code adds. C# can't pass an event as a value, so this compares the delegate fields behind
/// an object's events before and after.
/// </summary>
internal static class EventFields
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = [];

    /// <returns>An action that removes the handlers that <paramref name="subscribe"/> added to <paramref name="source"/>.</returns>
    public static Action Record<T>(T source, Action<T> subscribe) where T : class
    {
        var fields = Known.GetOrAdd(source.GetType(), Find);
        var before = Array.ConvertAll(fields, field => (Delegate?)field.GetValue(source));
        subscribe(source);

        Action? undo = null;
        for (var i = 0; i < fields.Length; i++)
        {
            var field = fields[i];
            if (field.GetValue(source) is not Delegate now || ReferenceEquals(now, before[i]))
                continue;

            // Handlers are added at the end, so what is left behind the old ones is new.
            var handlers = Delegate.EnumerateInvocationList(now);
            var isLeft = handlers.MoveNext();
            foreach (var old in Delegate.EnumerateInvocationList(before[i]))
            {
                if (isLeft && ReferenceEquals(handlers.Current, old))
                    isLeft = handlers.MoveNext();
            }

            for (; isLeft; isLeft = handlers.MoveNext())
            {
                var added = handlers.Current;
                undo += () => field.SetValue(source, Delegate.Remove((Delegate?)field.GetValue(source), added));
            }
        }

        return undo ?? throw new InvalidOperationException(
            $"Nothing was added to an event of {source.GetType().Name}. Listen to the object that holds the event itself.");
    }

    private static FieldInfo[] Find(Type type) =>
    [
        .. type.GetFields(Declared).Where(static field => field.FieldType.IsSubclassOf(typeof(Delegate))),
        .. type.BaseType is { } parent ? Find(parent) : [],
    ];
}
