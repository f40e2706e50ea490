namespace Game.Events;

/// <summary>A task of the forge. It counts only while it is unlocked and not yet done.</summary>
public abstract class XTJTrialTask : TicketTask
{
    public bool isUnlock { get; internal set; }

    public override bool isLocked => !isUnlock;

    protected override bool IsCounting => isUnlock && status == TaskStatus.Unlock;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("u", isUnlock);
        return base.toCacheData();
    }
}

/// <summary>A part of the entrance test.</summary>
public sealed class XTJTrialQualificationTaskData : XTJTrialTask
{
    /// <summary>Different from that of a daily task, which may have the same id.</summary>
    public override string badgeId => "Test" + base.badgeId;
}

/// <summary>A daily task. One that asks for new stages asks for fewer, the further the player is.</summary>
public sealed class XTJTrialDailyTaskData : XTJTrialTask
{
    private double dayTarget;

    public override double target => dayTarget;

    /// <summary>The player's best stage when the day began.</summary>
    private static int StageOfDay =>
        StatisticDataHandler.Instance.dataRoot is { } notes && notes.tryGetPlayerMaxStage(EduModule.XTJTrial, out var stage) ? stage : 0;

    public override void reset()
    {
        dayTarget = TargetFor(StageOfDay);
        base.reset();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("t", dayTarget);
        return base.toCacheData();
    }

    protected override double AmountOf(TaskParameters ps) =>
        taskType == TaskType.TGMAX ? Math.Max(ps.cnt - StageOfDay, 0) : base.AmountOf(ps);

    protected override void reloadDataByConfig()
    {
        dayTarget = config.count;
        base.reloadDataByConfig();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        dayTarget = parameters.doubleValue("t", config.count);
        base.reloadDataByData(parameters);
    }

    private double TargetFor(int stage) => taskType == TaskType.TGMAX
        ? ((XTJTrialDailyTaskConfig)config).stageConfig?.List.TakeWhile(row => row.StartWave <= stage).LastOrDefault()?.Count ?? config.count
        : config.count;
}
