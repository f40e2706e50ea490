/*
 * Times real starts of the desktop program in a process of its own. MakeProfile first plays the
 * late player against a local server within this process, so that his folders exist on disk. Run
 * then launches the program on those folders again and again, and Launch turns its printed lines
 * into rows. Rows with the same name are gathered over the rounds, and their median is reported.
 */
using System.Diagnostics;
using System.Globalization;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.Window;
using Game.App;
using Game.Samples;
using Server;

namespace Benchmarks;

/// <summary>
/// How long the late player waits from the click to the main screen, and for which steps. The first start fills his machine's caches and
/// doesn't count.
/// </summary>
public sealed class LaunchBenchmark : IBenchmark
{
    private const int Rounds = 5;

    public string Name => "launch";

    public void Run(Action<string, double> report)
    {
        using var scratch = new ThrowAwayFolder();
        var folder = scratch.Folder("late");
        MakeProfile(folder);
        var rows = new Dictionary<string, List<double>>();
        // Six launches for five that count: round 0 is dropped when round 1 clears the rows.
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

        foreach (var (name, values) in rows)
            report(name, FrameCost.Median(values));
    }

    /// <summary>The late player's folders "profile" and "data", as a real game leaves them.</summary>
    internal static void MakeProfile(string folder)
    {
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
        Folders.Use($"{folder}/profile", packaged: null);
        var server = new LocalServer($"{folder}/data", 0);
        var attempt = server.Start();
        Capture.PlayUntil(() => attempt.IsDone);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
        SampleVisit.Begin(SamplePlayer.Late).PlayUntilArrived();
        // The game quits while its server still runs, and the server's end is waited for before
        // the folders are let go; only then may another process open them.
        Global.Instance.quitApplication();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        GameLoop.Reset();
        Folders.Use(null, null);
    }

    private static void Launch(string folder, Action<string, double> row)
    {
        // The path is relative to the current directory, and the first word is a library, so the
        // benchmark itself has to run under the dotnet host that ProcessPath names.
        string[] words =
        [
            Path.GetFullPath("artifacts/play/Desktop.dll"), "--until", "main-screen", "--profile", $"{folder}/profile", "--data", $"{folder}/data",
        ];
        // Started before the process, so that the time to create it counts as part of the wait.
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;
        var arrived = false;
        // Reading goes on until the program closes its output, so steps printed after the arrival
        // are kept too.
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line == "main screen")
            {
                row("launch-ms", watch.Elapsed.TotalMilliseconds);
                // Remembered so that a start that ends early fails the benchmark instead of
                // leaving a gap in the medians.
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
