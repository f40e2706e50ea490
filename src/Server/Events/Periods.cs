namespace Server;

internal readonly record struct Period(int Number, int Begins, int Ends);

/// <summary>
/// The windows of events that come again and again. The server does not run all the time, so a window turns when somebody asks: the next
/// number, and the window that holds the present. Numbers never fall, also when the clock is set back.
/// </summary>
internal sealed class Periods(ServerDatabase database, TimeZoneInfo zone)
{
    private const int FourteenDays = 14 * 86400;

    public async Task<Dictionary<string, Period>> At(DateTimeOffset now, IEnumerable<(string Schedule, string Kind)> asked)
    {
        var seconds = (int)now.ToUnixTimeSeconds();
        var wanted = asked.ToList();
        var known = database.Read(Known);
        if (wanted.All(one => known.TryGetValue(one.Schedule, out var period) && Holds(period, seconds)))
            return known;

        return await database.Write(connection =>
        {
            var periods = Known(connection);
            foreach (var (schedule, kind) in wanted)
            {
                var last = periods.GetValueOrDefault(schedule);
                if (last.Number > 0 && Holds(last, seconds))
                    continue;

                var (begins, ends) = Window(now, kind, last);
                periods[schedule] = new Period(last.Number + 1, begins, ends);
                connection.Run("INSERT OR REPLACE INTO periods (schedule, number, begins, ends) VALUES (?1, ?2, ?3, ?4)", schedule, last.Number + 1, begins, ends);
            }

            return periods;
        });
    }

    private static bool Holds(Period period, int time) => period.Begins <= time && time < period.Ends;

    private static Dictionary<string, Period> Known(SqliteConnection connection) => connection
        .Rows("SELECT schedule, number, begins, ends FROM periods", row => (row.GetString(0), new Period(row.GetInt32(1), row.GetInt32(2), row.GetInt32(3))))
        .ToDictionary(row => row.Item1, row => row.Item2);

    private (int Begins, int Ends) Window(DateTimeOffset now, string kind, Period last)
    {
        var today = TimeZoneInfo.ConvertTime(now, zone).Date;
        if (kind == "day")
            return (Midnight(today), Midnight(today.AddDays(1)));

        if (kind == "week")
        {
            var monday = today.AddDays(-(((int)today.DayOfWeek + 6) % 7));
            return (Midnight(monday), Midnight(monday.AddDays(7)));
        }

        // Back to back from the first one on.
        var anchor = last.Number > 0 ? last.Begins : Midnight(today);
        var steps = (int)Math.Floor((now.ToUnixTimeSeconds() - anchor) / (double)FourteenDays);
        var begins = anchor + steps * FourteenDays;
        return (begins, begins + FourteenDays);
    }

    private int Midnight(DateTime day)
    {
        while (zone.IsInvalidTime(day))
            day = day.AddMinutes(30); // a night in which the clock leaps over midnight
        return (int)new DateTimeOffset(day, zone.GetUtcOffset(day)).ToUnixTimeSeconds();
    }
}
