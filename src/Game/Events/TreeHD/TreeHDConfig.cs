namespace Game.Events;

public sealed class TreeHDConfigRoot : SimpleConfigRoot<TreeHDConfig>;

/// <summary>One tree event: the prizes, the places on the tree, and what hangs where.</summary>
public sealed partial class TreeHDConfig : PointEventConfig
{
    /// <summary>The number of days, from the start of a run, on which the daily tasks start over.</summary>
    [Read] public int hdDay { get; private set; }

    [Read("reward")] public Dictionary<int, TreeHDRewardConfig> rewards { get; private set; } = [];

    /// <summary>This and the lists below are ascending by id.</summary>
    public List<TreeHDRewardConfig> rewardList { get; private set; } = [];

    [Read("slot")] public Dictionary<int, TreeHDSlotConfig> slots { get; private set; } = [];

    public List<TreeHDSlotConfig> slotList { get; private set; } = [];

    [Read("stage")] public Dictionary<int, TreeHDStageConfig> stages { get; private set; } = [];

    public List<TreeHDStageConfig> stageList { get; private set; } = [];

    [Read] public TreeHDRefreshConfig refresh { get; private set; } = null!;

    [Read] public Dictionary<int, TreeHDFillConfig> fill { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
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
public sealed partial class TreeHDRewardConfig : NSConfigObject
{
    /// <summary>The pool to which it belongs: <see cref="TreeHDRewardType"/>.</summary>
    [Read] public string type { get; private set; } = "";

    /// <summary>The text on a tag over the prize; null for most.</summary>
    [Read] public string? name { get; private set; }

    /// <summary>How often the prize can be hung up in a run; below 1 there is no limit.</summary>
    [Read] public int limit { get; private set; }

    [Read] public int quality { get; private set; }

    /// <summary>Whether the prize's chests are opened when it is hung up, so that the player sees what is in them.</summary>
    [Read] public bool getChest { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>One place on the tree.</summary>
public sealed partial class TreeHDSlotConfig : NSConfigObject
{
    /// <summary>The pool or the schedule that fills it.</summary>
    [Read] public string type { get; private set; } = "";

    /// <summary>The price in points.</summary>
    [Read] public int cost { get; private set; }
}

/// <summary>The reward for picking a number of trees bare.</summary>
public sealed class TreeHDStageConfig : CountRewardConfig;

/// <summary>How the player can pay points for other prizes.</summary>
public sealed partial class TreeHDRefreshConfig : NSConfigObject
{
    /// <summary>The price rises with every filling of the run; the last one in the list stays.</summary>
    [Read] public List<int> cost { get; private set; } = [];

    /// <summary>How often the player can do so on each tree.</summary>
    [Read] public int limit { get; private set; }
}

/// <summary>
/// Fills the places of one type in tiers. A filling begins with the tier that <see cref="sequence"/> names and goes down to tier 1.
/// </summary>
public sealed partial class TreeHDFillConfig : NSConfigObject
{
    [Read] public string type { get; private set; } = "";

    public SimpleSequenceConfig sequence { get; } = new();

    [Read] public Dictionary<int, TreeHDFillRewardConfig> rewardSequence { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        sequence.initializeByParameters(parameters.dictionaryValue("sequence"));
}

/// <summary>A tier: prizes of like worth, and how many places it fills at a time.</summary>
public sealed partial class TreeHDFillRewardConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    [Read] public int count { get; private set; }
}
