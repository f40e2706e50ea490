namespace Game.Battle;

/// <summary>How the other forms of an attack are drawn.</summary>
public static class FoeStateProbabilityType
{
    /// <summary>Each by itself; several can come together.</summary>
    public const int Independent = 0;

    /// <summary>One at most.</summary>
    public const int Mutex = 1;
}
