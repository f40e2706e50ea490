namespace Game.Meta;

/// <summary>A daily or weekly task. It consists of steps: one at a time, and the next one only in a new period.</summary>
public sealed partial class TaskConfig : NSConfigObject
{
    [Read] public List<TaskSingleConfig> list { get; private set; } = [];

    /// <summary>The reward without the player's bonuses.</summary>
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>A step of a task: what the player must do, and how often.</summary>
public sealed partial class TaskSingleConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";

    /// <summary>The placeholder "[count]" shows the target.</summary>
    [Read] public string desc { get; private set; } = "";

    [Read] public double count { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    [Read("condition")] public int conditionId { get; private set; }

    /// <summary>The condition for moving on to the next step.</summary>
    public TaskConditionConfig? condition { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        type = TaskType.GetType(parameters.stringValue("type", null));
}

/// <summary>A value of the player's progress, and the target that it must reach.</summary>
public sealed partial class TaskConditionConfig : NSConfigObject
{
    /// <summary>"trainLevel" or "focus".</summary>
    [Read] public string type { get; private set; } = "";

    [Read] public double count { get; private set; }
}
