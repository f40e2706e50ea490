namespace TrialUI;

/// <summary>One step of a scored trial's ladder: done, still ahead, or the one on which the player's best score lies.</summary>
public partial class ChipTrialStageCellNode
{
    public TrialScoreRewardConfig cfg { get; private set; } = null!;

    /// <summary>The player is on this step.</summary>
    public bool isHalf => status.SelectedPage == "half";

    public void reload(TrialData trialData, TrialScoreRewardConfig cfg)
    {
        this.cfg = cfg;
        var stage = (int)Math.Round(cfg.count);
        var (reached, best) = trialData.config.trialType == TrialType.HD
            ? (trialData.hdTrialStage, trialData.hdTrialScore)
            : (trialData.trialStage, trialData.trialScore);
        chapterLabel1.Text = LocalizedUtils.Format("等级{0}", stage);
        chapterLabel2.Text = LocalizedUtils.Format("等级{0}", stage + 1);
        scoreLabel1.Text = ObjectConvert.toMPString(trialData.config.getTrialNextStageScore(stage - 1));
        scoreLabel2.Text = ObjectConvert.toMPString(trialData.config.getTrialNextStageScore(stage));
        status.SelectedPage = stage < reached ? "finish" : stage > reached ? "none" : "half";
        bestLabel.Text = ObjectConvert.toMPString(best);
    }
}
