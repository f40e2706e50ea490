using System.Diagnostics;
using Engine;
using Engine.Collision;
using Engine.Drawing;
using SkiaSharp;

namespace Benchmarks;

/// <summary>What a frame of the largest battle costs the processor, beside the same bodies and pictures with the bare libraries.</summary>
public sealed class FrameBenchmark : IBenchmark
{
    private const int Frames = 300;

    public string Name => "frame";

    public void Run(Action<string, double> report)
    {
        // Takes every call and fills no pixel: that is the graphics card's work.
        using var target = new SKNoDrawCanvas(Engine.Window.Screen.Width, Engine.Window.Screen.Height);
        var canvas = new Canvas(target);
        void Frame()
        {
            GameLoop.Frame(Time.FixedStep);
            GameLoop.Draw(canvas);
        }

        BattleLoad.Build(withBodies: true);
        var bare = new BareBattle();
        // In turns, so that whatever else the machine does troubles both alike.
        var (ours, theirs) = (new List<double>(), new List<double>());
        for (var i = 0; i < Frames * 2; i++)
        {
            var (mine, other) = (Milliseconds(Frame), Milliseconds(() => bare.Frame(target)));
            if (i < Frames)
                continue; // the first ones are compiled while they run

            ours.Add(mine);
            theirs.Add(other);
        }

        report("frame-cpu-ms", Median(ours));
        report("frame-bare-ms", Median(theirs));
        report("frame-ratio", Median(ours) / Median(theirs));

        // The physics library allocates in every step, so the rest of the frame is measured without it.
        var bytes = BytesOf(TellContacts);
        BattleLoad.Build(withBodies: false);
        bytes += BytesOf(Frame);
        report("frame-alloc-bytes", bytes);
        GameLoop.Reset();
    }

    private static void TellContacts()
    {
        Contacts.Compare(Physics.World.ContactList);
        Contacts.Tell();
    }

    private static double BytesOf(Action work)
    {
        for (var i = 0; i < Frames; i++)
            work();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            work();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    private static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
