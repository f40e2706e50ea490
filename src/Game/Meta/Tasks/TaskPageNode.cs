/*
 * Fills one tab of the task window with an activity bar and a single list that holds two kinds of
 * rows. The reload method keeps its arguments, subscribes to claims, resets and blessing unlocks,
 * and then calls reloadView, which each of those events calls again. There, both data lists are
 * rebuilt before the row count is set, because the list's callbacks turn a row index into an entry
 * of specDataList or, after those, of dataList.
 */
using EducationUI;

namespace TaskUI;

/// <summary>A set of tasks: its activity bar, then the blessings, then the tasks, claimable ones first.</summary>
public partial class TaskPageNode
{
    private EducationNode mainNode = null!;
    private TaskObject taskObj = null!;
    private bool needSpecTask;

    public List<TaskData> dataList { get; private set; } = [];

    public List<SpecTaskData> specDataList { get; private set; } = [];

    public void reload(EducationNode mainNode, TaskObject taskObj, bool needSpecTask)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskObj, this.needSpecTask) = (mainNode, taskObj, needSpecTask);
        Scope.Listen(mainNode.mainData, it => it.claimTaskEvent += OnClaim);
        Scope.Listen(taskObj.dataRoot, it => it.resetEvent += _ => reloadView());
        if (needSpecTask)
            Scope.Listen(mainNode.mainData.specTaskDataRoot, it => it.unlockAction += _ => reloadView());
        stageNode.reload(mainNode, taskObj);
        reloadView();
    }

    /// <summary>
    /// The task must be in dataList, so not one that CanBeDone has left out. With one blessing, the
    /// third task is at 1 + 2 = 3.
    /// </summary>
    public TaskCellNode CellOf(TaskData task) => (TaskCellNode)list.GetItem(specDataList.Count + dataList.IndexOf(task))!;

    public void reloadView()
    {
        var blessings = mainNode.mainData.specTaskDataRoot;
        specDataList = needSpecTask && blessings.isUnlock ? blessings.dataList : [];
        // The sort is stable, so tasks of one group keep their configured order: Claim, Unlock,
        // Complete becomes Complete, Unlock, Claim.
        dataList = [.. taskObj.dataRoot.dataList.Where(CanBeDone).OrderBy(GroupOf)];
        list.LetGlide([.. specDataList, .. dataList]);
        // Going through 0 makes the next assignment a change even when the number of rows stays
        // the same, as after a claim that only reorders them.
        list.ItemCount = 0;
        list.ItemCount = specDataList.Count + dataList.Count;
    }

    protected override void OnCreated()
    {
        // Must split the rows at the same index as ShowRow, which casts each row to the type
        // chosen here.
        list.ChooseItem = index => index < specDataList.Count ? SpecTaskCellNode.URL : TaskCellNode.URL;
        list.RenderItem = ShowRow;
    }

    private static int GroupOf(TaskData task) => task.status switch { TaskStatus.Complete => 0, TaskStatus.Unlock => 1, _ => 2 };

    /// <summary>The daily tasks open before the hero may begin anew, and that before he may skip stages.</summary>
    private bool CanBeDone(TaskData task)
    {
        var unlocks = mainNode.mainData.unlockSystemDataRoot;
        return task.taskType switch
        {
            TaskType.LW => unlocks.resetUnlockData.isUnlock,
            TaskType.ST => unlocks.breakthroughUnlockData.isUnlock,
            _ => true,
        };
    }

    private void ShowRow(int index, UIObject row)
    {
        if (row is SpecTaskCellNode blessing)
            blessing.reload(mainNode, specDataList[index]);
        else
            ((TaskCellNode)row).reload(mainNode, taskObj, dataList[index - specDataList.Count]);
    }

    /// <summary>Reloads after claims in either set: a claim in one may complete a task of the other.</summary>
    private void OnClaim(TaskData task, TaskObject set) => reloadView();
}
