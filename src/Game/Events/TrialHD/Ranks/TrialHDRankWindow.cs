/*
 * Shows one event board and refreshes it while the window is open. OnInit subscribes to the
 * answers, draws what is already stored, and only then starts the request, so that no answer is
 * missed. An answer for this board redraws the lists and ends in Succeed or Fail; answers for
 * other boards are ignored.
 */
using RankUI;
using TrialHDUI;

namespace Game.Events;

/// <summary>The board of a trial event: the first three, the others, the player's own place, and the time until it is settled.</summary>
public sealed class TrialHDRankWindow : BattleWindow<TrialHDRankMainNode, TrialHDRankNode>
{
    private const int OnPlinths = 3;

    private readonly TrialHDRankData board;
    private readonly StandingsRequest request;

    public TrialHDRankWindow(TrialHDRankData trialHDRankData)
    {
        (board, request) = (trialHDRankData, new StandingsRequest(() => educationData.trialHDRankGet(trialHDRankData)));
        AddPackages("RankUI");
    }

    /// <summary>
    /// Without a connection this is null even if standings are stored, and reloadList then draws an
    /// empty board.
    /// </summary>
    private EventStandings? Standings => NTPManager.ConnectionEnabled ? board.getModel : null;

    protected override void OnInit()
    {
        base.OnInit();
        // Board ids start at 1 and pages at 0, so board 2 selects page 1. The next line reads the
        // name of the selected page, so this must come first.
        viewNode.page.SelectedIndex = board.id - 1;
        viewNode.list1.foot.Icon = $"ui://TrialHDUI/{(viewNode.page.SelectedPage == "masks" ? "EmptyHooks" : "EmptySticks")}";
        viewNode.rewardBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new EventBoardRewardWindow(board.config, board.curr.no)));
        Scope.Listen(educationData, it =>
        {
            it.trialHDRankGetSuccAction += trialHDRankGetSuccAction;
            it.trialHDRankGetFailAction += trialHDRankGetFailAction;
        });
        reloadList();
        Scope.EverySecond(updateTime);
        request.Start();
    }

    private void trialHDRankGetSuccAction(TrialHDRankData rankData)
    {
        if (rankData != board)
            return;

        reloadList();
        request.Succeed();
    }

    private void trialHDRankGetFailAction(TrialHDRankData? rankData)
    {
        if (rankData == board)
            request.Fail();
    }

    private void updateTime() => viewNode.timeLabel.Text = Social.BoardClock.TimeLeft(board.curr.deadline);

    private void reloadList()
    {
        // Order in the list decides the place. With 5 players, indexes 0 to 2 fill the plinths and
        // the list gets the other two; with 2 players the third node receives null and shows as
        // empty.
        var players = Standings?.List ?? [];
        viewNode.firstNode.reload(educationData, players.ElementAtOrDefault(0), 1);
        viewNode.secondNode.reload(educationData, players.ElementAtOrDefault(1), 2);
        viewNode.thirdNode.reload(educationData, players.ElementAtOrDefault(2), 3);
        viewNode.list1.reload(educationNode, [.. players.Skip(OnPlinths).Select(RankCellNodeData.Of)], inRank1: true, "{0}分");
        viewNode.emptyLabel.Visible = players.Count <= OnPlinths;
        viewNode.selfNode.ShowOwn(educationData, board.curr.no, board.curr.count, "{0}分");
    }
}
