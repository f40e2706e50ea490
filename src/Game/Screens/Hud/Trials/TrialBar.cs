using EducationUI;

namespace Game.Screens;

/// <summary>Shared animations of the trials' bars.</summary>
internal static class TrialBar
{
    public const float Quick = 1 / 6f;
    public const float Slow = 2 / 3f;

    /// <summary>
    /// Fraction of the bar that stages before the last one fill at most, so that the current stage's label does not cover that of the last.
    /// </summary>
    private const double Crowded = 0.85;

    public static void Move(ProgressBar bar, double value, bool needAni, float seconds)
    {
        value = Math.Min(value, bar.Max);
        if (needAni)
            bar.AnimateTo(value, seconds, Ease.InOutSine);
        else
            bar.Value = value;
    }

    /// <summary>Shows a stage; only the last one fills the bar.</summary>
    /// <param name="format">Format of the label, for the stage's number.</param>
    public static void ShowStage(ProgressBar whole, BattleProgressBar current, string format, double stage, bool needAni)
    {
        var isLast = stage >= whole.Max * 0.99f;
        current.Value = stage;
        current.stageLabel.Text = LocalizedUtils.Format(format, Math.Max(stage, 1)); // 0 until the first stage begins
        current.stageLabel.Visible = !isLast;
        var shown = isLast ? stage : Math.Min(stage, whole.Max * Crowded);
        Move(whole, shown, needAni, Slow);
        Move(current, shown, needAni, Quick);
    }
}
