/*
 * Plays a ticket event from claimed tasks and packs to drawn boxes, milestones and exchange,
 * through the real windows and against the data behind them. Each test enters the event in week 3
 * and reads its state through the one property Boxes, so a tap on a window and a direct call on
 * Hub change the same points, board and limits. A point pays for one box, and a board counts as a
 * finished round once its last slot is drawn. The last test goes round the windows and draws
 * straight from the hub, because it needs thousands of draws.
 */
using TicketUI;

namespace Game.Tests.Events.DrawBoard;

/// <summary>The bamboo boxes, played by taps.</summary>
public sealed class SummerHDTests : GameTest
{
    private static SummerHDData Boxes => Hub.summerHDData!;

    [Fact]
    public void Five_days_of_seven_bring_the_portrait_and_leave_no_dot_and_the_next_run_is_fresh()
    {
        EnterInWeek(3);
        TurnCalendar();
        for (var day = 0; day < 5; day++)
        {
            foreach (var task in Boxes.taskData.taskList)
            {
                task.CatchUp(task.target);
                // The points are read before the claim, because the claim itself raises them by
                // the count that the task shows.
                var (before, shown) = (Boxes.hdPoint, task.config.reward[0].count);
                Assert.NotNull(Hub.claimTicketTask(Boxes, task));
                Assert.Equal(before + shown, Boxes.hdPoint);
            }

            foreach (var pack in Boxes.packData.cellList.Where(static pack => pack.config.purchaseType != EventPackType.IAP))
                Assert.True(Hub.takeTicketPack(Boxes, pack));
            // The fifth day ends here without turning the calendar, so the loop skips four days
            // and what was earned on the last one is spent on that same day.
            if (day == 4)
                break;

            Skip(TimeSpan.FromDays(1));
            TurnCalendar();
        }

        var window = OpenFromList<SummerHDWindow>(Boxes);
        var page = window.Page<DrawBoardPage>()!;
        var foot = page.GetChild<DrawFootNode>("footNode")!;
        Tap(foot.animeBox);
        // Which button is tapped depends on what the foot offers at that moment. Each tap must
        // lower the points, as the loop ends only at zero.
        while (Boxes.hdPoint > 0)
        {
            Tap(foot.choice.SelectedPage == "many" ? foot.multipleDrawBtn : foot.drawBtn);
            Assert.IsType<RewardWindow>(Top); // at once
            CloseRewards();
        }

        Assert.Equal(5, Boxes.Board.totalDrawRounds);
        var list = page.GetChild<UIList>("stackRewardList")!;
        // Five rounds must have reached the first five milestones, and each is tapped on its own.
        // The row is scrolled into view and given two frames before its item is fetched.
        foreach (var milestone in Boxes.Board.Milestones.Index().Take(5))
        {
            list.ScrollToItem(milestone.Index);
            Frames(2);
            Tap(list.GetItem(milestone.Index)!);
            CloseRewards();
            Assert.Equal(MilestoneState.Claimed, milestone.Item.state);
        }

        TapTab(window, HDModule.Exchange);
        var hat = Boxes.exchangeData.cells[1];
        var cells = window.Page<TicketExchangeNode>()!.cellList;
        Tap(Enumerable.Range(0, cells.ItemCount).Select(cells.GetItem).OfType<TicketCostumeCard>().Single().buyBtn);
        CloseRewards();
        Assert.True(Hub.isOwned(hat));
        Assert.False(HasDot(Boxes));

        // By now points, draws, milestones and limits have all been used, so the zeros below can
        // only come from the new run and not from an untouched start.
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        Assert.Equal((0, 0, true), (Boxes.hdPoint, Boxes.Board.totalDrawRounds, Boxes.packData.cells[2].canTake));
        Assert.All(Boxes.Tickets, ticket => Assert.Equal(0, Hub.resourceCount(ticket)));
        Assert.All(Boxes.taskData.taskList, task => Assert.NotEqual(TaskStatus.Claim, task.status));
        Assert.All(Boxes.Board.Milestones, milestone => Assert.Equal(MilestoneState.Unclaimable, milestone.state));
    }

