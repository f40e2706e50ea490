namespace Game.Battle;

public static class HeroDialogueStatus
{
    public const int Sleep = 1;

    /// <summary>The wait before the line appears.</summary>
    public const int Prepare = 2;

    public const int Stay = 3;
}
