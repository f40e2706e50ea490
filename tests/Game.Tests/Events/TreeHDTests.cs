/*
 * Follows the tree event from its tasks, which earn points, through the prizes, which are paid for
 * with them, to the refreshes and the chests. The first two tests tap in the event's window, and
 * the last works on a loaded hub without one. Prizes are taken one at a time from the lowest, id
 * 10, upwards, and a bare tree makes room for the next. An id is one more than its place in
 * slotList, so slotList[9] is prize 10.
 */
using HDCommonUI;
using TreeHDUI;

namespace Game.Tests.Events;

/// <summary>The tree with ten prizes.</summary>
public sealed class TreeHDTests : GameTest
{
    private static TreeHDData Tree => Hub.treeHDData1!;

    /// <summary>
    /// SingleOrDefault throws if two prizes are ready at once, so each read also checks that there
    /// is at most one. It is null when none is.
    /// </summary>
    private static TreeHDSlotData? Ready => Tree.slotList.SingleOrDefault(slot => slot.status == TreeHDSlotDataStatus.Unlock);

    private static bool ShowsPortrait => Tree.slotList[0].finalReward[0].rewardType == SimpleRewardType.Avatar;

    [Fact]
    public void Five_days_of_tasks_pick_three_trees_bare_and_the_next_run_is_fresh()
    {
        EnterInWeek(2);
        // The event starts from nothing and the change is announced before the window opens, so
        // the page and the numbers below begin from the same state.
        Tree.StartFresh();
        Hub.TellEventRenewed(Tree);
        var window = OpenFromList<TreeHDWindow>(Tree);
        Tap(((HDTaskCellNode)window.Page<HDTaskNode>()!.taskList.GetItem(1)!).btn);
        Assert.Equal((50, 10), (Tree.hdPoint, Ready!.id)); // within the first minute he can pick the lowest
        TapTab(window, HDModule.Chest);
        var page = window.Page<TreeHDChestNode>()!;
        Tap(page.itemNode9); // not its turn: it tells what it is, at most
        Play(1);
        (Top as ItemInfoWindow)?.CloseBtnEvent();
        // Waits until the event's window is on top again, since the next tap has to reach the
        // page.
        PlayUntil(() => Top == window);
        Tap(page.itemNode10.btn);
        CloseRewards();
        // Prize 10 cost 40 of the 50 points. The 10 that are left do not pay for prize 9, so the
        // points, the ready prize and the top window must stay as they are.
        Tap(page.itemNode9.poorBtn);
        Assert.Equal((10, 9, window), (Tree.hdPoint, Ready!.id, Top));

        for (var day = 0; day < 5; day++)
        {
            // The first round plays today without a jump, so five rounds of tasks need four skips.
            Skip(TimeSpan.FromDays(day == 0 ? 0 : 1));
            TurnCalendar();
            Play(1);
            DoTasks();
        }

        // Prizes are bought until the points no longer cover the next. Ready is read anew each
        // time, as a claim moves it on, also into the next tree.
        while (Ready is { } slot && Tree.hdPoint >= slot.config.cost)
        {
            // The portrait is the top prize of the first tree alone.
            Assert.Equal(Tree.finishCount == 0, ShowsPortrait);
            Assert.NotNull(Hub.claimTreeHDReward(Tree, slot));
        }

        Assert.Equal(3, Tree.finishCount);
        Assert.True(HasDot(Tree)); // the chests
        Play(2);
        var keys = Hub.resourceCount(Resource.Key1);
        // The chests are copied into an array first, so that the loop does not depend on the
        // node's children while taps change the page.
        foreach (var chest in page.stageNode.Children.OfType<StageChestNode>().ToArray())
        {
            Tap(chest);
            CloseRewards();
        }

        Assert.Equal((keys + 1, false), (Hub.resourceCount(Resource.Key1), HasDot(Tree)));

        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        // The window was open when its run ended. It has to close by itself and leave the list of
        // events on top.
        PlayUntil(() => Top is HDListWindow);

        Assert.Equal((0, 0, 10, 1), (Tree.hdPoint, Tree.finishCount, Ready!.id, Tree.refreshData.totalCount));
        Assert.All(Tree.stageList, stage => Assert.Equal(TreeHDStageDataStatus.None, stage.status));
        Assert.False(ShowsPortrait); // he has it
    }

    [Fact]
    public void A_double_click_pays_for_one_refresh()
    {
        EnterInWeek(2);
        // With 1000 points a second refresh could be paid for, so a count raised by one shows that
        // the second tap was ignored and not merely too dear.
        Hub.addTreeHDCount(Tree, 1000);
        var window = OpenFromList<TreeHDWindow>(Tree);
        TapTab(window, HDModule.Chest);
        var (button, refreshed) = (window.Page<TreeHDChestNode>()!.refrehBtn, Tree.refreshData.count);
        Play(1);
        Tap(button);
        Tap(button);
        Assert.Equal(refreshed + 1, Tree.refreshData.count);
    }

    [Fact]
    public void A_paid_refresh_leaves_what_is_picked_and_costs_more_each_time()
    {
        SetWeek(2);
        var hub = SamplePlayer.Mid.LoadHub();
        var tree = hub.treeHDData1!;
        tree.StartFresh();
        tree.unlockReward(hub);
        // One prize is already ready, so a second unlock is refused.
        Assert.False(tree.unlockReward(hub));
        hub.addTreeHDCount(tree, 1000);
        hub.claimTreeHDReward(tree, tree.slotList[9]);
        Assert.Null(hub.claimTreeHDReward(tree, tree.slotList[9]));
        Assert.Equal((960, 10), (tree.hdPoint, tree.refreshData.getCost()));
        var picked = tree.slotList[9].reward;

        // The first refresh costs 10 and the second 20, which takes 960 down to 930. The next
        // would cost 30.
        hub.refreshTreeHDReward(tree);
        hub.refreshTreeHDReward(tree);

        Assert.Equal((930, 30, 2), (tree.hdPoint, tree.refreshData.getCost(), tree.refreshData.count));
        Assert.Equal((TreeHDSlotDataStatus.Claimed, picked), (tree.slotList[9].status, tree.slotList[9].reward));
        Assert.Equal([9], tree.slotList.Where(slot => slot.status == TreeHDSlotDataStatus.Unlock).Select(slot => slot.id));
        Assert.Equal(1, tree.slotList[0].rewardId); // the portrait has only changed its cord

        var copy = new TreeHDData();
        // The save goes through text and back, as numbers and lists read from text may come back
        // as other types than those written.
        copy.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(tree.toCacheData())), tree.config);
        Assert.Equal(
            tree.slotList.Select(slot => (slot.id, slot.status, slot.rewardId)), copy.slotList.Select(slot => (slot.id, slot.status, slot.rewardId)));
        Assert.Equal((930, 30, 2), (copy.hdPoint, copy.refreshData.getCost(), copy.refreshData.count));
    }

    /// <summary>
    /// Reports enough deeds for a day's tasks and then claims what is complete. The loop ends
    /// because a claimed task is no longer Complete.
    /// </summary>
    private static void DoTasks()
    {
        Hub.statMRDL();
        Hub.statCQBX(new TaskParameters(6));
        Hub.statTG(new TaskParameters(30));
        Hub.statJBBOSS(new TaskParameters(5));
        Hub.statFB(new TaskParameters(3));
        while (Tree.taskList.Find(task => task.status == TaskStatus.Complete) is { } done)
            Hub.claimHDTask(done, Tree);
    }
}
