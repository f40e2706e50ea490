using HDCommonUI;
using TicketUI;

namespace Game.Tests.Events.Tickets;

/// <summary>The forge that takes apprentices, by taps.</summary>
public sealed class XTJTrialTests : GameTest
{
    private static XTJTrialData Forge => Hub.activeXtjTrialData!;

    private static XTJTrialTaskData Tasks => (XTJTrialTaskData)Forge.taskData;

    /// <summary>Taps the claim button of every row that has one, and returns what these rows showed.</summary>
    private static double ClaimAll(TicketTaskNode page)
    {
        var shown = 0d;
        while (Enumerable.Range(0, page.taskList.ItemCount).Select(page.taskList.GetItem).OfType<TicketTaskCell>()
            .FirstOrDefault(row => row.status.SelectedPage == "complete") is { } row)
        {
            page.taskList.ScrollToItem(page.taskList.IndexOf(row));
            Frames(2);
            shown += row.rewardNode.rewardCfg!.count;
            Tap(row.btn);
            Play(1.5);
        }

        return shown;
    }

    private static void FinishTasks(IEnumerable<TicketTask> tasks)
    {
        foreach (var task in tasks)
        {
            task.CatchUp(task.target);
            Hub.claimTicketTask(Forge, task);
        }
    }

    private static void Work()
    {
        Hub.statJBBOSS(new TaskParameters(5));
        Hub.statTG(new TaskParameters(20));
        Hub.statSJZB(new TaskParameters(1));
        Hub.statCQBX(new TaskParameters(1));
        Hub.statFB(new TaskParameters(2));
        Play(1);
    }

    [Fact]
    public void The_test_opens_task_by_task_and_five_days_of_work_earn_the_last_free_reward()
    {
        EnterInWeek(6);
        TurnCalendar();
        Tap(Main.uiNode.xtjTrialSideBtn);
        var page = Open<XTJTrialWindow>().Page<TicketTaskNode>()!;
        Hub.statJBBOSS(new TaskParameters(9)); // the third part of the test and the day's work are still locked
        Assert.Equal(0, Tasks.All.Sum(task => task.count));

        var shown = 0d;
        foreach (var part in (Action[])[() => Hub.statXL(new TaskParameters(3)), () => Hub.statSJZB(new TaskParameters(1)), () => Hub.statJBBOSS(new TaskParameters(2))])
        {
            part();
            Play(1);
            Assert.True(HasDot("XTJTrialTask"));
            shown += ClaimAll(page);
        }

        Assert.Equal((10, true), (shown, Tasks.isAllQualificationTaskCompleted()));
        for (var day = 0; day < 5; day++)
        {
            if (day > 0)
            {
                Skip(TimeSpan.FromDays(1));
                TurnCalendar();
            }

            Work();
            shown += ClaimAll(page);
        }

        Assert.Equal((shown, 25), (Forge.hdPoint, Tasks.Milestones.totalCount));
        var strip = page.milestoneNode.stackRewardList;
        Tap(Enumerable.Range(0, strip.ItemCount).Select(strip.GetItem).Cast<MilestoneNode>().First(one => one.status.SelectedIndex == 1));
        Play(1);
        Assert.True(Hub.playerData.avatars[41].unlocked);
        Assert.Equal((shown + 4, false), (Forge.hdPoint, HasDot("XTJTrialTask")));
    }

    [Fact]
    public void One_daily_task_asks_for_stages_beyond_the_best_of_the_day_before()
    {
        EnterInWeek(6);
        FinishTasks(Tasks.qualificationTaskList);
        TurnCalendar();
        var (best, stages) = (Hub.chapterData!.maxStage, Tasks.dailyTasks[6]);
        Assert.Equal(2, stages.target);
        Hub.statTGMAX(new TaskParameters(best - 5));
        Assert.Equal(0, stages.count);
        Hub.statTGMAX(new TaskParameters(best + 1));
        Hub.statTGMAX(new TaskParameters(best + 1));
        Assert.Equal((1, TaskStatus.Unlock), (stages.count, stages.status));
        Hub.statTGMAX(new TaskParameters(best + 2));
        Assert.Equal(TaskStatus.Complete, stages.status);
    }

    [Theory]
    [InlineData(42)]
    [InlineData(84)]
    public void The_next_run_is_fresh_also_for_a_player_who_never_saw_it_closed_but_nobody_is_tested_twice(int daysAway)
    {
        EnterInWeek(6);
        TurnCalendar();
        FinishTasks(Tasks.All);
        Hub.takeTicketPack(Forge, Forge.packData.cells[1]);
        Hub.exchangeTickets(Forge, Forge.exchangeData.cells[2]);
        Assert.True(Forge.hdPoint > 0);
        var saved = JsonParse.SerializeObject(Forge.toCacheData());
        Assert.All((string[])["\"qt\":{", "\"dt\":{", "\"u\":true", "\"claimCount\":6", "\"exchangeItems\":{", "\"ec\":1", "\"pc\":1", "\"iu\":true"], key => Assert.Contains(key, saved));

        Skip(TimeSpan.FromDays(daysAway));
        TurnCalendar();

        Assert.Equal((0, 0, 4, 1), (Forge.hdPoint, Tasks.Milestones.totalCount, Forge.exchangeData.cells[2].remainCount, Forge.packData.cells[1].remainCount));
        Assert.True(Tasks.isAllQualificationTaskCompleted());
        Assert.All(Tasks.dailyTaskList, task => Assert.Equal((TaskStatus.Unlock, 0, false), (task.status, task.count, task.isLocked)));
    }

    [Fact]
    public void Nothing_of_it_calls_the_player_once_he_has_seen_all()
    {
        EnterInWeek(6);
        TurnCalendar();
        FinishTasks(Tasks.All);
        Assert.True(HasDot("XTJTrialTask"));
        Hub.claimTicketTaskMilestones(Forge);
        Assert.True(HasDot("XTJTrialExchange"));
        var window = OpenFromList<XTJTrialWindow>(Forge);
        TapTab(window, HDModule.Exchange);
        var gems = Hub.totalGem;
        var cards = window.Page<TicketExchangeNode>()!.cellList;
        Tap(((TicketTreasureCard)cards.GetItem(1)!).buyBtn);
        Play(1);
        (Top as RewardWindow)?.CloseBtnEvent();
        Play(1);
        Assert.Equal((gems + 20, 20), (Hub.totalGem, Forge.hdPoint));
        Assert.Equal("宝石", Forge.exchangeData.cells[2].config.StatName);

        TapTab(window, HDModule.Pack);
        var packs = window.Page<TicketPackNode>()!.packList;
        Tap(((EventPackCellNode)packs.GetItem(0)!).payBtn);
        Play(1);
        (Top as RewardWindow)?.CloseBtnEvent();
        Play(1);
        Tap(((EventPackCellNode)packs.GetItem(1)!).teaBtn);
        PlayUntil(() => !Forge.packData.cells[2].canTake);
        Play(1);
        Hub.checkExchangeRedPoint(Forge); // the new tokens buy something, and he looks
        Assert.Equal((23, false), (Forge.hdPoint, HasDot("XTJTrial")));

        window.CloseBtnEvent();
        var left = Open(new XTJTrialWindow(Forge, HDModule.Pack)).Page<TicketPackNode>()!.packList;
        Assert.Equal([0, 0, 0, 1, 1], Enumerable.Range(0, 5).Select(place => ((EventPackCellNode)left.GetItem(place)!).inCooldown.SelectedIndex));
    }
}
