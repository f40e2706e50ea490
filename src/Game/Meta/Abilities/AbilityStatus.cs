namespace Game.Meta;

/// <summary>The player's progress with an ability.</summary>
public static class AbilityStatus
{
    public const int Lock = 0;

    /// <summary>The player can learn it.</summary>
    public const int Unlock = 1;

    /// <summary>The player has learned it.</summary>
    public const int Gain = 2;

    public const int MaxLevel = 3;
}
