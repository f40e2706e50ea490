namespace Game.Events;

public sealed class TreeHDConfigRoot : SimpleConfigRoot<TreeHDConfig>;

/// <summary>One tree event: the prizes, the places on the tree, and what hangs where.</summary>
public sealed class TreeHDConfig : PointEventConfig
{
    /// <summary>The number of days, from the start of a run, on which the daily tasks start over.</summary>
    public int hdDay { get; private set; }

    public Dictionary<int, TreeHDRewardConfig> rewards { get; private set; } = [];

    /// <summary>This and the lists below are ascending by id.</summary>
    public List<TreeHDRewardConfig> rewardList { get; private set; } = [];

    public Dictionary<int, TreeHDSlotConfig> slots { get; private set; } = [];

    public List<TreeHDSlotConfig> slotList { get; private set; } = [];

    public Dictionary<int, TreeHDStageConfig> stages { get; private set; } = [];

    public List<TreeHDStageConfig> stageList { get; private set; } = [];

    public TreeHDRefreshConfig refresh { get; private set; } = null!;

    public Dictionary<int, TreeHDFillConfig> fill { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        hdDay = parameters.intValue("hdDay");
        rewards = parameters.objectDictValueByDict<TreeHDRewardConfig>("reward");
        slots = parameters.objectDictValueByDict<TreeHDSlotConfig>("slot");
        stages = parameters.objectDictValueByDict<TreeHDStageConfig>("stage");
        refresh = parameters.objectValue<TreeHDRefreshConfig>("refresh");
        fill = parameters.objectDictValueByDict<TreeHDFillConfig>("fill");
        rewardList = rewards.ById();
        slotList = slots.ById();
        stageList = stages.ById();
    }
}

/// <summary>The pools of prizes.</summary>
public static class TreeHDRewardType
{
    public const string big = "big", middle = "middle", small = "small";
}

/// <summary>One prize.</summary>
public sealed class TreeHDRewardConfig : NSConfigObject
{
    /// <summary>The pool to which it belongs: <see cref="TreeHDRewardType"/>.</summary>
    public string type { get; private set; } = "";

    /// <summary>The text on a tag over the prize; null for most.</summary>
    public string? name { get; private set; }

    /// <summary>How often the prize can be hung up in a run; below 1 there is no limit.</summary>
    public int limit { get; private set; }

    public int quality { get; private set; }

    /// <summary>Whether the prize's chests are opened when it is hung up, so that the player sees what is in them.</summary>
    public bool getChest { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (type, name) = (parameters.stringValue("type", ""), parameters.stringValue("name", null));
        (limit, quality) = (parameters.intValue("limit"), parameters.intValue("quality"));
        getChest = parameters.boolValue("getChest");
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}

/// <summary>One place on the tree.</summary>
public sealed class TreeHDSlotConfig : NSConfigObject
{
    /// <summary>The pool or the schedule that fills it.</summary>
    public string type { get; private set; } = "";

    /// <summary>The price in points.</summary>
    public int cost { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (type, cost) = (parameters.stringValue("type", ""), parameters.intValue("cost"));
    }
}

/// <summary>The reward for picking a number of trees bare.</summary>
public sealed class TreeHDStageConfig : CountRewardConfig;

/// <summary>How the player can pay points for other prizes.</summary>
public sealed class TreeHDRefreshConfig : NSConfigObject
{
    /// <summary>The price rises with every filling of the run; the last one in the list stays.</summary>
    public List<int> cost { get; private set; } = [];

    /// <summary>How often the player can do so on each tree.</summary>
    public int limit { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (cost, limit) = (parameters.intListValue("cost") ?? [], parameters.intValue("limit"));
    }
}

/// <summary>
/// Fills the places of one type in tiers. A filling begins with the tier that <see cref="sequence"/> names and goes down to tier 1.
/// </summary>
public sealed class TreeHDFillConfig : NSConfigObject
{
    public string type { get; private set; } = "";

    public SimpleSequenceConfig sequence { get; } = new();

    public Dictionary<int, TreeHDFillRewardConfig> rewardSequence { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", "");
        sequence.initializeByParameters(parameters.dictionaryValue("sequence"));
        rewardSequence = parameters.objectDictValueByDict<TreeHDFillRewardConfig>("rewardSequence");
    }
}

/// <summary>A tier: prizes of like worth, and how many places it fills at a time.</summary>
public sealed class TreeHDFillRewardConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (list, count) = (parameters.intListValue("list") ?? [], parameters.intValue("count"));
    }
}
