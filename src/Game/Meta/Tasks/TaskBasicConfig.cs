namespace Game.Meta;

/// <summary>The periods and the chests of a set of tasks.</summary>
public sealed class TaskBasicConfig : NSConfigObject
{
    /// <summary>The id of the <see cref="OpenData"/> whose periods the set follows.</summary>
    public int open { get; private set; }

    /// <summary>One of <see cref="TaskMode"/>. Only a label: the periods come from <see cref="open"/>.</summary>
    public int timeType { get; private set; }

    public Dictionary<int, TaskStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        open = parameters.intValue("open");
        timeType = parameters.stringValue("timeType", "") == "week" ? TaskMode.Week : TaskMode.Daily;
        stage = parameters.objectDictValueByDict<TaskStageConfig>("stage");
    }
}
