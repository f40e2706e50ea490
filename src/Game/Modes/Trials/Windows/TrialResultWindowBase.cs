namespace Game.Modes;

/// <summary>The result of a trial, with the choice to go back or straight on.</summary>
// TODO: windows - results of trials
public abstract class TrialResultWindowBase(SimpleRewardListConfig reward, Action callBack) : WindowWithoutLayout
{
    public SimpleRewardListConfig reward { get; } = reward;

    /// <summary>Straight into the next one.</summary>
    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    protected override void Answer() => callBack();
}
