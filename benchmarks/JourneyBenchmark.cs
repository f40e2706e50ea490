using System.Diagnostics;
using System.Text;
using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Samples;
using Server;

namespace Benchmarks;

/// <summary>
/// Six weeks of a player's life with the game: five hours on the first day, then a quarter of an hour each morning and evening. He plays by
/// real taps against the real server, closes the game after each sitting, and pays nothing. `JOURNEY_FIRST_HOURS=1 JOURNEY_DAYS=1` plays only his
/// first hour; with `JOURNEY_SEED=2` he has other luck, and an album of his own. The same seed repeats his course tap by
/// tap. The album keeps his game at the end of each week: `JOURNEY_AFTER_WEEK=2` goes on from there, and 0 from the end of the first day.
/// </summary>
public sealed class JourneyBenchmark : IBenchmark
{
    private const float Frame = 1 / 30f;
    private const int FramesPerPicture = 30 * 60;

    private static readonly int Seed = (int)Wanted.Number("JOURNEY_SEED", 1);

    /// <summary>Holds a picture for each minute, all taps, what he owned, and the course of the stages.</summary>
    private static readonly string Album = Seed == 1 ? "artifacts/journey" : $"artifacts/journey-{Seed}";

    private static readonly DateTimeOffset FirstDay = new(2027, 2, 8, 9, 0, 0, TimeSpan.Zero);

    /// <summary>From this stage on the report tells what fights cost him.</summary>
    private const int Grown = 200;

    private readonly JourneyLog log = new();
    private readonly Capture pictures = new(Album, 280);
    private readonly List<(int Week, int Stage)> afterWeeks = [];
    private string folder = "";
    private JourneyPurse? purse;
    private JourneyDeeds? deeds;
    private int errors, warnings;

    public string Name => "journey";

    public bool TakesLong => true;

    private static string KeptAfter(int week) => Path.Join(Album, $"after-week-{week}");

