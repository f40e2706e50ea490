namespace Game.Meta;

/// <summary>The configuration of a set of tasks.</summary>
public sealed class TaskConfigRoot : SimpleConfigRoot<TaskConfig>
{
    public TaskBasicConfig basic { get; private set; } = new();

    public Dictionary<int, TaskConditionConfig> condition { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        basic = parameters.objectValue<TaskBasicConfig>("basic");
        condition = parameters.objectDictValueByDict<TaskConditionConfig>("condition");
        foreach (var step in configList.SelectMany(static task => task.list))
            step.condition = condition.GetValueOrDefault(step.conditionId);
    }
}
