namespace Game.Events;

/// <summary>An exchange store: its goods, the groups that put some of them on offer, and when they do.</summary>
public sealed partial class WeekHDStoreConfig : NSConfigObject
{
    [Read("reward")] public Dictionary<int, WeekHDStoreRewardConfig> rewards { get; private set; } = [];

    [Read("item")] public Dictionary<int, WeekHDStoreItemConfig> items { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDStoreRefreshConfig> refresh { get; private set; } = [];
}

public sealed partial class WeekHDStoreRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The price of one unit.</summary>
    [Read] public int cost { get; private set; }

    /// <summary>The key of the resource that it costs: "weekHDPoint" or "gem".</summary>
    [Read] public string resourceType { get; private set; } = "weekHDPoint";

    /// <summary>The numbers of units that may be offered; one of them is drawn.</summary>
    public List<int> count { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        count = parameters?.GetValueOrDefault("count") is List<object?> { Count: > 0 }
            ? parameters.intListValue("count")
            : [parameters.intValue("count", 1)];
}

/// <summary>A group of goods that are put on offer together.</summary>
public sealed partial class WeekHDStoreItemConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    /// <summary>The id of the schedule by which the group makes new offers.</summary>
    [Read] public int refresh { get; private set; }

    /// <summary>How many goods are drawn each time.</summary>
    [Read] public int count { get; private set; }

    /// <summary>One of <see cref="WeekHDStoreItemType"/>.</summary>
    [Read] public string? type { get; private set; }

    /// <summary>Whether a new run of the store forgets which goods have been drawn.</summary>
    [Read] public bool resetList { get; private set; }

    /// <summary>The ids of the first offers, one list for each time, before any are drawn.</summary>
    [Read] public List<List<int>> sequence { get; private set; } = [];
}

public static class WeekHDStoreItemType
{
    /// <summary>The same goods may be drawn again.</summary>
    public const string random = "random";

    /// <summary>No goods are drawn again before all others have been.</summary>
    public const string randomRemove = "randomRemove";
}

public sealed class WeekHDStoreRefreshConfig : WeekHDRhythmConfig;
