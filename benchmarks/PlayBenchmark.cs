using System.Runtime;
using Engine;
using Game.Samples;
using Game.UI;

namespace Benchmarks;

/// <summary>
/// Ten minutes of the late player, who opens a window now and then: the longest frame, and what the slow ones did. The code is compiled in a
/// first round, since the player gets it as machine code. `MINUTES=1` plays a shorter time.
/// </summary>
public sealed class PlayBenchmark : IBenchmark
{
    private const double Slow = 16;
    private const int Told = 15;
    private const int FramesPerMinute = 60 * 60;
    private const int FramesPerWindow = 20 * 60, FramesInWindow = 5 * 60;

    private static readonly string[] Windows =
        ["TaskWindow", "MailWindow", "RankWindow", "SignInWindow", "BPWindow", "FriendWindow", "HDListWindow", "SettingWindow"];

    /// <summary>What the game has told of its work in this frame.</summary>
    private readonly List<string> told = [];

    public string Name => "play";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        var minutes = Wanted.Number("MINUTES", 10);
        Play(Math.Min(minutes, 3));
        Log.Written += Note;
        var frames = Play(minutes);
        Log.Written -= Note;
        foreach (var (time, what) in frames.Where(static frame => frame.Time > Slow).OrderByDescending(static frame => frame.Time).Take(Told))
            report($"frame with {what}, ms", time);
        var times = frames.Select(static frame => frame.Time).Order().ToList();
        report("frames", times.Count);
        report("frame-p50-ms", times[times.Count / 2]);
        report("frame-p99-ms", times[times.Count * 99 / 100]);
        report("longest-frame-ms", times[^1]);
    }

    private List<(double Time, string What)> Play(double minutes)
    {
        using var game = new LateGame();
        var frames = new List<(double, string)>();
        for (var i = 0; i < minutes * FramesPerMinute; i++)
        {
            if (i % FramesPerWindow == FramesPerWindow - FramesInWindow)
                MainThread.Post(() => DevSteps.Open(Windows[i / FramesPerWindow % Windows.Length]));
            else if (i % FramesPerWindow == 0)
                PopupManager.Instance.HideAllWindow();
            told.Clear();
            var (collections, compiling) = (GC.CollectionCount(0), JitInfo.GetCompilationTime(currentThread: true));
            var time = game.Frame();
            time -= (JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds;
            if (GC.CollectionCount(0) > collections && GC.GetGCMemoryInfo(GCKind.Any) is var collection)
                told.Add($"a collection of generation {collection.Generation} that took {collection.PauseDurations[0].TotalMilliseconds:0} ms");
            frames.Add((time, time > Slow ? string.Join("; ", told.Distinct()) : ""));
        }

        return frames;
    }

    private void Note(LogLevel level, string text)
    {
        lock (told)
            told.Add(text);
    }
}
