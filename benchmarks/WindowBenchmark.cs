using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>Processor time and memory of the game in a real window: in a battle, and while it saves power.</summary>
public sealed class WindowBenchmark : IBenchmark
{
    public string Name => "window";

    public void Run(Action<string, double> report)
    {
        string[] words = [Path.GetFullPath("artifacts/play/Desktop.dll"), "--player", "mid", "--until", "power-saving"];
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(": ") is [var name, var value])
                report(name, double.Parse(value, CultureInfo.InvariantCulture));
        }

        game.WaitForExit();
        if (game.ExitCode != 0)
            throw new InvalidOperationException($"the game ended with {game.ExitCode}");
    }
}
