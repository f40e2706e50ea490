using Game.Events;

namespace Server;

/// <summary>The table of windows that the operator has opened or closed by hand.</summary>
internal sealed class EventOrderSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("event orders", "CREATE TABLE event_orders (id INTEGER PRIMARY KEY, first_day INTEGER NOT NULL, days INTEGER NOT NULL);"),
    ];
}

/// <summary>The operator's orders, which override the calendar. When a run that he has opened is over, the calendar holds again.</summary>
internal sealed class EventOrders(ServerDatabase database, Periods periods, GameTables tables, TimeZoneInfo zone)
{
    /// <summary>Days between two runs that the operator opens: they never repeat.</summary>
    private const int Once = 1_000_000;

    public static string PeriodName(int id) => $"open{id}";

    /// <summary>The current state of every window, as the game gets it.</summary>
    public async Task<Dictionary<int, OpenGetModel>> Windows(DateTimeOffset now)
    {
        var schedules = Schedules(now);
        var known = await periods.At(now, schedules.Select(schedule => (PeriodName(schedule.Key), schedule.Value)));
        return schedules.ToDictionary(one => one.Key, one => one.Value.Describe(now, zone, known[PeriodName(one.Key)]));
    }

    /// <summary>The current run of a window, or else the last one; number 0 before the first.</summary>
    public async Task<OpenPeriod> RunOf(int id, DateTimeOffset now) =>
        Schedules(now).TryGetValue(id, out var schedule)
            ? (await periods.At(now, [(PeriodName(id), schedule)]))[PeriodName(id)]
            : default;

    /// <summary>The calendar with the operator's orders applied.</summary>
    public Dictionary<int, OpenSchedule> Schedules(DateTimeOffset now)
    {
        var schedules = tables.Schedules.ToDictionary();
        var orders = database.Read(connection => connection.Rows(
            "SELECT id, first_day, days FROM event_orders WHERE days = 0 OR first_day + days > ?1",
            row => (Id: row.GetInt32(0), First: row.GetInt32(1), Days: row.GetInt32(2)), Today(now)));
        foreach (var (id, first, days) in orders.Where(order => schedules.ContainsKey(order.Id)))
            schedules[id] = days == 0 ? new(OpenConfigType.off, []) : new(OpenConfigType.cycle, [first, days, Once]);
        return schedules;
    }

    /// <summary>Starts a new run at today's midnight.</summary>
    public Task Open(int id, int days, DateTimeOffset now) => database.Write(connection =>
    {
        EndRun(connection, id);
        return Order(connection, id, Today(now), days);
    });

    public Task Close(int id) => database.Write(connection => Order(connection, id, 0, 0));

    /// <summary>Returns the window to the calendar. A run that was only closed for a while goes on.</summary>
    public Task Plan(int id) => database.Write(connection =>
    {
        if (connection.Value<long>("SELECT count(*) FROM event_orders WHERE id = ?1 AND days > 0", id) > 0)
            EndRun(connection, id);
        return connection.Run("DELETE FROM event_orders WHERE id = ?1", id);
    });

    private static int Order(SqliteConnection connection, int id, int first, int days) =>
        connection.Run("INSERT OR REPLACE INTO event_orders (id, first_day, days) VALUES (?1, ?2, ?3)", id, first, days);

    /// <summary>Ends the stored run now, so that the next one gets a new number.</summary>
    private static void EndRun(SqliteConnection connection, int id) =>
        connection.Run("UPDATE periods SET ends = begins WHERE schedule = ?1", PeriodName(id));

    private int Today(DateTimeOffset now) =>
        DateOnly.FromDateTime(TimeZoneInfo.ConvertTime(now, zone).Date).DayNumber - OpenSchedule.FirstMonday.DayNumber;
}
