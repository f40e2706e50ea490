/*
 * Keeps each text as a row of one SQL table, with its name as the primary key. The constructor
 * opens the file through SqliteHelper and creates the table if needed; later calls each run one
 * statement, so saveDB and update have nothing left to do.
 */
namespace Game.Data;

/// <summary>Stores tables in a database file, one row each. Every change is written to the disk at once.</summary>
public sealed class SqliteAccess : IDatabaseAccess
{
    private const string dbName = "game.db";
    private const string tableName = "game";

    private readonly SqliteHelper db = SqliteHelper.DbInDefaultPath(dbName);
    private readonly Dictionary<string, object?> dataCache = [];

    public SqliteAccess()
    {
        // Open logs a SqliteException instead of throwing it, so isOpen is what tells whether a
        // statement can run.
        if (db.isOpen)
            openDB();
    }

    public void registerKey(IReadOnlyList<string> keys) { }

    public void openDB() => Run($"CREATE TABLE IF NOT EXISTS {tableName} (key PRIMARY KEY, value)");

    public void closeDB() => db.Close();

    public void dropDB()
    {
        // The table is created again at once because the other methods expect it to exist.
        Run($"DROP TABLE IF EXISTS {tableName}");
        openDB();
    }

    public void clearDB() => Run($"DELETE FROM {tableName}");

    public string? getValue(string key)
    {
        using var rows = db.ExecuteQuery($"SELECT value FROM {tableName} WHERE key = $0", key);
        return rows.Read() ? rows[0] as string : null;
    }

    /// <summary>
    /// REPLACE relies on the primary key: a second value for a key takes the place of its row.
    /// </summary>
    public void setValue(string key, string value) => Run($"REPLACE INTO {tableName} (key, value) VALUES ($0, $1)", key, value);

    public void removeValue(string key) => Run($"DELETE FROM {tableName} WHERE key = $0", key);

    public void saveDB() { }

    /// <summary>
    /// Refills and returns the same dictionary, so an earlier result changes with the next call.
    /// </summary>
    public Dictionary<string, object?> exportDB()
    {
        dataCache.Clear();
        using var rows = db.ReadFullTable(tableName);
        while (rows.Read())
            dataCache[rows.GetString(0)] = rows[1] as string;
        return dataCache;
    }

    public void update(float dt) { }

    private void Run(string statement, params object?[] values) => db.ExecuteQuery(statement, values).Dispose();
}
