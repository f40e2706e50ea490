namespace Game.Meta;

/// <summary>The chests of a set of tasks.</summary>
// TODO: tasks
public sealed class TaskBasicConfig : NSConfigObject
{
    public Dictionary<int, TaskStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        stage = parameters.objectDictValueByDict<TaskStageConfig>("stage");
}
