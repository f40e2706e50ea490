namespace Game.Meta;

/// <summary>When a set of tasks starts over, and its chests.</summary>
public sealed class TaskBasicConfig : NSConfigObject
{
    /// <summary>The open window whose periods the set follows.</summary>
    public int open { get; private set; }

    /// <summary>One of <see cref="TaskMode"/>; only a label, the rhythm comes from <see cref="open"/>.</summary>
    public int timeType { get; private set; }

    public Dictionary<int, TaskStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        open = parameters.intValue("open");
        timeType = parameters.stringValue("timeType", "") == "week" ? TaskMode.Week : TaskMode.Daily;
        stage = parameters.objectDictValueByDict<TaskStageConfig>("stage");
    }
}
