namespace Game.Social;

/// <summary>The common part of both kinds of clan tasks.</summary>
public abstract class ClanTaskConfig : NSConfigObject
{
    public string? name { get; private set; }

    public string? desc { get; private set; }

    public ClanTaskRewardConfig reward { get; private set; } = new();

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        reward = parameters.objectValueByDict<ClanTaskRewardConfig>("reward");
        type = TaskType.GetType(parameters.stringValue("type", null));
    }
}

/// <summary>A timed task that each member does for himself.</summary>
public sealed class ClanPerTaskConfig : ClanTaskConfig
{
    /// <summary>Seconds of rest after the last allowed claim; below 1 there is no rest.</summary>
    public int refreshTime { get; private set; }

    /// <summary>Seconds from its start to its reward.</summary>
    public int cooldown { get; private set; }

    /// <summary>Claims between two rests.</summary>
    public int claimCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        refreshTime = parameters.intValue("refreshTime");
        cooldown = parameters.intValue("cooldown");
        claimCount = parameters.intValue("claimCount");
    }
}

/// <summary>A goal to which all members of the clan contribute for a week.</summary>
public sealed class ClanMemTaskConfig : ClanTaskConfig
{
    /// <summary>The goal.</summary>
    public int maxLimit { get; private set; }

    /// <summary>The largest contribution of one member.</summary>
    public int eachLimit { get; private set; }

    /// <summary>The chests that count, for a task of opening chests.</summary>
    public List<int> chestId { get; private set; } = [];

    /// <summary>The key under which contributions are uploaded.</summary>
    public string CountKey => $"memTask{id}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        maxLimit = parameters.intValue("maxLimit");
        eachLimit = parameters.intValue("eachLimit");
        chestId = parameters.intListValue("chestId");
    }
}
