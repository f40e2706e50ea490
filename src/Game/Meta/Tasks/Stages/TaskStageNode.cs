/*
 * Draws the activity bar of one task set, with a chest node for each stage of its TaskBasicData.
 * After reload, a reset of that data rebuilds chests and bar at once, while a new count only moves
 * the fill, after a delay and with animation. The fill and the chests take their positions from
 * the same Places, so the fill meets a chest just when its count is reached.
 */
using EducationUI;

namespace TaskUI;

/// <summary>The activity bar: fills from chest to chest as tasks are claimed, and shows the time until the next reset.</summary>
public partial class TaskStageNode
{
    private const float FillDelay = 0.8f, FillTime = 0.3f;

    // The positions of the start and of four chests on the bar, from 0 to 1.
    private static readonly float[] bar4ValueList = [0, 0.25f, 0.5f, 0.75f, 1];

    private EducationNode mainNode = null!;
    private TaskObject taskObj = null!;

    public List<TaskStageChestNode> rewardNodes { get; } = [];

    private TaskBasicData Basic => taskObj.dataRoot.basic;

    /// <summary>
    /// Fewer than four chests use the shared three-chest layout, otherwise the five values above
    /// apply. Both the fill and the chests must read this, or they would drift apart.
    /// </summary>
    private float[] Places => Basic.stageList.Count < 4 ? ChestBar.ThreePlaces : bar4ValueList;

    public void reload(EducationNode mainNode, TaskObject taskObj)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskObj) = (mainNode, taskObj);
        Scope.Listen(Basic, it =>
        {
            it.resetAction += _ => reloadView();
            // The count is read when the delay ends, not when the event fires, so several quick
            // claims all end at the latest value.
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
            // Must come before the position is set: Count is then 1 for the first chest, as place
            // 0 is the start of the bar.
            rewardNodes.Add(holder.node);
            (holder.Position, holder.Max, holder.Value) = (bar.Position, 1, ChestBar.PlaceOf(rewardNodes.Count, Places));
            // The rank is counted from zero and stops at 3, so a fifth chest would look like the
            // fourth.
            holder.node.rank.SelectedIndex = Math.Min(rewardNodes.Count - 1, 3);
            holder.node.reload(mainNode, taskObj, chest);
        }
    }

    private void removeRewardNodes()
    {
        // The parent is the holder bar made in addRewardNodes. Disposing only the chest would
        // leave its holder on this node.
        foreach (var chest in rewardNodes)
            chest.Parent?.Dispose();
        rewardNodes.Clear();
    }

    /// <summary>Hidden until the server has sent the time.</summary>
    private void ShowTimeLeft()
    {
        var left = taskObj.dataRoot.openData?.remainTime ?? 0;
        timeLabel.Visible = left > 0;
        timeLabel.Text = LocalizedUtils.Format("{0}后刷新", DateTimeFormatter.Default2Unit.GetFormatString(left));
    }
}
