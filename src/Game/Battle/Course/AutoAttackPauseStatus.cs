namespace Game.Battle;

public static class AutoAttackPauseStatus
{
    /// <summary>Paused.</summary>
    public const int Stay = 1;

    /// <summary>Nobody wants the pause any more; it ends soon.</summary>
    public const int StayOver = 2;

    /// <summary>The game runs.</summary>
    public const int Over = 3;
}
