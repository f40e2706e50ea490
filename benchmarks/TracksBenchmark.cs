/*
 * Plays the calendar twice, once for a player who comes daily and once for one who misses two days
 * a week, and prints both results side by side. `Live` plays day after day and lets `Tracks` list
 * what is open; a `Track` per name keeps one result for each run. Races and the sticker album are
 * judged apart from that list. Both lives add to the same sets of modules, from which the last
 * line tells what opened but got no row.
 */
using Game.Core;
using Game.Events;
using Game.Meta;
using Game.State;
using Server;

namespace Benchmarks;

/// <summary>
/// On which day of its run a daily player finishes each track, album and event of the calendar: prints the table in docs/battle/balance.md.
/// `TRACKS_SEED=2` gives him other luck, `TRACKS_DAYS=42` a shorter life.
/// </summary>
public sealed class TracksBenchmark : IBenchmark
{
    /// <summary>
    /// Also marks a run as still unfinished: `Note` replaces this text and no other.
    /// </summary>
    private const string Never = "never";
    private const int Races = 100, Robots = 19;

    /// <summary>A Monday on which all cycles of the calendar begin anew.</summary>
    private static readonly DateTimeOffset FirstDay = new(2027, 3, 22, 9, 0, 0, TimeSpan.Zero);

    /// <summary>The modules whose windows of the calendar have opened, and those with a row.</summary>
    private readonly SortedSet<string> opened = [], told = [];

