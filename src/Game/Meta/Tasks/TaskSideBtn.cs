namespace EducationUI;

/// <summary>Tasks of the day and of the week.</summary>
// TODO: tasks - its window
public partial class TaskSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.dailyTaskData;

    protected override string? redPointKey => RedPointKey.Task;
}
