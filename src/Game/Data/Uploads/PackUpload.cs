using Google.Protobuf;
using Messages;

namespace Game.Data;

/// <summary>
/// Converts the upload pack for the server: each table as JSON, compressed and encrypted with the player's key.
/// </summary>
public static class PackUpload
{
    /// <summary>
    /// Packs a table that nobody needs, on any thread. Code is slow at its first use: without this, the player's first save and upload would
    /// hold a frame.
    /// </summary>
    public static void Rehearse()
    {
        var table = new Dictionary<string, object?>
        {
            ["text"] = "文\n",
            ["numbers"] = new List<object?> { 0.5, 1 },
            ["by id"] = new OrderedDictionary<int, object?> { [1] = true },
        };
        var pack = new PackData();
        pack.datas["table"] = XXTEA.Encrypt(JsonParse.SerializeObject(table), "key");
        pack.StampUpload();
        JsonParse.SerializeObject(pack.toCacheData());
        new PackQuery { Datas = { pack.datas } }.ToByteArray();
    }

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