    public string Name => "tracks";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        // Day 1 is a Monday, so the second player stays away on Wednesdays and Saturdays.
        var (daily, seldom) = (Live(static _ => true), Live(static day => day % 7 is not (3 or 6)));
        // Tracks with equal length and equal results in both lives share a row. The lookup throws
        // if the second player never saw a track that the first one did. Tracks without a length
        // come last, as null sorts lowest.
        var rows = daily.GroupBy(track => (track.Value.Days, Daily: track.Value.ToString(), Seldom: seldom[track.Key].ToString()))
            .OrderByDescending(static row => row.Key.Days).ThenBy(static row => row.Key.Daily, StringComparer.Ordinal);
        Console.WriteLine("| Track, album or event | Days of a run | Finished on day | If he misses two days a week |\n|---|---|---|---|");
        foreach (var row in rows)
            Console.WriteLine($"| {string.Join(", ", row.Select(static track => track.Key))} | {row.Key.Days} | {row.Key.Daily} | {row.Key.Seldom} |");
        Console.WriteLine($"\nWithout a row: {string.Join(", ", opened.Except(told))}");
    }

    private Dictionary<string, Track> Live(Func<int, bool> comes)
    {
        using var player = new DailyPlayer(FirstDay, (int)Wanted.Number("TRACKS_SEED", 1));
        Dictionary<string, Track> tracks = [];
        var album = new StickerSeasons();
        for (var day = 1; day <= Wanted.Number("TRACKS_DAYS", 84); day++)
        {
            if (!comes(day))
            {
                // A missed day still raises the day number, but nothing is noted: what would be
                // finished then shows up at the next visit.
                DailyPlayer.StayAway();
                continue;
            }

            var hub = DailyPlayer.Hub;
            // Has to be read before the day is played, which can raise it: a race counts stages
            // from here.
            var before = hub.chapterData!.maxStage;
            player.Live(day);
            album.Note(hub, day);
            opened.UnionWith(hub.openDataRoot.dataList.Where(static window => window.isOpen).Select(static window => window.config.module!));
            foreach (var (name, number, window, isFinished) in Tracks(hub))
            {
                // Only the first sighting makes a track, with the window of that day. `Note` comes
                // on each visit.
                tracks.TryAdd(name, new(window));
                tracks[name].Note(number, day, isFinished);
                if (window != null)
                    told.Add(window.config.module!);
            }

            // Has to follow the loop above, which makes the track that this looks up and would
            // otherwise throw.
            if (hub.raceHDDataRoot!.getData(1) is { isOpen: true } race)
                tracks[NameOf(race)].NotePlace(race, before, hub.chapterData.maxStage);
        }

        // The album is judged once, from what was noted on all visits, so it has a single run
        // under key 0. The player must not be disposed yet, since his hub is still read.
        tracks.Add("sticker album", new(DailyPlayer.Hub.stickerDataRoot!.cycle.openData) { Runs = { [0] = album.Judge(DailyPlayer.Hub) } });
        told.Add(DailyPlayer.Hub.stickerDataRoot.cycle.openData!.config.module!);
        return tracks;
    }

    private static string NameOf(IHDData data) => $"{data.openData!.config.module} {LocalizedUtils.StringForKey(data.name)}";

    /// <summary>All that is open today. The number tells tracks of one name and window apart.</summary>
    private static IEnumerable<(string Name, int Number, OpenData? Window, bool? IsFinished)> Tracks(EducationData hub)
    {
        yield return ("the tour's ten houses", 0, null, hub.houseDataRoot.dataList.TrueForAll(static house => house.passStatus));
        // These tracks share a name and have no window, so they would share one run too. The
        // number shifts the key by a second each and gives every pass a result of its own.
        foreach (var (number, face) in WYBZFace.All.Index())
            yield return ("stage passes, 100 stages each", number, null, IsFull(hub.wybzDataRoots[face.Module]));
        yield return ("battle pass", 0, hub.bpDataRoot.openData, IsFull(hub.bpDataRoot));
        yield return ("login bonus", 0, hub.loginBonusDataRoot!.openData, IsFull(hub.loginBonusDataRoot));
        yield return ("trial bonus", 0, hub.trialBonusDataRoot.openData, IsFull(hub.trialBonusDataRoot));
        yield return ("equipment bonus", 0, hub.equipmentBonusDataRoot.openData, IsFull(hub.equipmentBonusDataRoot));
        yield return ("ChainedGiftHD2 順藤摸瓜", 0, hub.chainedGiftHD2Data.openData, !hub.chainedGiftHD2Data.isHeadFree());
        yield return ("daily tasks", 0, hub.dailyTaskObj.dataRoot.openData, HasAllChests(hub.dailyTaskObj));
        yield return ("weekly tasks", 0, hub.weekTaskObj.dataRoot.openData, HasAllChests(hub.weekTaskObj));
        foreach (var data in hub.LiveEvents.All.Select(static one => one.Data).Where(static data => data.isOpen))
            yield return (NameOf(data), 0, data.openData, EventVisits.IsFinished(data));

        static bool HasAllChests(TaskObject tasks) => tasks.dataRoot.basic.stageList.TrueForAll(static chest => chest.status == TaskStageStatus.Claim);
        // `All` is true for an empty list, so a track without rows needs the first test to count
        // as unfinished.
        static bool IsFull(ITrackOwner track) => track.Rows.Count > 0 && track.Rows.All(static row => row.unlock);
    }

    /// <summary>How each run of a track went.</summary>
    /// <param name="window">Null for a track that is always open.</param>
    private sealed class Track(OpenData? window)
    {
        /// <summary>
        /// His best stage before the first visit in each run, by the time at which the run began.
        /// </summary>
        private readonly Dictionary<int, int> firstStages = [];

        /// <summary>By the time at which the run began.</summary>
        public SortedDictionary<int, string> Runs { get; } = [];

        /// <summary>
        /// The end is the last second of the run, hence the 1: with days of 86400 seconds, an end
        /// 604799 seconds after the beginning gives 7 and not 6.
        /// </summary>
        public int? Days { get; } = window == null ? null : (window.endTime - window.beginTime + 1) / IC.OneDay;

        private int Begins => window?.beginTime ?? (int)FirstDay.ToUnixTimeSeconds();

        public void Note(int number, int day, bool? isFinished)
        {
            // Counts from midnight, not from nine o'clock: in UTC, a run that begins at midnight a
            // week later has 7 days before it, so day 10 is its day 3.
            var daysBefore = DateTimeOffset.FromUnixTimeSeconds(Begins).Subtract(FirstDay.Date).Days;
            // The first day on which it is finished stays, even if a later visit finds the track
            // unfinished again. A run without an entry counts as unfinished.
            if (Runs.GetValueOrDefault(Begins + number, Never) == Never)
                Runs[Begins + number] = isFinished switch { null => "no end", true => $"{day - daysBefore}", false => Never };
        }

        /// <summary>His mean place among the robots of many races if the run ended today, and how many of them he wins.</summary>
        /// <param name="before">His best stage yesterday.</param>
        public void NotePlace(RaceHDData race, int before, int now)
        {
            // Takes effect on the first visit of a run only; later visits keep that stage, so the
            // difference below covers the whole run.
            firstStages.TryAdd(Begins, before);
            var first = firstStages[Begins];
            // Only robots with a higher score stand before him, so he wins ties: with 3 of 19
            // above him he is fourth.
            var places = Enumerable.Range(1, Races).Select(group => 1 + RaceRobots
                .Of(race.config, new(group, race.id, 1, first, 1 + group % 2, Begins, window!.endTime), Robots, window.endTime)
                .Count(robot => robot.Score > now)).ToList();
            // Written anew on each visit, so the last one in the run stands. The number of wins is
            // a percentage only because there are 100 races.
            Runs[Begins] = $"place {places.Average():0} with {now - first} stages ({places.Count(static place => place == 1)} % of races won)";
        }

        /// <summary>
        /// Runs come in order of their beginning, equal results once: 5, 5 and never become "5,
        /// never".
        /// </summary>
        public override string ToString() => string.Join(", ", Runs.Values.Distinct());
    }
}
