namespace Game.Modes;

/// <summary>The rules of a scored trial. Stages count from 1 here, and the last entry of a list applies to all later ones.</summary>
public sealed partial class TrialConfig
{
    /// <summary>Sorted by score.</summary>
    public List<TrialScoreRewardConfig> scoreRewardList { get; private set; } = [];

    /// <summary>The score for each foe.</summary>
    public List<int> perScoreList { get; private set; } = [];

    /// <summary>The score at which a stage ends.</summary>
    public List<double> nextStageScoreList { get; private set; } = [];

    /// <summary>The score for each point of damage.</summary>
    public List<double> atkScoreRateList { get; private set; } = [];

    public List<double> healthRateByStageList { get; private set; } = [];

    public int mainBossPropertyID { get; private set; }

    /// <summary>The bonus for a weapon of the trial's theme.</summary>
    public double themeBonus { get; private set; }

    public double otherThemeBonus { get; private set; }

    /// <summary>The first level also applies to stages below its own count.</summary>
    public TrialScoreRewardConfig? getTrialScoreRewardConfigByStage(int stage) =>
        stage < 1 ? null : scoreRewardList.FindLast(step => step.count <= stage) ?? scoreRewardList.FirstOrDefault();

    public int getTrialPerScore(int stage) => AtStage(perScoreList, stage);

    public double getTrialNextStageScore(int stage) => AtStage(nextStageScoreList, stage);

    public double getTrialLastStageScore() => nextStageScoreList.LastOrDefault();

    public double getTrialAtkScoreRate(int stage) => AtStage(atkScoreRateList, stage);

    private static T AtStage<T>(List<T> list, int stage) where T : struct =>
        list.Count == 0 || stage <= 0 ? default : list[Math.Min(stage, list.Count) - 1];

    private void ReadScores(Dictionary<string, object?>? parameters)
    {
        scoreRewardList = [.. parameters.objectListValue<TrialScoreRewardConfig>("scoreReward").OrderBy(static step => step.count)];
        perScoreList = parameters.intListValue("perScore");
        nextStageScoreList = parameters.doubleListValue("nextStageScore");
        atkScoreRateList = parameters.doubleListValue("atkScoreRate");
        healthRateByStageList = parameters.doubleListValue("healthRateByStage");
        mainBossPropertyID = parameters.intValue("mainBossPropertyID");
        themeBonus = parameters.doubleValue("themeBonus");
        otherThemeBonus = parameters.doubleValue("otherThemeBonus");
    }
}
