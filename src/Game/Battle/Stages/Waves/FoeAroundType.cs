namespace Game.Battle;

/// <summary>The side of the hero on which foes appear.</summary>
public enum FoeAroundType
{
    /// <summary>Both sides, in turn.</summary>
    None = 0,

    Left = -1,
    Right = 1,
}
