using System.Security.Cryptography;

namespace Game.Data;

/// <summary>
/// What the server has yet to get: the latest text of every table that changed. It outlives the program, and on the next start it
/// counts more than the server's tables, unless another login has uploaded since: see <see cref="ServerCopy"/>.
/// </summary>
public sealed class PackData : UnitSimpleData<PackConfig>
{
    /// <summary>By table: what waits to be sent.</summary>
    public Dictionary<string, string> datas { get; private set; } = null!;

    /// <summary>By table: what is on its way to the server now.</summary>
    public Dictionary<string, string> tmpDatas { get; private set; } = null!;

    /// <summary>Server time of the latest change; 0 when nothing is pending.</summary>
    public double timestamp { get; set; }

    /// <summary>
    /// The stamp of the upload that this pack builds on; 0 before the first. None in a profile from before the stamps.
    /// </summary>
    internal double? ServerStamp { get; private set; }

    /// <summary>The stamp of the upload that the server has not confirmed, though it may have got it; 0 without one.</summary>
    internal double UploadStamp { get; private set; }

    public override void initialize()
    {
        base.initialize();
        datas = [];
        tmpDatas = [];
        timestamp = UploadStamp = 0;
        ServerStamp = null;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["datas"] = datas;
        cacheData["tmpDatas"] = tmpDatas;
        cacheData["timestamp"] = timestamp;
        cacheData["uploadStamp"] = UploadStamp;
        if (ServerStamp is { } stamp)
            cacheData["serverStamp"] = stamp;
        return base.toCacheData();
    }

    /// <summary>
    /// The time that names an upload and its repetitions. It is later than the one before, whatever the clock says, and its
    /// random fraction tells it from another machine's.
    /// </summary>
    internal double StampUpload()
    {
        const int steps = 1 << 16; // a power of two, so that whole seconds can be added and taken without rounding
        var second = Math.Floor(Math.Max(timestamp, (ServerStamp ?? 0) + 1));
        if (UploadStamp == 0)
            UploadStamp = second + RandomNumberGenerator.GetInt32(steps) / (double)steps;
        return UploadStamp;
    }

    /// <summary>The server has confirmed what was on its way.</summary>
    internal void Arrived()
    {
        foreach (var (table, text) in tmpDatas)
            ServerCopy.Keep(table, text);
        tmpDatas.Clear();
        if (UploadStamp != 0)
            BuildOn(UploadStamp);
    }

    internal void BuildOn(double serverStamp) => (ServerStamp, UploadStamp) = (serverStamp, 0);

    /// <summary>The tables that are newer than the server's by the clock. An older pack is given up.</summary>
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

    /// <summary>Nothing of it will be sent.</summary>
    internal void Clear()
    {
        timestamp = UploadStamp = 0;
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
        // An upload that the program's end cut short comes first; what changed during it is newer.
        foreach (var (table, text) in parameters.stringStringDictValue("tmpDatas").Concat(parameters.stringStringDictValue("datas")))
            datas[table] = text;
        timestamp = parameters.doubleValue("timestamp");
        UploadStamp = parameters.doubleValue("uploadStamp");
        ServerStamp = parameters.doubleValue("serverStamp", -1) is >= 0 and var stamp ? stamp : null;
    }
}
