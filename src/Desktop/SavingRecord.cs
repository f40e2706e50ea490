using System.Diagnostics;
using System.Runtime;
using Engine;
using Game.Data;

namespace Desktop;

/// <summary>What saving takes of each frame in play.</summary>
internal sealed class SavingRecord : IDisposable
{
    private const double Long = 4, WorthTelling = 0.2;

    private readonly ActivityListener listener;

    /// <summary>The running steps. One that another contains is a part of it.</summary>
    private readonly Stack<Times> begun = new();

    private readonly List<string> steps = [];
    private Times inThisFrame;
    private long frame;

    public SavingRecord()
    {
        listener = new ActivityListener
        {
            ShouldListenTo = static source => source.Name == SavingWork.Source,
            Sample = static (ref _) => ActivitySamplingResult.PropagationData,
            ActivityStarted = _ => begun.Push(Times.Now),
            ActivityStopped = step => End(step.OperationName),
        };
        ActivitySource.AddActivityListener(listener);
    }

    /// <summary>The longest save by the game's own work, in milliseconds. The machine's load hardly changes it.</summary>
    public double Longest { get; private set; }

    /// <summary>The longest save by the clock: also what the frame has waited for the disk, for a garbage collection and for other programs.</summary>
    public double LongestByClock { get; private set; }

    /// <summary>Number of frames in which the game's own work took longer than 4 ms.</summary>
    public int LongOnes { get; private set; }

    /// <summary>What the longest save by own work and the longest by the clock consisted of.</summary>
    public string? Slowest { get; private set; }

    /// <inheritdoc cref="Slowest"/>
    public string? SlowestByClock { get; private set; }

    public void Dispose() => listener.Dispose();

    private void End(string step)
    {
        var times = Times.Now - begun.Pop();
        if (frame != Time.FrameCount)
        {
            (frame, inThisFrame) = (Time.FrameCount, default);
            steps.Clear();
        }

        if (times.Clock > WorthTelling)
            steps.Add($"{step}: {times}");
        if (begun.Count > 0)
            return;

        var before = inThisFrame.Work;
        inThisFrame += times;
        if (before <= Long && inThisFrame.Work > Long)
            LongOnes++;
        if (inThisFrame.Work > Longest)
            (Longest, Slowest) = (inThisFrame.Work, string.Join("; ", steps));
        if (inThisFrame.Clock > LongestByClock)
            (LongestByClock, SlowestByClock) = (inThisFrame.Clock, string.Join("; ", steps));
    }

    /// <summary>Milliseconds by the clock, of this thread's processor time, of garbage collections, and of compiling on this thread.</summary>
    private readonly record struct Times(double Clock, double Processor, double Collecting, double Compiling)
    {
        public static Times Now => new(
            Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency, ThreadClock.Milliseconds, GC.GetTotalPauseDuration().TotalMilliseconds,
            JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds);

        /// <summary>
        /// The game's own work. A garbage collection runs on this thread too, but collects what all frames before it have left.
        /// </summary>
        public double Work => Math.Max(0, Processor - Collecting);

        public static Times operator +(Times a, Times b) =>
            new(a.Clock + b.Clock, a.Processor + b.Processor, a.Collecting + b.Collecting, a.Compiling + b.Compiling);

        public static Times operator -(Times a, Times b) =>
            new(a.Clock - b.Clock, a.Processor - b.Processor, a.Collecting - b.Collecting, a.Compiling - b.Compiling);

        public override string ToString() =>
            FormattableString.Invariant($"{Processor:0.0} of {Clock:0.0} ms (compiling {Compiling:0.0}, collecting {Collecting:0.0})");
    }
}
