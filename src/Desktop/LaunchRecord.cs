using System.Collections;
using Engine;
using Engine.Scenes;
using Engine.UI;
using Game.App;
using Game.Core;
using Game.UI;
using LoadingUI;

namespace Desktop;

/// <summary>Measures the time until the main screen is shown, by loading steps, and ends the program then.</summary>
internal static class LaunchRecord
{
    public const string MainScreen = "main screen";

    public static void Begin()
    {
        LoadingNode.StepEnded += static (step, seconds) => Console.WriteLine(FormattableString.Invariant($"{step}: {seconds * 1000:0.0}"));
        SceneLoader.SceneLoaded += static scene => Console.WriteLine(FormattableString.Invariant($"Scene{scene.Name}: {Time.SinceStart * 1000:0.0}"));
        // Only now has the main screen replaced the loading screen.
        NotificationCenter.Default.Register(LoadingWindow.LoadingCloseWindowNotification, typeof(LaunchRecord), static _ => MainThread.Post(EndIfSeen));
    }

    /// <summary>The window keeps the loading screen until all pictures are decoded.</summary>
    private static void EndIfSeen()
    {
        if (UIPackages.MissedPicture)
        {
            MainThread.Post(EndIfSeen);
            return;
        }

        Console.WriteLine(FormattableString.Invariant($"config: {ConfigLoading.Milliseconds:0}"));
        Console.WriteLine(FormattableString.Invariant($"main-thread: {ThreadClock.Milliseconds:0}"));
        Console.WriteLine(FormattableString.Invariant($"cpu: {Environment.CpuUsage.TotalTime.TotalMilliseconds:0}")); // tells more on a busy machine
        Console.WriteLine(MainScreen);
        CoroutineUtils.Instance.StartRoutine(Leave());
    }

    /// <summary>The game stores which pictures were shown first, for the next start.</summary>
    private static IEnumerator Leave()
    {
        yield return Wait.Real(0.2f);
        Global.Instance.quitApplication();
    }
}
