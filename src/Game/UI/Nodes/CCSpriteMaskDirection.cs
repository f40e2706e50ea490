namespace Game.UI;

/// <summary>How a sprite's mask grows with its progress.</summary>
public enum CCSpriteMaskDirection
{
    /// <summary>Shows the sprite along its width.</summary>
    Horizontal = 0,

    /// <summary>Shows the sprite along its height.</summary>
    Vertical = 1,

    /// <summary>Cuts a growing hole into the sprite.</summary>
    Hollow = 2,
}
