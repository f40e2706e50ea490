namespace Game.Meta;

/// <summary>A set of tasks with its chests. It is reset whenever the server announces a new period.</summary>
public sealed partial class TaskDataRoot : SimpleDataRoot<TaskConfig, TaskData, TaskConfigRoot>
{
    public event Action<TaskData>? completeTaskEvent;

    public event Action<TaskData>? claimTaskEvent;

    public event Action<TaskData>? resetTaskEvent;

    public event Action<TaskStageData>? completeTaskStageEvent;

    public event Action<TaskStageData>? claimTaskStageEvent;

    public event Action<TaskStageData>? resetTaskStageEvent;

    /// <summary>Raised before a new period resets everything.</summary>
    public event Action? PeriodEnding;

    public event Action<TaskDataRoot>? resetEvent;

    public TaskBasicData basic { get; private set; } = null!;

    /// <summary>The period of the present progress; 0 before the first.</summary>
    [Saved] public int period { get; private set; }

    /// <summary>Whether there was a reset that has yet to be saved.</summary>
    public bool cacheDataDirty { get; set; }

    public OpenData? openData => OpenDataHandler.Find(config.basic.open);

    public bool isOpen => openData is { isOpen: true };

    public override void initialize()
    {
        base.initialize();
        basic = new TaskBasicData();
    }

    /// <returns>Whether a new period has begun.</returns>
    public bool setNextPeriod()
    {
        if (openData?.model is not { } model || model.Period == period)
            return false;

        var keepsProgress = period == 0 && basic.timeObj.targetTime >= NTPManager.Instance.time;
        if (period != 0)
            PeriodEnding?.Invoke();
        period = model.Period;
        if (!keepsProgress)
            reset();
        return true;
    }

    /// <summary>Resets tasks and chests.</summary>
    public void reset()
    {
        basic.reset();
        foreach (var task in dataList)
            task.reset();
        cacheDataDirty = true;
        resetEvent?.Invoke(this);
    }

    /// <summary>
    /// Applies the player's bonuses: a factor for the resources in rewards and, for tasks, a further amount of each.
    /// </summary>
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
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) => basic.reloadData(saved.dictionaryValue("basic"), config.basic);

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
