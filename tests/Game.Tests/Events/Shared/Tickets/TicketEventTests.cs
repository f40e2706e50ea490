using HDCommonUI;
using Messages;
using TicketUI;

namespace Game.Tests.Events.Tickets;

/// <summary>The pages that all events with tickets share, by taps on the first members.</summary>
public sealed class TicketEventTests : GameTest
{
    private static FlowerPathData Orchids => Hub.activeYlxxData!;

    private static FlowerPathData Plums => Hub.activeXmwcData!;

    [Fact]
    public void Tasks_and_stages_pay_the_tickets_that_they_show_and_leave_no_dot()
    {
        EnterInWeek(1);
        foreach (var task in Orchids.taskData.taskList)
            task.CatchUp(task.target);
        Play(1);
        Assert.True(HasDot("YLXXTask"));
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Task);
        var page = window.Page<TicketTaskNode>()!;
        while (RowsOf<TicketTaskCell>(page.taskList).FirstOrDefault(row => row.status.SelectedPage == "complete") is { } row)
        {
            page.taskList.ScrollToItem(page.taskList.IndexOf(row));
            TapFor(row.btn, row.rewardNode.rewardCfg!);
        }

        foreach (var stage in RowsOf<TicketStageCell>(page.stageList))
            TapFor(stage.btn, stage.itemNode.rewardCfg!);

        Assert.Equal(3, Orchids.taskData.stageList[^1].config.reward[0].count);
        Assert.All(Orchids.taskData.stageList, stage => Assert.Equal(TaskStageStatus.Claim, stage.status));
        Assert.False(HasDot("YLXXTask"));

