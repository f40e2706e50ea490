namespace Game.Battle;

/// <summary>How far a unit's current state is.</summary>
public enum UnitStateStatus
{
    None,

    /// <summary>At work.</summary>
    Prepare,

    /// <summary>Its work is over, and the next state is asked for.</summary>
    Stay,

    Over,
}
