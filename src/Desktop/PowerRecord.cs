using System.Collections;
using EducationUI;
using Engine;
using Engine.Scenes;
using Game.App;
using Game.Core;
using Game.Samples;

namespace Desktop;

/// <summary>What the game costs in a real window in a battle and while it saves power. Ends the program afterwards.</summary>
internal static class PowerRecord
{
    private const float SettleSeconds = 6, MeasureSeconds = 10;

    public static void Begin() => SceneLoader.SceneLoaded += static scene =>
    {
        if (scene.Index == (int)SceneName.Education)
            CoroutineUtils.Instance.StartRoutine(Compare());
    };

    private static IEnumerator Compare()
    {
        while (!SamplePlayer.IsOnMainScreen)
            yield return null;

        double battle = 0, saving = 0;
        yield return Measure("battle", cores => battle = cores);
        Row("window-memory-mb", Environment.WorkingSet / (double)(1 << 20));
        EducationNode.Instance!.enterPowerSavingMode();
        yield return Measure("power-saving", cores => saving = cores);
        Row("power-saving-cpu-ratio", saving / battle);
        Global.Instance.quitApplication();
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

    private static void Row(string name, double value) =>
        Console.WriteLine(FormattableString.Invariant($"{name}: {value:0.###}"));
}
