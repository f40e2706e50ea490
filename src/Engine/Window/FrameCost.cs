using System.Diagnostics;
using Engine.Drawing;

namespace Engine.Window;

/// <summary>Measures a long capture: the longest frame, and the growth of memory.</summary>
internal sealed class FrameCost
{
    private const double Megabyte = 1 << 20;

    /// <summary>Frames of ten minutes. By then all caches are filled, so later growth is a leak.</summary>
    public const long Settled = 600 * 60;

    private long began;
    private TimeSpan workBefore, longest;
    private long longestFrame;
    private double settledMemory, settledPictures;

    public void Begin()
    {
        workBefore = Environment.CpuUsage.TotalTime;
        began = Stopwatch.GetTimestamp();
    }

    public void End()
    {
        if (Time.FrameCount == 1)
            return; // it is made while the window opens, so nobody waits for it

        // Only the frame's own processor time counts: on a busy machine it also waits for its turn.
        var passed = Stopwatch.GetElapsedTime(began);
        if (passed > longest)
        {
            var work = Environment.CpuUsage.TotalTime - workBefore;
            passed = work < passed ? work : passed;
            if (passed > longest)
                (longest, longestFrame) = (passed, Time.FrameCount);
        }
    }

    public void Settle() => (settledMemory, settledPictures) = (MemoryNow(), Texture.PixelBytes / Megabyte);

    /// <summary>Writes rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        var memory = MemoryNow();
        output.WriteLine(FormattableString.Invariant($"longest-frame-ms: {longest.TotalMilliseconds:0.#} (frame {longestFrame})"));
        output.WriteLine(FormattableString.Invariant($"memory-mb: {memory:0.#}"));
        if (settledMemory == 0)
            return;

        output.WriteLine(FormattableString.Invariant($"memory-growth-mb: {memory - settledMemory:0.#}"));
        output.WriteLine(FormattableString.Invariant($"picture-growth-mb: {Texture.PixelBytes / Megabyte - settledPictures:0.#}"));
    }

    /// <summary>
    /// Memory of the whole program in MB, libraries included, after a garbage collection and without the pictures that the capture has drawn.
    /// </summary>
    private static double MemoryNow()
    {
        Texture.FreeUndrawn();
        Texture.FreeUndrawn(); // now also those of the last frames
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        using var self = Process.GetCurrentProcess();
        return self.WorkingSet64 / Megabyte;
    }
}
