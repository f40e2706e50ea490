using Game.Events;

namespace Server;

/// <summary>
/// Numbers the runs of everything that repeats. The server doesn't run all the time, so a new run begins when somebody asks for it.
/// </summary>
internal sealed class Periods(ServerDatabase database, TimeZoneInfo zone)
{
    /// <summary>For each name the current run, or else the last one; number 0 before the first.</summary>
    public async Task<Dictionary<string, OpenPeriod>> At(DateTimeOffset now, IEnumerable<(string Name, OpenSchedule Schedule)> asked)
    {
        var wanted = asked.ToList();
        var known = database.Read(Known);
        var current = Turned(known);
        if (!current.Any(one => IsNew(one, known)))
            return current;

        return await database.Write(connection =>
        {
            var stored = Known(connection);
            var periods = Turned(stored);
            foreach (var (name, period) in periods.Where(one => IsNew(one, stored)))
            {
                connection.Run("INSERT OR REPLACE INTO periods (schedule, number, begins, ends, latest) VALUES (?1, ?2, ?3, ?4, ?5)",
                    name, period.Number, period.Begins, period.Ends, period.Latest);
            }

            return periods;
        });

        static bool IsNew(KeyValuePair<string, OpenPeriod> one, Dictionary<string, OpenPeriod> stored) =>
            one.Value != stored.GetValueOrDefault(one.Key);

        Dictionary<string, OpenPeriod> Turned(Dictionary<string, OpenPeriod> stored) =>
            wanted.ToDictionary(one => one.Name, one => one.Schedule.Turn(now, zone, stored.GetValueOrDefault(one.Name)));
    }

    private static Dictionary<string, OpenPeriod> Known(SqliteConnection connection) => connection
        .Rows("SELECT schedule, number, begins, ends, latest FROM periods",
            row => (Name: row.GetString(0), Period: new OpenPeriod(row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4))))
        .ToDictionary(row => row.Name, row => row.Period);
}
