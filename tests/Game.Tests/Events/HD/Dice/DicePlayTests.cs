/*
 * Plays the two dice events through their windows as a player would: the outing of week 2 and the
 * night market of week 4. EarnFiveDays collects dice as event points, ThrowAll spends them, and
 * FinishTurn carries a turn on until the board is Over with its own window on top. A throw waits
 * at PrepareOver for the confirm button, which is why the tests watch the board's status between
 * taps.
 */
using DiceUI;
using HDCommonUI;
using ZQHDUI;

namespace Game.Tests.Events;

public sealed class DicePlayTests : GameTest
{
    [Fact]
    public void The_outing_is_played_to_its_fifth_lap_and_leaves_no_dot()
    {
        EnterInWeek(2);
        var outing = Hub.hdData7!;
        EarnFiveDays(outing);
        var board = OpenFromList<HDCommonWindow>(outing).Page<DiceBoard>()!;

        ThrowAll(board, outing);
        Tap(board.GetChild("diceBtn")!); // the day's free throw
        // FinishTurn returns at once while the board is still Over, so the free throw must be seen
        // to start before it is called.
        PlayUntil(() => board.status != DiceBoardStatus.Over);
        FinishTurn(board);

        Assert.All(outing.currData!.finishRewardList, lap => Assert.Equal(HDFinishRewardStatus.Claim, lap.status));
        Assert.False(HasDot(outing));
        Tells("竹骰用完了，去做踏青任務吧", () => Tap(board.GetChild("diceBtn")!));
    }

    [Fact]
    public void The_night_market_is_played_to_its_portrait_and_leaves_no_dot()
    {
        EnterInWeek(4);
        var market = Hub.hdData10!;
        EarnFiveDays(market);
        Main.uiNode.zqhdSideBtn.Clicked.Raise();
        Tap(Open<ZQHDExchangeWindow>().Page<ZQHDExchangeNode>()!.boardBtn);
        var board = Open<ZQHDDiceWindow>().Page<ZQHDDiceNode>()!;

        Tap(board.getBtn);
        var (tasks, dice) = (Open<ZQHDTaskWindow>(), market.hdPoint);
        Tap(((ZQHDAdsCellNode)tasks.Page<HDTaskNode>()!.taskList.GetItem(0)!).btn);
        // Both must hold: the die is paid and the task window is on top again, or the close below
        // would come too early.
        PlayUntil(() => market.hdPoint == dice + 1 && Top == tasks);
        tasks.CloseBtnEvent();
        Play(1);
        ThrowAll(board, market);
        foreach (var stage in market.currData!.stageList)
        {
            Assert.True(HasDot(market));
            Tap(board.GetChild($"stageNode{stage.id}")!);
            Open<RewardWindow>().CloseBtnEvent();
            Play(1);
        }

        Assert.True(Hub.isPlayerOwnReward(market.currData.stageList[^1].config.reward[0]));
        Assert.False(HasDot(market));
    }

    [Fact]
    public void A_break_for_a_die_also_pays_when_midnight_renews_the_tasks_meanwhile()
    {
        EnterInWeek(4);
        var market = Hub.hdData10!;
        Hub.ClaimAllHDTasks(market); // or midnight would
        var (tasks, dice) = (Open(new ZQHDTaskWindow(market)), market.hdPoint);
        Tap(((ZQHDAdsCellNode)tasks.Page<HDTaskNode>()!.taskList.GetItem(0)!).btn);
        // The break has to be open before the clock moves, so that midnight falls between its
        // start and its payment.
        Open<TeaBreakWindow>();
        Skip(TimeSpan.FromDays(1));
        TurnCalendar();
        PlayUntil(() => market.hdPoint == dice + 1 && Top == tasks);
    }

    [Fact]
    public void A_question_that_is_open_when_the_run_ends_goes_with_it()
    {
        EnterInWeek(2);
        Hub.hdData7!.currData!.addEvent();
        OpenFromList<HDCommonWindow>(Hub.hdData7);
        Open<DiceAdventureChoseWindow>();
        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        // Question and board must both be gone: what may remain is no window, or the list from
        // which the board was opened.
        PlayUntil(() => Top is null or HDListWindow);
    }

