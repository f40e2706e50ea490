namespace Game.Battle;

/// <summary>The side of the hero on which foes appear.</summary>
public static class FoeAroundType
{
    /// <summary>Both sides, in turn.</summary>
    public const int None = 0;

    public const int Left = -1;
    public const int Right = 1;
}
