using System.Collections;

namespace Game.App;

/// <summary>
/// Reads the configuration of all modules over several frames. It begins during the splash screen, and the loading waits for the
/// rest.
/// </summary>
public static class ConfigLoading
{
    /// <summary>Seconds of each frame: one module a frame would take too long, all in one would freeze the screen.</summary>
    private const double TimePerFrame = 0.02;

    /// <summary>A fixed number, so that captures don't depend on the machine's speed.</summary>
    private const int ModulesPerCapturedFrame = 4;

    /// <summary>What reading has taken of the main thread's processor time.</summary>
    public static double Milliseconds { get; private set; }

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

            var start = ThreadClock.Milliseconds;
            handler.loadAsync = false;
            handler.LoadConfig();
            Milliseconds += ThreadClock.Milliseconds - start;
            if (Time.FramesDriveTheClock ? ++read % ModulesPerCapturedFrame != 0 : Time.SinceStart - began < TimePerFrame)
                continue;

            yield return null;
            began = Time.SinceStart;
        }
    }
}
