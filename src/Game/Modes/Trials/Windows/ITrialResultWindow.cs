namespace Game.Modes;

/// <summary>The result of a scored trial, from which the player goes back or straight on. The battle fills these in.</summary>
public interface ITrialResultWindow
{
    /// <summary>Straight into the next run.</summary>
    Action? callBack2 { get; set; }

    bool passed { get; set; }

    TrialStageObject? stageObj { get; set; }
}
