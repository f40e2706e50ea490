using System.Runtime.CompilerServices;

namespace Engine.UI;

/// <summary>
/// Timers on real time, whatever the game's speed. The same method of the same object is one timer: adding it again
/// restarts it with the new values.
/// </summary>
public static class UITimers
{
    private static readonly Dictionary<Delegate, Timer> Known = [];
    private static readonly List<Timer> All = [];
    private static int tick;
    private static int gone;

    /// <summary>Real seconds of this frame.</summary>
    public static float Delta => Time.UnscaledDelta;

    internal static int Count => Known.Count;

    /// <param name="count">Number of calls; 0 or less for no end. A negative interval runs in the next frame.</param>
    public static void Add(float seconds, int count, Action callback) => Add(seconds, count, (Delegate)callback);

    public static void Add(float seconds, int count, Action<object?> callback) => Add(seconds, count, (Delegate)callback);

    /// <summary>Calls the action every frame.</summary>
    public static void AddFrame(Action callback) => Add(0, 0, (Delegate)callback);

    public static void AddFrame(Action<object?> callback) => Add(0, 0, (Delegate)callback);

    /// <summary>Calls the action once, in the next frame.</summary>
    public static void NextFrame(Action callback) => Add(0, 1, (Delegate)callback);

    public static void NextFrame(Action<object?> callback) => Add(0, 1, (Delegate)callback);

    public static void Remove(Action callback) => Remove((Delegate)callback);

    public static void Remove(Action<object?> callback) => Remove((Delegate)callback);

    public static bool Has(Action callback) => Known.ContainsKey(callback);

    public static bool Has(Action<object?> callback) => Known.ContainsKey(callback);

    internal static void Update(float realSeconds)
    {
        tick++;
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            var timer = All[i];
            if (timer.IsGone || timer.AddedIn == tick)
                continue;

            if (timer.Callback.Target is UIObject { IsDisposed: true } owner)
            {
                Log.WarnOnce($"timer {owner}", $"a timer of {owner} goes on after its end; it is dropped");
                Remove(timer.Callback);
                continue;
            }

            timer.Elapsed += realSeconds;
            if (timer.Elapsed < timer.Seconds - 1e-5f)
                continue;

            // After a long frame it is called once, not once for each interval that has passed.
            timer.Elapsed = timer.Seconds > 0 ? Math.Max(0, timer.Elapsed % timer.Seconds) : 0;
            if (timer.Elapsed > timer.Seconds - 1e-5f)
                timer.Elapsed = 0;
            if (timer.Count > 0 && --timer.Count == 0)
                Remove(timer.Callback);
            Call(timer.Callback);
        }

        if (gone <= 0)
            return;

        All.RemoveAll(static timer => timer.IsGone);
        gone = 0;
    }

    internal static void Reset()
    {
        Known.Clear();
        All.Clear();
        gone = 0;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Call(Delegate callback)
    {
        try
        {
            if (callback is Action plain)
                plain();
            else
                ((Action<object?>)callback)(null);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"the timer {callback.Method.DeclaringType?.Name}.{callback.Method.Name}");
        }
    }

    private static void Add(float seconds, int count, Delegate callback)
    {
        if (!Known.TryGetValue(callback, out var timer))
        {
            timer = new Timer(callback);
            Known.Add(callback, timer);
            All.Add(timer);
        }

        timer.Seconds = Math.Max(0, seconds);
        timer.Count = Math.Max(0, count);
        timer.Elapsed = 0;
        timer.AddedIn = tick;
    }

    private static void Remove(Delegate callback)
    {
        if (!Known.Remove(callback, out var timer))
            return;

        timer.IsGone = true;
        gone++;
    }

    private sealed class Timer(Delegate callback)
    {
        public readonly Delegate Callback = callback;
        public float Seconds, Elapsed;
        public int Count;
        public int AddedIn;
        public bool IsGone;
    }
}
