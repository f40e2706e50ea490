namespace Game.Battle;

/// <summary>The phases of a boss's health bar.</summary>
public static class BattleStageBossStatus
{
    public const int None = 0;

    /// <summary>The boss is coming.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;
    public const int Over = 3;
}
