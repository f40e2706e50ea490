namespace Game.Battle;

/// <summary>Who moves a foe.</summary>
public static class FoeMoveType
{
    public const int None = 0;

    /// <summary>Its state, step by step.</summary>
    public const int Normal = 1;

    /// <summary>It finds its way around others by itself.</summary>
    public const int Path = 2;
}
