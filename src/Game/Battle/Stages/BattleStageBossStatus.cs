namespace Game.Battle;

/// <summary>What the bar of a boss is at.</summary>
public static class BattleStageBossStatus
{
    public const int None = 0;

    /// <summary>He is coming.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;
    public const int Over = 3;
}
