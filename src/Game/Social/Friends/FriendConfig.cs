namespace Game.Social;

/// <summary>The tasks of the friends window.</summary>
public sealed partial class FriendConfig : NSConfigObject
{
    [Read("task")] public Dictionary<int, FriendTaskConfig> tasks { get; private set; } = [];
    public List<FriendTaskConfig> taskList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => taskList = tasks.ById();
}

public sealed partial class FriendTaskConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }
    [Read] public string? desc { get; private set; }
    [Read] public double count { get; private set; }

    /// <summary>The threshold, for those counting rules that have one.</summary>
    [Read] public double index { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = TaskType.Types.GetValueOrDefault(parameters.stringValue("type", null) ?? "");
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", Cal.Add);
        reward = new SimpleRewardListConfig(parameters.objectValue("reward", null));
    }
}
