namespace Game.Events;

/// <summary>It counts only while it is open to him and not yet done.</summary>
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
    /// <summary>The daily tasks have the same ids.</summary>
    public override string badgeId => "Test" + base.badgeId;
}

/// <summary>A part of the day's work. One that asks for new stages asks the further a player is, the fewer.</summary>
public sealed class XTJTrialDailyTaskData : XTJTrialTask
{
    private double dayTarget;

    public override double target => dayTarget;

    /// <summary>The stages that he had won when the day began.</summary>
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
