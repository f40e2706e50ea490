using Game.Events;

namespace Server;

/// <summary>The week of all clans, and the daily limits of what a player may do in his clan.</summary>
internal sealed class ClanCalendar(Periods periods, TimeZoneInfo zone)
{
    private const string Schedule = "clans";

    private static readonly OpenSchedule Weeks = new("week", []);

    public async Task<OpenPeriod> Week(Call call)
    {
        call.CheckPlayer();
        return (await periods.At(call.Now, [(Schedule, Weeks)]))[Schedule];
    }

    /// <summary>How often the player has done it on that day. Changing the clan doesn't reset it.</summary>
    public int Used(SqliteConnection connection, string user, string kind, int time) =>
        connection.Value<int>(
            "SELECT used FROM clanAllowances WHERE user = ?1 AND kind = ?2 AND day = ?3", user, kind, DayOf(time));

    /// <summary>Only the last day is kept: one that is told later than the next no longer limits anything.</summary>
    public void Use(SqliteConnection connection, string user, string kind, int time) => connection.Run(
        """
        INSERT INTO clanAllowances (user, kind, day, used) VALUES (?1, ?2, ?3, ?4)
        ON CONFLICT DO UPDATE SET day = ?3, used = ?4 WHERE day <= ?3
        """,
        user, kind, DayOf(time), Used(connection, user, kind, time) + 1);

    private int DayOf(int time) =>
        DateOnly.FromDateTime(TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), zone).DateTime).DayNumber;
}
