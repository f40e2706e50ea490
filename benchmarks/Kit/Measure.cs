using System.Diagnostics;

namespace Benchmarks;

/// <summary>What one run of a piece of work costs, once the program is warm: the best of several rounds.</summary>
public readonly record struct Measure(double Microseconds, double Bytes)
{
    private static readonly TimeSpan Round = TimeSpan.FromMilliseconds(50);

    public static Measure Of(Action work)
    {
        var best = new Measure(double.MaxValue, double.MaxValue);
        for (var round = 0; round < 8; round++)
        {
            var runs = 0;
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            do
            {
                work();
                runs++;
            }
            while (Stopwatch.GetElapsedTime(start) < Round);

            var time = Stopwatch.GetElapsedTime(start).TotalMicroseconds / runs;
            var bytes = (GC.GetAllocatedBytesForCurrentThread() - allocated) / (double)runs;
            best = new Measure(Math.Min(best.Microseconds, time), Math.Min(best.Bytes, bytes));
        }

        return best;
    }

    /// <summary>Two rows: "NAME, µs" and "NAME, bytes".</summary>
    public void Report(string name, Action<string, double> report)
    {
        report($"{name}, µs", Microseconds);
        report($"{name}, bytes", Bytes);
    }
}
