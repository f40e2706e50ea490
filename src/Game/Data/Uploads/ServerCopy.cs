namespace Game.Data;

/// <summary>
/// The profile's copy of every table on the server. At each start this class decides which data to use: the server's, that of the
/// unsent pack, or the copy if the server has lost something.
/// </summary>
internal static class ServerCopy
{
    /// <summary>Seconds of unsent play that give way to another login's game without a question.</summary>
    private const int LittlePlay = 300;

    private static DatabaseManager Database => DatabaseManager.Instance;

    /// <summary>The current server's; empty on this machine, where the port may change.</summary>
    private static string Address => HttpConfig.IsRemote ? HttpConfig.BaseLogicUrl : "";

    public static string KeyOf(string table) => table + ".uploaded";

    /// <param name="text">In the form of the upload pack.</param>
    public static void Keep(string table, string text) => Database.setValue(KeyOf(table), text, null);

    /// <summary>Takes the game on this device along to a new player id, under which the server gets it from the copies.</summary>
    public static void MoveTo(string userId)
    {
        var pack = JsonParse.DeserializeObject(PackDataHandler.Instance.GetUserDataTable());
        foreach (var (table, text) in pack.stringStringDictValue("tmpDatas").Concat(pack.stringStringDictValue("datas"))) // the waiting ones are newer
            Keep(table, text);
        Database.EncryptFor(userId);
        PackDataHandler.Instance.DropDB();
    }

    /// <summary>
    /// Whether the player has gone on in two places since the last upload from here: elsewhere, and on this device, with another server or without a
    /// line to this one.
    /// </summary>
    public static bool IsForked(PackData pack, Dictionary<string, object?> served)
    {
        var stamp = StampOf(served);
        return pack.StampWhenLeft(Address) is { } known
            ? stamp > known
            : pack.datas.Count > 0 && pack.UnsentPlay > LittlePlay && stamp > pack.ServerStamp && stamp != pack.UploadStamp;
    }

    /// <summary>Lets one of the two go on: by its stamp, the server's game is an older one than this device's, or a later one.</summary>
    public static void Prefer(bool own, PackData pack, Dictionary<string, object?> served)
    {
        pack.Enter(Address);
        pack.BuildOn(StampOf(served) + (own ? 1 : -1));
        PackDataHandler.Instance.SaveCacheData();
    }

    /// <summary>A table as this device has it last.</summary>
    public static Dictionary<string, object?>? Own(PackData pack, IDataHandler module) =>
        module.GetDictionaryByDecryptUserData(pack.datas.GetValueOrDefault(module.tableName!) ?? Database.GetStored(KeyOf(module.tableName!)));

    /// <param name="served">The server's tables; null if the server has no saved game of this player.</param>
    /// <returns>The tables to load instead of the server's. They are added to the pack, so the server will get them.</returns>
    public static Dictionary<string, object?> Reconcile(
        PackData pack, Dictionary<string, object?>? served, IEnumerable<IDataHandler> handlers)
    {
        var stamp = StampOf(served);
        pack.Enter(Address);
        var wentBack = stamp < pack.ServerStamp;
        var hasChanged = !wentBack && stamp != pack.ServerStamp;
        if (pack.ServerStamp == null)
            pack.TakeNewerThan(Math.Max(0, ChangeTime(served))); // an older profile has no stamp, so the times decide
        else if (hasChanged && stamp != pack.UploadStamp)
            GiveUp(pack);

        var restored = false;
        foreach (var handler in handlers)
        {
            if (handler is not { handleDataType: HandleDataType.PackToSvr, tableName: { } table })
                continue;

            var copy = Database.GetStored(KeyOf(table));
            if (wentBack || served.dictionaryValue(table) is not { } there)
                restored |= copy != null && pack.datas.TryAdd(table, copy);
            else if (hasChanged || copy == null)
                Keep(table, handler.PackText(there));
        }

        if (hasChanged)
            pack.BuildOn(stamp);
        if (restored && served == null && HttpConfig.IsRemote)
        {
            Log.Info("the player has joined a new server, which gets his game from the profile");
        }
        else if (restored)
        {
            Log.Warning(wentBack
                ? "the server has an older game than the profile, which goes on"
                : "the server has lost tables of this game; they come from the profile");
            Database.Tell("已从本机的备份恢复进度");
        }

        return pack.datas.ToDictionary(static pair => pair.Key, static object? (pair) => pair.Value);
    }

    /// <summary>Server time of the latest change that the server has; -1 without a saved game.</summary>
    public static double ChangeTime(Dictionary<string, object?>? served) => served.doubleValue("packTimestamp", -1);

    private static double StampOf(Dictionary<string, object?>? served) =>
        served.doubleValue("packStamp", ChangeTime(served) + 1); // the server tells one second less than it was given

    /// <summary>
    /// Drops the pack: another login has uploaded since this profile last heard from the server, and the pack would undo that progress.
    /// </summary>
    private static void GiveUp(PackData pack)
    {
        if (pack.datas.Count > 0)
        {
            var place = $"pack.{Time.Clock.GetUtcNow():yyyyMMddHHmmss}.overtaken";
            Log.Warning($"the game has gone on elsewhere; what was not sent from here is kept as '{place}'");
            Database.setValue(place, JsonParse.SerializeObject(pack.toCacheData()), "");
            Database.Tell("已载入在别处保存的较新进度");
        }

        pack.Clear();
    }
}
