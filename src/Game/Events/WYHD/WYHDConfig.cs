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

/// <summary>What may lie on the shelves, and what emptying them brings.</summary>
public sealed class WYHDDrawConfig : NSConfigObject
{
    public Dictionary<int, WYHDSlotConfig> slots { get; private set; } = [];

    public Dictionary<int, WYHDRewardConfig> rewards { get; private set; } = [];

    public Dictionary<int, WYHDStackConfig> stacks { get; private set; } = [];

    /// <summary>By the tier that they serve.</summary>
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

    /// <summary>How often it is put on a shelf in one run, or <see cref="Endless"/>.</summary>
    public int maxCount { get; private set; }

    /// <summary>One of <see cref="WYHDSlotLevel"/>.</summary>
    public int level { get; private set; }

    /// <summary>What the bag of its tier calls it; several prizes may share a type.</summary>
    public string type { get; private set; } = "";

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        (maxCount, level) = (parameters.intValue("maxCount"), parameters.intValue("level"));
        type = parameters.stringValue("type", "")!;
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}

/// <summary>A reward for emptying the shelves so many times.</summary>
public sealed class WYHDStackConfig : NSConfigObject
{
    public int stackCount { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (stackCount, reward) = (parameters.intValue("stackCount"), parameters.objectValue<SimpleRewardListConfig>("reward"));
}

/// <summary>A full bag: the types of prize that a tier deals, in any order, before it begins again.</summary>
public sealed class WYHDRuleLevelConfig : NSConfigObject
{
    public List<string> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => list = parameters.stringListValue("list");
}
