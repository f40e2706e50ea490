namespace Game.Battle;

public static class AutoAttackPauseStatus
{
    /// <summary>The game is paused.</summary>
    public const int Stay = 1;

    /// <summary>No caller wants the pause any more; it ends after a short delay.</summary>
    public const int StayOver = 2;

    /// <summary>The game runs.</summary>
    public const int Over = 3;
}
