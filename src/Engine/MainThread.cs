using System.Collections.Concurrent;
using System.Diagnostics;

namespace Engine;

/// <summary>
/// Brings results of background work to the main thread, at the start of the next frame. Those that are ready come in the order in which their
/// work was begun, not in that in which it happened to end: captures and tests wait for all of it, and so always take the same course.
/// </summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Waiting = new();
    private static readonly List<Task<Action>> Working = [];

    /// <summary>
    /// For tests that hold back answers on purpose: the number of pieces of work that can't end now, so frames don't wait for them.
    /// </summary>
    internal static Func<int>? CountHeldUp { get; set; }

    public static void Post(Action action) => Waiting.Enqueue(action);

    /// <summary>
    /// Runs slow work on another thread; a later frame gets its result, or null if it failed. Call it on the main thread.
    /// An exception in the work is logged as a fault of the program, so catch what may be expected.
    /// In captures and tests the next frame waits for the work: what they show must not depend on the machine's speed.
    /// </summary>
    public static PendingResult<T> InBackground<T>(Func<T?> work) => Await(Task.Run(work));

    /// <summary>The same for work without a result, such as writing a file.</summary>
    public static PendingOperation InBackground(Action work) => InBackground<object>(() =>
    {
        work();
        return null;
    });

    /// <summary>The same for work that is already running, such as a web request.</summary>
    public static PendingResult<T> Await<T>(Task<T?> task)
    {
        var pending = new PendingResult<T>();
        Working.Add(task.ContinueWith<Action>(
            done =>
            {
                if (done.Exception is { } failure)
                    Log.Error(failure.GetBaseException(), "background work");
                return () => pending.Finish(done.IsCompletedSuccessfully ? done.Result : default);
            },
            TaskContinuationOptions.ExecuteSynchronously));
        return pending;
    }

    /// <summary>Takes results although no frame comes, for work that should be done before the program ends.</summary>
    public static void RunUntil(Func<bool> isSo, TimeSpan patience)
    {
        for (var watch = Stopwatch.StartNew(); !isSo() && watch.Elapsed < patience; Thread.Sleep(1))
            Drain();
    }

    internal static void Drain()
    {
        if (Working.Count > 0)
        {
            if (Time.FramesDriveTheClock)
                WaitForWorkThatCanEnd();
            Working.RemoveAll(static work =>
            {
                if (!work.IsCompleted)
                    return false;

                Post(work.Result);
                return true;
            });
        }

        // Actions that are posted by these actions wait for the next frame; otherwise two that post each other would never end.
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

        // Held-back work still gets a moment in each frame, for the part of its answer that is on the way.
        do
            Task.WaitAll([.. Working], millisecondsTimeout: 1);
        while (Working.Count(static task => !task.IsCompleted) > CountHeldUp());
    }
}
