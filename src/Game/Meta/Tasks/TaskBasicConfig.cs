namespace Game.Meta;

/// <summary>The periods and the chests of a set of tasks.</summary>
public sealed partial class TaskBasicConfig : NSConfigObject
{
    /// <summary>The id of the <see cref="OpenData"/> whose periods the set follows.</summary>
    [Read] public int open { get; private set; }

    /// <summary>Only a label: the periods come from <see cref="open"/>.</summary>
    public TaskMode timeType { get; private set; }

    [Read] public Dictionary<int, TaskStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        timeType = parameters.stringValue("timeType", "") == "week" ? TaskMode.Week : TaskMode.Daily;
}
