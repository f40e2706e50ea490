/*
 * Plays the bingo and cracker events as a player would: a test enters a week, takes the event's
 * data from Hub, opens its window from the list and taps. Results are checked both in the live
 * data and in what Reloaded gives back for it, so that a change which never reaches the save shows
 * up. ClaimTasks and NextRun are the shared steps. A test that goes on into the next run must have
 * finished its checks of the present one first, since the same data objects are then used again.
 */
using BingoHDUI;
using HDUI;

namespace Game.Tests.Events;

/// <summary>Bingo and the crackers, played by taps.</summary>
public sealed class HDPlayTests : GameTest
{
    /// <summary>
    /// Searches the list afresh after each claim, because a claim changes the status that the
    /// search goes by. It ends only if a claimed task leaves Complete.
    /// </summary>
    private static void ClaimTasks(HDData data)
    {
        while (data.currData!.taskList.Find(task => task.status == TaskStatus.Complete) is { } done)
            Hub.claimHDTask(done, data);
    }

    private void NextRun()
    {
        // Six weeks lead back to the same week of the events' calendar. The clock has to move
        // before the calendar is turned.
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
    }

    [Theory]
    [InlineData(3, 24)]
    [InlineData(15, 50)]
    [InlineData(16, 50)]
    public void Five_days_of_tasks_give_the_points_for_the_free_part(int id, int needed)
    {
        EnterInWeek(1);
        var tasks = Hub.hdDataRoot!.getData(id)!.config.configList[0].tasks.Values;

        // A daily task counts five times and any other once. The sum may exceed the need by a
        // tenth at most: for 24 points, 24 to 26.4 pass.
        Assert.InRange(
            tasks.Sum(task => task.list.Sum(step => step.active) * (task.resetType == UpdateTimeType.Day ? 5 : 1)), needed, needed * 1.1);
    }

    [Fact]
    public void The_middle_cell_completes_four_lines_in_order_and_marked_cells_weigh_double()
    {
        EnterInWeek(6);
        var board = Reloaded(Hub.hdData16!);
        var (cells, marked) = (board.bingoCommonSlotList, board.bingoExtraSlotList.FindAll(line => line.isMark));
        Assert.Equal(5, marked.Count);
        // A cell weighs double once, however many marked lines cross it: 20000 in two of them as
        // well, not 30000.
        Assert.All(cells, cell => Assert.Equal(marked.Exists(line => line.Covers(cell)) ? 20000 : 10000, cell.weight));
        Assert.All(cells.Concat<BingoSlot>(board.bingoExtraSlotList), slot => Assert.NotEmpty(slot.reward));

        // Cell 0 stays open at first. It is a corner, so of the four lines through the middle cell
        // 12 only the diagonal (5, 5) lacks it and is missing from the first answer.
        cells.Skip(1).ToList().ForEach(cell => cell.claim());
        Assert.Equal([(2, 5), (5, 2), (-1, 5)], board.checkBingoExtraSlot(cells[12]).Select(line => (line.slotX, line.slotY)));
        cells[0].claim();
        Assert.Equal([(2, 5), (5, 2), (5, 5), (-1, 5)], board.checkBingoExtraSlot(cells[12]).Select(line => (line.slotX, line.slotY)));
    }

    [Fact]
    public void Bingo_is_played_to_a_new_board_and_to_its_title_and_the_next_run_is_fresh()
    {
        EnterInWeek(6);
        var data = Hub.hdData16!;
        var content = data.currData!;
        var page = OpenFromList<BingoHDWindow>(data).Page<BingoHDBingoNode>()!;
        var lines = content.bingoExtraSlotList;
        Hub.addHDCount(1, data);

        // He has a single point. The second tap comes during the reveal and must neither spend
        // below zero nor claim another cell.
        Tap(page.btn);
        Tap(page.btn);
        Assert.Equal((0, 1), (data.hdPoint, Reloaded(data).bingoCommonSlotList.Count(cell => cell.IsClaimed))); // during the reveal
        CloseRewards();

        ClaimTasks(data);
        Hub.addHDCount(50, data);
        // The loop has no limit of its own, so the points from the tasks and the 50 added must
        // last until the board is full.
        while (!Hub.curBingoNeedReset)
        {
            Tap(page.btn);
            CloseRewards();
        }

        // These are the lines read before the first draw, all claimed by now, while the cells read
        // through content are already open again.
        Assert.All(lines, line => Assert.True(line.IsClaimed));
        Assert.DoesNotContain(content.bingoCommonSlotList, cell => cell.IsClaimed);
        Tap(page.animBox);
        Tap(page.btn);
        Assert.Equal(BingoHDBingoNodeStatus.Over, page.status);
        CloseRewards();

        // With no points left, the dot can speak only for unclaimed stages: lit before each claim,
        // out after the last.
        Hub.removeHDCount(data.hdPoint, data);
        for (var i = 0; i < content.stageList.Count; i++)
        {
            Assert.True(HasDot(data));
            Tap(page.stageList.GetItem(i)!);
            CloseRewards();
        }

        Assert.False(HasDot(data));
        Assert.True(Hub.isPlayerOwnReward(content.stageList[^1].config.reward[0]));
        NextRun();
        Assert.DoesNotContain(Reloaded(data).bingoCommonSlotList, cell => cell.IsClaimed);
        // The stages are those of the content object fetched before the new run, so it must be
        // reset in place.
        Assert.All(content.stageList, stage => Assert.Equal(HDStageStatus.Lock, stage.status));
    }

