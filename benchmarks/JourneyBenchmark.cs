using EducationUI;
using Engine;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Samples;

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

    /// <summary>From this stage on the report tells what fights cost him.</summary>
    private const int Grown = 200;

    private readonly JourneyLog log = new();
    private readonly List<(int Week, int Stage)> afterWeeks = [];
    private int errors, warnings;

    public string Name => "journey";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        using var album = new JourneyAlbum(Directory.CreateDirectory(JourneyGame.Album).FullName, log);
        AutoPlayer.Trace = album.NoteTap;
        Log.Written += Count;
        var weeks = (int)Wanted.Number("JOURNEY_AFTER_WEEK", -1);
        using var game = new JourneyGame(weeks < 0 ? null : weeks);
        if (weeks < 0)
        {
            Sit(album, JourneyGame.FirstDay, Wanted.Number("JOURNEY_FIRST_HOURS", 5) * 60);
            game.Keep(0);
        }

        var days = (int)Wanted.Number("JOURNEY_DAYS", 42);
        for (var day = Math.Max(1, weeks * 7); day < days; day++)
        {
            Sit(album, JourneyGame.FirstDay.AddDays(day), 15);
            Sit(album, JourneyGame.FirstDay.AddDays(day).AddHours(11), 15);
            if (day % 7 != 6)
                continue;

            afterWeeks.Add((day / 7 + 1, log.Stages[^1].Stage));
            game.Keep(day / 7 + 1);
        }

        Log.Written -= Count;
        Report(report);
    }

    private void Sit(JourneyAlbum album, DateTimeOffset when, double minutes)
    {
        JourneyGame.Open(when, JourneyGame.Seed * 1000 + log.Sittings);
        var player = AutoPlayer.Begin(log);
        for (var frames = minutes * 60 / Frame; frames > 0 && !GameLoop.HasQuit; frames--)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Frame);
            album.Follow((int)frames);
        }

        album.EndSitting(when);
        Console.Error.WriteLine(
            $"{when:MM-dd HH:mm} stage {EducationNode.Instance?.curStage + 1}, best {log.Stages.LastOrDefault().Stage}, "
            + $"windows {log.Windows.Count}, idle sittings {log.IdleSittings}, standstill {log.LongestStandstill * 60:0} min, "
            + $"on top {UIRoot.Instance.TopWindow?.GetType().Name ?? "nothing"}, errors {errors}");
        player.Leave();
        Global.Instance.quitApplication();
        if (log.StuckBadges.Any())
            Console.Error.WriteLine($"  marked for days: {string.Join(' ', log.StuckBadges)}");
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
