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
        while (!SamplePlayer.IsOnMainScreen)
            yield return null;

        using var saves = new SavingRecord(); // not before: the garbage of the launch may be collected in its last save, behind the loading screen

        double battle = 0, saving = 0;
        yield return Measure("battle", cores => battle = cores);
        if (float.TryParse(Environment.GetEnvironmentVariable("MINUTES"), CultureInfo.InvariantCulture, out var minutes))
            yield return Fight(minutes, saves, window);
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
    /// player opens everything instead. `SPEED=60` draws only every sixtieth frame, and waits for none.
    /// </summary>
    private static IEnumerator Fight(float minutes, SavingRecord saves, GameWindow window)
    {
        EducationNode.Instance!.mainData.setPowerSavingSetting(false);
        var course = BattleRecord.Begin();
        double longestCollection = 0;
        CoroutineUtils.Instance.StartRoutine(WatchCollections(pause => longestCollection = Math.Max(longestCollection, pause)));
        var roams = Environment.GetEnvironmentVariable("ROAM") == "1";
        if (roams)
            AutoPlayer.Begin();
        if (int.TryParse(Environment.GetEnvironmentVariable("SPEED"), out var speed))
            window.Speed = speed;
        for (var seconds = 1; seconds <= minutes * 60; seconds++)
        {
            if (seconds % 600 == 0)
                Row($"window-memory-after-{seconds / 60}-minutes-mb", Megabytes(Environment.WorkingSet));
            if (!roams && UIRoot.Instance.TopWindow != null)
                PopupManager.Instance.HideAllWindow();
            yield return Wait.Real(1);
        }

        window.Speed = 1;
        Row("window-foes-beaten", course.Kills);
        Row("slowest-save-in-play-ms", saves.Longest);
        Row("saves-over-4-ms", saves.LongOnes);
        Row("slowest-save-by-clock-ms", saves.LongestByClock);
        Row("longest-collection-ms", longestCollection);
        Console.Error.WriteLine($"slowest save: {saves.Slowest}\nslowest save by the clock: {saves.SlowestByClock}");
    }

    /// <summary>Tells for how long garbage collections have stopped the fight since the last frame, in milliseconds.</summary>
    private static IEnumerator WatchCollections(Action<double> tell)
    {
        for (TimeSpan before = GC.GetTotalPauseDuration(), now; ; before = now)
        {
            yield return null;
            now = GC.GetTotalPauseDuration();
            if (Time.Scale > 0)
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
