/*
 * Plays daily and weekly tasks and the timed blessings in the running game and checks status,
 * rewards, red dots and windows. Each test first enters as a sample player, which gives Hub and
 * Main the state that the helpers read and change. Tests tap the windows or call Hub directly, and
 * move time with Play, PlayUntil and Skip. A task goes from Unlock to Complete to Claim, its claim
 * counts towards the chests of its set, and a new period starts the daily set again.
 */
using Messages;
using TaskUI;

namespace Game.Tests.Meta;

public sealed class TaskTests : GameTest
{
    private TaskDataRoot Daily => Hub.dailyTaskObj.dataRoot;

    private SpecTaskData Blessing => Hub.specTaskDataRoot.dataList[0];

    [Fact]
    public void A_task_counts_in_battle_lights_its_dots_and_pays_once()
    {
        Enter();
        Hub.staySpecTask(Blessing);
        var task = DailyOf(TaskType.JSXG);
        // Leaves the task one short of its goal, so the battle must supply the last step. With a
        // goal of 50 and 20 done, it adds 29.
        Hub.statJSXG(new TaskParameters(task.singleConfig.count - task.count - 1));
        // Another finished task or open chest could light the shared dots too, so everything else
        // is claimed before they are checked.
        foreach (var other in Hub.taskObjs.Values)
            ClaimAllBut(other, task);
        string[] keys = [TaskBadges.KeyOf(task), RedPointKey.DailyTaskTab, RedPointKey.Task];
        Assert.DoesNotContain(keys, IsLit);

        PlayUntil(() => task.status == TaskStatus.Complete);
        Assert.All(keys, key => Assert.True(IsLit(key), key));

        PopupManager.Instance.HideAllWindow(); // the claimed chests may have completed a page of stickers
        Tap(Main.uiNode.taskBtn);
        var page = Open<TaskWindow>().viewNode.dailyNode;
        Play(0.5f);
        var gems = Hub.totalGem;
        Tap(page.CellOf(task).node.btn);
        // The tap has already claimed the task, so a second claim gives null and the gems rise by
        // 10 just once.
        Assert.Null(Hub.claimTask(Hub.dailyTaskObj, task));
        Play(3);
        Assert.Equal((gems + 10, gems + 10), (Hub.totalGem, Hub.totalShowGem));
        Assert.Equal("claimed", page.CellOf(task).node.status.SelectedPage);

        foreach (var other in Hub.taskObjs.Values)
            ClaimAllBut(other, null);
        Assert.DoesNotContain(keys, IsLit);
    }

    [Fact]
    public void Claims_open_chests_and_count_for_the_week_and_a_new_period_takes_it_all_back()
    {
        Enter();
        BeginDay(5);
        var kills = DailyOf(TaskType.JSXG);
        // The plain reward of 10 is first raised by half and then gets the fixed 10: 10 * 1.5 + 10
        // = 25. Adding before raising would give 30.
        Hub.setPropertyValue(BattleProperty.DailyTaskGemRate, "test", 0.5);
        Hub.setPropertyValue(BattleProperty.DailyTaskGemCount, "test", 10);
        foreach (var task in Daily.dataList.Take(3))
        {
            task.complete();
            Assert.Equal(25, Hub.claimTask(Hub.dailyTaskObj, task)![0].count);
        }

        Assert.Equal([TaskStageStatus.Unlock, TaskStageStatus.Lock, TaskStageStatus.Lock, TaskStageStatus.Lock], Daily.basic.stageList.Select(chest => chest.status));
        // Each daily claim also counts one for this weekly task, so three claims make 3.
        Assert.Equal(3, Hub.taskDatas[TaskType.MRRW].Single().count);
        Assert.Equal(0.375f, Open(new TaskWindow()).viewNode.dailyNode.stageNode.getBarValueByStage(3));
        // Three claims open the first of the four chests. The second is still locked, so claiming
        // it gives null.
        Assert.Null(Hub.claimTaskStage(Hub.dailyTaskObj, Daily.basic.stageList[1]));
        Assert.Equal(100, Hub.claimTaskStage(Hub.dailyTaskObj, Daily.basic.stageList[0])![0].count);

        var step = kills.index;
        Hub.statTaskConCountByMore("trainLevel", 500);
        Hub.statTaskConCountByMore("trainLevel", 1);
        // Announcing the running period again changes nothing. A new number, 6 below, empties the
        // counts, locks the chests and moves the task to its next index.
        BeginDay(5);
        Assert.Equal((3, step), (Daily.basic.count, kills.index));

        BeginDay(6);
        Assert.Equal((0, step + 1, 0, TaskStatus.Unlock), (Daily.basic.count, kills.index, kills.count, kills.status));
        Assert.All(Daily.basic.stageList, chest => Assert.Equal(TaskStageStatus.Lock, chest.status));
        Assert.Equal(TaskStatus.Complete, DailyOf(TaskType.DTMRDL).status);
    }

