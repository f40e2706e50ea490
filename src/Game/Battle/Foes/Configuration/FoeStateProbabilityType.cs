namespace Game.Battle;

/// <summary>How the variants of an attack are drawn.</summary>
public enum FoeStateProbabilityType
{
    /// <summary>Each is drawn separately, so several can apply at once.</summary>
    Independent = 0,

    /// <summary>One applies at most.</summary>
    Mutex = 1,
}
