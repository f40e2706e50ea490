namespace Game.Events;

/// <summary>
/// The entrance test, whose tasks open one after another and can be done only once, and the daily tasks, which open when it is
/// passed. Milestones count the daily tasks that are done in the run.
/// </summary>
public sealed class XTJTrialTaskData : TicketTaskData
{
    private readonly XTJTrialTaskStageRewardData stageRewardData = new();
    private List<TicketTask> all = [];

    public Dictionary<int, TicketTask> qualificationTasks { get; private set; } = null!;

    /// <summary>The tasks of the entrance test, in the order in which they open.</summary>
    public List<TicketTask> qualificationTaskList { get; private set; } = [];

    public Dictionary<int, TicketTask> dailyTasks { get; private set; } = null!;

    public List<TicketTask> dailyTaskList { get; private set; } = [];

    public override IReadOnlyList<TicketTask> All => all;

    public override List<TicketTask> Daily => dailyTaskList;

    public override IEnumerable<TicketTaskSection> Sections
    {
        get
        {
            TicketTaskSection test = new("资格任务", qualificationTaskList, KeepsOrder: true), work = new("每日任务", dailyTaskList);
            return isAllQualificationTaskCompleted() ? [work, test] : [test, work];
        }
    }

    public override EndlessMilestones Milestones => stageRewardData;

    public bool isAllQualificationTaskCompleted() => qualificationTaskList.TrueForAll(static task => task.status == TaskStatus.Claim);

    public override void initialize()
    {
        base.initialize();
        (qualificationTasks, dailyTasks) = ([], []);
    }

    public override void TaskClaimed(TicketTask task)
    {
        if (task is XTJTrialDailyTaskData)
            stageRewardData.addCompletionCount(1);
        refreshTaskUnlockState();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["stageReward"] = stageRewardData.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        var table = (XTJTrialTaskConfig)config;
        loadUserDataByDict<EventTaskConfig, TicketTask>(
            saved, "qt", qualificationTasks, table.qualificationTasks.As<XTJTrialQualificationTaskConfig, EventTaskConfig>(),
            static _ => new XTJTrialQualificationTaskData());
        loadUserDataByDict<EventTaskConfig, TicketTask>(
            saved, "dt", dailyTasks, table.dailyTasks.As<XTJTrialDailyTaskConfig, EventTaskConfig>(), static _ => new XTJTrialDailyTaskData());
        stageRewardData.reloadData(saved.dictionaryValue("stageReward"), table.StageReward);
    }

    protected override void updateValue()
    {
        base.updateValue();
        qualificationTaskList = qualificationTasks.ById();
        dailyTaskList = dailyTasks.ById();
        all = [.. qualificationTaskList, .. dailyTaskList];
        refreshTaskUnlockState();
    }

    private void refreshTaskUnlockState()
    {
        var isNext = true;
        foreach (var task in qualificationTaskList.Cast<XTJTrialTask>())
            (task.isUnlock, isNext) = (isNext, task.status == TaskStatus.Claim);
        var hasPassed = isAllQualificationTaskCompleted();
        foreach (var task in dailyTaskList.Cast<XTJTrialTask>())
            task.isUnlock = hasPassed;
    }
}

/// <summary>The additional rewards for the number of daily tasks done in a run.</summary>
public sealed class XTJTrialTaskStageRewardData() : EndlessMilestones("claimCount", "completeCount");
