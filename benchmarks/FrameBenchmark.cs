using System.Diagnostics;
using Engine;
using Engine.Collision;
using Engine.Drawing;
using Engine.Window;
using SkiaSharp;

namespace Benchmarks;

/// <summary>What a frame of the largest battle costs the processor, beside the same bodies and pictures with the bare libraries.</summary>
public sealed class FrameBenchmark : IBenchmark
{
    private const int Frames = 300;

    public string Name => "frame";

    public void Run(Action<string, double> report)
    {
        using var nowhere = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        var canvas = new Canvas(nowhere);
        void Frame()
        {
            GameLoop.Frame(Time.FixedStep);
            GameLoop.Draw(canvas);
        }

        BattleLoad.Build();
        var bare = new BareBattle();
        // In turns, so that whatever else the machine does troubles both alike.
        var (ours, theirs) = (new List<double>(), new List<double>());
        for (var i = 0; i < Frames * 2; i++)
        {
            var mine = Record(target =>
            {
                canvas.Target = target;
                Frame();
            });
            var other = Record(bare.Frame);
            if (i < Frames)
                continue; // the first ones are compiled while they run

            ours.Add(mine);
            theirs.Add(other);
        }

        report("frame-cpu-ms", Median(ours));
        report("frame-bare-ms", Median(theirs));
        report("frame-ratio", Median(ours) / Median(theirs));

        canvas.Target = nowhere;
        report("frame-alloc-bytes", BytesOf(Frame));
        GameLoop.Reset();
    }

    /// <summary>In a run of the work, without what the physics library allocates by itself.</summary>
    private static double BytesOf(Action work)
    {
        for (var i = 0; i < Frames; i++)
            work();
        var before = GC.GetAllocatedBytesForCurrentThread() - Physics.SolverBytes;
        for (var i = 0; i < Frames; i++)
            work();
        return (GC.GetAllocatedBytesForCurrentThread() - Physics.SolverBytes - before) / (double)Frames;
    }

    /// <summary>
    /// Milliseconds of a frame whose drawing is recorded: the library takes and keeps every call but fills no pixel, which is the
    /// graphics card's work.
    /// </summary>
    private static double Record(Action<SKCanvas> frame)
    {
        using var recorder = new SKPictureRecorder();
        var target = recorder.BeginRecording(new SKRect(0, 0, Screen.Width, Screen.Height));
        var start = Stopwatch.GetTimestamp();
        frame(target);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        recorder.EndRecording().Dispose();
        return time;
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
