using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Time since the machine was started, including sleep. Changes of the system's date don't affect it.</summary>
internal static partial class MachineClock
{
    /// <summary>The clock of clock_gettime that runs on while the machine sleeps. The stopwatch's stands still then, except on Windows.</summary>
    private static readonly int BootTime = OperatingSystem.IsMacOS() ? 6 : 7;

    public static TimeSpan Now
    {
        get
        {
            if (!OperatingSystem.IsWindows() && GetTime(BootTime, out var time) == 0)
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
