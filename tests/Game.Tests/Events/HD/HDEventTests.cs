/*
 * Covers what the weekly events share: tasks that pay points, the exchange of points for gems, red
 * dots, the event list, side buttons, news banners and the renewal of a run. Ferry, which is open
 * in week 6, serves the cases about tasks and exchange; the nested Tree is a minimal event for
 * those about runs and side buttons. A test enters a chosen week, acts through the windows or
 * straight on Hub, and reaches later runs with Skip followed by TurnCalendar.
 */
using HDCommonUI;
using HDUI;

namespace Game.Tests.Events;

public sealed class HDEventTests : GameTest
{
    private static HDData Ferry => Hub.hdData9!;

    private static GuideAnimeManager News => GuideAnimeManager.Instance;

    private static bool ListHasDot => Main.uiNode.hdBtn.redPointObj!.isRedPoint;

    private static bool FerryHasDot => HasDot(Ferry);

    [Fact]
    public void A_task_pays_points_that_buy_once_however_fast_he_taps()
    {
        EnterInWeek(6);
        Assert.True(ListHasDot);
        // Leaves the first task as the one source of points, so its claim accounts for the whole
        // 20.
        foreach (var earned in Ferry.Tasks.Skip(1))
            earned.reset(); // what the sample player did while he grew
        var window = OpenFromList<HDCommonWindow>(Ferry);
        TapTab(window, HDModule.Task);

        Tap(((HDTaskCellNode)window.Page<HDTaskNode>()!.taskList.GetItem(0)!).btn);
        Assert.Equal((20, true), (Ferry.hdPoint, FerryHasDot)); // now he can afford gems
        Give("hdPoint9", 20);
        TapTab(window, HDModule.Reward);
        Assert.False(Main.redPointManager.getRedPointObj(Ferry.currData!.redPointKey + "RewardTab").isRedPoint);

        var gems = Hub.totalGem;
        Tap(((HDRewardCellNode)window.Page<HDRewardNode>()!.rewardList.GetItem(1)!).btn);
        var buy = Open<HDPurchaseWindow>().viewNode.btn;
        Tap(buy);
        Tap(buy);
        Play(1);

        // 20 from the task and 20 given make 40, and one purchase takes 20. The total counts what
        // was earned and is not lowered by spending; a second purchase would have left 0 points.
        Assert.Equal((gems + 4, 20, 40), (Hub.totalGem, Ferry.hdPoint, Ferry.totalHdPoint));
    }

    [Fact]
    public void One_tap_claims_all_steps_of_all_tasks()
    {
        EnterInWeek(6);
        foreach (var task in Ferry.Tasks)
            task.statCount(new TaskParameters(1000) { type = task.taskType, force = true });
        // Summed before the claim, because a claimed task is no longer ready. All steps of a task
        // count, since 1000 fills each of them.
        var steps = Ferry.Tasks.Where(static task => task.IsReady).Sum(static task => task.config.list.Sum(static step => step.active));
        var window = OpenFromList<HDCommonWindow>(Ferry);
        TapTab(window, HDModule.Task);
        var list = window.Page<HDTaskNode>()!.taskList;

        Tap(((ClaimAllRow)list.GetItem(0)!).btn);

        Assert.Equal((steps, false), (Ferry.hdPoint, Ferry.Tasks.Any(static task => task.IsReady)));
        Assert.IsNotType<ClaimAllRow>(list.GetItem(0));
    }

    [Fact]
    public void All_that_he_can_afford_is_exchanged_at_once_for_its_whole_price()
    {
        EnterInWeek(6);
        // Tops him up to exactly 70: three exchanges of 20 fit, short of the limit of four, and
        // give 12 gems with 10 points left.
        Hub.addHDCount(70 - Ferry.hdPoint, Ferry);
        var gems = Hub.totalGem;
        Tap(Open(new HDPurchaseWindow(Ferry.currData!.rewards[2])).viewNode.btn2); // 4 gems for 20 points, four times at most

        Assert.Equal((gems + 12, 10), (Hub.totalGem, Ferry.hdPoint));
    }

