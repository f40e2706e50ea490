namespace Game.Events;

public sealed class WeekHDConfigRoot : SimpleConfigRoot<WeekHDConfig>;

/// <summary>
/// One weekly boss event. It is a configuration root itself: its entries are the exchange stores, of which one is current at a
/// time. So it is with bosses, week stores and passes; each changes with the periods of its own time window.
/// </summary>
public sealed class WeekHDConfig : SimpleConfigRoot<WeekHDStoreConfig>
{
    public bool display { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = null!;

    /// <summary>Source text that is translated when shown, as are the rules.</summary>
    public string name { get; private set; } = "";

    public string? Rules { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    public int open { get; private set; }

    public WeekHDCycleConfig cycle { get; private set; } = null!;

    public int resourceType { get; private set; }

    public int order { get; private set; }

    /// <summary>The event's tabs: "trial", "store", "reward" and <see cref="WeekHDData.PassModule"/>.</summary>
    public List<string> activeModule { get; private set; } = [];

    public int maxDay { get; private set; }

    /// <summary>The difficulties in the order of the file.</summary>
    public List<WeekHDDifficultyConfig> difficulty { get; private set; } = [];

    public Dictionary<int, WeekHDStageConfig> stage { get; private set; } = [];

    public Dictionary<int, WeekHDStoreConfig> weekStore { get; private set; } = [];

    public Dictionary<int, WeekHDBPConfig> bp { get; private set; } = [];

    public Dictionary<int, WeekHDRewardConfig> reward { get; private set; } = [];

    protected override string key => "store";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        display = parameters.boolValue("display", true);
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        (name, Rules) = (parameters.stringValue("name", ""), parameters.stringValue("rules", null));
        open = parameters.intValue("open");
        cycle = parameters.objectValue<WeekHDCycleConfig>("cycle");
        (resourceType, order) = (parameters.intValue("resourceType"), parameters.intValue("order"));
        activeModule = parameters.stringListValue("activeModule");
        maxDay = parameters.intValue("maxDay", -1);
        difficulty = parameters.objectListValue<WeekHDDifficultyConfig>("difficulty");
        stage = parameters.objectDictValueByDict<WeekHDStageConfig>("stage");
        weekStore = parameters.objectDictValueByDict<WeekHDStoreConfig>("weekStore");
        bp = parameters.objectDictValueByDict<WeekHDBPConfig>("bp");
        reward = parameters.objectDictValueByDict<WeekHDRewardConfig>("reward");
    }
}

/// <summary>In which order the entries of each part become current.</summary>
public sealed class WeekHDCycleConfig : NSConfigObject
{
    public WeekHDCycleListConfig stage { get; private set; } = null!;

    public WeekHDCycleListConfig store { get; private set; } = null!;

    public WeekHDCycleListConfig weekStore { get; private set; } = null!;

    public WeekHDCycleListConfig bp { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stage = parameters.objectValue<WeekHDCycleListConfig>("stage");
        store = parameters.objectValue<WeekHDCycleListConfig>("store");
        weekStore = parameters.objectValue<WeekHDCycleListConfig>("weekStore");
        bp = parameters.objectValue<WeekHDCycleListConfig>("bp");
    }
}

/// <summary>The ids of a part's entries, in the order in which they become current.</summary>
public sealed class WeekHDCycleListConfig : WeekHDRhythmConfig
{
    public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list");
    }
}

/// <summary>The bosses' difficulty from a stage of the main road on, in addition to the road's own.</summary>
public sealed class WeekHDDifficultyConfig : NSConfigObject
{
    /// <summary>The player's first stage on the main road for which this applies.</summary>
    public int startWave { get; private set; }

    /// <summary>The difficulties by the boss's place among those of his day.</summary>
    public List<ChapterDifficultyConfig> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        startWave = parameters.intValue("startWave");
        list = parameters.objectListValue<ChapterDifficultyConfig>("list");
    }

    public ChapterDifficultyConfig? getDifficultyConfig(int wave) => list.TakeWhile(entry => entry.startWave <= wave).LastOrDefault();
}
