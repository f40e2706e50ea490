namespace Game.Events;

/// <summary>Something that is renewed with each period of a time window.</summary>
public abstract partial class WeekHDRhythmConfig : NSConfigObject
{
    /// <summary>The id of the time window in open.json.</summary>
    [Read] public int open { get; private set; }
}

/// <summary>The last period of such a time window that the player has seen.</summary>
public abstract partial class WeekHDRhythm<TConfig> : UnitSimpleData<TConfig> where TConfig : WeekHDRhythmConfig
{
    [Saved("p")] public int period { get; private set; }

    public OpenData? openData { get; private set; }

    /// <returns>Whether a new period has begun since the last call.</returns>
    public virtual bool setNext()
    {
        if (openData?.model is not { Period: var now } || period >= now)
            return false;

        period = now;
        return true;
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Find(config.open);
    }
}

/// <summary>Which entry of a part is current.</summary>
public sealed partial class WeekHDCycleListData : WeekHDRhythm<WeekHDCycleListConfig>
{
    /// <summary>The id of the current entry; 0 before the first period.</summary>
    [Saved("cId")] public int currId { get; private set; }

    public override bool setNext()
    {
        if (!base.setNext())
            return false;

        currId = config.list.Count == 0 ? 0 : config.list[(Math.Max(period, 1) - 1) % config.list.Count];
        return true;
    }

    /// <summary>For developers: moves on to the next entry, whatever the time window says.</summary>
    public void testNextId()
    {
        var next = config.list.IndexOf(currId) is >= 0 and var at ? at + 1 : 1;
        currId = next < config.list.Count ? config.list[next] : config.list.FirstOrDefault();
    }

    /// <summary>The current entry; entry 1 if the file lacks it.</summary>
    public T? Pick<T>(Dictionary<int, T> entries) where T : class
    {
        if (!entries.ContainsKey(currId))
            currId = 1;
        return entries.GetValueOrDefault(currId);
    }
}

/// <summary>Which entry is current in each part of the event.</summary>
public sealed class WeekHDCycleData : UnitSimpleData<WeekHDCycleConfig>
{
    public WeekHDCycleListData stage { get; private set; } = null!;

    public WeekHDCycleListData store { get; private set; } = null!;

    public WeekHDCycleListData weekStore { get; private set; } = null!;

    public WeekHDCycleListData bp { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        (stage, store, weekStore, bp) = (new(), new(), new(), new());
    }

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["stage"], cacheData["store"]) = (stage.toCacheData(), store.toCacheData());
        (cacheData["weekStore"], cacheData["bp"]) = (weekStore.toCacheData(), bp.toCacheData());
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        stage.reloadData(saved.dictionaryValue("stage"), config.stage);
        store.reloadData(saved.dictionaryValue("store"), config.store);
        weekStore.reloadData(saved.dictionaryValue("weekStore"), config.weekStore);
        bp.reloadData(saved.dictionaryValue("bp"), config.bp);
    }
}
