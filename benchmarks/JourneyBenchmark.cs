using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Samples;
using LoadingUI;
using Server;

namespace Benchmarks;

/// <summary>
/// Six weeks of a player's life with the game: five hours on the first day, then a quarter of an hour each morning and evening. He plays by
/// real taps against the real server, closes the game after each sitting, and pays nothing.
/// </summary>
public sealed class JourneyBenchmark : IBenchmark
{
    private const float Frame = 1 / 30f;

    private static readonly DateTimeOffset FirstDay = new(2027, 2, 8, 9, 0, 0, TimeSpan.Zero);

    private readonly JourneyLog log = new();
    private readonly string folder = Directory.CreateTempSubdirectory("journey-").FullName;
    private Capture? pictures;
    private int errors, warnings;

    public string Name => "journey";

    /// <summary>Shorter for a first look: JOURNEY_DAYS, JOURNEY_FIRST_HOURS.</summary>
    private static double Setting(string name, double usual) =>
        double.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : usual;

    public void Run(Action<string, double> report)
    {
        Log.Written += Count;
        Time.LetFramesDriveTheClock(FirstDay, TimeZoneInfo.Utc);
        Folders.Use(Path.Join(folder, "profile"), packaged: null);
        var server = new LocalServer(Path.Join(folder, "server"), 0);
        var attempt = server.Start();
        Capture.PlayUntil(() => attempt.IsDone);

        using var trace = new StreamWriter("/tmp/journey-trace.txt");
        AutoPlayer.Trace = path => trace.WriteLine($"{log.Hours * 60:0.0} {EducationNode.Instance?.curStage + 1} {UIRoot.Instance.TopWindow?.GetType().Name} {path}");
        Sit(FirstDay, Setting("JOURNEY_FIRST_HOURS", 5) * 60);
        var days = (int)Setting("JOURNEY_DAYS", 42);
        for (var day = 1; day < days; day++)
        {
            Sit(FirstDay.AddDays(day), 15);
            Sit(FirstDay.AddDays(day).AddHours(11), 15);
        }

        Log.Written -= Count;
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Report(report);
        Directory.Delete(folder, recursive: true);
    }

    private void Sit(DateTimeOffset when, double minutes)
    {
        SampleVisit.StartAfresh();
        Folders.Use(Path.Join(folder, "profile"), packaged: null);
        Time.LetFramesDriveTheClock(when, TimeZoneInfo.Utc);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
        var player = AutoPlayer.Begin(log);
        for (var frames = minutes * 60 / Frame; frames > 0 && !GameLoop.HasQuit; frames--)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Frame);
            if (Environment.GetEnvironmentVariable("JOURNEY_PICTURES") is { } album && (int)frames % (30 * 45) == 0)
            {
                Directory.CreateDirectory(album);
                pictures ??= new Capture(album, 280);
                pictures.TakePicture($"{log.Hours * 60:0000.0}");
            }
        }

        Console.Error.WriteLine(
            $"{when:MM-dd HH:mm} stage {EducationNode.Instance?.curStage + 1}, best {log.Stages.LastOrDefault().Stage}, windows {log.Windows.Count}, "
            + $"on top {UIRoot.Instance.TopWindow?.GetType().Name ?? "nothing"}, errors {errors}");
        player.Leave();
        Global.Instance.quitApplication();
    }

    private void Report(Action<string, double> report)
    {
        foreach (var stage in (int[])[40, 100, 200])
            report($"minutes-to-stage-{stage}", log.MinutesTo(stage) ?? -1);
        report("longest-stall-hours", log.LongestStall);
        var all = typeof(AutoPlayer).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Window)) && !type.IsAbstract && !type.IsGenericTypeDefinition)
            .Select(static type => type.Name).ToHashSet();
        var never = all.Except(log.Windows).Order().ToList();
        report("windows-opened", log.Windows.Count);
        report("windows-never-opened", never.Count);
        Console.WriteLine($"  {string.Join(' ', never)}");
        var stuck = log.StuckBadges.ToList();
        report("dots-that-never-go-out", stuck.Count);
        Console.WriteLine($"  {string.Join(' ', stuck)}");
        report("errors", errors);
        report("warnings", warnings);
        Directory.CreateDirectory("artifacts");
        File.WriteAllLines("artifacts/journey.csv", log.Stages.Select(static row => FormattableString.Invariant($"{row.Hours:0.###},{row.Stage}")));
    }

    private void Count(LogLevel level, string text)
    {
        errors += level == LogLevel.Error ? 1 : 0;
        warnings += level == LogLevel.Warning ? 1 : 0;
        if (level != LogLevel.Info)
            Console.Error.WriteLine($"{level}: {text}");
    }
}
