using System.Diagnostics;
using Engine;
using Game.Data;

namespace Desktop;

/// <summary>
/// What saving takes of each frame in play, in milliseconds of the main thread's own work. Garbage collections are left out: one of them
/// collects what all frames before it have left, and may happen anywhere.
/// </summary>
internal sealed class SavingRecord : IDisposable
{
    private const double Long = 4;

    private readonly ActivityListener listener;

    /// <summary>A save that another one contains is a part of it.</summary>
    private int depth;

    private double began, inThisFrame;
    private long frame;

    public SavingRecord()
    {
        listener = new ActivityListener
        {
            ShouldListenTo = static source => source.Name == SavingWork.Source,
            Sample = static (ref _) => ActivitySamplingResult.PropagationData,
            ActivityStarted = _ => Begin(),
            ActivityStopped = _ => End(),
        };
        ActivitySource.AddActivityListener(listener);
    }

    public double Longest { get; private set; }

    /// <summary>Number of frames in which saving took longer than 4 ms.</summary>
    public int LongOnes { get; private set; }

    private static double Work => ThreadClock.Milliseconds - GC.GetTotalPauseDuration().TotalMilliseconds;

    public void Dispose() => listener.Dispose();

    private void Begin()
    {
        if (depth++ == 0)
            began = Work;
    }

    private void End()
    {
        if (--depth > 0)
            return;

        if (frame != Time.FrameCount)
            (frame, inThisFrame) = (Time.FrameCount, 0);
        var before = inThisFrame;
        inThisFrame += Math.Max(0, Work - began);
        Longest = Math.Max(Longest, inThisFrame);
        if (before <= Long && inThisFrame > Long)
            LongOnes++;
    }
}
