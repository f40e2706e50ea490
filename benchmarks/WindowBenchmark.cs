using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>
/// Processor time and memory of the late player's game in a real window: in a battle, and while it saves power. `MINUTES=10` plays so long before
/// the memory is measured, and with `ROAM=1` as well he opens everything. What a graphics card holds (`window-memory-card-mb`) is a part of `window-memory-mb` only where the machine has none,
/// as under a virtual screen.
/// </summary>
public sealed class WindowBenchmark : IBenchmark
{
    public string Name => "window";

    public void Run(Action<string, double> report)
    {
        var folder = Directory.CreateTempSubdirectory("window").FullName;
        LaunchBenchmark.MakeProfile(folder);
        string[] words =
        [
            Path.GetFullPath("artifacts/play/Desktop.dll"), "--until", "power-saving", "--profile", $"{folder}/profile", "--data", $"{folder}/data",
        ];
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(": ") is [var name, var value])
                report(name, double.Parse(value, CultureInfo.InvariantCulture));
        }

        game.WaitForExit();
        Directory.Delete(folder, recursive: true);
        if (game.ExitCode != 0)
            throw new InvalidOperationException($"the game ended with {game.ExitCode}");
    }
}
