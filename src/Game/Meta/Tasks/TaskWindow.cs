/*
 * Hosts two task pages, of which only the daily one shows blessings, and connects the tabs to
 * their locks and badges. OnInit fills both pages at once, so that switching tabs only changes the
 * selected page.
 */
using TaskUI;

namespace Game.Meta;

/// <summary>The daily and the weekly tasks, each on a tab.</summary>
public sealed class TaskWindow : BattleWindow<TaskMainNode, TaskNode>, ITaskWindow
{
    public void closeWindow(IPopupWindow? secondWindow) => CloseBtnEvent();

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.dailyNode.reload(educationNode, educationData.dailyTaskObj, needSpecTask: true);
        viewNode.weekNode.reload(educationNode, educationData.weekTaskObj, needSpecTask: false);

        var weekUnlock = educationData.weekTaskObj.unlockSystemData;
        Scope.BindUnlock(weekUnlock, viewNode.weekTaskBtn.isLocked);
        // While the weekly tasks are locked, a click leads back to the daily tab.
        viewNode.weekTaskBtn.Clicked.Add(() => viewNode.type.SelectedPage = weekUnlock.IsOpenOrTell() ? "Week" : "Daily");

        var daily = Scope.BindBadge(RedPointKey.DailyTaskTab, viewNode.dailyTaskBtn.redPointStatus);
        var week = Scope.BindBadge(RedPointKey.WeekTaskTab, viewNode.weekTaskBtn.redPointStatus);
        // Opens on the weekly tab only if it alone has a red point; with both or neither, the
        // window's default stays.
        if (!daily.isRedPoint && week.isRedPoint)
            viewNode.type.SelectedPage = "Week";

        // Offered from two claimable tasks on, as a single one has its own row.
        Scope.EverySecond(() => viewNode.claimAllBtn.Visible = educationData.TasksToClaim > 1);
        viewNode.claimAllBtn.Clicked.Add(ClaimAll);
    }

    private void ClaimAll()
    {
        educationNode.onClaimReward(educationData.ClaimAllTasks());
        // Hides the button at once instead of at the next tick.
        viewNode.claimAllBtn.Visible = false;
    }
}
