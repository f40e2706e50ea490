using System.Collections;
using System.Globalization;
using EducationUI;
using Engine;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Samples;
using Game.UI;

namespace Desktop;

/// <summary>Measures processor time in a real window during a battle and during power saving, and memory, then ends the program.</summary>
internal static class PowerRecord
{
    private const float SettleSeconds = 6, MeasureSeconds = 10;

    public static void Begin(GameWindow window) => SceneLoader.SceneLoaded += scene =>
    {
        if (scene.Index == (int)SceneName.Education)
            CoroutineUtils.Instance.StartRoutine(Compare(window));
    };

    private static IEnumerator Compare(GameWindow window)
    {
        using var saves = new SavingRecord();
        while (!SamplePlayer.IsOnMainScreen)
            yield return null;

        double battle = 0, saving = 0;
        yield return Measure("battle", cores => battle = cores);
        if (float.TryParse(Environment.GetEnvironmentVariable("MINUTES"), CultureInfo.InvariantCulture, out var minutes))
            yield return Fight(minutes, saves);
        Row("window-memory-mb", Megabytes(Environment.WorkingSet));
        Row("window-memory-heap-mb", Megabytes(GC.GetTotalMemory(false)));
        Row("window-memory-card-mb", Megabytes(window.BytesOnCard));
        EducationNode.Instance!.enterPowerSavingMode();
        yield return Measure("power-saving", cores => saving = cores);
        Row("power-saving-cpu-ratio", saving / battle);
        Global.Instance.quitApplication();
    }

    /// <summary>
    /// Lets the hero fight from stage to stage: closes windows that open by themselves, and prevents power saving. With `ROAM=1` the automatic
    /// player opens everything instead.
    /// </summary>
    private static IEnumerator Fight(float minutes, SavingRecord saves)
    {
        EducationNode.Instance!.mainData.setPowerSavingSetting(false);
        var course = BattleRecord.Begin();
        double longestCollection = 0;
        CoroutineUtils.Instance.StartRoutine(WatchCollections(pause => longestCollection = Math.Max(longestCollection, pause)));
        var roams = Environment.GetEnvironmentVariable("ROAM") == "1";
        if (roams)
            AutoPlayer.Begin();
        var (began, rows) = (Time.SinceStart, 0);
        while (Time.SinceStart - began < minutes * 60)
        {
            if (Time.SinceStart - began > (rows + 1) * 600)
            {
                rows++;
                Row($"window-memory-after-{rows * 10}-minutes-mb", Megabytes(Environment.WorkingSet));
            }

            if (!roams && UIRoot.Instance.TopWindow != null)
                PopupManager.Instance.HideAllWindow();
            yield return Wait.Real(1);
        }

        Row("window-foes-beaten", course.Kills);
        Row("slowest-save-in-play-ms", saves.Longest);
        Row("saves-over-4-ms", saves.LongOnes);
        Row("slowest-save-by-clock-ms", saves.LongestByClock);
        Row("longest-collection-ms", longestCollection);
        Console.Error.WriteLine($"slowest save: {saves.Slowest}\nslowest save by the clock: {saves.SlowestByClock}");
    }

    /// <summary>Tells for how long garbage collections have stopped the game since the last frame, in milliseconds.</summary>
    private static IEnumerator WatchCollections(Action<double> tell)
    {
        for (TimeSpan before = GC.GetTotalPauseDuration(), now; ; before = now)
        {
            yield return null;
            now = GC.GetTotalPauseDuration();
            tell((now - before).TotalMilliseconds);
        }
    }

    private static IEnumerator Measure(string name, Action<double> done)
    {
        yield return Wait.Real(SettleSeconds);
        var (began, work, frames) = (Time.SinceStart, Environment.CpuUsage.TotalTime, Time.FrameCount);
        yield return Wait.Real(MeasureSeconds);
        var seconds = Time.SinceStart - began;
        var cores = (Environment.CpuUsage.TotalTime - work).TotalSeconds / seconds;
        Row($"{name}-cpu-percent", cores * 100);
        Row($"{name}-frames-per-second", (Time.FrameCount - frames) / seconds);
        done(cores);
    }

    private static double Megabytes(long bytes) => bytes / (double)(1 << 20);

    private static void Row(string name, double value) =>
        Console.WriteLine(FormattableString.Invariant($"{name}: {value:0.###}"));
}
