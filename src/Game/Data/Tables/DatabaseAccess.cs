/*
 * Creates one storage for the given DBType and forwards each call to it, so that callers need not
 * know the kind.
 */
namespace Game.Data;

/// <summary>Passes everything on to the chosen kind of storage.</summary>
public sealed class DatabaseAccess(DBType type) : IDatabaseAccess
{
    /// <summary>
    /// Null for a kind without a storage, such as Serialization: getValue then gives null, changes
    /// do nothing and exportDB returns a new, empty dictionary.
    /// </summary>
    private readonly IDatabaseAccess? _db = type switch
    {
        DBType.PlayerPrefs => new PlayerPrefAccess(),
        DBType.Sqlite => new SqliteAccess(),
        _ => null,
    };

    public void registerKey(IReadOnlyList<string> keys) => _db?.registerKey(keys);

    public void openDB() => _db?.openDB();

    public void closeDB() => _db?.closeDB();

    public void dropDB() => _db?.dropDB();

    public void clearDB() => _db?.clearDB();

    public string? getValue(string key) => _db?.getValue(key);

    public void setValue(string key, string value) => _db?.setValue(key, value);

    public void removeValue(string key) => _db?.removeValue(key);

    public void saveDB() => _db?.saveDB();

    public Dictionary<string, object?> exportDB() => _db?.exportDB() ?? [];

    public void update(float dt) => _db?.update(dt);
}
