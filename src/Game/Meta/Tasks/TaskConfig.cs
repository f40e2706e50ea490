namespace Game.Meta;

/// <summary>A daily or weekly task. It consists of steps: one at a time, and the next one only in a new period.</summary>
public sealed class TaskConfig : NSConfigObject
{
    public List<TaskSingleConfig> list { get; private set; } = [];

    /// <summary>The reward without the player's bonuses.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        list = parameters.objectListValue<TaskSingleConfig>("list");
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}

/// <summary>A step of a task: what the player must do, and how often.</summary>
public sealed class TaskSingleConfig : NSConfigObject
{
    public string name { get; private set; } = "";

    /// <summary>The placeholder "[count]" shows the target.</summary>
    public string desc { get; private set; } = "";

    public double count { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    public int conditionId { get; private set; }

    /// <summary>The condition for moving on to the next step.</summary>
    public TaskConditionConfig? condition { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", "")!;
        desc = parameters.stringValue("desc", "")!;
        count = parameters.doubleValue("count");
        type = TaskType.GetType(parameters.stringValue("type", null));
        conditionId = parameters.intValue("condition");
    }
}

/// <summary>A value of the player's progress, and the target that it must reach.</summary>
public sealed class TaskConditionConfig : NSConfigObject
{
    /// <summary>"trainLevel" or "focus".</summary>
    public string type { get; private set; } = "";

    public double count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", "")!;
        count = parameters.doubleValue("count");
    }
}
