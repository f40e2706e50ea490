namespace Game.Data;

/// <summary>
/// The profile's copy of every table on the server. At each start this class decides which data to use: the server's, that of the
/// unsent pack, or the copy if the server has lost something.
/// </summary>
internal static class ServerCopy
{
    private static DatabaseManager Database => DatabaseManager.Instance;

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

    /// <param name="served">The server's tables; null if the server has no saved game of this player.</param>
    /// <returns>The tables to load instead of the server's. They are added to the pack, so the server will get them.</returns>
    public static Dictionary<string, object?> Reconcile(
        PackData pack, Dictionary<string, object?>? served, IEnumerable<IDataHandler> handlers)
    {
        var told = served.doubleValue("packTimestamp", -1);
        var stamp = served.doubleValue("packStamp", told + 1); // the server tells one second less than it was given
        var wentBack = stamp < pack.ServerStamp;
        var hasChanged = !wentBack && stamp != pack.ServerStamp;
        if (pack.ServerStamp == null)
            pack.TakeNewerThan(Math.Max(0, told)); // an older profile has no stamp, so the times decide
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
