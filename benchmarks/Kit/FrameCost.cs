using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Collision;
using Engine.Window;
using SkiaSharp;

namespace Benchmarks;

/// <summary>What frames cost the processor.</summary>
internal static partial class FrameCost
{
    /// <summary>
    /// Milliseconds of a frame whose drawing is recorded: the library takes and keeps every call but fills no pixel, which is the
    /// graphics card's work.
    /// </summary>
    public static double Record(Action<SKCanvas> frame)
    {
        using var recorder = new SKPictureRecorder();
        var target = recorder.BeginRecording(new SKRect(0, 0, Screen.Width, Screen.Height));
        var start = ProcessorTime();
        frame(target);
        var time = ProcessorTime() - start;
        recorder.EndRecording().Dispose();
        return time;
    }

    /// <summary>Milliseconds that this thread has worked. On a busy machine a clock would count the work of others, too.</summary>
    private static unsafe double ProcessorTime()
    {
        const int thisThread = 3;
        var secondsAndNanoseconds = stackalloc long[2];
        if (!OperatingSystem.IsLinux() || clock_gettime(thisThread, secondsAndNanoseconds) != 0)
            return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

        return secondsAndNanoseconds[0] * 1000.0 + secondsAndNanoseconds[1] / 1e6;
    }

    [LibraryImport("libc")]
    private static unsafe partial int clock_gettime(int clock, long* time);

    /// <summary>What a frame allocates in the middle of many, without what the physics library allocates by itself.</summary>
    public static double BytesOf(Action frame, int frames)
    {
        for (var i = 0; i < frames; i++)
            frame();
        var before = GC.GetAllocatedBytesForCurrentThread() - Physics.SolverBytes;
        for (var i = 0; i < frames; i++)
            frame();
        return (GC.GetAllocatedBytesForCurrentThread() - Physics.SolverBytes - before) / (double)frames;
    }

    public static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
