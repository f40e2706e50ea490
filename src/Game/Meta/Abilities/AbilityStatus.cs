namespace Game.Meta;

/// <summary>How far the player is with an ability.</summary>
public static class AbilityStatus
{
    public const int Lock = 0;

    /// <summary>He may learn it.</summary>
    public const int Unlock = 1;

    /// <summary>He has learned it.</summary>
    public const int Gain = 2;

    public const int MaxLevel = 3;
}