    [Fact]
    public void One_tap_claims_both_sets_with_what_the_claims_themselves_complete()
    {
        Enter();
        foreach (var set in Hub.taskObjs.Values)
            ClaimAllBut(set, null);
        BeginDay(5);
        Daily.dataList.ForEach(static task => task.complete());
        var (week, gems) = (Hub.taskDatas[TaskType.MRRW].Single(), Hub.totalGem);

        Tap(Open(new TaskWindow()).viewNode.claimAllBtn);

        // Single demands one gem row, so the gems of all claims must be merged into it, and it
        // must equal what the purse gained since before the tap.
        Assert.Equal(Hub.totalGem - gems, Open<RewardWindow>().reward.Single(static one => one.rewardId == Resource.Gem).count);
        Assert.All(Daily.basic.stageList, static chest => Assert.Equal(TaskStageStatus.Claim, chest.status));
        Assert.Equal(TaskStatus.Claim, week.status);
        Assert.False(IsLit(RedPointKey.WeekTaskTab));
    }

    [Fact]
    public void A_blessing_raises_gold_until_it_ends_and_then_rests()
    {
        Enter();
        var cell = (SpecTaskCellNode)Open(new TaskWindow()).viewNode.dailyNode.list.GetItem(0)!;
        Play(0.5f);
        Tap(cell.node.btn);
        PopupManager.Instance.HideAllWindow();
        Assert.Equal(1, Hub.specTaskGetCoinRate);
        PlayUntil(() => Blessing.count > 0);

        Hub.addSpecTaskAds(Blessing);
        // The blessing still runs after these 25 minutes and is over after 15 more, so the two
        // leaps lie on either side of its end.
        SkipAndTick(TimeSpan.FromMinutes(25));
        Assert.Equal((SpecTaskStatus.Stay, 1), (Blessing.status, Hub.specTaskGetCoinRate));

        SkipAndTick(TimeSpan.FromMinutes(15));
        Assert.Equal((SpecTaskStatus.Cooldown, 0), (Blessing.status, Hub.specTaskGetCoinRate));
        // At most 13,800 seconds of rest are left, less than the 14,400 of the next four hours, so
        // that leap surely ends the rest.
        Assert.InRange(Blessing.RemainTime, 13700, 13800);

        SkipAndTick(TimeSpan.FromHours(4));
        Assert.Equal((SpecTaskStatus.Unlock, 0, 0), (Blessing.status, Blessing.count, Blessing.ads.count));
    }

    [Fact]
    public void A_blessing_tells_only_the_honour_that_the_limit_of_the_day_has_let_him_earn()
    {
        Enter();
        // Each forced unlock draws the blessing anew, until it is one that counts honour.
        while (Blessing.singleConfig!.resource!.resourceType != Resource.Honor)
            Blessing.unlock(stage: 100, force: true);
        Hub.staySpecTask(Blessing);
        var before = Hub.curCollectedHonor;
        PlayUntil(() => Blessing.count > 1);
        // The blessing may tell no more honour than was really collected since it began.
        Assert.InRange(Blessing.count, 1, Hub.curCollectedHonor - before);

        // Uses up the honour limit. Two more stages are then passed, and the count must stay where
        // it was.
        Hub.addStageHonor(Hub.getMaxStageHonor());
        var (told, stage) = (Blessing.count, Hub.chapterData!.stage);
        PlayUntil(() => Hub.chapterData.stage > stage + 1);
        Assert.Equal(told, Blessing.count);
    }

    [Fact]
    public void A_tea_break_in_the_last_seconds_of_a_blessing_extends_it()
    {
        Enter();
        var cell = (SpecTaskCellNode)Open(new TaskWindow()).viewNode.dailyNode.list.GetItem(0)!;
        Play(0.5f);
        Tap(cell.node.btn);
        // Two seconds are left, so the second tap still meets a running blessing and leads to the
        // tea break.
        Skip(TimeSpan.FromSeconds(Blessing.RemainTime - 2));
        Tap(cell.node.btn);
        Open<TeaBreakWindow>();
        Open<TaskWindow>();
        Play(1);
        // The boost stays 1 after the extension; it does not add up to 2.
        Assert.Equal((SpecTaskStatus.Stay, 1, 1), (Blessing.status, Blessing.ads.count, Hub.specTaskGetCoinRate));
        Assert.InRange(Blessing.RemainTime, Blessing.config.ads.time - 10, Blessing.config.ads.time);
    }

    [Fact]
    public void A_blessing_that_outlasted_its_rest_unseen_leaves_no_boost_behind()
    {
        Enter();
        Hub.staySpecTask(Blessing);
        // A single leap passes both the end of the blessing and the end of its rest, so no update
        // falls into the Cooldown between them, and the boost must go all the same.
        SkipAndTick(TimeSpan.FromHours(9));
        Assert.Equal((SpecTaskStatus.Unlock, 0), (Blessing.status, Hub.specTaskGetCoinRate));
    }

