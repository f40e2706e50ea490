/*
 * Calls the listeners of an event one at a time, so that each call has its own try block. The Tell
 * overloads pack their arguments into one value and pass it to Each with a lambda that unpacks it.
 * When a listener throws, End looks at the object it belongs to and decides what is ended or
 * reported.
 */
namespace Game.Battle;

/// <summary>
/// Raises the events of a battle. If a listener throws an exception, the others still get the event; a skill or state that throws
/// is ended.
/// </summary>
public static class BattleNews
{
    public static void Tell(this Action? listeners) => Each(listeners, static (listener, _) => listener(), 0);

    public static void Tell<T>(this Action<T>? listeners, T news) =>
        Each(listeners, static (listener, news) => listener(news), news);

    public static void Tell<T1, T2>(this Action<T1, T2>? listeners, T1 one, T2 two) =>
        Each(listeners, static (listener, news) => listener(news.one, news.two), (one, two));

    public static void Tell<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? listeners, T1 one, T2 two, T3 three, T4 four) =>
        Each(listeners, static (listener, news) => listener(news.one, news.two, news.three, news.four), (one, two, three, four));

    private static void Each<TListener, TNews>(TListener? listeners, Action<TListener, TNews> tell, TNews news)
        where TListener : Delegate
    {
        // Null listeners give an empty loop, so callers need not check for an event without
        // listeners.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                tell(listener, news);
            }
            catch (Exception error)
            {
                End(listener, error);
            }
        }
    }

    private static void End(Delegate listener, Exception error)
    {
        // A skill that is already stopped or has no unit falls through to the plain report, as
        // does a static listener, whose Target is null.
        if (listener.Target is Skill { stopped: false, unit: { } unit } skill)
            unit.skillManager.EndBroken(skill, error);
        else if (listener.Target is State state)
            state.machine.Break(state, error);
        else
            BattleFaults.Report($"{listener.Method.DeclaringType?.Name}.{listener.Method.Name}", error);
    }
}
