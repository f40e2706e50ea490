using Messages;

namespace Game.Data;

/// <summary>
/// Converts the upload pack for the server: each table as JSON, compressed and encrypted with the player's key.
/// </summary>
public static class PackUpload
{
    /// <summary>May run in the background, since it takes longer than a frame for a whole game.</summary>
    /// <param name="database">Provides the keys. The game may have closed by the time that this runs.</param>
    public static Dictionary<string, string> Pack(IReadOnlyDictionary<string, string> datas, DatabaseManager database)
    {
        var packed = new Dictionary<string, string>();
        foreach (var (table, text) in datas)
        {
            if ((database.getDecryptValue(text, "") ?? database.getDecryptValue(text, CommonConfig.XXTEAGameKey)) is { } json)
                packed[table] = database.getEncryptValue(StringConvert.GZipCompressString(json), "");
            else
                Log.Error($"the upload of {table} cannot be read and is left out");
        }

        return packed;
    }

    public static void Fill(PackQuery query, Dictionary<string, string> packed, double timestamp)
    {
        query.Datas.Clear();
        query.Datas.Add(packed);
        query.Datas["gzip"] = "true";
        query.Timestamp = timestamp;
        query.DeviceUniqueId = DeviceUtils.GetDeviceUniqueIdentifier();
    }
}
