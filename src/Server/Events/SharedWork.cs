namespace Server;

/// <summary>The table of each player's contributions to shared tasks, from his last upload.</summary>
internal sealed class SharedWorkSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("shared work", """
            CREATE TABLE sharedWork (
                user TEXT NOT NULL, task INTEGER NOT NULL, run INTEGER NOT NULL, count REAL NOT NULL,
                PRIMARY KEY (user, task)) WITHOUT ROWID;
            CREATE INDEX sharedWorkByRun ON sharedWork (run, task, count);
            """),
    ];
}

/// <summary>
/// Adds up the players' work on the shared bridge. Only the current run counts: a player who was away still has the old one in his save.
/// </summary>
internal sealed class SharedWork(ServerDatabase database, Profiles profiles, EventOrders orders, GameTables config) : IServerFeature
{
    /// <summary>The saved table that contains the work.</summary>
    public const string Table = "bwhd";

    /// <summary>The event's window in open.json.</summary>
    private const int Window = 328;

    private const int Honoured = 3;

    /// <summary>Limit for one player, far above what is possible in a week: a corrupt save must not finish the bridge.</summary>
    private const double Most = 1_000_000;

    public void AddTo(CallBook calls) =>
        calls.AllGet.Add("GetBWHD", async (call, _, all) => all.BwhdModels.Add(await Models(call.Now)));

    /// <summary>Called after tables of a player were saved, in the same transaction.</summary>
    /// <param name="uploaded">Their JSON by name.</param>
    public void Update(SqliteConnection connection, string user, IReadOnlyDictionary<string, byte[]> uploaded)
    {
        if (!uploaded.TryGetValue(Table, out var json))
            return;

        var saved = SavedValue.Parse(json);
        var run = saved["told"].Number is > 0 and var told ? told : saved["run"].Number; // earlier versions save only the second
        connection.Run("DELETE FROM sharedWork WHERE user = ?1", user);
        foreach (var (task, work) in saved["task"].ById.Where(one => config.SharedTasks.Contains(one.Id)))
        {
            if (work["tc"].Amount is > 0 and var count)
                connection.Run(
                    "INSERT OR REPLACE INTO sharedWork (user, task, run, count) VALUES (?1, ?2, ?3, ?4)",
                    user, task, run, Math.Min(count, Most));
        }
    }

    /// <summary>For each task the sum of all players, and the player who has done the most.</summary>
    public async Task<Dictionary<int, PackGetBWHDModel>> Models(DateTimeOffset now)
    {
        var run = (await orders.RunOf(Window, now)).Number;
        return run == 0 ? [] : database.Read(connection => connection
            .Rows("SELECT task, sum(count) FROM sharedWork WHERE run = ?1 GROUP BY task", row => (row.GetInt32(0), row.GetDouble(1)), run)
            .ToDictionary(task => task.Item1, task => new PackGetBWHDModel
            {
                Count = task.Item2, Users = { Best(connection, run, task.Item1) },
            }));
    }

    private IEnumerable<PackGetBWHDUserModel> Best(SqliteConnection connection, int run, int task) => connection
        .Rows("SELECT user, count FROM sharedWork WHERE run = ?1 AND task = ?2 ORDER BY count DESC, user LIMIT ?3",
            row => (User: row.GetString(0), Count: row.GetDouble(1)), run, task, Honoured)
        .Select((one, place) => profiles.Of(connection, one.User) is not { } profile ? null : new PackGetBWHDUserModel
        {
            No = place + 1, UserId = one.User, UserName = profile.Name, UserAvatarId = profile.Avatar,
            TitleId = profile.Title, TitleTargetTime = profile.TitleEnds, Count = one.Count,
        })
        .OfType<PackGetBWHDUserModel>();
}
