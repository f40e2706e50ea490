namespace Game.Meta;

/// <summary>A daily or weekly task. It shows one step at a time, and moves on to the next only when a period ends.</summary>
public sealed class TaskConfig : NSConfigObject
{
    public List<TaskSingleConfig> list { get; private set; } = [];

    /// <summary>Before the player's bonuses.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        list = parameters.objectListValue<TaskSingleConfig>("list");
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}

/// <summary>One step of a task: what to do, and how often.</summary>
public sealed class TaskSingleConfig : NSConfigObject
{
    public string name { get; private set; } = "";

    /// <summary>"[count]" stands for the target.</summary>
    public string desc { get; private set; } = "";

    public double count { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    public int conditionId { get; private set; }

    /// <summary>What the player must reach before the next step replaces this one.</summary>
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

/// <summary>A measure of the player's growth, and the value that it must reach.</summary>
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
