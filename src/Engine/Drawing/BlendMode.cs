namespace Engine.Drawing;

/// <summary>How a picture meets what lies behind it.</summary>
public enum BlendMode
{
    Normal,

    /// <summary>Adds light: flames, flashes, glow.</summary>
    Add,

    /// <summary>Darkens, as ink on a stained sheet does.</summary>
    Multiply,

    /// <summary>Lightens without burning out.</summary>
    Screen,
}
