using Engine;
using Engine.Scenes;
using Game.App;
using LoadingUI;

namespace Desktop;

/// <summary>How long the player waits for the main screen, and for what. Ends the program as soon as he sees it.</summary>
internal static class LaunchRecord
{
    public const string MainScreen = "main screen";

    public static void Begin()
    {
        LoadingNode.StepEnded += static (step, seconds) => Console.WriteLine(FormattableString.Invariant($"{step}: {seconds * 1000:0.0}"));
        SceneLoader.SceneLoaded += static scene =>
        {
            Console.WriteLine(FormattableString.Invariant($"Scene{scene.Name}: {Time.SinceStart * 1000:0.0}"));
            if (scene.Index == (int)SceneName.Education)
                MainThread.Post(End); // after this frame has been drawn
        };
    }

    private static void End()
    {
        Console.WriteLine(FormattableString.Invariant($"cpu: {Environment.CpuUsage.TotalTime.TotalMilliseconds:0}")); // tells more on a busy machine
        Console.WriteLine(MainScreen);
        Global.Instance.quitApplication();
    }
}
