using System.Collections.Concurrent;

namespace Engine;

/// <summary>Where background work hands in its results. They run at the start of the next frame, in the order they came.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Waiting = new();
    private static readonly List<Task> Working = [];

    /// <summary>For tests that keep answers back on purpose: so many pieces of work can't end now, and frames go on without them.</summary>
    internal static Func<int>? CountHeldUp { get; set; }

    public static void Post(Action action) => Waiting.Enqueue(action);

    /// <summary>
    /// Does slow work on another thread; a later frame brings its result, or none if it failed. Call it on the main thread.
    /// What the work throws is a fault of the program: catch what may well go wrong.
    /// While the frames drive the clock, the next frame waits for it: nothing a capture shows depends on the machine's speed.
    /// </summary>
    public static PendingResult<T> InBackground<T>(Func<T?> work) => Await(Task.Run(work));

    /// <summary>The same for work that runs already, a web request for example.</summary>
    public static PendingResult<T> Await<T>(Task<T?> task)
    {
        var pending = new PendingResult<T>();
        Working.Add(task.ContinueWith(
            done =>
            {
                if (done.Exception is { } failure)
                    Log.Error(failure.GetBaseException(), "background work");
                Post(() => pending.Finish(done.IsCompletedSuccessfully ? done.Result : default));
            },
            TaskContinuationOptions.ExecuteSynchronously));
        return pending;
    }

    internal static void Drain()
    {
        if (Working.Count > 0)
        {
            if (Time.FramesDriveTheClock)
                WaitForWorkThatCanEnd();
            Working.RemoveAll(static task => task.IsCompleted);
        }

        // What an action posts waits for the next frame; otherwise two that post each other would hold this one for ever.
        for (var count = Waiting.Count; count > 0 && Waiting.TryDequeue(out var action); count--)
            Guard.Run(action, "work handed to the main thread");
    }

    internal static void Reset()
    {
        WaitForWork();
        Working.Clear();
        Waiting.Clear();
    }

    internal static void WaitForWork() => Task.WaitAll(Working);

    private static void WaitForWorkThatCanEnd()
    {
        if (CountHeldUp == null)
        {
            WaitForWork();
            return;
        }

        // Even held-up work gets a moment in each frame, for the part of its answer that is on the way.
        do
            Task.WaitAll([.. Working], millisecondsTimeout: 1);
        while (Working.Count(static task => !task.IsCompleted) > CountHeldUp());
    }
}
