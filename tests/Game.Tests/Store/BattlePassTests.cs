/*
 * Checks how passes turn points or stages into levels, and how their windows follow a season. The
 * first two tests work on bare level data that Levels builds from a two-entry list. The others
 * enter the game, feed it statistics through calls such as statMRDL and statYL, and look at pages,
 * red dots and windows. testResetBp begins the pass anew, so it comes before the counting in each
 * test that depends on a fresh season.
 */
namespace Game.Tests.Store;

public sealed class BattlePassTests : GameTest
{
    private static BPDataRoot Pass => Hub.bpDataRoot;

    /// <summary>
    /// The list asks for 10 points and then 20 more. With 35 points, 10 pay for level 1 and 20 for
    /// level 2, which leaves 5; the level-up event is raised once for the whole addition, not once
    /// per level.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 9, 0)]
    [InlineData(10, 1, 0, 1)]
    [InlineData(35, 2, 5, 1)]
    public void Points_carry_over_from_level_to_level(int points, int level, int rest, int levelUps)
    {
        var (track, raised) = (Levels<BPActiveData>(null), 0);
        track.levelupAction += _ => raised++;
        track.addCount(points);
        Assert.Equal((level, rest, levelUps), (track.level, track.count, raised));
    }

    [Fact]
    public void A_saved_level_follows_a_changed_list_and_a_smaller_stage_takes_none_away()
    {
        const string saved = """{"level": 3, "count": 5, "totalCount": 12}""";
        var (points, stages) = (Levels<BPActiveData>(saved), Levels<WYBZActiveData>(saved));
        // The saved level 3 does not fit a list of two, so it is worked out again from the saved
        // total of 12. Points are spent on levels, 12 - 10 = 2, while a stage is compared as it
        // stands and keeps 12.
        Assert.Equal((1, 2, 1, 12), (points.level, points.count, stages.level, stages.count));
        stages.setCount(3);
        Assert.Equal(1, stages.level);
        // For stages the entries are absolute marks, so 20 reaches the last one; for points the
        // same list would need 10 + 20 = 30.
        stages.setCount(20);
        Assert.True(stages.isMaxLevel);
    }

    [Fact]
    public void Thrown_dice_finish_steps_whose_points_reach_a_level_and_the_next_is_sold_for_gems()
    {
        EnterInWeek(1);
        Hub.testResetBp();
        Hub.statMRDL();
        Assert.Equal(80, Hub.claimAllBpTask());
        Hub.statMRDL(); // a day counts once
        // A count of 155 completes two steps worth 60 points each. One is claimed through its cell
        // and the other by the claim-all button, which together with the 80 from before makes 200.
        Hub.statYL(new TaskParameters(155)); // the steps of 10 and of 150
        var page = Open(new BPWindow()).bpNode!;
        Assert.Equal("task", page.tab.SelectedPage);
        Tap(((BattlePassUI.BPTaskCellNode)page.taskList.GetItem(0)!).btn);
        Frames(2);
        Tap(page.cliamAllTaskBtn);
        Assert.Equal((80 + 60 + 60, 3, 0), (Pass.active.totalCount, Pass.active.level, Pass.currData!.getCompletedTaskCount()));

        Tap(page.rewardTabBtn);
        Assert.True(page.rewardList.inAni);
        Tap(page.rewardList);
        Open<RewardWindow>().CloseBtnEvent(); // of all levels that the points have reached, once they have flown there
        Play(3);
        // The page called Claim marks a reward already taken, since the next line finds nothing
        // left to claim in any pass.
        Assert.Equal("Claim", page.rewardList.RowInView(1)!.freeNode.status.SelectedPage);
        Assert.DoesNotContain(Hub.Passes, pass => pass.hasClaimableReward());

        var gems = Hub.totalShowGem;
        Give("bpPoint", 30);
        Play(3);
        Assert.Equal(("3", 50), (page.activeNode.levelLabel.Text, page.activeNode.bar.Value));
        Tap(page.rewardList.RowInView(3)!.levelPurchaseBtn);
        Tap(Open<BPLevelPurchaseWindow>().viewNode.btn);
        Assert.Equal((4, 200), (Pass.active.level, gems - Hub.totalShowGem));
    }

    [Fact]
    public void No_task_calls_him_to_a_full_pass()
    {
        EnterInWeek(1);
        Hub.testResetBp();
        Hub.statMRDL();
        Assert.True(HasDot(RedPointKey.BattlePassTaskTab));
        // The sum of the list is exactly what fills the last level, so steps finished afterwards
        // have nothing to add and must not light the dot.
        Hub.addBPCount(Pass.config.active.list.Sum());
        Hub.statYL(new TaskParameters(10));
        Assert.False(HasDot(RedPointKey.BattlePassTaskTab));
        Hub.testResetBp();
        Hub.statMRDL();
        Assert.True(HasDot(RedPointKey.BattlePassTaskTab));
    }

    [Fact]
    public void What_sells_something_of_a_season_closes_with_it()
    {
        EnterInWeek(1);
        Hub.testResetBp();
        Open(new BPLevelPurchaseWindow());
        Hub.testResetBp();
        PlayUntil(() => Top == null);

        // Leaves 100 seconds of the season, which puts an alert in front of the purchase. The
        // reset then has to close two windows, the alert and the one beneath it.
        Skip(TimeSpan.FromSeconds(Pass.RemainTime - 100)); // in the last week he is asked first
        Tap(Open(new BattlePassPurchaseWindow()).viewNode.btn);
        Open<SimpleAlertWindow>();
        Hub.testResetBp();
        PlayUntil(() => Top == null);
    }

    [Fact]
    public void A_stage_pass_opens_at_its_stage_with_the_rows_that_are_behind_the_player()
    {
        EnterAs(SamplePlayer.Mid);
        Assert.Equal(["tjbz", "wybz"], Hub.wybzDataRoots.Values.Where(pass => pass.isUnlock).Select(pass => pass.module).Order());
        var (third, badge) = (Hub.wybzDataRoots["lybz"], Main.redPointManager.getRedPointObj("lybzWYBZ"));
        Assert.False(badge.isRedPoint);

        DevSteps.GoToStage(235);
        Frames(2);
        // One jump to stage 235 passes several rows, and those behind the player must be ready
        // together, not just the latest.
        Assert.Equal([1, 2, 3], third.Rows.Where(row => third.HasReady(row)).Select(row => row.id));
        Assert.True(badge.isRedPoint);
    }

    /// <summary>
    /// Passing null for the saved text starts the track without progress; otherwise the JSON is
    /// loaded against the same list of 10 and 20.
    /// </summary>
    private static T Levels<T>(string? saved) where T : PassLevelData, new()
    {
        var (list, track) = (new PassListConfig(), new T());
        list.initialize(JsonParse.DeserializeObject("""{"list": [10, 20]}"""));
        track.reloadData(saved == null ? null : JsonParse.DeserializeObject(saved), list);
        return track;
    }
}