    [Fact]
    public void Two_taps_throw_one_die_which_waits_for_him_if_he_leaves()
    {
        var (outing, board) = OpenOuting(dice: 2);
        Tap(board.GetChild("diceBtn")!);
        board.GetChild("diceBtn")!.Clicked.Raise();
        Press(Key.Escape);
        PlayUntil(() => board.status == DiceBoardStatus.PrepareOver);
        Tap(ThrowOf(board).adsBtn);
        PlayUntil(() => board.status == DiceBoardStatus.Prepare);
        var pips = outing.currData!.ThrownStep;
        board.window.CloseBtnEvent();
        Play(1);

        board = Open(new HDCommonWindow(outing)).Page<DiceBoard>()!;
        PlayUntil(() => board.status == DiceBoardStatus.PrepareOver);
        Tap(ThrowOf(board).confirmBtn);
        ThrowOf(board).confirmBtn.Clicked.Raise();

        // Two dice less one leave 1, the piece stands as many tiles from the start as the die
        // showed, and throwing again has used 1 of the roll limit rather than a second die.
        Assert.Equal((1, pips, 1), (outing.hdPoint, outing.currData.curDiceMap!.index, outing.currData.rollLimit.curCount));
    }

    [Fact]
    public void A_throw_without_a_result_ends_the_turn()
    {
        var (outing, board) = OpenOuting(dice: 1);
        outing.currData!.curDiceMap!.addDice(HDDiceMapData.TileCount); // the piece is on no open map

        Tap(board.GetChild("diceBtn")!);
        FinishTurn(board);

        Assert.True(board.window.Touchable);
        ExpectError("找不到骰子结果");
    }

    [Fact]
    public void Dice_for_gems_stop_at_the_limit_of_the_run()
    {
        var (outing, board) = OpenOuting(dice: 0);
        Give("gem", 500);
        // Fifteen bought already leave fewer than ten, so the button for ten refuses while the one
        // for a single die still sells. The second click on that one adds nothing: one die for 10
        // gems.
        outing.addExCount(15);
        var gems = Hub.totalGem;
        Tap(board.GetChild("buyBtn")!);
        var stall = Open<HDExchangeWindow>().viewNode;

        Tells("剩下的骰子不夠十個了", () => Tap(stall.btn1));
        Tap(stall.btn2);
        stall.btn2.Clicked.Raise();

        Assert.Equal((1, gems - 10), (outing.hdPoint, Hub.totalGem));
    }

    private static (HDData, DiceBoard) OpenOuting(int dice)
    {
        EnterInWeek(2);
        Hub.addHDCount(dice, Hub.hdData7!);
        return (Hub.hdData7!, OpenFromList<HDCommonWindow>(Hub.hdData7!).Page<DiceBoard>()!);
    }

    private static DiceThrowNode ThrowOf(DiceBoard board) => board.GetChild<DiceThrowNode>("throwNode")!;

    private static void EarnFiveDays(HDData data)
    {
        for (var day = 0; day < 5; day++)
        {
            // Min gives 0 for the first day and 1 for the other four, so five days need four
            // midnights.
            Skip(TimeSpan.FromDays(Math.Min(day, 1)));
            Play(1.1f);
            Hub.statMRDL();
            Hub.statTG(new TaskParameters(30));
            Hub.statJBBOSS(new TaskParameters(5));
            Hub.statCQBX(new TaskParameters(2));
            Hub.statFB(new TaskParameters(1));
            // Searches again after each claim, since a claim can make the next step of the same
            // task claimable.
            while (data.currData!.taskList.Find(task => task.status == TaskStatus.Complete) is { } done)
                Hub.claimHDTask(done, data);
        }
    }

    private static void ThrowAll(DiceBoard board, HDData data)
    {
        while (data.hdPoint > 0)
        {
            Tap(board.GetChild("diceBtn")!);
            FinishTurn(board);
            Assert.Equal(data.currData!.curDiceMap!.index, board.GetChild<DiceAZhaiNode>("heroNode")!.index);
        }
    }

    private static void FinishTurn(DiceBoard board)
    {
        // Being Over is not enough, because a reward window may still cover the board. The counter
        // caps the wait at 100 looks of 0.75 seconds, 75 seconds of play, so a stuck turn fails
        // and names its status.
        for (var looks = 0; board.status != DiceBoardStatus.Over || Top != board.window; looks++)
        {
            Assert.True(looks < 100, $"the turn hangs in {board.status} under {Top}");
            var top = Top;
            Play(0.75f);
            if (Top != top)
                continue; // it is still opening

            // An adventure is answered by its second button, other windows on top are closed with
            // Escape, and a shown throw is confirmed. When nothing fits, the loop just plays on.
            if (top is DiceAdventureChoseWindow question)
                Tap(question.viewNode.btn2);
            else if (top != board.window)
                Press(Key.Escape);
            else if (board.status == DiceBoardStatus.PrepareOver)
                Tap(ThrowOf(board).confirmBtn);
        }
    }
}
