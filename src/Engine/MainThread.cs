using System.Collections.Concurrent;

namespace Engine;

/// <summary>Where background work hands in its results. They run at the start of the next frame, in the order they came.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Waiting = new();

    public static void Post(Action action) => Waiting.Enqueue(action);

    internal static void Drain()
    {
        // What an action posts waits for the next frame; otherwise two that post each other would hold this one for ever.
        for (var count = Waiting.Count; count > 0 && Waiting.TryDequeue(out var action); count--)
            Guard.Run(action, "work handed to the main thread");
    }

    internal static void Reset() => Waiting.Clear();
}
