using Engine;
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
            var mine = FrameCost.Record(target =>
            {
                canvas.Target = target;
                Frame();
            });
            var other = FrameCost.Record(bare.Frame);
            if (i < Frames)
                continue; // the first ones are compiled while they run

            ours.Add(mine);
            theirs.Add(other);
        }

        report("frame-cpu-ms", FrameCost.Median(ours));
        report("frame-bare-ms", FrameCost.Median(theirs));
        report("frame-ratio", FrameCost.Median(ours) / FrameCost.Median(theirs));

        canvas.Target = nowhere;
        report("frame-alloc-bytes", FrameCost.BytesOf(Frame, Frames));
        GameLoop.Reset();
    }
}
