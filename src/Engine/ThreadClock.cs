using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The time that the calling thread has worked. On a busy machine, another clock would count the work of others, too.</summary>
public static partial class ThreadClock
{
    private const int TimeOfThread = 3;

    public static unsafe double Milliseconds
    {
        get
        {
            var secondsAndNanoseconds = stackalloc long[2];
            if (!OperatingSystem.IsLinux() || clock_gettime(TimeOfThread, secondsAndNanoseconds) != 0)
                return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

            return secondsAndNanoseconds[0] * 1000.0 + secondsAndNanoseconds[1] / 1e6;
        }
    }

    [LibraryImport("libc")]
    private static unsafe partial int clock_gettime(int clock, long* time);
}
