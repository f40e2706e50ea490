namespace Game.Meta;

// TODO: tasks
public sealed class TaskData : UnitSimpleData<TaskConfig>
{
    /// <summary>Which set it belongs to.</summary>
    public string taskCategory { get; set; } = "";
}
