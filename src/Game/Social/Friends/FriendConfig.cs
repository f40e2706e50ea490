namespace Game.Social;

/// <summary>The tasks of the friends window.</summary>
public sealed class FriendConfig : NSConfigObject
{
    public Dictionary<int, FriendTaskConfig> tasks { get; private set; } = [];
    public List<FriendTaskConfig> taskList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        tasks = parameters.objectDictValueByDict<FriendTaskConfig>("task");
        taskList = tasks.ById();
    }
}

public sealed class FriendTaskConfig : NSConfigObject
{
    public string? name { get; private set; }
    public string? desc { get; private set; }
    public double count { get; private set; }

    /// <summary>The threshold, for those counting rules that have one.</summary>
    public double index { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (name, desc) = (parameters.stringValue("name", null), parameters.stringValue("desc", null));
        (count, index) = (parameters.doubleValue("count"), parameters.doubleValue("index"));
        type = TaskType.Types.GetValueOrDefault(parameters.stringValue("type", null) ?? "");
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", Cal.Add);
        reward = new SimpleRewardListConfig(parameters.objectValue("reward", null));
    }
}
