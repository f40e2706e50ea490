/*
 * Kills the game in the middle of dice turns and checks that the throw, the adventure and the lap
 * reward each survive without being given twice. KillHalfASecondLater interrupts the turn and
 * OpenBoard brings the board back, where the kept throw can be finished. A return after six weeks
 * must find a fresh board.
 */
using DiceUI;

namespace Server.Tests;

public sealed class DiceRunTests : GameTest
{
    private static HDData Outing => Hub.hdData7!;

    private static HDContentData Board => Outing.currData!;

    [Fact]
    public void Killed_in_mid_turn_he_keeps_his_throw_his_adventure_and_his_lap_reward_once()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        // One point pays for one throw, so none is left after the kill.
        Hub.addHDCount(1, Outing);
        Tap(OpenBoard().GetChild("diceBtn")!);
        var pips = Board.ThrownStep;

        KillHalfASecondLater();
        Assert.Equal((0, pips, 0), (Outing.hdPoint, Board.ThrownStep, Board.curDiceMap!.index));

        var iron = Hub.resourceCount(Resource.Iron);
        // From tile 0 this is one full round and five steps more: the lap goes from 1 to 2, and
        // the 400 iron for it is due once.
        Board.ThrownStep = HDDiceMapData.TileCount + 5; // over the start, onto an event tile
        var board = OpenBoard();
        PlayUntil(() => board.status == DiceBoardStatus.PrepareOver);
        Tap(board.GetChild<DiceThrowNode>("throwNode")!.confirmBtn);

        KillHalfASecondLater();
        OpenBoard();
        Open<DiceAdventureChoseWindow>();
        Assert.Equal((0, 2, iron + 400), (Board.ThrownStep, Board.curDiceMap!.Lap, Hub.resourceCount(Resource.Iron)));

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Outing.period == 2);
        Assert.Equal((1, false, HDFinishRewardStatus.None), (Board.curDiceMap!.Lap, Board.IsAdventureDue, Board.finishReward[1].status));
    }

    private static DiceBoard OpenBoard()
    {
        Play(5); // the windows of a return come up
        PopupManager.Instance.HideAllWindow();
        return Open(new HDCommonWindow(Outing)).Page<DiceBoard>()!;
    }

    private void KillHalfASecondLater()
    {
        Play(0.5f);
        KillAndComeBack();
        PlayUntil(() => Outing.openData!.model != null);
    }
}
