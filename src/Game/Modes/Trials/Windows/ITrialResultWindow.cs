namespace Game.Modes;

/// <summary>The result of a scored trial, from which the player leaves or starts the next run. The battle sets the callbacks.</summary>
public interface ITrialResultWindow
{
    /// <summary>Starts the next run at once.</summary>
    Action? callBack2 { get; set; }

    bool passed { get; set; }

    TrialStageObject? stageObj { get; set; }

    /// <summary>Closes the window at once. A player who is still in the trial leaves it, because it would never end.</summary>
    void Leave();
}