    [Fact]
    public void The_list_opens_with_the_events_in_view_that_have_called_him()
    {
        EnterInWeek(3);
        var open = Hub.LiveEvents.Listed.Where(static entry => entry.Data.isOpen).ToList();
        // The fourth card and the last one keep their dots and the others are locked, so the list
        // has to open where both of these can be seen.
        int[] calling = [3, open.Count - 1];
        foreach (var (_, other) in open.Index().ExceptBy(calling, static one => one.Index))
            Main.redPointManager.getRedPointObj(other.Data.redPointKey).isLocked = true;
        Assert.True(ListHasDot);

        var list = Open(new HDListWindow()).viewNode.list;

        // A card is wholly in view when the scroll position lies in this range. For a card at 300,
        // 100 high, in a view of 250, that is 150 to 300.
        foreach (var card in calling.Select(place => list.GetItem(place)!))
            Assert.InRange(list.Scroll!.PosY, card.Y + card.Height - list.Scroll.ViewHeight, card.Y);
    }

    [Fact]
    public void A_closed_event_counts_nothing_and_its_card_says_when_it_opens()
    {
        EnterInWeek(5);
        Hub.statTG(new TaskParameters(50));
        var list = Open(new HDListWindow()).viewNode.list;
        var card = Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<HDListCellNode>().Single(one => one.Entry.Data == Ferry);

        Main.OpenEvent(Ferry);

        Assert.IsType<HDListWindow>(Top);
        // Less than seven full days remain until week 6, so the card says 6 days.
        Assert.Contains("6天", card.timeLabel.Text);
        Assert.EndsWith("後開啟", card.timeLabel.Text);
        Assert.False(FerryHasDot);
    }

    [Fact]
    public void What_is_counted_beyond_a_step_completes_the_next_and_a_daily_task_comes_again()
    {
        EnterInWeek(6);
        var (visit, days, stages) = (Ferry.currData!.tasks[1], Ferry.currData.tasks[3], Ferry.currData.tasks[4]);
        Hub.statTG(new TaskParameters(10));
        Hub.statTG(new TaskParameters(55));
        // Stages of 10 and 55 are counted before a claim is made. Five claims follow but three
        // pay, 10 + 15 + 20 = 45; the surplus ones find no complete step.
        foreach (var task in (HDTaskData[])[stages, stages, stages, visit, visit])
            Hub.claimHDTask(task, Ferry);
        Hub.statMRDL();
        // The visit reported again on the same day leaves the claimed task as it is and the days
        // at 1. The next day completes the daily task anew and raises the days to 2.
        Assert.Equal((10 + 15 + 20, 2, TaskStatus.Unlock), (Ferry.hdPoint, stages.index, stages.status));
        Assert.Equal((TaskStatus.AllClaim, 1), (visit.status, days.count));

        Skip(TimeSpan.FromDays(1));
        Play(1);
        Hub.statMRDL();

        Assert.Equal((TaskStatus.Complete, 2), (visit.status, days.count));
    }

    [Fact]
    public void A_run_that_is_not_the_saved_one_starts_fresh_and_a_save_without_one_loses_nothing()
    {
        EnterInWeek(6);
        var saved = new Dictionary<string, object?> { ["picked"] = 3 };
        var tree = new Tree(309);
        tree.reloadByData(saved, Ferry.config);
        var place = tree.toCacheData();
        Give("key2", 2);

        // The save names no run, so the open one is taken as its own and the picks stay.
        Hub.RenewIfOver(tree);
        Assert.Equal((3, 1, 0), (tree.Picked, tree.toCacheData().intValue("run"), tree.Settled));

        Skip(TimeSpan.FromDays(8));
        TurnCalendar();
        Hub.RenewIfOver(tree);
        Assert.Equal(3, tree.Picked); // between the runs

        // With the eight days above this makes 43, which lands in the event's next run, six weeks
        // after the first.
        Skip(TimeSpan.FromDays(35));
        TurnCalendar();
        Hub.RenewIfOver(tree);
        Hub.RenewIfOver(tree);
        // Settled is 3 because Settle adds up the picks before the reload clears them; in the
        // other order it would be 0.
        Assert.Equal((0, 3, 0), (tree.Picked, tree.Settled, Hub.resourceCount(Resource.Key2)));
        // The dictionary handed out earlier must be the one still written to, or whoever holds it
        // would keep the old run.
        Assert.Same(place, tree.toCacheData());
        Assert.Equal(2, place.intValue("run"));
    }

