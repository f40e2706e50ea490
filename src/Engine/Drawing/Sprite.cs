using System.Numerics;

namespace Engine.Drawing;

/// <summary>Widths of the four edges that keep their size when a picture is stretched.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public bool IsNone => this == default;
}

/// <summary>
/// A rectangle of a texture with the point by which it is held. It never changes, so any number of renderers may share it.
/// </summary>
public sealed class Sprite
{
    public const float DefaultPixelsPerUnit = 100;

    private SpriteShape? shape;
    private float shapeCutoff;

    /// <param name="texture">Whole texture; a sprite uses its part of it without a copy.</param>
    /// <param name="pixels">Its part in pixels, counted from the lower left corner.</param>
    /// <param name="pivot">
    /// The point that lies on the object's place, as fractions of <paramref name="pixels"/>. Trimmed pictures have it outside of 0 to 1.
    /// </param>
    /// <param name="border">For pictures that are drawn sliced, in pixels.</param>
    public Sprite(Texture texture, Rect pixels, Vector2 pivot, float pixelsPerUnit = DefaultPixelsPerUnit, Border border = default)
    {
        Texture = texture;
        Pixels = pixels;
        Pivot = pivot;
        PixelsPerUnit = pixelsPerUnit > 0 ? pixelsPerUnit : DefaultPixelsPerUnit;
        Border = border;
        var size = pixels.Size / PixelsPerUnit;
        var corner = -pivot * size;
        Bounds = new Rect(corner.X, corner.Y, size.X, size.Y);
    }

    /// <summary>The whole texture, held in its middle.</summary>
    public Sprite(Texture texture)
        : this(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f))
    {
    }

    public Texture Texture { get; }

    public Rect Pixels { get; }

    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; }

    public Border Border { get; }

    /// <summary>What it covers around the object's place, in units.</summary>
    public Rect Bounds { get; }

    /// <summary>The outline of the pixels that are at least so opaque. Traced once: a sprite is cut at one opacity mostly.</summary>
    internal SpriteShape ShapeAt(float alphaCutoff)
    {
        if (shape != null && shapeCutoff == alphaCutoff)
            return shape;

        shapeCutoff = alphaCutoff;
        return shape = SpriteShape.Trace(this, alphaCutoff);
    }
}
