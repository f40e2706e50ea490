namespace Game.Events;

/// <summary>The store's packs that the event shows, and its gifts for buying them.</summary>
public sealed class WeekHDRewardConfig : NSConfigObject
{
    public Dictionary<int, WeekHDRewardItemConfig> items { get; private set; } = [];

    public Dictionary<int, WeekHDRewardStageConfig> stages { get; private set; } = [];

    public Dictionary<int, WeekHDRewardRefreshConfig> refresh { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        items = parameters.objectDictValueByDict<WeekHDRewardItemConfig>("item");
        stages = parameters.objectDictValueByDict<WeekHDRewardStageConfig>("stage");
        refresh = parameters.objectDictValueByDict<WeekHDRewardRefreshConfig>("refresh");
    }
}

/// <summary>A place for one pack.</summary>
public sealed class WeekHDRewardItemConfig : NSConfigObject
{
    /// <summary>The ids of the store items that may stand there.</summary>
    public List<int> store { get; private set; } = [];

    /// <summary>The id of the schedule by which the place gets another pack.</summary>
    public int refresh { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (store, refresh) = (parameters.intListValue("store"), parameters.intValue("refresh"));
    }
}

/// <summary>The gift for buying a number of packs.</summary>
public sealed class WeekHDRewardStageConfig : CountRewardConfig;

public sealed class WeekHDRewardRefreshConfig : WeekHDRhythmConfig;
