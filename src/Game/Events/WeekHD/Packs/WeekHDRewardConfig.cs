namespace Game.Events;

/// <summary>The store's packs that the event shows, and its gifts for buying them.</summary>
public sealed partial class WeekHDRewardConfig : NSConfigObject
{
    [Read("item")] public Dictionary<int, WeekHDRewardItemConfig> items { get; private set; } = [];

    [Read("stage")] public Dictionary<int, WeekHDRewardStageConfig> stages { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDRewardRefreshConfig> refresh { get; private set; } = [];
}

/// <summary>A place for one pack.</summary>
public sealed partial class WeekHDRewardItemConfig : NSConfigObject
{
    /// <summary>The ids of the store items that may stand there.</summary>
    [Read] public List<int> store { get; private set; } = [];

    /// <summary>The id of the schedule by which the place gets another pack.</summary>
    [Read] public int refresh { get; private set; }
}

/// <summary>The gift for buying a number of packs.</summary>
public sealed class WeekHDRewardStageConfig : CountRewardConfig;

public sealed class WeekHDRewardRefreshConfig : WeekHDRhythmConfig;