        static void TapFor(UIObject button, SimpleRewardConfig shown)
        {
            Frames(2);
            var before = Hub.resourceCount(shown.rewardId);
            Tap(button);
            Tap(button); // a second tap in the same moment
            Assert.Equal(before + shown.count, Hub.resourceCount(shown.rewardId));
            CloseNews();
        }
    }

    [Fact]
    public void One_tap_claims_the_tasks_and_the_stages_that_they_reach()
    {
        EnterInWeek(1);
        foreach (var task in Orchids.taskData.taskList)
            task.CatchUp(task.target);
        SimpleRewardListConfig all = [.. Orchids.taskData.Goals.SelectMany(static goal => goal.Reward)];
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Task);
        var (page, before) = (window.Page<TicketTaskNode>()!, Orchids.hdPoint);

        Tap(RowsOf<ClaimAllRow>(page.taskList).Single().btn);

        Assert.Equal(before + all.Where(static one => one.rewardId == Orchids.resourceType).Sum(static one => one.count), Orchids.hdPoint);
        Assert.False(HasDot("YLXXTask"));
        Assert.Empty(RowsOf<ClaimAllRow>(page.taskList));
    }

    [Fact]
    public void An_exchange_takes_its_tickets_once_and_says_what_is_missing()
    {
        EnterInWeek(4);
        Give("xmwcBExTicket", 12);
        var gems = Plums.exchangeData.cells[12];
        Assert.True(HasDot("XMWCExchange"));
        var window = OpenFromList<FlowerPathWindow>(Plums);
        TapTab(window, HDModule.Exchange);
        Assert.False(HasDot("XMWCExchange"));
        var page = window.Page<TicketExchangeNode>()!;
        Tap(page.pageList.GetItem(1)!);
        var button = CardOf<TicketWareCard>(page, gems).buyBtn;
        var before = Hub.totalGem;

        Tap(button);
        Tap(button); // a double click exchanges once
        CloseNews();
        Assert.Equal((before + 20, 7, 1), (Hub.totalGem, Hub.resourceCount(Resource.XMWCBExTicket), gems.remainCount));
        Hub.costResource(Resource.XMWCBExTicket, 5);
        Tells("壓枝銀錢不足", () => Tap(button));

        Popups.HideAllWindow(); // as the "go" of a task does
        Play(0.5);
        Give("xmwcBExTicket", 5);
        Assert.True(HasDot("XMWCExchange"));
    }

    [Fact]
    public void The_money_changer_gives_as_many_as_chosen_and_never_more_than_he_can_pay()
    {
        EnterInWeek(1);
        Give("ylxxSpecialExTicket", 3);
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Exchange);
        var row = CardOf<TicketSwapCell>(window.Page<TicketExchangeNode>()!, Orchids.exchangeData.cells[21]);

        Fill("countInput", "999");
        Assert.Equal(3, row.countNode.count);
        Tap(row.countNode.decreaseBtn);
        Tap(row.buyBtn);

        Assert.Equal((1, 6), (Hub.resourceCount(Resource.YLXXSpecialExTicket), Hub.resourceCount(Resource.YLXXExTicket)));
    }

    [Fact]
    public void Packs_without_a_price_are_there_each_day_and_nothing_is_there_after_the_run()
    {
        EnterInWeek(1);
        var (free, tea) = (Orchids.packData.cells[2], Orchids.packData.cells[3]);
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Pack);
        var rows = window.Page<TicketPackNode>()!.packList;
        var row = (EventPackCellNode)rows.GetItem(2)!;

        Assert.Equal(1, row.redPoint.SelectedIndex);
        Tap(row.payBtn);
        CloseNews();
        Assert.Equal(0, row.redPoint.SelectedIndex);
        Tap(((EventPackCellNode)rows.GetItem(3)!).teaBtn);
        PlayUntil(() => !tea.canTake);
        Assert.Equal((3, false, false), (Orchids.hdPoint, free.canTake, HasDot("YLXXPack")));

        Skip(TimeSpan.FromDays(1));
        TurnCalendar();
        Assert.Equal((true, true, true), (free.canTake, tea.canTake, HasDot("YLXXPack")));

        Skip(TimeSpan.FromDays(6));
        TurnCalendar();
        Assert.False(Hub.takeTicketPack(Orchids, free));
        Assert.False(HasDot("YLXX"));
    }

    [Fact]
    public void A_new_week_within_a_run_fills_up_only_what_is_exchanged_by_the_week()
    {
        EnterInWeek(3);
        TurnCalendar();
        var (fair, closed) = (Hub.summerHDData!, Orchids);
        LimitedCell<ExchangeCellConfig>[] goods = [.. new[] { 11, 12, 13 }.Select(id => fair.exchangeData.cells[id]), closed.exchangeData.cells[1]];
        Array.ForEach(goods, one => one.take());
        var melon = fair.packData.cells[5];
        melon.take();

        var week = fair.openDataByWeek!;
        Hub.openGetSuccByRequest(new Dictionary<int, OpenGetModel> { [week.id] = new() { IsOpen = true, Period = week.model!.Period + 1, EndTime = int.MaxValue } });

        Assert.Equal([1, 0, 1, 1], goods.Select(one => one.takenCount));
        Assert.Equal((EventResetType.SevenDay, 1), (melon.config.resetType, melon.takenCount));
    }

    private static IEnumerable<T> RowsOf<T>(UIList list) => Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<T>();

    private static T CardOf<T>(TicketExchangeNode page, LimitedCell<ExchangeCellConfig> cell) where T : UIObject
    {
        var index = Enumerable.Range(0, page.cellList.ItemCount).Single(place => page.cellList.GetItem(place) switch
        {
            ExchangeCardNode card => card.Cell == cell,
            TicketSwapCell row => row.Cell == cell,
            _ => false,
        });
        page.cellList.ScrollToItem(index);
        Frames(2);
        return (T)page.cellList.GetItem(index)!;
    }

    /// <summary>Closes the windows that show what the player got.</summary>
    private static void CloseNews()
    {
        Play(0.5);
        while (Top is RewardWindow news)
        {
            news.CloseBtnEvent();
            Play(0.5);
        }
    }
}
