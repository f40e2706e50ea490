namespace Game.Battle;

public static class HeroDialogueStatus
{
    public const int Sleep = 1;

    /// <summary>Before the line shows.</summary>
    public const int Prepare = 2;

    public const int Stay = 3;
}
