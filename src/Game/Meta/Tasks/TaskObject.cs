namespace Game.Meta;

/// <summary>The daily or the weekly tasks, with the module in which they are saved.</summary>
public sealed class TaskObject(TaskDataRoot dataRoot, string mode, UnlockSystemData unlockSystemData)
{
    /// <summary>Raised with <see cref="mode"/> when the tasks are to be saved.</summary>
    public event Action<string>? saveTaskAction;

    public TaskDataRoot dataRoot { get; } = dataRoot;

    /// <summary>The module in which the tasks are saved.</summary>
    public string mode { get; } = mode;

    public UnlockSystemData unlockSystemData { get; } = unlockSystemData;

    public bool isUnlock => dataRoot.basic.isUnlock;

    public void saveTask() => saveTaskAction?.Invoke(mode);
}
