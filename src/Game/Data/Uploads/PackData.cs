namespace Game.Data;

/// <summary>
/// What the server has yet to get: the latest text of every table that changed. It outlives the program, and on the next start a pack
/// that the server has not seen counts more than the server's own copy.
/// </summary>
public sealed class PackData : UnitSimpleData<PackConfig>
{
    /// <summary>By table: what waits to be sent.</summary>
    public Dictionary<string, string> datas { get; private set; } = null!;

    /// <summary>By table: what is on its way to the server now.</summary>
    public Dictionary<string, string> tmpDatas { get; private set; } = null!;

    /// <summary>Server time of the latest change; 0 when nothing is pending.</summary>
    public double timestamp { get; set; }

    public override void initialize()
    {
        base.initialize();
        datas = [];
        tmpDatas = [];
        timestamp = 0;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["datas"] = datas;
        cacheData["tmpDatas"] = tmpDatas;
        cacheData["timestamp"] = timestamp;
        return base.toCacheData();
    }

    /// <summary>The tables to load instead of the server's. A pack that the server has applied already is given up.</summary>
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
        timestamp = 0;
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
    }
}
