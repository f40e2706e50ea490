/*
 * Shows one task as a row and handles its button. reload binds the cell to a task and fills in
 * what stays fixed until the next reload, such as name, description and rewards. The four task
 * events then call only reloadView, which redraws progress, status and button. A tap goes through
 * OnButton, which either claims the reward or leads the player to the task, depending on the
 * status.
 */
using EducationUI;

namespace TaskUI;

/// <summary>A task with its progress and reward. Its button leads to the place of the task, or claims the reward.</summary>
public partial class TaskCellNode
{
    private EducationNode mainNode = null!;
    private TaskObject taskObj = null!;
    private TaskData taskData = null!;

    public void reload(EducationNode mainNode, TaskObject taskObj, TaskData taskData)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskObj, this.taskData) = (mainNode, taskObj, taskData);
        Scope.Listen(taskData, it =>
        {
            it.statAction += _ => reloadView();
            it.resetAction += _ => reloadView();
            it.completeAction += _ => reloadView();
            it.claimAction += _ => reloadView();
        });
        // The key comes from the task, so the badge has to be bound again whenever the cell gets
        // another one.
        Scope.BindBadge(TaskBadges.KeyOf(taskData), node.badge.badge);
        node.emblem.Url = EmblemOf(taskData.taskType);
        node.nameLabel.Text = LocalizedUtils.StringForKey(taskData.singleConfig.name);
        node.descLabel.Text = taskData.desc;
        node.rewardList.FillRewards(taskData.reward);
        reloadView();
    }

    public void reloadView()
    {
        node.bar.ShowProgress(taskData.count, taskData.singleConfig.count);
        node.status.SelectedPage = TaskRows.PageOf(taskData.status);
        var canGo = mainNode.hadGuideTaskTypeList.Contains(taskData.taskType);
        // Complete is tested first, so a finished task offers its reward even if its type also has
        // a guide.
        node.btn.status.SelectedPage = taskData.status == TaskStatus.Complete ? "claim" : canGo ? "go" : "wait";
        node.btn.Text = canGo ? LocalizedUtils.StringForKey("前往") : LocalizedUtils.StringForKey("进行中");
    }

    public void claimReward()
    {
        // Read before the claim: that sorts the list again, and this cell may then show another task.
        var (main, from) = (mainNode, node.rewardList.GetItem(0) ?? this);
        // The middle of the first reward icon, or of the whole cell if there are no rewards, in
        // root coordinates, so that it stays valid when the list moves.
        var start = from.ToRoot(from.Size / 2);
        // A null result means that nothing was claimed, and then no reward is shown.
        if (main.mainData.claimTask(taskObj, taskData) is { } given)
            main.ShowWonReward(given, start);
    }

    protected override void OnCreated() => node.btn.Clicked.Add(OnButton);

    /// <summary>
    /// Types without an entry get the scroll, so a new task type works without a change here.
    /// </summary>
    private static string EmblemOf(int taskType) => taskType switch
    {
        TaskType.MRDL or TaskType.DTMRDL => "ui://CommonUI/LanternIcon",
        TaskType.JSXG => "ui://CommonUI/FistIcon",
        TaskType.JBBOSS => "ui://CommonUI/TrophyIcon",
        TaskType.TG => "ui://CommonUI/BootIcon",
        TaskType.XL => "ui://CommonUI/LotusIcon",
        TaskType.LW => "ui://CommonUI/ResetEnergy",
        TaskType.ST => "ui://CommonUI/BreakthroughEnergy",
        TaskType.SJMJ => "ui://CommonUI/BookIcon",
        TaskType.SJZB => "ui://CommonUI/HelmetIcon",
        TaskType.SJXF => "ui://CommonUI/InternalForceIcon",
        TaskType.HDJB or TaskType.SYJB => "ui://CommonUI/GoldIcon",
        TaskType.GKGG => "ui://ButtonUI/adIcon",
        TaskType.DTZXSC => "ui://CommonUI/Hourglass",
        _ => "ui://CommonUI/ScrollIcon",
    };

    private void OnButton()
    {
        // The status is read at the time of the tap. A task that is already claimed matches
        // neither branch, so the tap does nothing.
        if (taskData.status == TaskStatus.Complete)
            claimReward();
        else if (taskData.status == TaskStatus.Unlock)
            mainNode.doTaskGuideAction(taskData.taskType);
    }
}
