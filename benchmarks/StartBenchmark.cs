/*
 * Starts the bare window and the game as processes of their own, by turns, and times each until it
 * prints the line that announces its first frame. The bare window is this same assembly, started
 * with the command that `Program` checks before anything else. Medians over the rounds keep one
 * slow start from deciding the result.
 */
using System.Diagnostics;
using Engine.Assets;

namespace Benchmarks;

/// <summary>How long the player waits from the click to the first picture, beside a window that only clears itself.</summary>
public sealed class StartBenchmark : IBenchmark
{
    /// <summary>What both programs print when their first frame is on the screen.</summary>
    public const string FirstFrame = "first frame";

    private const int Rounds = 7;

    public string Name => "start";

    public void Run(Action<string, double> report)
    {
        using var scratch = new ThrowAwayFolder();
        var here = typeof(StartBenchmark).Assembly.Location;
        // The path is relative, so the benchmark has to run from the folder that holds
        // `artifacts`.
        var game = Path.GetFullPath("artifacts/play/Desktop.dll"); // what ./play starts
        var (ours, bare) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            bare.Add(MillisecondsOf(here, BareWindow.Command));
            ours.Add(MillisecondsOf(game, "--until", "first-frame", "--profile", scratch.Folder("profile"), "--data", scratch.Folder("data")));
        }

        report("start-ms", FrameCost.Median(ours));
        report("start-bare-ms", FrameCost.Median(bare));
        report("start-ratio", FrameCost.Median(ours) / FrameCost.Median(bare));
    }

    private static double MillisecondsOf(string program, params string[] words)
    {
        // The program is a dll passed as first argument, so this process has to run under the
        // dotnet host itself.
        var start = new ProcessStartInfo(Environment.ProcessPath!, [program, .. words]) { RedirectStandardOutput = true };
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(start)!;
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line != FirstFrame)
                continue;

            // Taken before the wait, so that closing down doesn't count. The wait keeps this
            // process from running into the next measurement.
            var time = watch.Elapsed.TotalMilliseconds;
            process.WaitForExit();
            return time;
        }

        throw new InvalidOperationException($"{Path.GetFileName(program)} showed no frame");
    }
}
