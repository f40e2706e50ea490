namespace Game.Battle;

/// <summary>The progress of a unit's current state.</summary>
public enum UnitStateStatus
{
    None,

    /// <summary>The state is at work.</summary>
    Prepare,

    /// <summary>The state's work is over, and the next state is requested.</summary>
    Stay,

    Over,
}
