namespace Game.Events;

public sealed class WYHDConfig : ScheduledEventConfig
{
    public WYHDDrawConfig draw { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        openBySevenDayId = parameters.intValue("openByWeek");
        task.tasks = parameters.objectDictValueByDict<EventTaskConfig>("mission");
        exchange = parameters.objectValue<WYHDExchangeConfig>("exchange");
        pack.cells = parameters.objectDictValueByDict<WYHDPackCellConfig>("pack").As<WYHDPackCellConfig, EventPackConfig>();
        draw = parameters.objectValue<WYHDDrawConfig>("draw");
    }
}

/// <summary>The prizes that may lie on the shelves, and the rewards for emptying them.</summary>
public sealed class WYHDDrawConfig : NSConfigObject
{
    public Dictionary<int, WYHDSlotConfig> slots { get; private set; } = [];

    public Dictionary<int, WYHDRewardConfig> rewards { get; private set; } = [];

    public Dictionary<int, WYHDStackConfig> stacks { get; private set; } = [];

    /// <summary>The bags by the tier that they serve.</summary>
    public Dictionary<int, WYHDRuleLevelConfig> ruleLevels { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        slots = parameters.objectDictValueByDict<WYHDSlotConfig>("slot");
        rewards = parameters.objectDictValueByDict<WYHDRewardConfig>("reward");
        stacks = parameters.objectDictValueByDict<WYHDStackConfig>("stack");
        ruleLevels = parameters.objectDictValueByDict<WYHDRuleLevelConfig>("ruleLevel");
    }
}

/// <summary>The tiers of slots and prizes.</summary>
public static class WYHDSlotLevel
{
    public const int level1 = 1, level2 = 2, level3 = 3;
}

public sealed class WYHDSlotConfig : NSConfigObject
{
    /// <summary>One of <see cref="WYHDSlotLevel"/>.</summary>
    public int level { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => level = parameters.intValue("level");
}

/// <summary>A prize.</summary>
public sealed class WYHDRewardConfig : NSConfigObject
{
    public const int Endless = -1;

    /// <summary>How often the prize can be put on a shelf in one run, or <see cref="Endless"/>.</summary>
    public int maxCount { get; private set; }

    /// <summary>One of <see cref="WYHDSlotLevel"/>.</summary>
    public int level { get; private set; }

    /// <summary>The type under which the bag of its tier holds the prize; several prizes may share one.</summary>
    public string type { get; private set; } = "";

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        (maxCount, level) = (parameters.intValue("maxCount"), parameters.intValue("level"));
        type = parameters.stringValue("type", "")!;
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}

/// <summary>The reward for emptying the shelves a number of times.</summary>
public sealed class WYHDStackConfig : NSConfigObject
{
    public int stackCount { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (stackCount, reward) = (parameters.intValue("stackCount"), parameters.objectValue<SimpleRewardListConfig>("reward"));
}

/// <summary>
/// The content of a full bag: the types of prize that a tier deals, in any order, before the bag is filled again.
/// </summary>
public sealed class WYHDRuleLevelConfig : NSConfigObject
{
    public List<string> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => list = parameters.stringListValue("list");
}
