/*
 * Runs the same checks over two events that share FlowerPathData: claims of stops and gifts, the
 * red dot, the end of a run, the daily reset and the told rates. Most tests call Enter, which
 * opens the right week and hands out tickets, and then claim through Hub or by taps on the page. A
 * stop costs one ticket and they are claimed in order, fifteen to a round. A gift pays for the
 * stops still missing before it and starts the next round. The tests of rates load a hub of their
 * own, as they need no window.
 */
using FlowerPathUI;

namespace Game.Tests.Events;

/// <summary>Both flower paths on real content, by taps.</summary>
public sealed class FlowerPathTests : GameTest
{
    /// <summary>
    /// Every module other than YLXX gets the XMWC path, so a third module would need a branch here
    /// and in Enter.
    /// </summary>
    private static FlowerPathData Path(string module) => module == EduModule.YLXX ? Hub.activeYlxxData! : Hub.activeXmwcData!;

    /// <summary>
    /// Asks only for the dot of the draw, whose key is the path's own with "Lottery" behind it.
    /// Dots of other parts of the event do not count in these tests.
    /// </summary>
    private static bool HasDot(FlowerPathData path) => HasDot(path.redPointKey + "Lottery");

    /// <summary>
    /// The week must be set and the calendar turned before the path is fetched and given its
    /// tickets. With tickets: 0 the path starts with what the player already has.
    /// </summary>
    private static FlowerPathData Enter(string module, int tickets)
    {
        EnterInWeek(module == EduModule.YLXX ? 1 : 4);
        TurnCalendar();
        var path = Path(module);
        Hub.addResource(path.resourceType, tickets);
        return path;
    }

    private static T Node<T>(FlowerPathData path, string name) where T : UIObject =>
        OpenFromList<FlowerPathWindow>(path).Page<FlowerPathPage>()!.GetChild<T>(name)!;

    [Theory]
    [InlineData(EduModule.YLXX)]
    [InlineData(EduModule.XMWC)]
    public void Two_quick_taps_with_one_ticket_give_one_prize_and_leave_none(string module)
    {
        var path = Enter(module, tickets: 1);
        var tree = path.lotteryData.treeData;
        Assert.True(HasDot(path));
        Tap(module == EduModule.YLXX ? Main.uiNode.ylxxBtn : Main.uiNode.xmwcBtn);
        var stop = Open<FlowerPathWindow>().Page<FlowerPathPage>()!.GetChild<FlowerStopNode>("node1")!;
        Tap(stop);
        var refused = Open<FlowerClaimWindow>();
        Assert.False(refused.viewNode.hidePreferenceButton.Selected);
        // The box is ticked but the window is cancelled, so the wish not to be asked must not be
        // kept.
        Tap(refused.viewNode.hidePreferenceButton);
        Tap(refused.viewNode.cancelButton);
        PlayUntil(() => refused.IsDisposed);
        Tap(stop);
        var question = Open<FlowerClaimWindow>().viewNode; // he refused, so he is asked again
        var walk = question.defaultClaimButton;
        Tap(question.hidePreferenceButton);
        Tap(walk);
        // The button is held in a variable so that the second tap hits the same one, even though
        // the first has already claimed the stop. It must neither claim again nor push the tickets
        // below zero.
        Tap(walk);
        Play(1);
        Assert.Equal((0, 1, 1, false), (path.hdPoint, tree.ClaimCount, path.lotteryData.Milestones.totalCount, HasDot(path)));

        PopupManager.Instance.HideAllWindow();
        Play(1);
        // The dot and the tickets were both gone, so a new ticket is needed for the second half,
        // in which the stop is claimed without a question.
        Hub.addResource(path.resourceType, 1);
        stop = Node<FlowerStopNode>(path, "node2"); // he is not asked again
        Tap(stop);
        Tap(stop);
        Play(1);
        Assert.Equal((0, 2, 2, false), (path.hdPoint, tree.ClaimCount, path.lotteryData.Milestones.totalCount, HasDot(path)));
    }

