namespace Game.Meta;

// TODO: tasks - periods and events
public sealed class TaskDataRoot : SimpleDataRoot<TaskConfig, TaskData, TaskConfigRoot>
{
    public TaskBasicData basic { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        basic = new TaskBasicData();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["basic"] = basic.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        basic.reloadData(parameters.dictionaryValue("basic"), config.basic);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        basic.reloadByConfig(config.basic);
    }
}
