using System.Diagnostics;

namespace Engine.Window;

/// <summary>What a long capture watches: the longest frame, and the memory that the game takes more and more of if it leaks.</summary>
internal sealed class FrameCost
{
    private const double Megabyte = 1 << 20;

    /// <summary>After ten minutes of play everything that the game keeps was needed once.</summary>
    public const long Settled = 600 * 60;

    private long began;
    private TimeSpan workBefore, longest;
    private long longestFrame;
    private double settledMemory;

    public void Begin()
    {
        workBefore = Environment.CpuUsage.TotalTime;
        began = Stopwatch.GetTimestamp();
    }

    public void End()
    {
        if (Time.FrameCount == 1)
            return; // it is made while the window opens, so nobody waits for it

        // On a busy machine a frame waits for its turn; only its own work counts.
        var passed = Stopwatch.GetElapsedTime(began);
        if (passed > longest)
        {
            var work = Environment.CpuUsage.TotalTime - workBefore;
            passed = work < passed ? work : passed;
            if (passed > longest)
                (longest, longestFrame) = (passed, Time.FrameCount);
        }
    }

    public void Settle() => settledMemory = MemoryNow();

    /// <summary>Rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        var memory = MemoryNow();
        output.WriteLine(FormattableString.Invariant($"longest-frame-ms: {longest.TotalMilliseconds:0.#} (frame {longestFrame})"));
        output.WriteLine(FormattableString.Invariant($"memory-mb: {memory:0.#}"));
        if (settledMemory > 0)
            output.WriteLine(FormattableString.Invariant($"memory-growth-mb: {memory - settledMemory:0.#}"));
    }

    /// <summary>What the whole program holds, libraries included, without what only waits to be collected.</summary>
    private static double MemoryNow()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        using var self = Process.GetCurrentProcess();
        return self.WorkingSet64 / Megabyte;
    }
}
