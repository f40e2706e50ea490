/*
 * Draws the progress of one set of tasks on a bar from 0 to 1, with a chest at each stage and the
 * time left. A reset rebuilds everything through reloadView, while a changed count only moves the
 * bar, after a delay. The chests are created anew on each rebuild, and rewardNodes holds the
 * current ones in the order of stageList.
 */
using EducationUI;

namespace TaskUI;

/// <summary>The activity bar: it fills from chest to chest as tasks are claimed, and tells when the set starts over.</summary>
public partial class TaskStageNode
{
    /// <summary>
    /// In seconds: after a change of count the bar waits 0.8 and then moves for 0.3, so it comes to
    /// rest after about 1.1.
    /// </summary>
    private const float FillDelay = 0.8f, FillTime = 0.3f;

    // Where the start and each of four chests stand on the bar.
    private static readonly float[] bar4ValueList = [0, 0.25f, 0.5f, 0.75f, 1];

    private EducationNode mainNode = null!;
    private TaskObject taskObj = null!;

    public List<TaskStageChestNode> rewardNodes { get; } = [];

    private TaskBasicData Basic => taskObj.dataRoot.basic;

    /// <summary>
    /// Each array begins with the start of the bar, so the first chest stands at index 1.
    /// </summary>
    private float[] Places => Basic.stageList.Count < 4 ? ChestBar.ThreePlaces : bar4ValueList;

    public void reload(EducationNode mainNode, TaskObject taskObj)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskObj) = (mainNode, taskObj);
        Scope.Listen(Basic, it =>
        {
            it.resetAction += _ => reloadView();
            // The count is read when the delay ends, so two claims in quick succession both lead
            // to the latest value.
            it.updateCountAction += _ => Scope.After(FillDelay, () => reloadStageBar(needAni: true));
        });
        Scope.EverySecond(ShowTimeLeft);
        type.SelectedPage = taskObj.mode == "dailyTask" ? "daily" : "weekly";
        reloadView();
    }

    public void reloadView()
    {
        addRewardNodes();
        reloadStageBar(needAni: false);
        ShowTimeLeft();
    }

    public float getBarValueByStage(int count) =>
        ChestBar.ValueAt(count, Basic.stageList.Select(static chest => chest.config.count), Places);

    private void reloadStageBar(bool needAni)
    {
        countLabel.Text = LocalizedUtils.Format("已完成\n{0}个", Basic.count);
        bar.Max = 1;
        if (needAni)
            bar.AnimateTo(getBarValueByStage(Basic.count), FillTime);
        else
            bar.Value = getBarValueByStage(Basic.count);
    }

    private void addRewardNodes()
    {
        removeRewardNodes();
        foreach (var chest in Basic.stageList)
        {
            var holder = TaskStageRewardNodeBar.CreateInstance()!;
            AddChild(holder);
            // Added before its place is worked out, so that Count is the chest's number from 1:
            // the second of four belongs at 0.5.
            rewardNodes.Add(holder.node);
            (holder.Position, holder.Max, holder.Value) = (bar.Position, 1, ChestBar.PlaceOf(rewardNodes.Count, Places));
            // The ranks run from 0 to 3; a fifth chest would share the look of the fourth.
            holder.node.rank.SelectedIndex = Math.Min(rewardNodes.Count - 1, 3);
            holder.node.reload(mainNode, taskObj, chest);
        }
    }

    private void removeRewardNodes()
    {
        // Disposes the parent, because each chest sits in a holder bar of its own that was added
        // to this node.
        foreach (var chest in rewardNodes)
            chest.Parent?.Dispose();
        rewardNodes.Clear();
    }

    /// <summary>The time is known only after the server has answered.</summary>
    private void ShowTimeLeft()
    {
        // Counts as 0 until openData is there, which hides the label.
        var left = taskObj.dataRoot.openData?.remainTime ?? 0;
        timeLabel.Visible = left > 0;
        timeLabel.Text = LocalizedUtils.Format("{0}后刷新", DateTimeFormatter.Default2Unit.GetFormatString(left));
    }
}
