namespace Game.Battle;

/// <summary>How heroes who fight automatically treat danger marks.</summary>
public static class AIType
{
    public const int Normal = 0;

    /// <summary>The hero stays in danger marks.</summary>
    public const int IgnoreWarn = 1;
}
