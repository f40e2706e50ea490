namespace Game.Battle;

/// <summary>Who moves a foe.</summary>
public static class FoeMoveType
{
    public const int None = 0;

    /// <summary>The foe's state, step by step.</summary>
    public const int Normal = 1;

    /// <summary>The foe finds its own way around others.</summary>
    public const int Path = 2;
}
