/*
 * Plays a raid whose winner and length are already set in tourData.robId and tourData.step. OnInit
 * turns them into a list of outcome ids with ScriptOf, and each Pick gives the next id to
 * whichever bag was clicked. The number of entries in selectedNodes is also the position in that
 * list. The animation of the last pick leads to End, which fills the unopened bags and then has
 * the reward paid and announced.
 */
using TourUI;

namespace Game.Modes;

/// <summary>
/// A raid: the player opens bags until he has enough of one kind. The result is drawn before, so the content of a bag depends
/// on the order of his picks and not on the bag.
/// </summary>
public sealed class TourRobWindow(TourData tourData, Action<TourData>? callback)
    : TourVisitWindow<TourRobMainNode, TourRobNode>(tourData, callback)
{
    private const int Bags = 12;
    private const float EndDelay = 1 / 6f;
    private const float ClaimDelay = 1.2f;

    private readonly TourRobConfig rob = tourData.diceRewardData!.config.rob!;
    private readonly List<TourRobGuessNode> selectedNodes = [];
    /// <summary>
    /// Rows by outcome id, filled in OnInit. Pick and End read it without a check, so each scripted
    /// id has to occur in rob.probability.
    /// </summary>
    private readonly Dictionary<int, TourRobRewardCellNode> rows = [];
    private List<TourRobGuessNode> guessNodes = [];
    private List<int> rewardIds = [];

    /// <summary>The contents for each pick: the result is complete with the last one, and no other one ever is.</summary>
    public static List<int> ScriptOf(TourRobConfig rob, int winner, int picks)
    {
        // Winner and losers alike get at most count - 1 entries here, and only the winner is added
        // once more at the end. With count 3 and picks 5, that is two winners, two from the pool
        // and the closing winner. A pool that runs dry makes the script shorter than picks, and it
        // has at least count entries even if picks is smaller.
        var script = Enumerable.Repeat(winner, rob.count - 1).ToList();
        var pool = rob.probability.Where(outcome => outcome.id != winner)
            .SelectMany(outcome => Enumerable.Repeat(outcome.id, rob.count - 1)).ToList();
        while (script.Count < picks - 1 && pool.Count > 0)
            script.Add(pool.getRandomOneByRemove());
        return [.. script, winner];
    }

    protected override void OnInit()
    {
        base.OnInit();
        guessNodes = [.. Enumerable.Range(1, Bags).Select(number => viewNode.GetChild<TourRobGuessNode>($"guessNode{number}")!)];
        foreach (var bag in guessNodes)
            bag.Clicked.Add(() => Pick(bag));
        viewNode.descLabel.Text = LocalizedUtils.Format("找到{0}个相同的金币袋子，即可赢得对应奖励", rob.count);
        rewardIds = ScriptOf(rob, tourData.robId, tourData.step);
        viewNode.friendNode.reload(tourData);
        viewNode.rewardList.Fill(rob.probability, (TourRobRewardCellNode row, TourRobProbConfig outcome) =>
        {
            rows[outcome.id] = row;
            row.reload(educationNode, tourData, outcome);
        });
    }

    protected override SimpleRewardListConfig Pay() => educationData.endRob(tourData);

    private void Pick(TourRobGuessNode bag)
    {
        // Ignores clicks after the script is used up, and a second click on an opened bag, which
        // would otherwise use up an entry.
        if (selectedNodes.Count >= rewardIds.Count || selectedNodes.Contains(bag))
            return;

        var outcome = rob.getRobProbConfig(rewardIds[selectedNodes.Count])!;
        bag.reload(outcome);
        selectedNodes.Add(bag);
        // Counted after the bag was added, so the first find gives 1, as the row expects when it
        // subtracts one to get its slot.
        var (found, isLast) = (selectedNodes.Count(one => one.robProb == outcome), selectedNodes.Count == rewardIds.Count);
        var row = rows[outcome.id];
        bag.playShowAni(() => row.playShowAni(found), () => row.playCellAni(isLast ? () => Scope.After(EndDelay, End) : null));
    }

    private void End()
    {
        // Collects count copies of each outcome, removes what was opened and deals the remainder
        // at random to the other bags. The counts have to add up to at least the 12 bags, or the
        // unopened ones run out of contents.
        var left = rob.probability.SelectMany(static outcome => Enumerable.Repeat(outcome, outcome.count)).ToList();
        foreach (var bag in selectedNodes)
        {
            left.Remove(bag.robProb!);
            if (bag.robProb!.id == tourData.robId)
                bag.status.SelectedPage = "complete";
        }

        foreach (var bag in guessNodes.Except(selectedNodes))
            bag.reload(left.getRandomOneByRemove()!);
        rows[tourData.robId].playCompleteAni();
        Scope.After(ClaimDelay, () => PayAndTell(
            LocalizedUtils.Format("找到金库"), LocalizedUtils.Format("找到了{0}的小金库，获得：", Markup.Escape(tourData.friend.userName))));
    }
}
