namespace Game.Modes;

/// <summary>The result of a scored trial, from which the player goes back or straight on. The battle fills these in.</summary>
public interface ITrialResultWindow
{
    /// <summary>Straight into the next run.</summary>
    Action? callBack2 { get; set; }

    bool passed { get; set; }

    TrialStageObject? stageObj { get; set; }
}

// TODO: windows - the results of chip, clan and event trials; TrialResultWindow is the example
public abstract class TrialResultWindowBase(SimpleRewardListConfig reward, Action callBack) : WindowWithoutLayout, ITrialResultWindow
{
    public SimpleRewardListConfig reward { get; } = reward;

    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    protected override void Answer() => callBack();
}
