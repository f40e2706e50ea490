using Engine;
using Engine.Collision;
using Engine.Window;
using SkiaSharp;

namespace Benchmarks;

/// <summary>What frames cost the processor.</summary>
internal static class FrameCost
{
    /// <summary>
    /// Milliseconds of a frame whose drawing is recorded: the library takes and keeps every call but fills no pixel, which is the
    /// graphics card's work.
    /// </summary>
    public static double Record(Action<SKCanvas> frame)
    {
        using var recorder = new SKPictureRecorder();
        var target = recorder.BeginRecording(new SKRect(0, 0, Screen.Width, Screen.Height));
        var start = ThreadClock.Milliseconds;
        frame(target);
        var time = ThreadClock.Milliseconds - start;
        recorder.EndRecording().Dispose();
        return time;
    }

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
