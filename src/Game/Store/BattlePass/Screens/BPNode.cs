/*
 * Shows the battle pass as one tab of its window. OnCreated hooks up the node's own controls,
 * reload binds it to the player's data, and reloadView redraws everything, also when a new season
 * starts. Task events refill only the task list, and new points refresh the reward list. Level-ups
 * are played by playLevelUpAni, which waits until the page has the focus and the reward tab is
 * open; prevLevel holds the level reached by the last one.
 */
using CommonUI;
using EducationUI;

namespace BattlePassUI;

/// <summary>The page of the battle pass: level and remaining time at the top, and below them either the tasks or the two tracks.</summary>
public partial class BPNode : IBPNode
{
    private const string RewardPage = "reward";
    private const float AniScrollSpeed = 5000;

    private EducationNode educationNode = null!;
    /// <summary>
    /// Set by getFocus and cleared by removeFocus; while it is false, a level-up is left pending in
    /// prevLevel.
    /// </summary>
    private bool inFocus;

    private EducationData Hub => educationNode.mainData;

    private BPDataRoot Pass => Hub.bpDataRoot;

    public void reload(EducationNode educationNode, string module)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(Hub, it =>
        {
            it.bpTaskCompleteEvent += _ => reloadTaskList();
            it.bpTaskClaimEvent += _ => reloadTaskList();
        });
        Scope.Listen(Pass.active, it =>
        {
            it.addCountAction += _ => rewardList.Refresh();
            it.levelupAction += _ => playLevelUpAni();
        });
        Scope.Listen(Pass, it =>
        {
            it.startAction += reloadView;
            it.anyRewardStateChangeEvent += ShowStatus;
        });
        Scope.BindResource(Resource.Gem, rewardList.Refresh);
        Scope.EverySecond(() => timeLabel.Text = LocalizedUtils.Format(
            "距离结束剩余：[color=#ff9f40]{0}[/color]", DateTimeFormatter.Default2Unit.GetFormatString(Pass.RemainTime)));
        claimAllRewardButton.reload(educationNode, Hub.Passes);
        reloadView();

        var hasTask = Scope.BindBadge(RedPointKey.BattlePassTaskTab, taskTabBtn.redPointStatus).isRedPoint;
        var hasReward = Scope.BindBadge(RedPointKey.BattlePassRewardTab, rewardTabBtn.redPointStatus).isRedPoint;
        // Tasks come before rewards, because their points may unlock more rewards. With neither
        // badge lit, the tab stays as it is.
        if (hasTask || hasReward)
            tab.SelectedPage = hasTask ? "task" : RewardPage;
    }

    public void getFocus()
    {
        inFocus = true;
        // Plays what was gained while the page was out of focus.
        playLevelUpAni();
    }

    public void removeFocus()
    {
        inFocus = false;
        rewardList.SkipAni();
    }

    protected override void OnCreated()
    {
        (rewardList.Progress, rewardList.Decorate) = (() => Pass.active.Progress, OfferLevel);
        // Handlers on the node's own controls belong here and not in reload, which would add them
        // again at each run.
        tab.Changed.Add(playLevelUpAni);
        paidBtn.Clicked.Add(OfferPass);
        cliamAllTaskBtn.Clicked.Add(ClaimAll);
    }

    /// <summary>Claims all steps of the tasks, then the rewards of all passes, since the points may have reached some.</summary>
    private void ClaimAll()
    {
        var points = 0;
        // One call claims a single step per task, and claiming may bring up a next step that is
        // already completed. A task with three finished steps needs three rounds; the round that
        // yields 0 ends the loop.
        while (Hub.claimAllBpTask() is > 0 and var more)
            points += more;
        educationNode.runResourceCollectAnimation(cliamAllTaskBtn, Resource.BPPoint, points);
        // The points are booked already; the rewards wait for FlightTime so that they follow the
        // flying points.
        Scope.After(EducationNode.FlightTime, () => Hub.claimAllReward(Hub.Passes, null));
    }

    private void ShowStatus() =>
        (purchased.SelectedIndex, isFull.SelectedIndex) = (Pass.cycle.paid ? 1 : 0, Pass.active.isMaxLevel ? 1 : 0);

    private void reloadView()
    {
        ShowStatus();
        activeNode.reload(educationNode, Pass.active);
        // Must come before the list's reload: it starts at the level last seen, so that
        // playLevelUpAni can move it to the current one.
        rewardList.ShownLevel = Pass.active.prevLevel;
        rewardList.reload(educationNode, Pass);
        reloadTaskList();
    }

    private void reloadTaskList()
    {
        var season = Pass.ShownTable!;
        // Sorts by the sum of band and id, so lower ids come first within a band.
        taskList.Fill(
            season.taskList.OrderBy(static task => task.SortingBand + task.id),
            (BPTaskCellNode cell, BPTaskData task) => cell.reload(educationNode, task));
        hasCompletedTask.SelectedIndex = season.getCompletedTaskCount() > 0 ? 1 : 0;
    }

    private void playLevelUpAni()
    {
        // With prevLevel 3 and level 5 the animation runs to 5; with both at 5 there is nothing to
        // play.
        if (!inFocus || tab.SelectedPage != RewardPage || Pass.active.prevLevel >= Pass.active.level)
            return;

        // Updated before the animation, so that a further tab change or focus doesn't play the
        // same levels again.
        Hub.updateBattlePassPrevLevel();
        rewardList.playLevelUpAni(Pass.active.level, AniScrollSpeed);
    }

    private void OfferPass()
    {
        // Without a season there is no paid track to sell, so the unlock data answers the click
        // instead.
        if (Pass.currData == null)
            Hub.bpUnlockSystemData.IsOpenOrTell();
        else
            PopupManager.Instance.ShowWindow(new BattlePassPurchaseWindow());
    }

    /// <summary>Shows the price of the next level before its milestone, from level 1 on.</summary>
    private void OfferLevel(TrackRowNode cell, ITrackRow row)
    {
        var (button, cost) = (cell.levelPurchaseBtn, Pass.config.levelPurchaseCost);
        // Goes by the level that the list shows: at 4 the button stands on row 5, at 0 on none.
        button.Visible = rewardList.ShownLevel >= 1 && row.id == rewardList.ShownLevel + 1;
        button.Text = BPLevelPurchaseWindow.PriceText(cost, Hub);
        button.Clicked.Add(OpenLevelPurchase);
    }

    private static void OpenLevelPurchase() => PopupManager.Instance.ShowWindow(new BPLevelPurchaseWindow());
}