    [Fact]
    public void In_a_second_run_his_title_is_paid_in_gems_and_his_portrait_is_sold_out()
    {
        EnterInWeek(1);
        var (jar, portrait) = (Hub.hdData15!, Hub.hdData15!.currData!.rewards[1]);
        Hub.addHDCount(portrait.config.cost, jar);
        Hub.claimHDRewardByFree(portrait, jar);
        var title = Hub.hdData16!.config.configList[0].stageList[^1].reward;
        var gems = Hub.totalGem;
        // The first grant gives the title itself and leaves the gems alone, so the sum read above
        // still serves to measure the second grant.
        Hub.GiveOfEvent(Hub.hdData16, title);
        Assert.Equal(gems, Hub.totalGem);

        NextRun();
        Hub.GiveOfEvent(Hub.hdData16, title);

        Assert.Equal(gems + EducationData.GemsForKeepsake, Hub.totalGem);
        // The list is read anew after the turn: the portrait stays sold out, while every other
        // good can be had again.
        Assert.Equal([portrait], jar.currData!.rewardList.Where(good => good.reachMaxCount));
    }

    [Fact]
    public void All_crackers_complete_all_sayings_which_pay_once_and_the_next_run_is_fresh()
    {
        EnterInWeek(5);
        var data = Hub.hdData3!;
        var content = data.currData!;
        var window = OpenFromList<HDCommonWindow>(data);
        var page = window.Page<HDSfRewardNode>()!;
        // Each rank weighs three times the next, from 729 (3 to the 6th) up to 177147 (3 to the
        // 11th).
        Assert.Equal([177147, 59049, 19683, 6561, 2187, 729], content.sfRewardPool.Select(one => one.weight).Distinct().OrderDescending());
        Hub.addHDCount(1, data);

        Tap(page.drawBtn);
        Tap(page.drawBtn);
        var saved = Reloaded(data);
        Assert.Equal((0, 23), (data.hdPoint, saved.sfRewardPool.Count));
        Assert.Single(saved.sfActivePhase.SelectMany(phase => phase.wordList), word => word.unlocked);
        CloseRewards();

        TapTab(window, HDModule.Task);
        Tap(((HDSfTaskCellNode)window.Page<HDSfTaskNode>()!.taskList.GetItem(0)!).btn);
        Assert.Equal(8, data.hdPoint);
        CloseRewards();
        TapTab(window, HDModule.SpringFestival);
        Give("gem", 12);
        Tap(page.pointPurchaseBtn);
        Confirm("12");
        Assert.Equal((9, 1), (data.hdPoint, data.exCount));
        Play(1);

        // The hub's own draw takes no points: it empties the pool of its remaining crackers, and
        // the nine points are still there below. With nothing left to draw, neither button may
        // spend or open a dialog.
        while (Hub.drawHDSf(data) != null) { }
        Tap(page.drawBtn);
        Give("gem", 12);
        Tap(page.pointPurchaseBtn);
        Assert.Equal((9, 1), (data.hdPoint, data.exCount));
        Assert.IsType<HDCommonWindow>(Top);
        Assert.All(content.sfActivePhase, phase => Assert.Equal(HDSfPhaseDataStatus.Unlocked, phase.status));

        var (gems, row) = (Hub.totalGem, content.sfActivePhase.FindIndex(phase => phase.rewardId == 1));
        Tap(((HDSfPhaseNode)page.rewardList.GetItem(row)!).claimBtn);
        var share = Open<HDSfShareWindow>().viewNode.shareBtn2;
        Tap(share);
        Tap(share);
        Play(1);
        // Claiming this saying and tapping share twice bring 15 gems in all. The dot stays lit for
        // the other sayings.
        Assert.Equal((gems + 15, true), (Hub.totalGem, HasDot(data)));
        content.sfActivePhase.ForEach(Hub.claimHDSfPhaseReward);
        Assert.False(HasDot(data));

        NextRun();
        saved = Reloaded(data);
        Assert.Equal((24, 6), (saved.sfRewardPool.Count, saved.sfActivePhase.Count));
        Assert.DoesNotContain(saved.sfActivePhase.SelectMany(phase => phase.wordList), word => word.unlocked);
    }
}
