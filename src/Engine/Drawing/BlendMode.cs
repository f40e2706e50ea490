namespace Engine.Drawing;

/// <summary>How a picture is mixed with what lies behind it.</summary>
public enum BlendMode
{
    Normal,

    /// <summary>Adds light: flames, flashes, glow.</summary>
    Add,

    /// <summary>Darkens, for ink and stains.</summary>
    Multiply,

    /// <summary>Lightens, but less than <see cref="Add"/>.</summary>
    Screen,
}