    [Fact]
    public void A_gift_costs_the_stops_before_it_pays_them_and_deals_anew_while_the_other_gifts_stay()
    {
        var path = Enter(EduModule.YLXX, tickets: 40);
        var (tree, milestones) = (path.lotteryData.treeData, path.lotteryData.Milestones);
        Hub.ClaimFlowerNode(path, tree.Stops[0]);
        Assert.Null(Hub.ClaimFlowerNode(path, tree.Stops[2])); // not the next one
        var (gift, other) = (tree.exitGiftNodes[1], tree.exitGiftNodes[2]);
        // What is owed must be added up before the claim, since the claim deals new prizes. The
        // range 1..10 holds nine stops: the first was claimed above and is not paid twice.
        var (kept, due) = (other.runtimeAssignedRewards, Worth([.. tree.Stops[1..10], gift]));
        var before = Held();

        Hub.ClaimFlowerNode(path, gift);

        Assert.Equal(due, Held() - before);
        // Of 40 tickets one went on the first stop and nine on the others before this gift, which
        // leaves 30. The gift itself costs nothing and adds nothing to the milestones, so their
        // count is 10.
        Assert.Equal((30, 2, 0, 10), (path.hdPoint, tree.treeRound, tree.ClaimCount, milestones.totalCount));
        // The same object, not an equal one: a gift that was not claimed must not be dealt again.
        Assert.Same(kept, other.runtimeAssignedRewards);

        Hub.ClaimFlowerNode(path, gift, repeatClaim: 5); // the tickets last for three
        // Each repeat now pays for all ten stops, so 30 tickets cover three of the five. The round
        // goes from 2 to 5 and the milestones from 10 to 40.
        Assert.Equal((0, 5, 40), (path.hdPoint, tree.treeRound, milestones.totalCount));
        Assert.Null(Hub.ClaimFlowerNode(path, gift));

        static double Held() => Hub.resourceCount(Resource.YLXXExTicket);
        static double Worth(List<FlowerNodeData> nodes) => nodes.SelectMany(node => node.runtimeAssignedRewards)
            .Where(prize => prize.rewardId == Resource.YLXXExTicket).Sum(prize => prize.count);
    }

    [Theory]
    [InlineData(EduModule.YLXX)]
    [InlineData(EduModule.XMWC)]
    public void At_the_end_of_the_path_a_dot_leads_to_the_free_gift_behind_which_the_next_round_waits(string module)
    {
        var path = Enter(module, tickets: 20);
        var tree = path.lotteryData.treeData;
        foreach (var stop in tree.Stops)
            Hub.ClaimFlowerNode(path, stop);
        // Claims until nothing is due, so that a waiting milestone cannot be the reason for the
        // dot that is checked next.
        while (path.lotteryData.Milestones.hasClaimableReward())
            Hub.ClaimFlowerMilestones(path);
        Hub.ReadFlowerPath(path);
        // Five tickets are still there, but they are also there at the end, when no dot is left.
        // It is therefore the free gift that shows the dot here.
        Assert.True(HasDot(path));

        var gift = Node<FlowerGiftNode>(path, "exitBox3");
        Assert.Equal(1, gift.redPointStatus.SelectedIndex);
        Tap(gift);
        Tap(Open<FlowerClaimWindow>().viewNode.defaultClaimButton);
        Open<RewardWindow>().HideImmediately();

        Play(1);
        // The five tickets are untouched, because all stops before the gift were already paid. The
        // claim opens round 2 with no stop claimed.
        Assert.Equal((5, 2, 0, false, 0), (path.hdPoint, tree.treeRound, tree.ClaimCount, HasDot(path), gift.redPointStatus.SelectedIndex));
    }

