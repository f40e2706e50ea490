using System.Security.Cryptography;

namespace Game.Data;

/// <summary>
/// The upload pack: the latest text of every table that the server doesn't have yet. It is kept on the disk, and at the next start it
/// takes precedence over the server's tables, unless another login has uploaded since: see <see cref="ServerCopy"/>.
/// </summary>
public sealed class PackData : UnitSimpleData<PackConfig>
{
    /// <summary>Most seconds between two changes while somebody plays.</summary>
    private const int LongestPause = 60;

    /// <summary>The waiting texts, by table.</summary>
    public Dictionary<string, string> datas { get; private set; } = null!;

    /// <summary>The texts that are being uploaded, by table.</summary>
    public Dictionary<string, string> tmpDatas { get; private set; } = null!;

    /// <summary>Server time of the latest change; 0 if nothing is pending.</summary>
    public double timestamp { get; set; }

    /// <summary>Seconds of play that the server doesn't have. Those in which the game was closed or the machine slept are left out.</summary>
    internal double UnsentPlay { get; private set; }

    /// <summary>
    /// The stamp of the upload that this pack builds on; 0 before the first one. Null in a profile from before there were stamps.
    /// </summary>
    internal double? ServerStamp { get; private set; }

    /// <summary>The stamp of an upload that the server has not confirmed, though it may have received it; 0 without one.</summary>
    internal double UploadStamp { get; private set; }

    /// <summary>The server that this pack is for; empty for the one on this machine.</summary>
    private string server = "";

    /// <summary>The stamps that other servers had when he left them, by address.</summary>
    private Dictionary<string, double> left = [];

    public override void initialize()
    {
        base.initialize();
        (server, left) = ("", []);
        datas = [];
        tmpDatas = [];
        timestamp = UploadStamp = UnsentPlay = 0;
        ServerStamp = null;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["datas"] = datas;
        cacheData["tmpDatas"] = tmpDatas;
        cacheData["timestamp"] = timestamp;
        cacheData["uploadStamp"] = UploadStamp;
        cacheData["unsentPlay"] = UnsentPlay;
        cacheData["server"] = server;
        cacheData["left"] = left.ToDictionary(static stamp => stamp.Key, static object? (stamp) => stamp.Value);
        if (ServerStamp is { } stamp)
            cacheData["serverStamp"] = stamp;
        return base.toCacheData();
    }

    internal void Add(string table, string text, int now)
    {
        // A new pack must have a later time stamp than the last one, even in the same second, or it would count as already sent.
        var next = Math.Max(now, timestamp + (datas.Count == 0 ? 1 : 0));
        UnsentPlay += Math.Min(next - timestamp, LongestPause);
        timestamp = next;
        datas[table] = text;
    }

    /// <summary>
    /// Returns the time that identifies an upload and its repetitions. It is later than the previous one, whatever the clock says, and its
    /// random fraction makes it differ from another machine's.
    /// </summary>
    internal double StampUpload()
    {
        const int steps = 1 << 16; // a power of two, so that whole seconds can be added and taken without rounding
        var second = Math.Floor(Math.Max(timestamp, (ServerStamp ?? 0) + 1));
        if (UploadStamp == 0)
            UploadStamp = second + RandomNumberGenerator.GetInt32(steps) / (double)steps;
        return UploadStamp;
    }

    /// <summary>Called when the server has confirmed the upload.</summary>
    internal void Arrived()
    {
        foreach (var (table, text) in tmpDatas)
            ServerCopy.Keep(table, text);
        tmpDatas.Clear();
        UnsentPlay = 0;
        if (UploadStamp != 0)
            BuildOn(UploadStamp);
    }

    /// <returns>The stamp that a server had when he left it; null unless he comes back from another.</returns>
    internal double? StampWhenLeft(string address) => address != server && left.TryGetValue(address, out var stamp) ? stamp : null;

    internal void Enter(string address)
    {
        if (address != server && ServerStamp is { } stamp)
            left[server] = Math.Max(stamp, UploadStamp);
        server = address;
    }

    internal void BuildOn(double serverStamp) => (ServerStamp, UploadStamp) = (serverStamp, 0);

    /// <summary>The tables of the pack if its latest change is later than the server's; an older pack is dropped.</summary>
    internal Dictionary<string, object?> TakeNewerThan(double serverPack)
    {
        var newer = new Dictionary<string, object?>();
        if (serverPack < 0 || timestamp <= 0)
            return newer;

        if (timestamp <= serverPack)
        {
            Clear();
            return newer;
        }

        foreach (var (table, text) in tmpDatas.Concat(datas)) // the waiting ones are newer
            newer[table] = text;
        return newer;
    }

    /// <summary>Drops everything that waits.</summary>
    internal void Clear()
    {
        timestamp = UploadStamp = UnsentPlay = 0;
        tmpDatas.Clear();
        datas.Clear();
    }

    internal void Discard(IEnumerable<string> tables)
    {
        foreach (var table in tables)
        {
            datas.Remove(table);
            tmpDatas.Remove(table);
        }
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        // An upload that was interrupted by the program's end comes first; later changes override it.
        foreach (var (table, text) in parameters.stringStringDictValue("tmpDatas").Concat(parameters.stringStringDictValue("datas")))
            datas[table] = text;
        timestamp = parameters.doubleValue("timestamp");
        UploadStamp = parameters.doubleValue("uploadStamp");
        UnsentPlay = parameters.doubleValue("unsentPlay");
        server = parameters.stringValue("server", "");
        var stamps = parameters.dictionaryValue("left");
        left = stamps?.Keys.ToDictionary(static address => address, address => stamps.doubleValue(address)) ?? [];
        ServerStamp = parameters.doubleValue("serverStamp", -1) is >= 0 and var stamp ? stamp : null;
    }
}
