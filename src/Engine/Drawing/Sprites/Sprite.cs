using System.Numerics;

namespace Engine.Drawing;

/// <summary>Widths of the four edges that keep their size when a picture is stretched.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public bool IsNone => this == default;
}

/// <summary>
/// A rectangle of a texture with a pivot. It never changes, so any number of renderers may share it.
/// </summary>
public sealed class Sprite
{
    public const float DefaultPixelsPerUnit = 100;

    private SpriteShape? shape;
    private float shapeCutoff;

    /// <param name="texture">The whole texture; the sprite uses its part of it without a copy.</param>
    /// <param name="pixels">The part in pixels, counted from the lower left corner.</param>
    /// <param name="pivot">
    /// The point that lies on the object's position, as fractions of <paramref name="pixels"/>. For trimmed pictures it may lie outside of 0 to 1.
    /// </param>
    /// <param name="border">Border widths in pixels, for pictures that are drawn sliced.</param>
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

    /// <summary>The whole texture, with the pivot in its middle.</summary>
    public Sprite(Texture texture)
        : this(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f))
    {
    }

    public Texture Texture { get; }

    public Rect Pixels { get; }

    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; }

    public Border Border { get; }

    /// <summary>The covered rectangle around the object's position, in units.</summary>
    public Rect Bounds { get; }

    /// <summary>The outline of the pixels with at least this opacity. The last one is kept: a sprite is usually cut at one opacity only.</summary>
    internal SpriteShape ShapeAt(float alphaCutoff)
    {
        if (shape != null && shapeCutoff == alphaCutoff)
            return shape;

        shapeCutoff = alphaCutoff;
        return shape = SpriteShape.Trace(this, alphaCutoff);
    }
}
