namespace Game.Meta;

/// <summary>Whether the player owns a costume.</summary>
public static class VanityStatus
{
    public const int Lock = 0;

    /// <summary>The player can get it.</summary>
    public const int Unlock = 1;

    public const int Gain = 2;
    public const int MaxLevel = 3;
}