    /// <summary>By another process, since closing a copy of the database here would let go of the server's locks on it.</summary>
    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        Process.Start("cp", ["-r", Path.Join(from, "."), to]).WaitForExit();
    }

    public void Run(Action<string, double> report)
    {
        using var scratch = new ThrowAwayFolder();
        folder = scratch.Folder("game");
        Log.Written += Count;
        Directory.CreateDirectory(Album);
        Time.LetFramesDriveTheClock(FirstDay, TimeZoneInfo.Utc);
        var weeks = (int)Wanted.Number("JOURNEY_AFTER_WEEK", -1);
        if (weeks >= 0)
            Copy(KeptAfter(weeks), folder);
        Folders.Use(Path.Join(folder, "profile"), packaged: null);
        var server = new LocalServer(Path.Join(folder, "server"), 0) { Luck = new Random(Seed) };
        var attempt = server.Start();
        Capture.PlayUntil(() => attempt.IsDone);

        using var diary = new StreamWriter(Path.Join(Album, "taps.txt"));
        AutoPlayer.Trace = path => diary.WriteLine(FormattableString.Invariant(
            $"{log.Hours * 60:0.0} {EducationNode.Instance?.curStage + 1} {UIRoot.Instance.TopWindow?.GetType().Name} {path}"));
        using var purse = new JourneyPurse(Path.Join(Album, "purse.txt"));
        this.purse = purse;
        using var deeds = new JourneyDeeds(Path.Join(Album, "deeds.txt"));
        this.deeds = deeds;
        if (weeks < 0)
        {
            Sit(FirstDay, Wanted.Number("JOURNEY_FIRST_HOURS", 5) * 60);
            Copy(folder, KeptAfter(0));
        }

        var days = (int)Wanted.Number("JOURNEY_DAYS", 42);
        for (var day = Math.Max(1, weeks * 7); day < days; day++)
        {
            Sit(FirstDay.AddDays(day), 15);
            Sit(FirstDay.AddDays(day).AddHours(11), 15);
            if (day % 7 != 6)
                continue;

            afterWeeks.Add((day / 7 + 1, log.Stages[^1].Stage));
            Copy(folder, KeptAfter(day / 7 + 1));
        }

        Log.Written -= Count;
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Report(report);
    }

    private void Sit(DateTimeOffset when, double minutes)
    {
        SampleVisit.StartAfresh();
        Folders.Use(Path.Join(folder, "profile"), packaged: null);
        Time.LetFramesDriveTheClock(when, TimeZoneInfo.Utc);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
        RandomSync._randomSharedInstance = new Random(Seed * 1000 + log.Sittings);
        var player = AutoPlayer.Begin(log);
        for (var frames = minutes * 60 / Frame; frames > 0 && !GameLoop.HasQuit; frames--)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Frame);
            deeds?.Follow();
            if ((int)frames % FramesPerPicture == 0)
                pictures.TakePicture(FormattableString.Invariant($"{log.Hours * 60:0000.0}"));
            if ((int)frames % (FramesPerPicture * 15) == 1)
                purse?.Write(log.Hours);
        }

        deeds?.Write(when);
        Console.Error.WriteLine(
            $"{when:MM-dd HH:mm} stage {EducationNode.Instance?.curStage + 1}, best {log.Stages.LastOrDefault().Stage}, "
            + $"windows {log.Windows.Count}, idle sittings {log.IdleSittings}, standstill {log.LongestStandstill * 60:0} min, "
            + $"on top {UIRoot.Instance.TopWindow?.GetType().Name ?? "nothing"}, errors {errors}");
        player.Leave();
        Global.Instance.quitApplication();
        if (log.StuckBadges.Any())
            Console.Error.WriteLine($"  marked for days: {string.Join(' ', log.StuckBadges)}");
        File.WriteAllText(Path.Join(Album, "stages.svg"), Plot());
    }

    private void Report(Action<string, double> report)
    {
        foreach (var stage in new[] { 40, 100, 200 }.Where(stage => stage > log.Stages[0].Stage))
            report($"minutes-to-stage-{stage}", log.MinutesTo(stage) ?? -1);
        foreach (var (week, stage) in afterWeeks)
            report($"stage-after-week-{week}", stage);
        ReportFights(report);
        report("longest-stall-hours", log.LongestStall);
        report("longest-standstill-minutes", log.LongestStandstill * 60);
        report("sittings-without-progress", log.IdleSittings);
        var all = typeof(AutoPlayer).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Window)) && !type.IsAbstract && !type.IsGenericTypeDefinition
                && !type.IsNested) // those are samples in previews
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
    }

    /// <summary>What ended the fights that he lost, and how much health those took that he won for the first time: the median, and nine of ten.</summary>
    private void ReportFights(Action<string, double> report)
    {
        var losses = log.Losses.Where(static fight => fight.Stage >= Grown).ToLookup(static fight => fight.HasFallen);
        report("defeats-by-wounds", losses[true].Count());
        report("defeats-by-the-clock", losses[false].Count());
        foreach (var fights in log.Wins.Where(static fight => fight.Stage >= Grown).GroupBy(static fight => fight.Stage % 10 == 0 ? "chiefs" : "crowds"))
        {
            var taken = fights.Select(static fight => fight.Wounds * 100).Order().ToList();
            report($"percent-of-health-taken-by-{fights.Key}", taken[taken.Count / 2]);
            report($"percent-of-health-taken-by-worst-tenth-of-{fights.Key}", taken[taken.Count * 9 / 10]);
        }
    }

    /// <summary>The best stage over the hours of play.</summary>
    private string Plot()
    {
        const int width = 840, height = 360, edge = 48;
        var (hours, top) = (Math.Max(1, Math.Ceiling(log.Hours)), Math.Max(50, (log.Stages[^1].Stage + 49) / 50 * 50));
        var plot = new StringBuilder(FormattableString.Invariant(
            $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {width} {height}\" font-family=\"sans-serif\" font-size=\"13\">\n"));
        plot.AppendLine("<rect width=\"100%\" height=\"100%\" fill=\"#F8EFDC\"/>");
        for (var stage = 0; stage <= top; stage += 50)
        {
            plot.AppendLine(FormattableString.Invariant($"<path d=\"M{edge} {Y(stage):0}H{width - 16}\" stroke=\"#D8C49C\"/>"));
            plot.AppendLine(FormattableString.Invariant($"<text x=\"{edge - 8}\" y=\"{Y(stage) + 4:0}\" text-anchor=\"end\">{stage}</text>"));
        }

        for (var hour = 0; hour <= hours; hour += hours > 12 ? 5 : 1)
            plot.AppendLine(FormattableString.Invariant($"<text x=\"{X(hour):0}\" y=\"{height - 16}\" text-anchor=\"middle\">{hour} h</text>"));
        var points = log.Stages.Append((log.Hours, log.Stages[^1].Stage))
            .Select(row => FormattableString.Invariant($"{X(row.Item1):0.#},{Y(row.Item2):0.#}"));
        plot.AppendLine($"<polyline points=\"{string.Join(' ', points)}\" fill=\"none\" stroke=\"#CE3A22\" stroke-width=\"3\"/>");
        return plot.Append("</svg>\n").ToString();

        double X(double hour) => edge + (width - edge - 24) * hour / hours;
        double Y(double stage) => height - 40 - (height - 64) * stage / top;
    }

    private void Count(LogLevel level, string text)
    {
        errors += level == LogLevel.Error ? 1 : 0;
        warnings += level == LogLevel.Warning ? 1 : 0;
        if (level == LogLevel.Info)
            return;

        Console.Error.WriteLine($"{level}: {text}");
        AutoPlayer.Trace?.Invoke($"({level}: {text})");
    }
}
