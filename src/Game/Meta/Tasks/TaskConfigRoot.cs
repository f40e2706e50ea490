/*
 * Links each step of the tasks to its condition by looking up conditionId in the condition table;
 * an id without an entry leaves null, and TaskData then stays on that step.
 */
namespace Game.Meta;

/// <summary>The configuration of a set of tasks.</summary>
public sealed partial class TaskConfigRoot : SimpleConfigRoot<TaskConfig>
{
    [Read] public TaskBasicConfig basic { get; private set; } = new();

    [Read] public Dictionary<int, TaskConditionConfig> condition { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var step in configList.SelectMany(static task => task.list))
            step.condition = condition.GetValueOrDefault(step.conditionId);
    }
}
