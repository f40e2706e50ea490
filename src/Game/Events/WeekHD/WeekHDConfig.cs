namespace Game.Events;

public sealed class WeekHDConfigRoot : SimpleConfigRoot<WeekHDConfig>;

/// <summary>
/// One weekly boss event. It is a configuration root itself: its entries are the exchange stores, of which one is current at a
/// time. So it is with bosses, week stores and passes; each changes with the periods of its own time window.
/// </summary>
public sealed partial class WeekHDConfig : SimpleConfigRoot<WeekHDStoreConfig>
{
    [Read] public bool display { get; private set; } = true;

    [Read] public HDAppearanceConfig appearance { get; private set; } = null!;

    /// <summary>Source text that is translated when shown, as are the rules.</summary>
    [Read] public string name { get; private set; } = "";

    [Read("rules")] public string? Rules { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    [Read] public int open { get; private set; }

    [Read] public WeekHDCycleConfig cycle { get; private set; } = null!;

    [Read] public int resourceType { get; private set; }

    [Read] public int order { get; private set; }

    /// <summary>The event's tabs: "trial", "store", "reward" and <see cref="WeekHDData.PassModule"/>.</summary>
    [Read] public List<string> activeModule { get; private set; } = [];

    [Read] public int maxDay { get; private set; } = -1;

    /// <summary>The difficulties in the order of the file.</summary>
    [Read] public List<WeekHDDifficultyConfig> difficulty { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDStageConfig> stage { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDStoreConfig> weekStore { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDBPConfig> bp { get; private set; } = [];

    [Read] public Dictionary<int, WeekHDRewardConfig> reward { get; private set; } = [];

    protected override string key => "store";
}

/// <summary>In which order the entries of each part become current.</summary>
public sealed partial class WeekHDCycleConfig : NSConfigObject
{
    [Read] public WeekHDCycleListConfig stage { get; private set; } = null!;

    [Read] public WeekHDCycleListConfig store { get; private set; } = null!;

    [Read] public WeekHDCycleListConfig weekStore { get; private set; } = null!;

    [Read] public WeekHDCycleListConfig bp { get; private set; } = null!;
}

/// <summary>The ids of a part's entries, in the order in which they become current.</summary>
public sealed partial class WeekHDCycleListConfig : WeekHDRhythmConfig
{
    [Read] public List<int> list { get; private set; } = [];
}

/// <summary>The bosses' difficulty from a stage of the main road on, in addition to the road's own.</summary>
public sealed partial class WeekHDDifficultyConfig : NSConfigObject
{
    /// <summary>The player's first stage on the main road for which this applies.</summary>
    [Read] public int startWave { get; private set; }

    /// <summary>The difficulties by the boss's place among those of his day.</summary>
    [Read] public List<ChapterDifficultyConfig> list { get; private set; } = [];

    public ChapterDifficultyConfig? getDifficultyConfig(int wave) => list.TakeWhile(entry => entry.startWave <= wave).LastOrDefault();
}