    [Fact]
    public void Two_quick_taps_with_one_ticket_open_one_box_and_the_light_ends_on_it()
    {
        EnterInWeek(3);
        Give("summerHDDrawTicket", 1);
        var page = OpenFromList<SummerHDWindow>(Boxes).Page<DrawBoardPage>()!;
        var button = page.GetChild<DrawFootNode>("footNode")!.drawBtn;

        Tap(button);
        Tap(button);

        // Checked before a frame is played: the draw is settled in the data at the tap, and the
        // light only catches up with it afterwards.
        Assert.Equal((0, 1), (Boxes.hdPoint, Boxes.Board.Drawn.Count(static isDrawn => isDrawn)));
        var slots = page.GetChild<UIList>("slotList")!.Children.OfType<DrawSlot>().ToList();
        Play(1);
        Assert.Single(slots, static slot => slot.Light.SelectedIndex == 1);
        PlayUntil(() => Top is RewardWindow);
        // Compares slot by slot, so the lit slots must be the drawn ones at the same positions,
        // not just the same number of them.
        Assert.Equal(Boxes.Board.Drawn, slots.Select(static slot => slot.Light.SelectedIndex == 1));
        CloseRewards();
        Assert.Equal("抽獎15次", page.GetChild<DrawFootNode>("footNode")!.multipleDrawBtn.Text); // never an offer of none
        // No points are left, so this tap must not bring a reward window.
        Tap(button);
        Play(1);
        Assert.IsNotType<RewardWindow>(Top);
    }

    [Fact]
    public void The_exchange_has_words_of_its_own()
    {
        EnterInWeek(3);
        var window = OpenFromList<SummerHDWindow>(Boxes);
        TapTab(window, HDModule.Exchange);
        var rows = window.Page<TicketExchangeNode>()!.cellList;
        foreach (var (cell, words) in new[] { (11, "本日剩餘：1"), (12, "七日剩餘：2"), (13, "剩餘：3") })
            Assert.Equal(words, CardOf(cell).GetChild<TextField>("limitLabel")!.Text);

        // Taken on the data and not by a tap. Cell 11 had one left, so a single take sells it out,
        // and the card must show that in the window that is already open.
        Boxes.exchangeData.cells[11].take();
        Assert.Equal("售罄", CardOf(11).GetChild<Label>("doneLabel")!.Text);

        // Looks the card up again at each call and by the id of its cell, since the position in
        // the list says nothing certain about the id.
        ExchangeCardNode CardOf(int cell) =>
            Enumerable.Range(0, rows.ItemCount).Select(rows.GetItem).OfType<ExchangeCardNode>().Single(card => card.Cell.config.id == cell);
    }

    [Fact]
    public void The_way_from_a_task_leads_to_the_window_in_which_it_is_done()
    {
        EnterInWeek(3);
        var window = OpenFromList<SummerHDWindow>(Boxes);
        TapTab(window, HDModule.Task);
        var rows = window.Page<TicketTaskNode>()!.taskList;
        // The row carries no task to compare here, so it is found by its text. Single fails if two
        // rows were to read alike.
        var daily = Boxes.taskData.taskList.Find(static task => task.taskType == TaskType.MRRW)!;
        Tap(Enumerable.Range(0, rows.ItemCount).Select(rows.GetItem).OfType<TicketTaskCell>()
            .Single(row => row.descLabel.Text == daily.desc).moveBtn);
        Open<TaskWindow>().CloseBtnEvent();
        PlayUntil(() => IsOnMainScreen);
    }

    [Fact]
    public void Many_draws_match_the_rates_that_are_shown()
    {
        EnterInWeek(3);
        const int Boards = 1500;
        Hub.addResource(Boxes.resourceType, Boards * SummerHDDrawData.SlotNum);
        var rates = Boxes.Board.Rates;
        var found = new int[rates.Count];
        for (var board = 0; board < Boards; board++)
        {
            // The prizes are noted before the draw. Only the first box of a board is counted,
            // because later ones depend on what is already gone. The remaining boxes are then
            // drawn to finish the round, so that each sample starts on a full board.
            var prizes = Enumerable.Range(0, SummerHDDrawData.SlotNum).Select(Boxes.Board.PrizeOf).ToList();
            var (_, slots) = Hub.drawFromBoard(Boxes, 1)!.Value;
            // Single also demands that a prize belongs to exactly one of the shown rates.
            found[rates.Index().Single(rate => rate.Item.Prizes.Contains(prizes[slots[0]])).Index]++;
            Hub.drawFromBoard(Boxes, SummerHDDrawData.SlotNum - 1);
        }

        Assert.Equal(1, rates.Sum(static rate => rate.Chance));
        // For a rate of 0.1, 1500 samples have a standard deviation of about 0.008, so the 0.03
        // allowed is nearly four of them.
        Assert.All(rates.Zip(found), pair => Assert.InRange((double)pair.Second / Boards, pair.First.Chance - 0.03, pair.First.Chance + 0.03));
        Assert.Equal((0, Boards), (Boxes.hdPoint, Boxes.Board.totalDrawRounds));
    }
}
