/*
 * Shows an arena score between the limits of its tier. Both reload and setScore store the new
 * score and then run updateScore, which raises the best score, looks up the tier, and places the
 * bar and flag through ScoreMarks.Of. The tier's names and icons are rewritten by updateTierCon
 * when the tier changes. Call reload first, since without a trialDataRoot no tier is found and the
 * bar stays as it was.
 */
using System.Globalization;

namespace EducationUI;

/// <summary>The player's points between his arena tier and the next one, with a flag at his best score ever.</summary>
public partial class PvpTrialProgressNode
{
    private const string Points = "{0}分";

    private TrialDataRoot? trialDataRoot;

    public EducationNode? educationNode { get; private set; }

    public double score { get; private set; }

    public double maxScore { get; private set; }

    public ChapterPvpTierConfig? tierConfig { get; private set; }

    /// <summary>
    /// Replaces the best score, even by a lower one, whereas setScore can just raise it. The fields
    /// are assigned before updateScore because it reads them.
    /// </summary>
    public void reload(EducationNode educationNode, TrialDataRoot trialDataRoot, double curScore, double maxScore, int additionalType = 0)
    {
        (this.educationNode, this.trialDataRoot, score, this.maxScore) = (educationNode, trialDataRoot, curScore, maxScore);
        additionType.SelectedIndex = additionalType;
        titleLabel.Text = LocalizedUtils.StringForKey(trialDataRoot.config.name);
        updateScore();
    }

    public void setScore(double score)
    {
        this.score = score;
        updateScore();
        if (!addScoreAni.Playing)
            addScoreAni.Play();
    }

    /// <param name="score">The score of this fight alone.</param>
    public void setCurScore(double score) => curScoreLabel.Text = LocalizedUtils.Format("当前得分:{0:0}", score);

    private void updateScore()
    {
        // From here on maxScore is at least score, so the test for a record below means that the
        // two are equal.
        maxScore = Math.Max(score, maxScore);
        if (trialDataRoot?.getPvpTierConByScore(score) is not { } tier)
            return;

        updateTierCon(tier);
        var isRecord = maxScore <= score;
        // In a highest tier from 2000, a score of 2500 and a best of 3000 give an end of 3000: the
        // bar stands at 50, and the flag is held back from 100 to 85.
        var end = tier.next == null ? maxScore : tier.max; // the highest tier has no end, so its bar ends at his best score
        (Value, maxBar.Value) = ScoreMarks.Of(score, maxScore, tier.min, end, hasFlag: !isRecord);
        (maxBar.Visible, bestLabel.Visible) = (maxScore - score > 1, !isRecord);
        bestLabel.titleLabel.Text = LocalizedUtils.Format(Points, Math.Round(maxScore));
        bestLabel.StandBeside(maxBar.flag);
        scoreLabel.title1.Text = LocalizedUtils.StringForKey(isRecord ? "新纪录:" : "得分:");
        scoreLabel.Text = Math.Round(score).ToString("0", CultureInfo.InvariantCulture);
    }

    private void updateTierCon(ChapterPvpTierConfig tier)
    {
        if (tier == tierConfig)
            return;

        tierConfig = tier;
        scoreLabel1.Text = LocalizedUtils.Format(Points, tier.min);
        scoreLabel2.Text = tier.next == null ? "" : LocalizedUtils.Format(Points, tier.max);
        chapterLabel1.Text = LocalizedUtils.StringForKey(tier.name);
        chapterLabel2.Text = LocalizedUtils.StringForKey(tier.next == null ? "已达最高" : tier.next.name);
        currTierNode.iconLoader.Url = tier.iconUrl;
        nextTierNode.iconLoader.Url = (tier.next ?? tier).iconUrl;
    }
}
