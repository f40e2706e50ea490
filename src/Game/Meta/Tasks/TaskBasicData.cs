namespace Game.Meta;

// TODO: tasks
public sealed class TaskBasicData : UnitSimpleData<TaskBasicConfig>
{
    private Dictionary<int, TaskStageData> stage = null!;

    public List<TaskStageData> stageList { get; private set; } = [];

    public override void initialize()
    {
        base.initialize();
        stage = [];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        foreach (var chest in stageList)
            chest.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        loadUserDataByDict(parameters, "stage", stage, config.stage);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        loadUserDataByDict(null, "stage", stage, config.stage);
    }

    protected override void updateValue() => stageList = [.. stage.Values];
}
