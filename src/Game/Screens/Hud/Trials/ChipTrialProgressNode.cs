namespace EducationUI;

/// <summary>The damage in a chip trial between the current level and the next, with a flag at the player's best if that lies in between.</summary>
public partial class ChipTrialProgressNode
{
    public void ShowLevel(ChipTrialStageObject run)
    {
        titleLabel.Text = run.Title;
        chapterLabel1.Text = LocalizedUtils.Format("等级{0}", run.currentTrialStage);
        chapterLabel2.Text = LocalizedUtils.Format("等级{0}", run.currentTrialStage + 1);
        scoreLabel1.Text = ObjectConvert.toMPString(run.curStageScore);
        scoreLabel2.Text = ObjectConvert.toMPString(run.nextStageScore);
        chapterLabel2.Visible = scoreLabel2.Visible = run.nextStageScore > run.curStageScore; // the last level ends nowhere
    }

    public void ShowScore(ChipTrialStageObject run)
    {
        var (score, record) = (run.currentTrialScore, run.trialData.trialScore);
        var hasFlag = score < record && record < run.nextStageScore;
        var (current, best) = ScoreMarks.Of(score, record, run.curStageScore, run.nextStageScore, hasFlag);
        (Value, maxBar.Value) = (Math.Clamp(current, 0, 100), Math.Clamp(best, 0, 100));
        (maxBar.Visible, maxBar.flag.Visible, bestLabel.Visible) = (record - score > 1, hasFlag, hasFlag);
        bestLabel.titleLabel.Text = ObjectConvert.toMPString(record);
        bestLabel.StandBeside(maxBar.flag);
        scoreLabel.title1.Text = LocalizedUtils.StringForKey(record <= score ? "新纪录:" : "总伤害:");
        scoreLabel.Text = ObjectConvert.toMPString(score);
    }
}
