namespace Game.Battle;

/// <summary>How the variants of an attack are drawn.</summary>
public static class FoeStateProbabilityType
{
    /// <summary>Each is drawn separately, so several can apply at once.</summary>
    public const int Independent = 0;

    /// <summary>One applies at most.</summary>
    public const int Mutex = 1;
}
