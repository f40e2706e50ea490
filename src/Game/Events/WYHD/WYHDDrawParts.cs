namespace Game.Events;

public enum WYHDSlotStatus
{
    unClaim = 0, claimed = 1,
}

/// <summary>A place on a shelf.</summary>
public sealed partial class WYHDSlotData : UnitSimpleData<WYHDSlotConfig>
{
    /// <summary>The prize on it; 0 until the board is dealt.</summary>
    [Saved] public int rewardId { get; internal set; }

    [Saved] public WYHDSlotStatus status { get; internal set; }
}

public sealed partial class WYHDRewardData : UnitSimpleData<WYHDRewardConfig>
{
    /// <summary>How often the prize was put on a shelf in this run, whether it was drawn or not.</summary>
    [Saved] public int count { get; private set; }

    public bool IsLeft => config.maxCount == WYHDRewardConfig.Endless || count < config.maxCount;

    public void addCount() => count++;
}

/// <summary>The bag from which a tier takes its types of prize.</summary>
public sealed class WYHDRuleLevelData : UnitSimpleData<WYHDRuleLevelConfig>
{
    /// <summary>The types that are left in the bag.</summary>
    private List<string> ruleLevelType = null!;

    /// <summary>Takes a type of prize out of the bag, which is filled when it is empty.</summary>
    public string selectLevel()
    {
        if (ruleLevelType.Count == 0)
            ruleLevelType.AddRange(config.list);
        return ruleLevelType.getRandomOneByRemove()!;
    }

    public override void initialize()
    {
        base.initialize();
        ruleLevelType = [];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["ruleLevelType"] = ruleLevelType.ConvertAll(static object? (type) => type);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        ruleLevelType = parameters.stringListValue("ruleLevelType");
    }
}

/// <summary>The reward for emptying the shelves a number of times.</summary>
public sealed partial class WYHDStackData : UnitSimpleData<WYHDStackConfig>, IDrawMilestone
{
    public event Action? stateChangeEvent;

    /// <summary>How often the player has emptied the shelves. Counting goes on after the reward is claimed.</summary>
    [Saved("count")] public int stackCount { get; private set; }

    [Saved("status")]
    public MilestoneState state
    {
        get;
        private set
        {
            field = value;
            stateChangeEvent?.Invoke();
        }
    }

    public int requireCount => config.stackCount;

    public SimpleRewardListConfig reward => config.reward;

    public void addCount()
    {
        stackCount++;
        if (state == MilestoneState.Unclaimable && stackCount >= requireCount)
            state = MilestoneState.Claimable;
    }

    public bool claim()
    {
        if (state != MilestoneState.Claimable)
            return false;

        state = MilestoneState.Claimed;
        return true;
    }
}
