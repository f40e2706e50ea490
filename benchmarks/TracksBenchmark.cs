using Game.Core;
using Game.Events;
using Game.State;

namespace Benchmarks;

/// <summary>
/// On which day of its run a daily player finishes each track, album and event of the calendar, run after run; 0 means never.
/// The rows come as `name: first run, next run, …`. `TRACKS_SEED=2` gives him other luck, `TRACKS_DAYS=42` a shorter life.
/// </summary>
public sealed class TracksBenchmark : IBenchmark
{
    /// <summary>A Monday on which all cycles of the calendar begin anew.</summary>
    private static readonly DateTimeOffset FirstDay = new(2027, 3, 22, 9, 0, 0, TimeSpan.Zero);

    /// <summary>For each track, the day on which it was finished by the day on which its run began.</summary>
    private readonly SortedDictionary<string, SortedDictionary<int, int>> runs = [];

    public string Name => "tracks";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        using var player = new DailyPlayer(FirstDay, (int)Wanted.Number("TRACKS_SEED", 1));
        for (var day = 1; day <= Wanted.Number("TRACKS_DAYS", 84); day++)
        {
            player.Live(day);
            foreach (var (name, window, isFinished) in Tracks(DailyPlayer.Hub))
            {
                var begins = window == null ? 1 : DateTimeOffset.FromUnixTimeSeconds(window.beginTime).Subtract(FirstDay.Date).Days + 1;
                runs.TryAdd(name, []);
                if (runs[name].GetValueOrDefault(begins) == 0)
                    runs[name][begins] = isFinished ? day - begins + 1 : 0;
            }
        }

        foreach (var (name, days) in runs)
            Console.WriteLine($"{name}: {string.Join(", ", days.Values)}");
    }

    private static IEnumerable<(string Name, OpenData? Window, bool IsFinished)> Tracks(EducationData hub)
    {
        yield return ("tour", null, hub.houseDataRoot.dataList.TrueForAll(static house => house.passStatus));
        if (hub.stickerDataRoot is { } album)
            yield return ("stickers", album.cycle.openData, album.curOwnStickerCount == album.totalStickerCount);
        yield return ("battlePass", hub.bpDataRoot.openData, IsFull(hub.bpDataRoot));
        yield return ("loginBonus", hub.loginBonusDataRoot!.openData, IsFull(hub.loginBonusDataRoot));
        yield return ("trialBonus", hub.trialBonusDataRoot.openData, IsFull(hub.trialBonusDataRoot));
        yield return ("equipmentBonus", hub.equipmentBonusDataRoot.openData, IsFull(hub.equipmentBonusDataRoot));
        foreach (var (module, pass) in hub.wybzDataRoots)
            yield return (module, null, pass.isUnlock && IsFull(pass));
        foreach (var data in hub.LiveEvents.All.Select(static one => one.Data).Where(static data => data.isOpen))
        {
            if (EventVisits.IsFinished(data) is { } isFinished)
                yield return (data.openData!.config.module!, data.openData, isFinished);
        }

        static bool IsFull(ITrackOwner track) => track.Rows.Count > 0 && track.Rows.All(static row => row.unlock);
    }
}
