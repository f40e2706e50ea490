namespace Game.Meta;

/// <summary>
/// General data of a set of tasks: whether it is unlocked, how many tasks are claimed, and the chests for that.
/// </summary>
public sealed partial class TaskBasicData : UnitSimpleData<TaskBasicConfig>
{
    public event Action<TaskStageData>? unlockStageAction;

    public event Action<TaskBasicData>? resetAction;

    public event Action<TaskBasicData>? updateCountAction;

    [Saved] public TaskBasicStatus status { get; private set; }

    /// <summary>The number of tasks claimed in this period.</summary>
    [Saved] public int count { get; private set; }

    /// <summary>
    /// Never started: its saved target time only decides whether the set keeps its progress when it gets its first period.
    /// </summary>
    [Saved("targetTime")] public UpdateTimeObject timeObj { get; } = new() { name = nameof(TaskBasicData) };

    public Dictionary<int, TaskStageData> stage { get; private set; } = null!;

    /// <summary>In the order in which they open.</summary>
    public List<TaskStageData> stageList { get; private set; } = [];

    public bool isUnlock => status == TaskBasicStatus.Unlock;

    public override void initialize()
    {
        base.initialize();
        stage = [];
    }

    /// <returns>False if the set was already unlocked.</returns>
    public bool unlock()
    {
        if (isUnlock)
            return false;

        status = TaskBasicStatus.Unlock;
        return true;
    }

    public void updateCount(int count)
    {
        this.count = count;
        foreach (var chest in stage.Values)
        {
            if (chest.unlock(count))
                unlockStageAction?.Invoke(chest);
        }

        updateCountAction?.Invoke(this);
    }

    public void reset()
    {
        if (!isUnlock)
            return;

        count = 0;
        foreach (var chest in stageList)
            chest.reset();
        resetAction?.Invoke(this);
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "stage", stage, config.stage);

    protected override void updateValue() => stageList = [.. stage.Values.OrderBy(static chest => chest.config.count)];
}
