/*
 * Plays the sale in which tags, held as hdPoint, are spent on drawing from a board or on the
 * shelves of the exchange. Two tests tap through the window and watch the red dots, with CloseNews
 * clearing the reward window between taps. The other two load a hub without windows and run many
 * boards, to check the chances, the rotation of prizes and the save.
 */
using TicketUI;
using WYHDUI;

namespace Game.Tests.Events;

/// <summary>The old trader's clearance sale, on real content.</summary>
public sealed class WYHDTests : GameTest
{
    private static WYHDData Sale => Hub.wyhdData!;

    /// <summary>
    /// Demands that a reward has been shown, closes it, and gives the page half a second before the
    /// next tap.
    /// </summary>
    private static void CloseNews()
    {
        Open<RewardWindow>().HideImmediately();
        Play(0.5);
    }

    [Fact]
    public void Two_quick_taps_with_one_tag_give_one_ware_and_leave_none()
    {
        EnterInWeek(5);
        Give("wyhdDrawTicket", 1);
        Assert.True(HasDot("WYHDDraw"));
        var page = OpenFromList<WYHDWindow>(Sale).Page<WYHDDrawNode>()!;
        var button = page.footNode.drawBtn;

        // Both taps come before the reward is closed, and a third follows when no tag is left.
        // Together they may draw one ware and must not take the tags below zero.
        Tap(button);
        Tap(button);
        CloseNews();
        Tap(button);
        Play(1);

        Assert.Equal((0, 1, false), (Sale.hdPoint, Sale.drawData.Drawn.Count(isDrawn => isDrawn), HasDot("WYHDDraw")));
    }

    [Fact]
    public void Five_visits_bring_the_last_milestone_and_the_portrait_by_taps_and_leave_no_dot()
    {
        EnterInWeek(5);
        // On a visit he claims his tasks and takes the first pack. The five visits have to bring
        // 90 tags in all.
        VisitForFiveDays(20, () =>
        {
            Sale.taskData.taskList.ForEach(task => Hub.claimTicketTask(Sale, task));
            Hub.takeTicketPack(Sale, Sale.packData.cells[1]);
        });

        Assert.Equal(90, Sale.hdPoint);
        Play(1);
        var window = Open(new WYHDWindow(Sale));
        var page = window.Page<WYHDDrawNode>()!;
        Tap(page.footNode.animeBox);
        // Each draw must lower the tags, or the loop would not end.
        while (Sale.hdPoint > 0)
        {
            Tap(page.footNode.multipleDrawBtn);
            CloseNews();
        }

        foreach (var milestone in Sale.drawData.stackList)
        {
            // The cell is found by the milestone's place in stackList, so the list on the page has
            // to keep the same order.
            var cell = page.stackRewardList.GetChildAt(Sale.drawData.stackList.IndexOf(milestone));
            Tap(cell);
            CloseNews();
            Assert.Equal(MilestoneState.Claimed, milestone.state);
        }

        Assert.False(HasDot("WYHDDraw"));
        TapTab(window, HDModule.Exchange);
        var cards = window.Page<TicketExchangeNode>()!.cellList;
        var goose = cards.Children.OfType<TicketCostumeCard>().Single();
        Tap(goose.buyBtn);
        CloseNews();
        Assert.Equal((true, "已擁有"), (Hub.isOwned(Sale.exchangeData.cells[1]), goose.doneLabel.Text));
        Hub.takeTicketPack(Sale, Sale.packData.cells[2]);
        while (Sale.hdPoint > 0)
            Hub.drawFromBoard(Sale, 1);
        // Leaving the tab and coming back shows the shelves to him again, which puts out the dot
        // for what he has seen.
        TapTab(window, HDModule.Task);
        TapTab(window, HDModule.Exchange);
        Assert.False(HasDot("WYHDExchange"));
        Give("wyhdEquipTicket", 1);
        Assert.True(HasDot("WYHDExchange"), "Another tag reminds him of what he can still get.");
        // Every ware is bought until it can no longer be had, so nothing is left that could
        // justify a dot on the event.
        foreach (var ware in Sale.exchangeData.cellList)
        {
            while (Hub.canExchange(ware))
                Hub.exchangeTickets(Sale, ware);
        }

        Assert.False(HasDot("WYHD"));
    }

    /// <summary>
    /// The first draw of each board is counted by its level, and the other 14 empty the board of 15
    /// so that the next starts full. A share may differ by 0.03 from the chance shown, which is 45
    /// of the 1500 boards.
    /// </summary>
    [Fact]
    public void Many_draws_come_at_the_chances_that_the_player_is_told()
    {
        const int Boards = 1500;
        SetWeek(5);
        var hub = SamplePlayer.Late.LoadHub();
        var (sale, board) = (hub.wyhdData!, hub.wyhdData!.drawData);
        var drawn = new int[3];
        for (var i = 0; i < Boards; i++)
        {
            hub.addResource(sale.resourceType, 15);
            drawn[board.slotList[hub.drawFromBoard(sale, 1)!.Value.Slots[0]].config.level - 1]++; // the later draws depend on it
            hub.drawFromBoard(sale, 14);
        }

        Assert.Equal(Boards, board.totalDrawRounds);
        Assert.All(board.Rates.Zip(drawn), tier => Assert.Equal(tier.First.Chance, (double)tier.Second / Boards, 0.03));
    }

    [Fact]
    public void A_bag_deals_its_types_evenly_a_limited_prize_runs_out_and_the_shelves_survive_a_restart()
    {
        SetWeek(5);
        var board = SamplePlayer.Late.LoadHub().wyhdData!.drawData;
        for (var i = 1; i < 30; i++)
            board.NextRound();

        // With the first board, 29 further rounds make 30, and 20 + 1 + 9 = 30 prizes of ids 1 to
        // 3 have been dealt. Prize 2 came once and then no more.
        Assert.Equal([(1, 20), (2, 1), (3, 9), (11, 2)], board.rewards.Values.Take(4).Select(prize => (prize.id, prize.count)));
        var saved = (Dictionary<string, object?>)JsonParse.DeserializeObject(JsonParse.SerializeObject(board.toCacheData()))!;
        var loaded = new WYHDDrawData();
        loaded.reloadByData(saved, board.config);
        // The two saves are compared instead of the objects. Strict also fails on a key that one
        // side has and the other lacks.
        Assert.Equivalent(saved, JsonParse.DeserializeObject(JsonParse.SerializeObject(loaded.toCacheData())), strict: true);
    }
}
