namespace Game.Social;

/// <summary>The common part of both kinds of clan tasks.</summary>
public abstract partial class ClanTaskConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public ClanTaskRewardConfig reward { get; private set; } = new();

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        type = TaskType.GetType(parameters.stringValue("type", null));
}

/// <summary>A timed task that each member does for himself.</summary>
public sealed partial class ClanPerTaskConfig : ClanTaskConfig
{
    /// <summary>Seconds of rest after the last allowed claim; below 1 there is no rest.</summary>
    [Read] public int refreshTime { get; private set; }

    /// <summary>Seconds from its start to its reward.</summary>
    [Read] public int cooldown { get; private set; }

    /// <summary>Claims between two rests.</summary>
    [Read] public int claimCount { get; private set; }
}

/// <summary>A goal to which all members of the clan contribute for a week.</summary>
public sealed partial class ClanMemTaskConfig : ClanTaskConfig
{
    /// <summary>The goal.</summary>
    [Read] public int maxLimit { get; private set; }

    /// <summary>The largest contribution of one member.</summary>
    [Read] public int eachLimit { get; private set; }

    /// <summary>The chests that count, for a task of opening chests.</summary>
    [Read] public List<int> chestId { get; private set; } = [];

    /// <summary>The key under which contributions are uploaded.</summary>
    public string CountKey => $"memTask{id}";
}
