namespace HDCommonUI;

/// <summary>The task page of an event. An event's own package may bring another layout of this class, with a list "taskList".</summary>
public abstract class EventTaskPage : EventPage<ITaskEvent>
{
    /// <summary>The place of a task among those of the same status.</summary>
    public Func<ChainedTask, int> Order { get; set; } = static task => task.id;

    /// <summary>Whether a running task has a button that leads to where it is done.</summary>
    public bool Guides { get; set; }

    /// <summary>Rows of other kinds above the tasks.</summary>
    public List<EventRow> Above { get; } = [];

    public List<EventRow> Below { get; } = [];

    public int getTaskDataSortingOrder(ChainedTask taskData) => taskData.SortingBand + Order(taskData);

    protected override void Show()
    {
        Scope.Listen(educationData, it =>
        {
            it.hdTaskCompleteEvent += onHdTaskRefresh;
            it.hdTaskClaimEvent += onHdTaskRefresh;
        });
        foreach (var task in Event.Tasks)
            Scope.Listen(task, it => it.resetByTimeEvent += reloadView);
        reloadView();
    }

    private void onHdTaskRefresh(ChainedTask taskData)
    {
        if (taskData.Owner == Event)
            reloadView();
    }

    private void reloadView()
    {
        var tasks = Event.Tasks.OrderBy(getTaskDataSortingOrder)
            .Select(task => EventRow.Of<HDTaskCellNode>(HDTaskCellNode.URL, cell => cell.reload(educationNode, task, Guides)) with { Subject = task });
        var list = GetChild<UIList>("taskList")!;
        var severalWait = Event.Tasks.Count(static task => task.IsReady) > 1;
        EventRow.Fill(list, [.. Above, .. severalWait ? [EventRow.ClaimAll(ClaimAll)] : (EventRow[])[], .. tasks, .. Below]);
        ShowRest(list);
    }

    private void ClaimAll(UIObject button)
    {
        var start = button.ToRoot(button.Size / 2); // the claims take the row away
        foreach (var one in educationData.ClaimAllHDTasks(Event))
            educationNode.runResourceCollectAnimation(start, one.rewardId, one.count);
    }
}

public sealed partial class HDTaskNode : EventTaskPage;
