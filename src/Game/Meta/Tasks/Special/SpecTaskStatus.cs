namespace Game.Meta;

/// <summary>Where a special task stands.</summary>
public static class SpecTaskStatus
{
    public const int Lock = 0;
    public const int Unlock = 1; // offered
    public const int Stay = 2; // the boost runs
    public const int Cooldown = 5;
}
