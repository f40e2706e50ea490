namespace Game.Data;

/// <summary>Keeps texts by the name of their table.</summary>
public interface IDatabaseAccess
{
    /// <summary>The tables that clearing, dropping and exporting are about.</summary>
    void registerKey(IReadOnlyList<string> keys);

    void openDB();

    void closeDB();

    void dropDB();

    void clearDB();

    string? getValue(string key);

    void setValue(string key, string value);

    void removeValue(string key);

    /// <summary>Puts everything on disk now.</summary>
    void saveDB();

    Dictionary<string, object?> exportDB();

    /// <summary>Once a frame, with the seconds since the last one.</summary>
    void update(float dt);
}
