namespace Game.Meta;

/// <summary>The tasks of a day or of a week, and how they are saved.</summary>
public sealed class TaskObject(TaskDataRoot dataRoot, string mode, UnlockSystemData unlockSystemData)
{
    /// <summary>Gets <see cref="mode"/>.</summary>
    public event Action<string>? saveTaskAction;

    public TaskDataRoot dataRoot { get; } = dataRoot;

    /// <summary>The module that they are saved in.</summary>
    public string mode { get; } = mode;

    public UnlockSystemData unlockSystemData { get; } = unlockSystemData;

    public bool isUnlock => dataRoot.basic.isUnlock;

    public void saveTask() => saveTaskAction?.Invoke(mode);
}