    [Fact]
    public void At_most_two_side_buttons_stand_and_they_change_with_the_week()
    {
        EnterInWeek(1);
        EventEntry In(int window) => new(new Tree(window), _ => new HDListWindow()) { HasSideButton = true };
        // Replaces the register with four events made for this case, so the buttons have to be
        // reloaded before they are looked at.
        Hub.LiveEvents = new EventRegister(Hub, [In(321), In(315), In(326), In(301) with { IsListed = false }]);
        var column = Main.uiNode.rightSideList;
        EventSideButton[] buttons =
            [column.Find<EducationUI.YLXXSideBtn>(), column.Find<EducationUI.CXHDSideBtn>(), column.Find<EducationUI.TreeHDSideBtn>()];
        Array.ForEach(buttons, button => button.reload(Main));
        Assert.Equal([true, false, false], buttons.Select(button => button.Visible)); // the unlisted one has the other place

        Skip(TimeSpan.FromDays(7));
        TurnCalendar();

        Assert.Equal([false, false, true], buttons.Select(button => button.Visible));
    }

    [Fact]
    public void Every_event_that_claims_a_side_button_has_one()
    {
        EnterInWeek(1);
        var buttons = Main.uiNode.rightSideList.btnList.OfType<EventSideButton>().Select(button => button.Entry);

        // Compares entries but prints type names, so a failure tells which event lacks its button.
        Assert.Equal([], Hub.LiveEvents.All.Where(entry => entry.HasSideButton).Except(buttons).Select(entry => entry!.Data.GetType().Name));
    }

    [Fact]
    public void The_banner_of_a_finished_task_leads_to_its_event()
    {
        EnterInWeek(6);
        News.addHDGetAnime(Ferry, "a task that no other event has");
        PlayUntil(() => News.curAnime is HDTaskCompleteAnime);
        Play(0.5);

        Touch(InputKind.TouchBegan, UIRoot.Instance.ToScreen(new(750, 300)));
        Touch(InputKind.TouchEnded, UIRoot.Instance.ToScreen(new(750, 300)));

        Assert.NotNull(Open<EventWindow>());
    }

    [Fact]
    public void The_day_s_visit_is_announced_once_for_all_events_while_he_fights_on()
    {
        EnterInWeek(1);
        PlayUntil(() => !News.inAnime);
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => News.curAnime is HDTaskCompleteAnime);
        Play(0.5);

        // The banner on show is no longer in the queue, so 0 means that no second one is waiting.
        Assert.Equal((0, false), (News.animeQue.OfType<HDTaskCompleteAnime>().Count(), News.HoldBattle));

        Touch(InputKind.TouchBegan, UIRoot.Instance.ToScreen(new(750, 300)));
        Touch(InputKind.TouchEnded, UIRoot.Instance.ToScreen(new(750, 300)));
        Assert.NotNull(Open<HDListWindow>());
    }

    /// <summary>An event that knows nothing of runs.</summary>
    private sealed class Tree(int window) : UnitSimpleData<HDConfig>, IRenewedEvent
    {
        public int Picked { get; private set; }
        public int Settled { get; private set; }
        public EventRun Run { get; } = new();
        public IEnumerable<IGoal> Goals => [];
        public IEnumerable<int> Tickets => [Resource.Key2];
        public string module => "hd";
        public int configId => 99;
        public string name => "";
        public HDAppearanceConfig appearance => Ferry.appearance;
        public List<string> activeModule => [];
        public string channel => "";
        public int order => 0;
        public bool isOpen => openData.isOpen;
        public bool display => true;
        public OpenData openData => Hub.openDataRoot.getData(window)!;
        public UnlockSystemData? unlockData => null;
        public string redPointKey => "";

        public void Settle(EducationData hub) => Settled += Picked;

        /// <summary>
        /// The run is written into the cache first, so the dictionary that the base returns holds
        /// it.
        /// </summary>
        public override Dictionary<string, object?> toCacheData()
        {
            Run.Save(cacheData);
            return base.toCacheData();
        }

        protected override void reloadDataByData(Dictionary<string, object?>? parameters)
        {
            Picked = parameters.intValue("picked");
            Run.Load(parameters);
        }

        protected override void reloadDataByConfig() => Picked = 0;
    }
}
