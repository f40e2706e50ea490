/*
 * Passes reads and changes to the shared KeyValueStore and decides when it writes to the disk.
 * update starts writes in the background, while saveDB flushes directly; both restart the wait
 * between tries.
 */
namespace Game.Data;

/// <summary>Stores tables in the player's <see cref="KeyValueStore"/>, which writes all changes of a frame together.</summary>
public sealed class PlayerPrefAccess : IDatabaseAccess
{
    private const float SecondsBetweenTries = 5;

    private readonly Dictionary<string, object?> dataCache = [];
    private IReadOnlyList<string> keys = [];
    private float sinceTry;

    private static KeyValueStore Store => KeyValueStore.Player;

    public void registerKey(IReadOnlyList<string> keys) => this.keys = keys;

    public void openDB() { }

    public void closeDB() { }

    public void dropDB() => clearDB();

    /// <summary>
    /// Removes only the registered keys; other entries of the store stay.
    /// </summary>
    public void clearDB()
    {
        foreach (var key in keys)
            removeValue(key);
    }

    public string? getValue(string key) => Store.Get(key);

    public void setValue(string key, string value) => Store.Set(key, value);

    public void removeValue(string key) => Store.Delete(key);

    public void saveDB()
    {
        sinceTry = 0;
        Store.Flush();
    }

    /// <summary>
    /// Refills one shared dictionary; a registered key without a text is listed with null.
    /// </summary>
    public Dictionary<string, object?> exportDB()
    {
        dataCache.Clear();
        foreach (var key in keys)
            dataCache[key] = getValue(key);
        return dataCache;
    }

    public void update(float dt)
    {
        sinceTry += dt;
        // Lets one write finish before the next. While the store cannot write, it waits five
        // seconds between tries: with a dt of 0.5, the tenth update tries again.
        if (Store.IsWriting || (Store.CannotWrite && sinceTry < SecondsBetweenTries))
            return;

        sinceTry = 0;
        // Only a write that is still going on is handed to MainThread.
        if (Store.FlushInBackground() is { IsCompleted: false } writing)
            MainThread.Await(writing);
    }
}
