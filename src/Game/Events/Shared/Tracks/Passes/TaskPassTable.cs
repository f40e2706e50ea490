/*
 * Adds tasks to a table's rows, so that loading and resetting cover both. `Load` fills the
 * dictionary from the save and configuration; counting and resetting go through the sorted list
 * made from it.
 */
namespace Game.Events;

/// <summary>The player's tasks and rows of one table of a pass.</summary>
public abstract class TaskPassTable<TConfig, TRow, TTask> : TrackTable<TConfig, TRow>
    where TConfig : BPConfig
    where TRow : TrackRow, new()
    where TTask : ChainedTask, new()
{
    public Dictionary<int, TTask> tasks { get; } = [];

    /// <summary>Ascending by id.</summary>
    public List<TTask> taskList { get; private set; } = [];

    public int getCompletedTaskCount() => taskList.Count(static task => task.status == TaskStatus.Complete);

    public override void reset()
    {
        base.reset();
        taskList.ForEach(static task => task.reset(cleanLastLoginTime: true));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        tasks.Clear();
        loadUserDataByDict(saved, "task", tasks, config.tasks);
        // Rebuilt on each load, as the list does not follow later changes of the dictionary.
        taskList = tasks.ById();
    }
}
