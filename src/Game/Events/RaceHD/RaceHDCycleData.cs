namespace Game.Events;

/// <summary>Which list of additional rewards the race uses. It changes with the periods of a time window of its own.</summary>
public sealed class RaceHDCycleData : UnitSimpleData<RaceHDCycleConfig>
{
    public RaceHDCycleListData weekReward { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        weekReward = new();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["weekReward"] = weekReward.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) =>
        weekReward.reloadByData(parameters.dictionaryValue("weekReward"), config.weekReward);

    protected override void reloadDataByConfig() => weekReward.reloadByConfig(config.weekReward);
}

public sealed partial class RaceHDCycleListData : UnitSimpleData<RaceHDCycleListConfig>
{
    /// <summary>The id of the current list; 0 before the first period.</summary>
    [Saved("cId")] public int currId { get; internal set; }

    [Saved("p")] public int period { get; private set; }

    public OpenData? openData { get; private set; }

    /// <returns>Whether a new period has chosen the list anew.</returns>
    public bool setNext()
    {
        if (openData?.model is not { Period: var now } || period >= now || config.list.Count == 0)
            return false;

        period = now;
        currId = config.list[Math.Max(0, now - 1) % config.list.Count];
        return true;
    }

    protected override void updateValue() => openData = OpenDataHandler.Find(config.open);
}