    [Theory]
    [InlineData(EduModule.YLXX, 42)]
    [InlineData(EduModule.XMWC, 84)]
    public void The_next_run_is_fresh_also_for_a_player_who_never_saw_the_event_closed(string module, int daysAway)
    {
        var path = Enter(module, tickets: 22);
        var tree = path.lotteryData.treeData;
        Hub.ClaimFlowerNode(path, tree.exitGiftNodes[2]);
        Hub.ClaimFlowerNode(path, tree.Stops[0]);
        // Together with the gift, the stop and the packs this gives each value checked below
        // something to lose. A round has fifteen stops, so of the 22 tickets at least six are left
        // over as well.
        foreach (var ticket in path.ExchangeTickets)
            Hub.addResource(ticket, 3);
        path.packData.cellList.ForEach(pack => pack.take());

        Skip(TimeSpan.FromDays(daysAway));
        TurnCalendar();

        Assert.Equal((1, 0, 0), (tree.treeRound, tree.ClaimCount, path.lotteryData.Milestones.totalCount));
        Assert.All([path.resourceType, .. path.ExchangeTickets], ticket => Assert.Equal(0, Hub.resourceCount(ticket)));
        Assert.All(path.packData.cellList, pack => Assert.Equal(0, pack.takenCount));
        // A reset must also deal the new prizes, since an empty stop would have nothing to give.
        Assert.All(tree.Stops, stop => Assert.NotEmpty(stop.runtimeAssignedRewards));
        Assert.False(HasDot(path));
    }

    [Theory]
    [InlineData(EduModule.YLXX, false)]
    [InlineData(EduModule.XMWC, true)]
    public void When_the_run_ends_the_ranked_path_closes_and_the_other_lets_him_use_up_his_tickets(string module, bool stays)
    {
        var path = Enter(module, tickets: 5);
        var window = OpenFromList<FlowerPathWindow>(path);

        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        Play(1);

        Assert.Equal(stays, Top == window);
        Assert.Equal(stays, Hub.ClaimFlowerNode(path, path.lotteryData.treeData.exitGiftNodes[0]) != null);
        // Comes after the gift, because the stops paid with it are what raises the milestones. On
        // the path that closed both claims must give null.
        Assert.Equal(stays, Hub.ClaimFlowerMilestones(path) != null);
        if (!stays)
            return;

        window.ShowTab(HDModule.Pack);
        Play(1);
        Tells("活動已結束", () => Tap("buyBtn")); // more tickets would only be gold now
    }

    [Theory]
    [InlineData(EduModule.YLXX)]
    [InlineData(EduModule.XMWC)]
    public void Daily_tasks_of_today_count_also_from_before_the_path_opened_to_him_but_not_those_of_yesterday(string module)
    {
        var path = Enter(module, tickets: 0);
        // FindAll makes a list of its own, so claiming does not disturb the loop. Tasks already
        // claimed are passed over, as they could not be done again.
        foreach (var daily in Hub.dailyTaskObj.dataRoot.dataList.FindAll(static daily => daily.status != TaskStatus.Claim).Take(3))
        {
            daily.complete();
            Hub.claimTask(Hub.dailyTaskObj, daily);
        }

        // Starting fresh throws away what the path counted itself. The task can then be complete
        // only if the daily tasks claimed earlier today are looked up again.
        path.StartFresh();
        TurnCalendar();
        Assert.Equal(TaskStatus.Complete, Today().status);

        Skip(TimeSpan.FromDays(1));
        TurnCalendar();
        Assert.Equal((TaskStatus.Unlock, 0), (Today().status, Today().count));

        // Fetched anew at each call, so that the checks after the calendar turns do not look at an
        // old task.
        TicketTask Today() => path.taskData.taskList.Single(static task => task.taskType == TaskType.MRRW);
    }

