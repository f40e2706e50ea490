namespace Game.Events;

/// <summary>The tasks of an event with tickets, and the rewards for claiming numbers of them.</summary>
public class TicketTaskData : UnitSimpleData<TicketTaskConfig>
{
    public Dictionary<int, TicketTask> tasks { get; private set; } = null!;

    /// <summary>The tasks, ascending by id, as are the stages.</summary>
    public List<TicketTask> taskList { get; private set; } = [];

    public Dictionary<int, TicketTaskStage> stage { get; private set; } = null!;

    public List<TicketTaskStage> stageList { get; private set; } = [];

    /// <summary>All tasks that count and can be claimed, where an event has others besides <see cref="tasks"/>.</summary>
    public virtual IReadOnlyList<TicketTask> All => taskList;

    /// <summary>Those that begin anew each day. Each player can do the others only once.</summary>
    public virtual List<TicketTask> Daily => taskList.FindAll(static task => task.config.isDaily);

    /// <summary>The sections in which the page lists the tasks.</summary>
    public virtual IEnumerable<TicketTaskSection> Sections => [new("", taskList)];

    /// <summary>
    /// The milestones of an event that counts claimed tasks through its whole run; null for an event with stages for each day.
    /// </summary>
    public virtual EndlessMilestones? Milestones => null;

    public IEnumerable<IGoal> Goals =>
    [
        .. All.Select(task => new Goal(() => task.IsReady, task.config.reward, () => Take(task))),
        .. stageList,
        .. Milestones == null ? (IGoal[])[] : [Milestones],
    ];

    public int claimedCount => taskList.Count(static task => task.status == TaskStatus.Claim);

    /// <summary>Called when another task was claimed, which may reach stages.</summary>
    public virtual void TaskClaimed(TicketTask task) => stageList.ForEach(stage => stage.complete(claimedCount));

    public override void initialize()
    {
        base.initialize();
        (tasks, stage) = ([], []);
    }

    /// <summary>Begins a day, including the first of a run.</summary>
    public void reset()
    {
        Daily.ForEach(static task => task.reset());
        stageList.ForEach(static stage => stage.reset());
    }

    /// <param name="saved">Null for a new player.</param>
    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "stage", stage, config.stage);
        loadUserDataByDict(saved, "tasks", tasks, config.tasks);
    }

    protected override void updateValue()
    {
        base.updateValue();
        taskList = tasks.ById();
        stageList = stage.ById();
    }

    private void Take(TicketTask task)
    {
        task.claim();
        TaskClaimed(task);
    }
}

/// <param name="Title">Source text that is translated when shown; empty for none.</param>
/// <param name="KeepsOrder">Whether the tasks stay in their order. Otherwise those that can be claimed come first.</param>
public sealed record TicketTaskSection(string Title, IReadOnlyList<TicketTask> Tasks, bool KeepsOrder = false);
