namespace Game.Data;

/// <summary>
/// The saved game on this device: a text for each table, plain or encrypted. The changes of a frame are written to the disk in the next one.
/// </summary>
public sealed partial class DatabaseManager : Singleton<DatabaseManager>
{
    private readonly HashSet<string> told = [];
    private readonly DatabaseAccess _db = new(DBType.PlayerPrefs);
    private IReadOnlyList<string> tables = [];
    private bool hasWarned;

    /// <summary>The player's own key; null until he is known.</summary>
    private string? _secret;

    /// <summary>The player's own key is derived from this and his id.</summary>
    public string XdMdm { get; } = Settings.Text("playerKeySource");

    public static string genSecret(string key, string source) => Signature.Of(source, key.Select(static letter => letter.ToString()));

    public void registerKey(IReadOnlyList<string> moduleKeys)
    {
        tables = moduleKeys;
        _db.registerKey(moduleKeys);
        _db.openDB();
    }

    public void setSecretSourceKey(string key) => _secret = genSecret(key, XdMdm);

    /// <summary>The player gets another id: what his own key encrypts is encrypted anew.</summary>
    internal void EncryptFor(string userId)
    {
        var own = KeyValueStore.Player.Keys.Select(key => (Key: key, Json: getValue(key, "")))
            .Where(static text => JsonParse.DeserializeObject(text.Json) != null).ToList();
        setSecretSourceKey(userId);
        foreach (var (key, json) in own)
            setValue(key, json!, "");
    }

    /// <param name="secret">Null for plain text, "" for the player's own key.</param>
    public string? getValue(string key, string? secret) => getDecryptValue(_db.getValue(key), secret);

    public void setValue(string key, string value, string? secret) => _db.setValue(key, getEncryptValue(value, secret));

    public string getEncryptValue(string value, string? secret) => secret == null ? value : XXTEA.Encrypt(value, KeyFor(secret));

    /// <summary>A table as the text in which it is stored.</summary>
    internal string Pack(Dictionary<string, object?> table, string? secret)
    {
        if (secret == null)
            return JsonParse.SerializeObject(table);

        using var json = new PooledBytes();
        JsonParse.SerializeObject(table, json);
        return XXTEA.EncryptUtf8(json.Written, KeyFor(secret));
    }

    /// <summary>Stores a large table for which no frame has time. The thread that writes it also encrypts it, with the player's own key.</summary>
    /// <param name="table">It must not change any more.</param>
    internal void SetPrivate(string key, Dictionary<string, object?> table)
    {
        var secret = KeyFor("");
        KeyValueStore.Player.Set(key, text =>
        {
            using var json = new PooledBytes();
            JsonParse.SerializeObject(table, json);
            XXTEA.EncryptUtf8(json.Written, secret, text);
        });
    }

    /// <summary>Null for a missing or empty value, and for one that was not encrypted with this key.</summary>
    public string? getDecryptValue(string? value, string? secret)
    {
        if (string.IsNullOrEmpty(value))
            return null;

        return secret == null ? value : XXTEA.Decrypt(value, KeyFor(secret));
    }

    public void dropDB()
    {
        _db.dropDB();
        DropCopies();
    }

    public void saveDB()
    {
        using var work = SavingWork.Begin();
        _db.saveDB();
    }

    /// <summary>The text as it is stored.</summary>
    internal string? GetStored(string table) => _db.getValue(table);

    /// <summary>Called when the table could be loaded: keeps a copy in case the table is damaged later.</summary>
    internal void KeepCopy(string table)
    {
        if (_db.getValue(table) is { } whole && whole != _db.getValue(CopyOf(table)))
            _db.setValue(CopyOf(table), whole);
    }

    /// <summary>Replaces a missing or damaged table by the copy; false if that would change nothing.</summary>
    internal bool RestoreCopy(string table)
    {
        if (_db.getValue(CopyOf(table)) is not { } copy || copy == _db.getValue(table))
            return false;

        Log.Warning($"{table} goes on from its last copy");
        _db.setValue(table, copy);
        return true;
    }

    /// <summary>Moves an unreadable table aside. Without a stored text there is nothing to do.</summary>
    internal void MoveAside(string table)
    {
        if (_db.getValue(table) is not { Length: > 0 } damaged)
            return;

        KeepAside(table, damaged);
        _db.removeValue(table);
    }

    /// <summary>Stores an unreadable text under another name, so that it can still be repaired, and tells the player.</summary>
    internal void KeepAside(string table, string text)
    {
        var place = $"{table}.{Time.Clock.GetUtcNow():yyyyMMddHHmmss}.damaged";
        Log.Warning($"{table} cannot be read and is kept as '{place}'");
        _db.setValue(place, text);
        Tell("部分存档无法读取，已恢复到最近的完好进度");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (KeyValueStore.Player.HadLosses)
            Tell("部分存档无法读取，已恢复到最近的完好进度");
    }

    protected override void OnFrame()
    {
        using var work = SavingWork.Begin();
        _db.update(Time.UnscaledDelta);
        if (KeyValueStore.Player.CannotWrite || hasWarned)
            Global.Instance.ShowSaveWarning(hasWarned = KeyValueStore.Player.CannotWrite);
    }

    protected override void OnAppFocus(bool focused)
    {
        Log.Info($"DatabaseManager OnApplicationFocus:focusStatus.{focused}");
        if (!focused)
            _db.saveDB();
    }

    /// <summary>The service stays until the end, since others still save when the program quits.</summary>
    protected override void OnAppQuit() { }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _db.saveDB();
        _db.closeDB();
    }

    private static string CopyOf(string table) => table + ".copy";

    private string KeyFor(string secret) => secret != ""
        ? secret
        : _secret ?? throw new InvalidOperationException("the player's own tables wait until he is known");

    private void DropCopies()
    {
        foreach (var table in tables)
        {
            _db.removeValue(CopyOf(table));
            _db.removeValue(ServerCopy.KeyOf(table));
        }
    }

    /// <summary>Shows a message to the player. Each one is shown once, however many tables have the same problem.</summary>
    internal void Tell(string sentence)
    {
        if (told.Add(sentence))
            Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey(sentence), default, merge: true);
    }
}
