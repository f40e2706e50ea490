namespace Game.Store;

/// <summary>The player's tasks and rows of one season.</summary>
public sealed class BPData : TrackTable<BPConfig, BPRewardData>
{
    public Dictionary<int, BPTaskData> tasks { get; } = [];

    /// <summary>Ascending by id.</summary>
    public List<BPTaskData> taskList { get; private set; } = [];

    public int getCompletedTaskCount() => taskList.Count(static task => task.status == TaskStatus.Complete);

    public override void reset()
    {
        base.reset();
        taskList.ForEach(static task => task.reset(cleanLastLoginTime: true));
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheUserDataByDict("task", tasks);
        return base.toCacheData();
    }

    protected override void LoadChildren(Dictionary<string, object?>? parameters)
    {
        base.LoadChildren(parameters);
        tasks.Clear();
        loadUserDataByDict(parameters, "task", tasks, config.tasks);
        taskList = [.. tasks.Values.OrderBy(static task => task.id)];
    }
}

public sealed class BPRewardData : TrackRow;
