using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>
/// How long the player waits from the click to the main screen, and for which steps. The first start makes his account and
/// doesn't count.
/// </summary>
public sealed class LaunchBenchmark : IBenchmark
{
    private const int Rounds = 5;

    public string Name => "launch";

    public void Run(Action<string, double> report)
    {
        var folder = Directory.CreateTempSubdirectory("launch").FullName;
        var rows = new Dictionary<string, List<double>>();
        for (var round = 0; round <= Rounds; round++)
        {
            if (round == 1)
                rows.Clear();
            Launch(folder, (name, value) =>
            {
                if (!rows.TryGetValue(name, out var values))
                    rows[name] = values = [];
                values.Add(value);
            });
        }

        Directory.Delete(folder, recursive: true);
        foreach (var (name, values) in rows)
            report(name, values.Order().ElementAt(values.Count / 2));
    }

    private static void Launch(string folder, Action<string, double> row)
    {
        string[] words = [Path.GetFullPath("artifacts/play/Desktop.dll"), "--until", "main-screen", "--profile", $"{folder}/profile", "--data", $"{folder}/data"];
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;
        var arrived = false;
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line == "main screen")
            {
                row("launch-ms", watch.Elapsed.TotalMilliseconds);
                arrived = true;
            }
            else if (line.Split(": ") is [var name, var value]
                && double.TryParse(value, CultureInfo.InvariantCulture, out var milliseconds))
            {
                row($"launch-{name}-ms", milliseconds);
            }
        }

        process.WaitForExit();
        if (!arrived)
            throw new InvalidOperationException("the game did not reach its main screen");
    }
}
