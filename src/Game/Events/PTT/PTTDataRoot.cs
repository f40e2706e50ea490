namespace Game.Events;

/// <summary>The theme that the server named last. Until its first answer that is theme 0, which favours no weapon.</summary>
public sealed partial class PTTDataRoot : SimpleDataRoot<PTTConfig, PTTData, PTTConfigRoot>
{
    /// <summary>Stands in for a theme that this version of the game doesn't know.</summary>
    public const int FallbackId = 1;

    /// <summary>Another period or theme has begun.</summary>
    public event Action<PTTDataRoot>? updatePTTDataEvent;

    public int period { get; private set; }

    [Saved("cId")] public int currId { get; private set; }

    /// <summary>The server time at which the period ends, in seconds.</summary>
    [Saved("d")] public int deadline { get; private set; }

    public PTTData? currData => getData(currId);

    /// <returns>Whether period or theme changed.</returns>
    public bool setNextPeriod(RankData rankData)
    {
        var entry = rankData.curr;
        deadline = entry.pttDeadline;
        if (period == entry.pttPeriod && currId == entry.pttId)
            return false;

        (period, currId) = (entry.pttPeriod, entry.pttId);
        if (currData == null)
        {
            Log.Error($"setNextPeriod:{currId} not found");
            currId = FallbackId;
        }

        updatePTTDataEvent?.Invoke(this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["p"] = period;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        period = -1;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        period = parameters.intValue("p");
    }

    protected override void updateValue()
    {
        base.updateValue();
        var cycle = config.cycle;
        foreach (var (place, themeId) in cycle.Index())
            getData(themeId)?.nextData = getData(cycle[(place + 1) % cycle.Count]);
        getData(0)?.nextData = getData(cycle.FirstOrDefault());
    }
}

/// <summary>A theme of the arena.</summary>
public sealed class PTTData : UnitSimpleData<PTTConfig>
{
    /// <summary>The trial in which it is fought.</summary>
    public SimpleChapterObject? trialObj { get; set; }

    public PTTData? nextData { get; set; }

    /// <summary>
    /// Whether the player was told which weapon the theme favours. True from the start for a theme without one.
    /// </summary>
    public bool viewed { get; private set; }

    /// <returns>Whether this was the first time.</returns>
    public bool view() => !viewed && (viewed = true);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("v", viewed);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) => viewed = saved.boolValue("v", config.weaponType == 0);
}
