namespace Game.Meta;

/// <summary>The state of a special task.</summary>
public static class SpecTaskStatus
{
    public const int Lock = 0;
    public const int Unlock = 1; // offered
    public const int Stay = 2; // the boost runs
    public const int Cooldown = 5;
}
