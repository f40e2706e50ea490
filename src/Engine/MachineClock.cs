using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Time since the machine was started, including sleep. Changes of the system's date don't affect it.</summary>
internal static partial class MachineClock
{
    private const int BootTime = 7;

    public static TimeSpan Now
    {
        get
        {
            // On Linux the stopwatch stands still while the machine sleeps; elsewhere it runs on.
            if (OperatingSystem.IsLinux() && GetTime(BootTime, out var time) == 0)
                return TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromTicks(time.Nanoseconds / 100);

            return Stopwatch.GetElapsedTime(0);
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out UnixTime time);

    private struct UnixTime
    {
        public nint Seconds;
        public nint Nanoseconds;
    }
}
