namespace Game.Battle;

/// <summary>Who moves a foe.</summary>
public enum FoeMoveType
{
    None = 0,

    /// <summary>The foe's state, step by step.</summary>
    Normal = 1,

    /// <summary>The foe finds its own way around others.</summary>
    Path = 2,
}
