using System.Globalization;

namespace EducationUI;

/// <summary>The player's points between his rank and the next one, with a flag at the most that he ever had.</summary>
public partial class PvpTrialProgressNode
{
    private const string Points = "{0}分";

    // The flag keeps clear of the ends, and the bar of the flag.
    private const double FirstFlag = 15;
    private const double LastFlag = 85;
    private const double BeforeFlag = 5;

    private TrialDataRoot? trialDataRoot;

    public EducationNode? educationNode { get; private set; }

    public double score { get; private set; }

    public double maxScore { get; private set; }

    public ChapterPvpTierConfig? tierConfig { get; private set; }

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

    /// <param name="score">Of this fight alone.</param>
    public void setCurScore(double score) => curScoreLabel.Text = LocalizedUtils.Format("当前得分:{0:0}", score);

    private void updateScore()
    {
        maxScore = Math.Max(score, maxScore);
        if (trialDataRoot?.getPvpTierConByScore(score) is not { } tier)
            return;

        updateTierCon(tier);
        var (current, best) = (Percent(score), Percent(maxScore));
        var isRecord = maxScore <= score;
        if (!isRecord)
        {
            best = Math.Clamp(best, FirstFlag, LastFlag);
            current = Math.Min(current, best - BeforeFlag);
        }

        (Value, maxBar.Value) = (current, best);
        (maxBar.Visible, bestLabel.Visible) = (maxScore - score > 1, !isRecord);
        bestLabel.titleLabel.Text = LocalizedUtils.Format(Points, Math.Round(maxScore));
        bestLabel.X = maxBar.flag.ConvertTo(Vector2.Zero, this).X;
        scoreLabel.title1.Text = LocalizedUtils.StringForKey(isRecord ? "新纪录:" : "得分:");
        scoreLabel.Text = Math.Round(score).ToString("0", CultureInfo.InvariantCulture);

        double Percent(double points) => (points - tier.min) * 100 / (tier.max - tier.min);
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
