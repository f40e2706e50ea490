namespace Game.Data;

/// <summary>Stores texts by the names of their tables.</summary>
public interface IDatabaseAccess
{
    /// <summary>Sets the tables that clearing, dropping and exporting apply to.</summary>
    void registerKey(IReadOnlyList<string> keys);

    void openDB();

    void closeDB();

    void dropDB();

    void clearDB();

    string? getValue(string key);

    void setValue(string key, string value);

    void removeValue(string key);

    /// <summary>Writes all changes to the disk now.</summary>
    void saveDB();

    Dictionary<string, object?> exportDB();

    /// <summary>Called once a frame, with the seconds since the last one.</summary>
    void update(float dt);
}