    [Theory]
    [InlineData(EduModule.YLXX)]
    [InlineData(EduModule.XMWC)]
    public void Five_visits_lead_to_the_last_free_milestone_and_the_portrait_and_leave_no_dot(string module)
    {
        var path = Enter(module, tickets: 0);
        VisitForFiveDays(40, () =>
        {
            // The results are not looked at: on each visit whatever is due is claimed and the rest
            // gives nothing. Tasks go before stages, and packs are limited to free ones, so the
            // tickets counted below cost no money.
            path.taskData.taskList.ForEach(task => Hub.claimTicketTask(path, task));
            path.taskData.stageList.ForEach(stage => Hub.claimTicketTaskStage(path, stage));
            path.packData.cellList.FindAll(pack => pack.config.purchaseType == EventPackType.Free).ForEach(pack => Hub.takeTicketPack(path, pack));
        });

        Play(1);
        // Four rounds of fifteen stops cost 60, so fewer tickets would not last. With 74 at most
        // 14 are left over, not enough for a fifth round.
        Assert.InRange(path.hdPoint, 60, 74);
        var page = Open((FlowerPathWindow)Hub.LiveEvents.Of(path)!.MakeWindow(null)).Page<FlowerPathPage>()!;
        for (var round = 0; round < 4; round++)
        {
            Tap(page.GetChild("exitBox3")!);
            Tap(Open<FlowerClaimWindow>().viewNode.defaultClaimButton);
            Open<RewardWindow>().HideImmediately();
            Play(1);
        }

        // One tap on the first milestone must claim all that are due, which makes five.
        Tap(page.GetChild<TicketUI.MilestoneStripNode>("footNode")!.stackRewardList.GetChildAt(0));
        Open<RewardWindow>().HideImmediately();
        Assert.Equal(5, path.lotteryData.Milestones.claimedCount);
        // ClaimCount is also the index of the next stop. It was set to zero by the last gift, and
        // the 14 tickets at most cannot take it past the fifteen stops.
        while (path.hdPoint > 0)
            Hub.ClaimFlowerNode(path, path.lotteryData.treeData.Stops[path.lotteryData.treeData.ClaimCount]);
        Assert.False(HasDot(path));
        Assert.NotNull(Hub.exchangeTickets(path, path.exchangeData.cells[1]));
    }

    /// <summary>
    /// Four equal chances of which two give the same prize read "50% 25% 25%" when added up and
    /// "25% 25% 25% 25%" when listed. In whole per cents three thirds read as 33 each, so the texts
    /// need not add up to 100.
    /// </summary>
    [Theory]
    [InlineData(EduModule.YLXX, "50% 25% 25%", "33.3% 33.3% 33.3%")]
    [InlineData(EduModule.XMWC, "25% 25% 25% 25%", "33% 33% 33%")]
    public void The_orchids_add_up_the_rates_of_equal_prizes_and_the_plums_list_each_in_whole_per_cents(string module, string first, string last)
    {
        var hub = SamplePlayer.Mid.LoadHub();
        FlowerPathData path = module == EduModule.YLXX ? hub.activeYlxxData! : hub.activeXmwcData!;
        var pools = path.lotteryData.treeData.exitGiftNodes[0].config.rewardPools;
        Assert.Equal((first, last), (Told(pools[0]), Told(pools[^1])));

        static string Told(LotteryPoolConfig pool) => string.Join(' ', pool.Rates.Select(rate => rate.Text));
    }

    [Theory]
    [InlineData(EduModule.YLXX)]
    [InlineData(EduModule.XMWC)]
    public void Many_draws_of_a_gift_come_out_at_the_rates_that_the_player_is_told(string module)
    {
        const int Draws = 6000;
        var hub = SamplePlayer.Mid.LoadHub();
        FlowerPathData path = module == EduModule.YLXX ? hub.activeYlxxData! : hub.activeXmwcData!;
        var tree = path.lotteryData.treeData;
        foreach (var pool in tree.exitGiftNodes.SelectMany(gift => gift.config.rewardPools))
        {
            // A draw gives the index of an offer, and its first reward stands for it. Prizes are
            // counted by id and amount, as two offers with the same prize cannot be told apart
            // afterwards.
            var drawn = Enumerable.Range(0, Draws).Select(_ => pool.Offers[tree.rewardPools[pool.id].draw()].reward[0])
                .CountBy(prize => (prize.rewardId, prize.count)).ToDictionary();
            // Equal prizes may be listed as separate rates, so their chances are added before they
            // are compared with the one count. The lookup throws if a listed prize never came up.
            // Here 0.01 is a tolerance, while the 6 below is a number of decimal places.
            Assert.All(pool.Rates.GroupBy(rate => (rate.Reward[0].rewardId, rate.Reward[0].count)), same =>
                Assert.Equal(same.Sum(rate => rate.Chance), (double)drawn[same.Key] / Draws, 0.01));
            Assert.Equal(1, pool.Rates.Sum(rate => rate.Chance), 6);
        }
    }
}
