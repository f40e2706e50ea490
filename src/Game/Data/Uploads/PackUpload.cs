using Messages;

namespace Game.Data;

/// <summary>
/// Turns the upload pack into what the server gets: each table as JSON, packed small and enciphered with the player's key.
/// </summary>
public static class PackUpload
{
    public static void Fill(PackQuery query, IReadOnlyDictionary<string, string> datas, double timestamp)
    {
        var database = DatabaseManager.Instance;
        query.Datas.Clear();
        foreach (var (table, text) in datas)
        {
            if ((database.getDecryptValue(text, "") ?? database.getDecryptValue(text, CommonConfig.XXTEAGameKey)) is { } json)
                query.Datas[table] = database.getEncryptValue(StringConvert.GZipCompressString(json), "");
            else
                Log.Error($"the upload of {table} cannot be read and is left out");
        }

        query.Datas["gzip"] = "true";
        query.Timestamp = timestamp;
        query.DeviceUniqueId = DeviceUtils.GetDeviceUniqueIdentifier();
    }
}
