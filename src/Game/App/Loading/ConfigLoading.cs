using System.Collections;

namespace Game.App;

/// <summary>
/// Reads the configuration of all modules: at the start on another thread while the player sees the game's name, later over several frames.
/// </summary>
public static class ConfigLoading
{
    /// <summary>Seconds of each frame: one module a frame would take too long, all in one would freeze the screen.</summary>
    private const double TimePerFrame = 0.02;

    /// <summary>A fixed number, so that captures don't depend on the machine's speed.</summary>
    private const int ModulesPerCapturedFrame = 4;

    public static bool IsMeasured { get; set; }

    /// <summary>What reading has taken of processor time, if that is measured.</summary>
    public static double Milliseconds { get; private set; }

    /// <summary>Reads all modules on another thread.</summary>
    public static PendingOperation RunBeside()
    {
        _ = NTPManager.Instance; // modules ask for it, and only the main thread may add it to the scene
        return MainThread.Await(ReadingThread.Run<object?>(static () =>
        {
            for (var rest = Run(); !GameLoop.HasQuit && rest.MoveNext();) { }
            return null;
        }));
    }

    /// <param name="again">Reads all files again, since they may have changed.</param>
    public static IEnumerator Run(bool again = false)
    {
        var modules = ModuleManager.Instance;
        modules.loadAsync = false;
        if (again || !modules.configLoaded)
            modules.LoadConfig();

        // In the order of the list: a module may use those before it.
        var (read, began) = (0, Time.SinceStart);
        foreach (var handler in modules.moduleConfigs.Values.ToArray())
        {
            if (handler.configLoaded && !again)
                continue;

            var start = IsMeasured ? ThreadClock.Milliseconds : 0;
            handler.loadAsync = false;
            handler.LoadConfig();
            if (IsMeasured)
                Milliseconds += ThreadClock.Milliseconds - start;
            if (Time.FramesDriveTheClock ? ++read % ModulesPerCapturedFrame != 0 : Time.SinceStart - began < TimePerFrame)
                continue;

            yield return null;
            began = Time.SinceStart;
        }
    }
}
