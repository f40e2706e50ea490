namespace Game.Meta;

// TODO: tasks
public sealed class TaskStageData : UnitSimpleData<TaskStageConfig>
{
    /// <summary>Which set it belongs to.</summary>
    public string taskCategory { get; set; } = "";
}
