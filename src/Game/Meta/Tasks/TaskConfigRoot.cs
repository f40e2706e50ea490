namespace Game.Meta;

// TODO: tasks - the conditions of their steps
public sealed class TaskConfigRoot : SimpleConfigRoot<TaskConfig>
{
    public TaskBasicConfig basic { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        basic = parameters.objectValue<TaskBasicConfig>("basic");
    }
}
