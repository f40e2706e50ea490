namespace Game.UI;

/// <summary>How a sprite's mask grows with its progress.</summary>
public static class CCSpriteMaskDirection
{
    /// <summary>Shows the sprite along its width.</summary>
    public const int Horizontal = 0;

    /// <summary>Shows the sprite along its height.</summary>
    public const int Vertical = 1;

    /// <summary>Cuts a growing hole into the sprite.</summary>
    public const int Hollow = 2;
}
