/*
 * Three displays of a trial's progress behind IStageProgressNode, so that gold, foes and waves can
 * be driven through the same calls. The first two print Max in setValue, so setMaxValue has to
 * come before it. Time appears as text, as text with a bar, or only in the line that ShowEscape
 * writes; setters that a display has no use for are empty.
 */
using System.Globalization;

namespace EducationUI;

/// <summary>The gold that the hero has collected in a trial.</summary>
public partial class GoldTrialProgressNode : IStageProgressNode
{
    public void setTitle(string title) => trialTitleLabel.Text = title;

    public void setValue(double value, bool needAni = true)
    {
        titleLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{value:0}/{Max:0}");
        TrialBar.Move(this, value, needAni, TrialBar.Quick);
    }

    /// <summary>
    /// The label keeps the old maximum until the next setValue.
    /// </summary>
    public void setMaxValue(double value) => Max = value;

    public void setTime(float time) => timeLabel.Text = LocalizedUtils.Format("{0:0.0}s", time);

    public void setMaxTime(float time) { }
}

/// <summary>The number of foes to beat within the time limit.</summary>
public partial class GoldTrialProgressNode2 : IStageProgressNode
{
    public void setTitle(string title) => trialTitleLabel.Text = title;

    public void setValue(double value, bool needAni = true)
    {
        titleLabel.Text = LocalizedUtils.Format("已击杀: {0:0}/{1:0}", value, Max);
        TrialBar.Move(this, value, needAni, TrialBar.Slow);
        // Both bars get the same value but different speeds, so they need the same maximum, which
        // setMaxValue gives them.
        TrialBar.Move(bgBar, value, needAni, TrialBar.Quick);
    }

    public void setMaxValue(double value) => Max = bgBar.Max = value;

    public void setTime(float time) => (timeLabel.Text, timeNode.Value) = (LocalizedUtils.Format("{0:0.0}s", time), time);

    /// <summary>
    /// Gives the scale for the time bar that setTime fills.
    /// </summary>
    public void setMaxTime(float time) => timeNode.Max = time;
}

/// <summary>The number of waves to survive.</summary>
public partial class GoldTrialProgressNode3 : IStageProgressNode
{
    private const string Wave = "第{0}波";

    public void setTitle(string title) => trialTitleLabel.Text = title;

    public void setValue(double value, bool needAni = true) => TrialBar.ShowStage(this, curStageBar, Wave, value, needAni);

    /// <summary>
    /// Both bars share one maximum, since setValue hands them to ShowStage with a single value.
    /// </summary>
    public void setMaxValue(double value) =>
        (Max, curStageBar.Max, aimStageLabel.Text) = (value, value, LocalizedUtils.Format(Wave, value));

    /// <param name="left">Seconds until the money boxes flee.</param>
    public void ShowEscape(float left) => escapeLabel.Text = left >= 0
        ? LocalizedUtils.Format("剩余宝箱怪{0}个，{1}秒后逃跑", waveNode.foeCount, (int)MathF.Ceiling(left))
        : LocalizedUtils.Format("剩余宝箱怪{0}个，正在逃跑...", waveNode.foeCount);

    public void setTime(float time) { }

    public void setMaxTime(float time) { }
}
