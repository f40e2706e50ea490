namespace Game.Battle;

/// <summary>The phases of the clock of a whole trial.</summary>
public static class BattleChapterTimeStatus
{
    public const int None = 0;

    /// <summary>Waits for the first foe.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;
    public const int Over = 3;
}
