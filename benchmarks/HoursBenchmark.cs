using System.Diagnostics;
using Engine;
using Engine.Drawing;

namespace Benchmarks;

/// <summary>
/// By how much the game grows while the late player leaves it running. What it takes in the first ten minutes it needs. `HOURS=1` plays a
/// shorter time.
/// </summary>
public sealed class HoursBenchmark : IBenchmark
{
    private const double Settling = 600;

    public string Name => "hours";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        var hours = double.TryParse(Environment.GetEnvironmentVariable("HOURS"), out var wanted) ? wanted : 8;
        using var game = new LateGame();
        Play(Settling);
        var settled = Megabytes();
        report("settled-mb", settled);
        report("settled-heap-mb", GC.GetTotalMemory(false) / (double)(1 << 20));
        report("settled-textures", Texture.Count);
        Play(hours * 3600);
        report("hours", hours);
        report("growth-mb", Megabytes() - settled);
        report("heap-mb", GC.GetTotalMemory(false) / (double)(1 << 20));
        report("textures", Texture.Count);
    }

    private static void Play(double seconds)
    {
        for (var frames = seconds / Time.FixedStep; frames > 0; frames--)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Time.FixedStep);
        }
    }

    private static double Megabytes()
    {
        for (var i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
            GC.WaitForPendingFinalizers();
        }

        using var self = Process.GetCurrentProcess();
        return self.WorkingSet64 / (double)(1 << 20);
    }
}
