/*
 * Fills the result screen of a chip trial once, in OnInit, from the run's stage object and the
 * reward list passed to the constructor.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The result of a chip trial: the damage, the level that it reached, and that level's chips.</summary>
public sealed class ChipTrialResultWindow(SimpleRewardListConfig reward, Action callback)
    : ScoredTrialResultWindow<ChipTrialResultMainNode, ChipTrialResultNode>(reward, callback, Energy.ChipTrial, Resource.ChipTrialEnergy)
{
    protected override UIList RewardList => viewNode.rewardNode.rewardList1;

    protected override void OnInit()
    {
        base.OnInit();
        var (run, score, panel) = ((ChipTrialStageObject)stageObj!, viewNode.rankNode, viewNode.rewardNode);
        score.bgLoader.Url = run.trialData.dataRoot.Picture;
        score.scoreNewLabel.Visible = run.newRecord;
        score.scoreLabel.Text = ObjectConvert.toMPString(run.currentTrialScore, 999);
        // The reward list alone decides the page: a run that sets a new record but brings no
        // rewards still shows "fail".
        panel.result.SelectedPage = reward.count > 0 ? "success" : "fail";
        panel.titleLabel.Text = run.Title;
        panel.progressNode.ShowLevel(run);
        panel.progressNode.ShowScore(run);
        panel.progressNode.titleLabel.Visible = false;
    }
}
