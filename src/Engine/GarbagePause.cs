using System.Runtime;

namespace Engine;

/// <summary>
/// A stretch in which no garbage is collected, for work that makes much and drops little. Each collection would stop all threads, and look through
/// everything made so far.
/// </summary>
public static class GarbagePause
{
    /// <summary>New bytes after which the runtime ends the pause by itself.</summary>
    private const long Room = 180 << 20;

    internal static bool IsOn => GCSettings.LatencyMode == GCLatencyMode.NoGCRegion;

    /// <summary>Without enough free memory there is no pause, nor in captures and tests, where nobody waits.</summary>
    public static void Begin()
    {
        try
        {
            if (!IsOn && !Time.FramesDriveTheClock)
                GC.TryStartNoGCRegion(Room, disallowFullBlockingGC: true);
        }
        catch (ArgumentOutOfRangeException)
        {
            // The machine has less memory than that.
        }
    }

    /// <summary>Collects what has gathered, some 50 ms for each 50 MB. Call it when nothing moves.</summary>
    public static void End()
    {
        if (!IsOn)
            return;

        GC.Collect(0); // only ends the pause
        GC.Collect(0);
    }
}
