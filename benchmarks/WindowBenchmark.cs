using System.Diagnostics;
using System.Globalization;
using Engine.Assets;

namespace Benchmarks;

/// <summary>
/// Processor time and memory of the late player's game in a real window: in a battle, and while it saves power. `MINUTES=10` plays for so long
/// before the memory is measured, and tells the longest save of a frame; with `ROAM=1` the player also opens every window, and with `SPEED=60`
/// an hour passes in minutes. What the graphics card holds (`window-memory-card-mb`) is a part of `window-memory-mb` only where the machine has
/// no card, as under a virtual screen.
/// </summary>
public sealed class WindowBenchmark : IBenchmark
{
    public string Name => "window";

    public void Run(Action<string, double> report)
    {
        using var scratch = new ThrowAwayFolder();
        var folder = scratch.Folder("late");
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
        if (game.ExitCode != 0)
            throw new InvalidOperationException($"the game ended with {game.ExitCode}");
    }
}
