namespace TrialUI;

/// <summary>A level of a scored trial: reached, not reached, or the one on which the player's best score lies.</summary>
public partial class ChipTrialStageCellNode
{
    public TrialScoreRewardConfig cfg { get; private set; } = null!;

    /// <summary>Whether the player's best score lies on this level.</summary>
    public bool isHalf => status.SelectedPage == "half";

    public void reload(TrialData trialData, TrialScoreRewardConfig cfg)
    {
        this.cfg = cfg;
        var stage = (int)Math.Round(cfg.count);
        var (reached, best) = trialData.config.trialType == TrialType.HD
            ? (trialData.hdTrialStage, trialData.hdTrialScore)
            : (trialData.trialStage, trialData.trialScore);
        reached = Math.Max(reached, 1); // whoever has no score yet stands on the first step
        chapterLabel1.Text = LocalizedUtils.Format("等级{0}", stage);
        chapterLabel2.Text = LocalizedUtils.Format("等级{0}", stage + 1);
        var (from, to) = (trialData.config.getTrialNextStageScore(stage - 1), trialData.config.getTrialNextStageScore(stage));
        (scoreLabel1.Text, scoreLabel2.Text) = (ObjectConvert.toMPString(from), ObjectConvert.toMPString(to));
        var isLast = to <= from; // beyond it there is nothing to reach
        chapterLabel2.Visible = scoreLabel2.Visible = !isLast;
        (Min, Max, Value) = isLast ? (0, 1, best < from ? 0 : 1) : (from, to, best);
        status.SelectedPage = stage < reached ? "finish" : stage > reached ? "none" : "half";
        chapterLabel1.Visible = scoreLabel1.Visible = stage != reached + 1; // the step before it already says so
        bestLabel.Text = ObjectConvert.toMPString(best);
    }
}
