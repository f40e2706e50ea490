/*
 * Fills a trial's bar from an HDTrialStageObject. ShowLevel writes the names, limits and portraits
 * of the current level, and ShowScore places the bar and the best-score flag between those limits
 * through ScoreMarks.Of. Neither stores the run, so a change in it shows up after the next call.
 */
namespace EducationUI;

/// <summary>The score in an event's trial between the current level and the next, with a flag at the player's best.</summary>
public partial class HDTrialProgressNode
{
    private const int Cut = 999;
    private const string Points = "{0}分";

    public void ShowLevel(HDTrialStageObject run)
    {
        // A chapter without a waveConfig gives both portraits the icon number 0.
        var boss = run.trialData.config.waveConfig?.foeIcon ?? 0;
        bossNode1.ShowBoss(boss);
        bossNode2.ShowBoss(boss);
        titleLabel.Text = LocalizedUtils.Format("{0}·等级{1}", run.trialData.config.localizedName, run.currentHDTrialStage);
        chapterLabel1.Text = LocalizedUtils.Format("等级{0}", run.currentHDTrialStage);
        chapterLabel2.Text = LocalizedUtils.Format("等级{0}", run.currentHDTrialStage + 1);
        scoreLabel1.Text = LocalizedUtils.Format(Points, ObjectConvert.toMPString(run.curStageScore, Cut));
        scoreLabel2.Text = LocalizedUtils.Format(Points, ObjectConvert.toMPString(run.nextStageScore, Cut));
        perScoreLabel.Text = LocalizedUtils.Format("存活可得{0}分/秒", ObjectConvert.toMPString(run.perScore, Cut));
        chapterLabel2.Visible = scoreLabel2.Visible = run.nextStageScore > run.curStageScore; // the last level ends nowhere
    }

    public void ShowScore(HDTrialStageObject run)
    {
        var (score, best) = (run.currentHDTrialScore, run.trialData.hdTrialScore);
        // In a level from 1000 to 2000, a score of 1200 and a best of 1500 put the bar at 20 and
        // the flag at 50. At 1500 the flag's label disappears.
        var hasFlag = best > score;
        (Value, maxBar.Value) = ScoreMarks.Of(score, best, run.curStageScore, run.nextStageScore, hasFlag);
        (maxBar.Visible, bestLabel.Visible) = (best - score > 1, hasFlag);
        bestLabel.titleLabel.Text = LocalizedUtils.Format(Points, ObjectConvert.toMPString(best, Cut));
        // Reads where the flag stands now, so the bar needs its new value first.
        bestLabel.StandBeside(maxBar.flag);
        scoreLabel.title1.Text = LocalizedUtils.StringForKey(hasFlag ? "得分:" : "新纪录:");
        scoreLabel.Text = ObjectConvert.toMPString(score, Cut);
    }
}
