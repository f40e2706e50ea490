namespace Game.Meta;

/// <summary>Loads and holds a set of tasks, such as the daily ones.</summary>
public abstract class TaskDataHandler<T> : SimpleDataHandler<TaskConfigRoot, TaskDataRoot, T> where T : TaskDataHandler<T>, new()
{
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public virtual string taskCategory => "";

    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        foreach (var task in dataRoot.dataList)
            task.taskCategory = taskCategory;
        foreach (var stage in dataRoot.basic.stageList)
            stage.taskCategory = taskCategory;
    }
}
