namespace Game.Battle;

/// <summary>How heroes who fight by themselves see danger.</summary>
public static class AIType
{
    public const int Normal = 0;

    /// <summary>Stays where it is about to hurt.</summary>
    public const int IgnoreWarn = 1;
}
