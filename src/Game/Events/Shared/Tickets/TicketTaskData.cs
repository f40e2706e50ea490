namespace Game.Events;

/// <summary>The tasks of an event, and its rewards for numbers of claimed ones.</summary>
public class TicketTaskData : UnitSimpleData<TicketTaskConfig>
{
    public Dictionary<int, TicketTask> tasks { get; private set; } = null!;

    /// <summary>Ascending by id, as the stages.</summary>
    public List<TicketTask> taskList { get; private set; } = [];

    public Dictionary<int, TicketTaskStage> stage { get; private set; } = null!;

    public List<TicketTaskStage> stageList { get; private set; } = [];

    /// <summary>All that count and can be claimed, where an event has others besides <see cref="tasks"/>.</summary>
    public virtual IReadOnlyList<TicketTask> All => taskList;

    /// <summary>How its page lists them.</summary>
    public virtual IEnumerable<TicketTaskSection> Sections => [new("", taskList)];

    /// <summary>For an event that counts claimed tasks through its whole run, where others have the day's stages.</summary>
    public virtual EndlessMilestones? Milestones => null;

    public int claimedCount => taskList.Count(static task => task.status == TaskStatus.Claim);

    /// <summary>Another task was claimed, which may reach stages.</summary>
    public virtual void TaskClaimed(TicketTask task) => stageList.ForEach(stage => stage.complete(claimedCount));

    public override void initialize()
    {
        base.initialize();
        (tasks, stage) = ([], []);
    }

    /// <summary>Begins a day, also the first of a run. A task that is no daily one is there once for each player.</summary>
    public virtual void reset()
    {
        taskList.FindAll(static task => task.config.isDaily).ForEach(static task => task.reset());
        stageList.ForEach(static stage => stage.reset());
    }

    public override Dictionary<string, object?> toCacheData()
    {
        Save();
        return base.toCacheData();
    }

    /// <param name="saved">None for a new player.</param>
    protected virtual void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "stage", stage, config.stage);
        loadUserDataByDict(saved, "tasks", tasks, config.tasks);
    }

    protected virtual void Save()
    {
        cacheUserDataByDict("stage", stage);
        cacheUserDataByDict("tasks", tasks);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        Load(null);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        Load(parameters);
    }

    protected override void updateValue()
    {
        base.updateValue();
        taskList = [.. tasks.Values.OrderBy(static task => task.id)];
        stageList = [.. stage.Values.OrderBy(static one => one.id)];
    }
}

/// <param name="Title">A source sentence; empty for none.</param>
/// <param name="KeepsOrder">They follow one another. Otherwise those that wait to be claimed come first.</param>
public sealed record TicketTaskSection(string Title, IReadOnlyList<TicketTask> Tasks, bool KeepsOrder = false);
