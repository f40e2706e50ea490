/*
 * Fills an event's trial page: best score, ladder, entrance and the player's place, which follows
 * the board's currNoChangeEvent. ScoreLadder is given ShowRewards to describe a step.
 */
using TrialUI;

namespace TrialHDUI;

/// <summary>The trial's boss, the player's best score, and the rewards of each level.</summary>
public sealed partial class TrialHDTrialNode : EventPage<TrialHDData>
{
    protected override void Show()
    {
        var trial = Event.trialData!;
        // Event ids start at 1 and pages at 0, so event 2 selects page 1.
        page.SelectedIndex = Event.id - 1;
        scoreLabel.Text = ObjectConvert.toMPString(trial.hdTrialScore, 999);
        _ = new ScoreLadder(list, trial, Scope, ShowRewards);
        doorNode.reload(educationNode, window, trial);

        var board = educationData.trialHDRankDataRoot.getData(Event.id)!;
        Scope.On(rankBtn.Clicked, () => PopupManager.Instance.ShowWindow(new TrialHDRankWindow(board)));
        Scope.Listen(board, it => it.currNoChangeEvent += ShowPlace);
        // Draws the place once, since the event reports only later changes.
        ShowPlace();

        void ShowPlace() => noLabel.Text =
            board.curr.no < 1 ? LocalizedUtils.StringForKey("暂无排名") : LocalizedUtils.Format("第{0}名", board.curr.no);
    }

    private void ShowRewards(TrialScoreRewardConfig step)
    {
        descLabel.Text = LocalizedUtils.Format("等级{0}的奖励", step.count);
        rewardList.FillRewards(step.reward);
    }
}
