using System.Buffers;

namespace Engine.Assets;

/// <summary>
/// The saved game: texts by name, kept on disk. Changes stay in memory until a flush hands them to the <see cref="KeyValueFile"/>, which
/// writes them together; if the program dies meanwhile, the next run finds all of them or none.
/// </summary>
public sealed class KeyValueStore : IDisposable
{
    private static KeyValueStore? player;

    private readonly KeyValueFile file;
    private readonly Dictionary<string, StoredText> texts;
    private readonly HashSet<string> changed = [];

    /// <summary>The latest flush. It begins when those before it have ended.</summary>
    private Task<bool> writing = Task.FromResult(true);

    private KeyValueStore(KeyValueFile file) => (this.file, texts) = (file, new(file.Texts));

    /// <summary>The store of the player whose folder this run uses.</summary>
    public static KeyValueStore Player => player ??= Open(Path.Join(Folders.PersistentPath, "player.store"));

    public IEnumerable<string> Keys => texts.Keys;

    /// <inheritdoc cref="KeyValueFile.DamagedBytes"/>
    public string? DamagedBytes => file.DamagedBytes;

    /// <inheritdoc cref="KeyValueFile.HadLosses"/>
    public bool HadLosses => file.HadLosses;

    /// <inheritdoc cref="KeyValueFile.CannotWrite"/>
    public bool CannotWrite => file.CannotWrite;

    public bool IsWriting => !writing.IsCompleted;

    /// <summary>Opens the store, or creates an empty one. Only one program at a time can have it open.</summary>
    public static KeyValueStore Open(string path) => new(KeyValueFile.Open(path));

    public string? Get(string key) => texts.TryGetValue(key, out var text) ? text.ToString() : null;

    public bool Has(string key) => texts.ContainsKey(key);

    public void Set(string key, string value)
    {
        if (texts.TryGetValue(key, out var old) && old.Ready == value)
            return;

        texts[key] = new StoredText(value);
        changed.Add(key);
    }

    /// <summary>For a large text that hardly anybody reads: it is made anew whenever it is written or read.</summary>
    /// <param name="write">Appends the text as UTF-8, always the same one. It runs on any thread.</param>
    public void Set(string key, Action<IBufferWriter<byte>> write)
    {
        texts[key] = new StoredText(write);
        changed.Add(key);
    }

    public void Delete(string key)
    {
        if (texts.Remove(key))
            changed.Add(key);
    }

    /// <summary>Writes what changed since the last flush. Costs nothing when nothing did.</summary>
    public void Flush() => FlushInBackground().Wait();

    /// <summary>The same on another thread, with the texts as they are now.</summary>
    /// <returns>Whether everything is on disk.</returns>
    public Task<bool> FlushInBackground()
    {
        if (changed.Count == 0 && (IsWriting || !file.IsBehind))
            return writing;

        var changes = changed.ToDictionary(static key => key, key => texts.GetValueOrDefault(key));
        changed.Clear();
        return writing = writing.ContinueWith(_ => file.Write(changes), TaskScheduler.Default);
    }

    /// <inheritdoc cref="KeyValueFile.KeepCopy"/>
    public void KeepCopy() => file.KeepCopy(new(texts));

    public void Dispose()
    {
        Flush();
        file.Dispose();
        if (player == this)
            player = null;
    }

    internal static void Reset() => player?.Dispose();

    /// <summary>The file as the next run would find it if the program were killed now. No other program can read it meanwhile.</summary>
    internal byte[] WrittenBytes()
    {
        writing.Wait();
        return file.WrittenBytes();
    }
}