    [Theory]
    [InlineData(TaskType.XL, EduTab.Training, true)]
    [InlineData(TaskType.LW, EduTab.Training, true)]
    [InlineData(TaskType.ST, EduTab.None, true)]
    [InlineData(TaskType.SJMJ, EduTab.Training, true)]
    [InlineData(TaskType.CZMJ, EduTab.Training, true)]
    [InlineData(TaskType.JSXG, EduTab.None, false)]
    [InlineData(TaskType.DSGW, EduTab.Store, false)]
    public void Go_closes_the_window_and_points_at_the_button_until_the_next_touch(int type, EduTab tab, bool points)
    {
        Enter();
        Give("gold", 1_000_000);
        Open(new TaskWindow());
        // This type leaves the window open, unlike the types in the rows above.
        Main.doTaskGuideAction(TaskType.GKGG);
        Assert.IsType<TaskWindow>(UIRoot.Instance.TopWindow);

        Main.doTaskGuideAction(type);
        Play(1);
        // A null gestureNode counts as no pointer, as does a hidden one.
        Assert.Equal((null, tab, points), (UIRoot.Instance.TopWindow, Main.uiNode.eduTab, Main.gestureNode is { Visible: true }));

        Touch(InputKind.TouchBegan, new Vector2(750, 600));
        Frames(1);
        Assert.False(Main.gestureNode is { Visible: true });
        Assert.True(Main.needAutoChangeTab, "the next tab opens at its marked page again");
    }

    [Theory]
    [InlineData(true, "可通过修炼获得悟性以升级秘籍")]
    [InlineData(false, "悟性不足，修炼已不再增加，去商店的每周兑换看看吧")]
    public void Who_lacks_Focus_for_a_book_is_sent_where_he_still_gets_some(bool byTraining, string told)
    {
        Enter();
        Hub.costResource(Resource.Focus, Hub.resourceCount(Resource.Focus));
        Hub.trainingDataRoot.canUpgradeTrainingLevel = byTraining;
        Open(new TaskWindow());
        Tells(LocalizedUtils.StringForKey(told), () => Main.doTaskGuideAction(TaskType.SJMJ));
    }

    [Fact]
    public void The_days_list_holds_what_can_be_done_by_now()
    {
        EnterAs(SamplePlayer.New);
        var unlocks = Hub.unlockSystemDataRoot;
        unlocks.dailyTaskData.unlock();
        Assert.Equal([], Listed());
        unlocks.resetUnlockData.unlock();
        Assert.Equal([TaskType.LW], Listed());
        unlocks.breakthroughUnlockData.unlock();
        Assert.Equal([TaskType.LW, TaskType.ST], Listed());

        // Keeps just the two types under test, so an empty result does not mean an empty list. A
        // new window is opened each time so that it shows the current unlocks.
        static IEnumerable<int> Listed()
        {
            var window = Open(new TaskWindow());
            var listed = window.viewNode.dailyNode.dataList.Select(static task => task.taskType).ToList();
            window.HideImmediately();
            return listed.Where(static type => type is TaskType.LW or TaskType.ST);
        }
    }

    /// <summary>
    /// Binds the key with an empty callback, merely to get the badge and read its present state.
    /// </summary>
    private static bool IsLit(string key) => new Scope().BindBadge(key, _ => { }).isRedPoint;

    private void Enter() => EnterAs(SamplePlayer.Mid);

    private TaskData DailyOf(int type) => Daily.dataList.Single(task => task.taskType == type);

    /// <summary>
    /// The end time is the largest int, so the period cannot run out during the long leaps of the
    /// tests.
    /// </summary>
    private void BeginDay(int period) => Hub.openGetSuccByRequest(new Dictionary<int, OpenGetModel>
    {
        [200] = new() { Period = period, IsOpen = true, EndTime = int.MaxValue },
    });

    /// <summary>
    /// The time played after the leap lets the game act on the new clock. It also counts against
    /// remaining times, so checks on those need some slack.
    /// </summary>
    private void SkipAndTick(TimeSpan time)
    {
        Skip(time);
        Play(1.5f);
    }

    /// <summary>
    /// Claims the tasks before the chests, because those claims are what opens the chests. With
    /// null for kept, nothing is spared. The list is walked while claiming, so a claim must not add
    /// or remove entries.
    /// </summary>
    private void ClaimAllBut(TaskObject set, TaskData? kept)
    {
        foreach (var task in set.dataRoot.dataList.Where(task => task != kept))
        {
            task.complete();
            Hub.claimTask(set, task);
        }

        foreach (var chest in set.dataRoot.basic.stageList)
            Hub.claimTaskStage(set, chest);
        Hub.CloseReceipts();
    }
}
