namespace Game.Events;

public sealed partial class WYHDConfig : ScheduledEventConfig
{
    [Read] public WYHDDrawConfig draw { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        openBySevenDayId = parameters.intValue("openByWeek");
        task.tasks = parameters.objectDictValueByDict<EventTaskConfig>("mission");
        exchange = parameters.objectValue<WYHDExchangeConfig>("exchange");
        pack.cells = parameters.objectDictValueByDict<WYHDPackCellConfig>("pack").As<WYHDPackCellConfig, EventPackConfig>();
    }
}

/// <summary>The prizes that may lie on the shelves, and the rewards for emptying them.</summary>
public sealed partial class WYHDDrawConfig : NSConfigObject
{
    [Read("slot")] public Dictionary<int, WYHDSlotConfig> slots { get; private set; } = [];

    [Read("reward")] public Dictionary<int, WYHDRewardConfig> rewards { get; private set; } = [];

    [Read("stack")] public Dictionary<int, WYHDStackConfig> stacks { get; private set; } = [];

    /// <summary>The bags by the tier that they serve.</summary>
    [Read("ruleLevel")] public Dictionary<int, WYHDRuleLevelConfig> ruleLevels { get; private set; } = [];
}

/// <summary>The tiers of slots and prizes.</summary>
public static class WYHDSlotLevel
{
    public const int level1 = 1, level2 = 2, level3 = 3;
}

public sealed partial class WYHDSlotConfig : NSConfigObject
{
    /// <summary>One of <see cref="WYHDSlotLevel"/>.</summary>
    [Read] public int level { get; private set; }
}

/// <summary>A prize.</summary>
public sealed partial class WYHDRewardConfig : NSConfigObject
{
    public const int Endless = -1;

    /// <summary>How often the prize can be put on a shelf in one run, or <see cref="Endless"/>.</summary>
    [Read] public int maxCount { get; private set; }

    /// <summary>One of <see cref="WYHDSlotLevel"/>.</summary>
    [Read] public int level { get; private set; }

    /// <summary>The type under which the bag of its tier holds the prize; several prizes may share one.</summary>
    [Read] public string type { get; private set; } = "";

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>The reward for emptying the shelves a number of times.</summary>
public sealed partial class WYHDStackConfig : NSConfigObject
{
    [Read] public int stackCount { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>
/// The content of a full bag: the types of prize that a tier deals, in any order, before the bag is filled again.
/// </summary>
public sealed partial class WYHDRuleLevelConfig : NSConfigObject
{
    [Read] public List<string> list { get; private set; } = [];
}
