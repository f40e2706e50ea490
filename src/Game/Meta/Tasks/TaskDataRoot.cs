namespace Game.Meta;

/// <summary>A set of tasks with its chests. It starts over whenever the server names a new period for its open window.</summary>
public sealed class TaskDataRoot : SimpleDataRoot<TaskConfig, TaskData, TaskConfigRoot>
{
    public event Action<TaskData>? completeTaskEvent;

    public event Action<TaskData>? claimTaskEvent;

    public event Action<TaskData>? resetTaskEvent;

    public event Action<TaskStageData>? completeTaskStageEvent;

    public event Action<TaskStageData>? claimTaskStageEvent;

    public event Action<TaskStageData>? resetTaskStageEvent;

    public event Action<TaskDataRoot>? resetEvent;

    public TaskBasicData basic { get; private set; } = null!;

    /// <summary>The period that the progress belongs to; 0 before the first.</summary>
    public int period { get; private set; }

    /// <summary>A reset has happened that is not saved yet.</summary>
    public bool cacheDataDirty { get; set; }

    public OpenData? openData => OpenDataHandler.Instance.dataRoot?.getData(config.basic.open);

    public bool isOpen => openData is { isOpen: true };

    public override void initialize()
    {
        base.initialize();
        basic = new TaskBasicData();
    }

    /// <returns>Whether the set took a new period.</returns>
    public bool setNextPeriod()
    {
        if (openData?.model is not { } model || model.Period == period)
            return false;

        var keepsProgress = period == 0 && basic.timeObj.targetTime >= NTPManager.Instance.time;
        period = model.Period;
        if (!keepsProgress)
            reset();
        return true;
    }

    /// <summary>Rewards that were not claimed are lost.</summary>
    public void reset()
    {
        basic.reset();
        foreach (var task in dataList)
            task.reset();
        cacheDataDirty = true;
        resetEvent?.Invoke(this);
    }

    /// <summary>Tasks pay <paramref name="rate"/> times their resources, and <paramref name="count"/> more of each.</summary>
    public void updataReward(double rate, int count)
    {
        foreach (var task in dataList)
            task.updateReward(rate, count);
        foreach (var chest in basic.stageList)
            chest.updateReward(rate);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["basic"] = basic.toCacheData();
        cacheData.setInt("period", period);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        basic.reloadData(parameters.dictionaryValue("basic"), config.basic);
        period = parameters.intValue("period");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        basic.reloadByConfig(config.basic);
        period = 0;
    }

    protected override void updateValue()
    {
        base.updateValue();
        cacheDataDirty = false;
        foreach (var task in dataList)
        {
            task.completeAction += it => completeTaskEvent?.Invoke(it);
            task.claimAction += it => claimTaskEvent?.Invoke(it);
            task.resetAction += it => resetTaskEvent?.Invoke(it);
        }

        foreach (var chest in basic.stageList)
        {
            chest.completeAction += it => completeTaskStageEvent?.Invoke(it);
            chest.claimAction += it => claimTaskStageEvent?.Invoke(it);
            chest.resetAction += it => resetTaskStageEvent?.Invoke(it);
        }
    }
}
