namespace Game.State;

/// <summary>Daily and weekly tasks: they count what the player does and give their reward once in each period.</summary>
partial class EducationData
{
    public event Action<TaskData, TaskObject>? claimTaskEvent;

    public event Action<TaskStageData, TaskObject>? claimTaskStageEvent;

    public event Action<TaskObject>? unlockTaskSystemAction;

    /// <summary>By <see cref="TaskMode"/>.</summary>
    public Dictionary<TaskMode, TaskObject> taskObjs { get; } = [];

    /// <summary>The tasks of the unlocked sets, by the <see cref="TaskType"/> that they count.</summary>
    public ILookup<int, TaskData> taskDatas { get; private set; } = null!;

    public TaskObject dailyTaskObj => taskObjs[TaskMode.Daily];

    public TaskObject weekTaskObj => taskObjs[TaskMode.Week];

    public bool isTaskUnlock => OpenTaskSets.Any();

    /// <summary>How many tasks and chests of both sets wait for him.</summary>
    public int TasksToClaim => taskObjs.Values.Sum(static set =>
        set.dataRoot.dataList.Count(static task => task.status == TaskStatus.Complete)
        + set.dataRoot.basic.stageList.Count(static chest => chest.status == TaskStageStatus.Unlock));

    private IEnumerable<TaskObject> OpenTaskSets => taskObjs.Values.Where(static set => set.isUnlock);

    /// <returns>The reward; null if the task isn't complete or was claimed.</returns>
    public SimpleRewardListConfig? claimTask(TaskObject taskObj, TaskData taskData)
    {
        if (!taskData.claim())
            return null;

        if (taskObj == dailyTaskObj)
            statMRRW();
        else
            statMZRW();

        var reward = PayForTask(taskData.reward);
        OpenTaskChests();
        taskObj.saveTask();
        claimTaskEvent?.Invoke(taskData, taskObj);
        return reward;
    }

    /// <returns>The reward; null if the chest isn't ready or was claimed.</returns>
    public SimpleRewardListConfig? claimTaskStage(TaskObject taskObj, TaskStageData stageData)
    {
        if (!stageData.claim())
            return null;

        var reward = PayForTask(stageData.config.reward);
        taskObj.saveTask();
        claimTaskStageEvent?.Invoke(stageData, taskObj);
        return reward;
    }

    /// <summary>Claims all tasks and chests of both sets that are ready. A daily task may complete a weekly one, and both open chests.</summary>
    public SimpleRewardListConfig ClaimAllTasks()
    {
        SimpleRewardListConfig given = [];
        foreach (var set in taskObjs.Values)
        {
            foreach (var task in set.dataRoot.dataList)
                given.addWithExtraReward(claimTask(set, task));
            foreach (var chest in set.dataRoot.basic.stageList)
                given.addWithExtraReward(claimTaskStage(set, chest));
        }

        given.merge();
        return given;
    }

    public void unlockTaskSystem(TaskObject taskObj)
    {
        if (!taskObj.dataRoot.basic.unlock())
            return;

        taskObj.dataRoot.setNextPeriod();
        reloadTaskData();
        unlockTaskSystemAction?.Invoke(taskObj);
        taskObj.saveTask();
    }

    /// <summary>Starts new periods in the unlocked sets, as the server has announced them.</summary>
    public void setNextTaskPeriods()
    {
        foreach (var set in OpenTaskSets)
        {
            set.dataRoot.setNextPeriod();
            set.saveTask();
        }
    }

    public void statTaskConCountByAdd(string type, double cnt) => ReportCondition(task => task.statConCountByAdd(type, cnt));

    public void statTaskConCountByMore(string type, double cnt) => ReportCondition(task => task.statConCountByMore(type, cnt));

    private void startTask()
    {
        AddTaskSet(TaskMode.Daily, DailyTaskDataHandler.Instance.dataRoot, "dailyTask", unlockSystemDataRoot.dailyTaskData);
        AddTaskSet(TaskMode.Week, WeekTaskDataHandler.Instance.dataRoot, "weekTask", unlockSystemDataRoot.weekTaskData);
        reloadTaskData();
        updateDailyTaskReward();
        updateWeekTaskReward();
        if (isTaskUnlock)
        {
            foreach (var training in trainingDataRoot.dataList)
                statTaskConCountByMore("trainLevel", training.level);
        }

        Scope.Listen(this, it => it.statAction += statTask);
        Scope.Listen(weekTaskObj.dataRoot, it => it.PeriodEnding += () =>
            MailGoals(GoalsOf(weekTaskObj), weekTaskObj.mode, "每周任务补发", "上周的每周任务里，您有未领取的奖励见附件，请及时查收。"));
        startSpecTask();
    }

    private void OpenTaskChests()
    {
        foreach (var set in taskObjs.Values)
            set.dataRoot.basic.updateCount(set.dataRoot.dataList.Count(static task => task.status > TaskStatus.Complete));
    }

    /// <summary>The tasks and then the chests, since a task that is taken may open one.</summary>
    private IEnumerable<IGoal> GoalsOf(TaskObject set) =>
    [
        .. set.dataRoot.dataList.Select(task => new Goal(() => task.status == TaskStatus.Complete, task.reward, () =>
        {
            task.claim();
            OpenTaskChests();
        })),
        .. set.dataRoot.basic.stageList.Select(static chest =>
            new Goal(() => chest.status == TaskStageStatus.Unlock, chest.config.reward, () => chest.claim())),
    ];

    /// <summary>Saves sets that were reset, and looks up their tasks again: a reset may change what a task counts.</summary>
    private void updateTask()
    {
        foreach (var set in taskObjs.Values)
        {
            if (!set.dataRoot.cacheDataDirty)
                continue;

            set.dataRoot.cacheDataDirty = false;
            set.saveTask();
            reloadTaskData();
        }
    }

    private void AddTaskSet(TaskMode mode, TaskDataRoot root, string module, UnlockSystemData unlock)
    {
        var set = taskObjs[mode] = new TaskObject(root, module, unlock);
        set.saveTaskAction += saved => addCacheData(saved);
        Scope.OnceUnlocked(unlock, () => unlockTaskSystem(set));
    }

    private void reloadTaskData() =>
        taskDatas = OpenTaskSets.SelectMany(static set => set.dataRoot.dataList).ToLookup(static task => task.taskType);

    /// <summary>Saves only if a task has counted: defeated foes and critical hits are reported many times a second.</summary>
    private void statTask(TaskParameters ps)
    {
        var counted = false;
        foreach (var task in taskDatas[ps.type])
            counted |= task.statCount(ps) != CalResult.None;
        if (!counted)
            return;

        foreach (var set in OpenTaskSets)
            set.saveTask();
    }

    private void ReportCondition(Func<TaskData, bool> offer)
    {
        foreach (var set in taskObjs.Values)
        {
            if (set.dataRoot.dataList.Count(offer) > 0)
                set.saveTask();
        }
    }

    private SimpleRewardListConfig PayForTask(SimpleRewardListConfig configured)
    {
        var reward = instantiateReward([.. configured]);
        claimReward(reward, RewardChannel.Task, temp: true);
        return reward;
    }

    private void updateDailyTaskReward() =>
        taskObjs.GetValueOrDefault(TaskMode.Daily)?.dataRoot.updataReward(dailyTaskGemRate + 1, dailyTaskGemCount);

    private void updateWeekTaskReward() =>
        taskObjs.GetValueOrDefault(TaskMode.Week)?.dataRoot.updataReward(weekTaskGemRate + 1, weekTaskGemCount);
}
