namespace Game.Events;

/// <summary>An exchange store: its goods, the groups that put some of them on offer, and when they do.</summary>
public sealed class WeekHDStoreConfig : NSConfigObject
{
    public Dictionary<int, WeekHDStoreRewardConfig> rewards { get; private set; } = [];

    public Dictionary<int, WeekHDStoreItemConfig> items { get; private set; } = [];

    public Dictionary<int, WeekHDStoreRefreshConfig> refresh { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewards = parameters.objectDictValueByDict<WeekHDStoreRewardConfig>("reward");
        items = parameters.objectDictValueByDict<WeekHDStoreItemConfig>("item");
        refresh = parameters.objectDictValueByDict<WeekHDStoreRefreshConfig>("refresh");
    }
}

public sealed class WeekHDStoreRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The price of one unit.</summary>
    public int cost { get; private set; }

    /// <summary>The key of the resource that it costs: "weekHDPoint" or "gem".</summary>
    public string resourceType { get; private set; } = "";

    /// <summary>The numbers of units that may be offered; one of them is drawn.</summary>
    public List<int> count { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
        cost = parameters.intValue("cost");
        resourceType = parameters.stringValue("resourceType", "weekHDPoint");
        count = parameters?.GetValueOrDefault("count") is List<object?> { Count: > 0 }
            ? parameters.intListValue("count")
            : [parameters.intValue("count", 1)];
    }
}

/// <summary>A group of goods that are put on offer together.</summary>
public sealed class WeekHDStoreItemConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    /// <summary>The id of the schedule by which the group makes new offers.</summary>
    public int refresh { get; private set; }

    /// <summary>How many goods are drawn each time.</summary>
    public int count { get; private set; }

    /// <summary>One of <see cref="WeekHDStoreItemType"/>.</summary>
    public string? type { get; private set; }

    /// <summary>Whether a new run of the store forgets which goods have been drawn.</summary>
    public bool resetList { get; private set; }

    /// <summary>The ids of the first offers, one list for each time, before any are drawn.</summary>
    public List<List<int>> sequence { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list");
        (refresh, count) = (parameters.intValue("refresh"), parameters.intValue("count"));
        (type, resetList) = (parameters.stringValue("type", null), parameters.boolValue("resetList"));
        sequence = parameters.intListListValue("sequence");
    }
}

public static class WeekHDStoreItemType
{
    /// <summary>The same goods may be drawn again.</summary>
    public const string random = "random";

    /// <summary>No goods are drawn again before all others have been.</summary>
    public const string randomRemove = "randomRemove";
}

public sealed class WeekHDStoreRefreshConfig : WeekHDRhythmConfig;
