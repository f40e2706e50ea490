namespace Game.Meta;

/// <summary>The player's progress with an inner art.</summary>
public static class MindStatus
{
    public const int Lock = 0;
    public const int Unlock = 1; // it can be learned
    public const int Gain = 2;
    public const int MaxLevel = 3;
    public const int Reset = 4; // at the highest level, and its task can be started anew
}
