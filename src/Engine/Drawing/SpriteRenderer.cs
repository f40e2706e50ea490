using System.Numerics;

namespace Engine.Drawing;

public enum SpriteDrawMode
{
    /// <summary>In the sprite's own size.</summary>
    Simple,

    /// <summary>Stretched to <see cref="SpriteRenderer.Size"/>; the border keeps its width.</summary>
    Sliced,

    /// <summary>Repeated to fill <see cref="SpriteRenderer.Size"/>.</summary>
    Tiled,
}

public enum MaskInteraction
{
    None,

    /// <summary>Shows only where a mask covers it.</summary>
    Inside,

    /// <summary>Shows only where no mask covers it.</summary>
    Outside,
}

/// <summary>Shows a sprite: scenery, shadows, icons, warning areas.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public SpriteDrawMode DrawMode { get; set; }

    /// <summary>Width and height in units, for the sliced and tiled modes.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public MaskInteraction MaskInteraction { get; set; }
}
