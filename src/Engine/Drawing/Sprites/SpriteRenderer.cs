/*
 * Paints one sprite as quads on the canvas. Draw goes to DrawWithin directly, or through
 * MaskedDrawing, which calls it back with a crop or under a clip. DrawWithin chooses one quad,
 * nine slices or a grid of tiles, and all of them pass through Brush.Paint, which cuts each quad
 * and its pixels to the crop. The layout is done in the object's own space; the world matrix is
 * handed on with each quad.
 */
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
    private const int MostTiles = 4096;

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public SpriteDrawMode DrawMode { get; set; }

    /// <summary>Width and height in units, for the sliced and tiled modes.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public MaskInteraction MaskInteraction { get; set; }

    /// <summary>The covered rectangle in the object's own space.</summary>
    internal Rect Area
    {
        get
        {
            if (Sprite == null || DrawMode == SpriteDrawMode.Simple)
                return Sprite?.Bounds ?? default;

            // The pivot stays on the object's position at any size: pivot (0.5, 0.5) and size (4,
            // 2) put the corner at (-2, -1).
            var corner = -Sprite.Pivot * Size;
            return new Rect(corner.X, corner.Y, Size.X, Size.Y);
        }
    }

    internal override void Draw(Canvas canvas)
    {
        if (Sprite == null || Color.A <= 0 || canvas.Alpha <= 0)
            return;

        if (MaskInteraction == MaskInteraction.None)
            DrawWithin(canvas, Area);
        else
            MaskedDrawing.Draw(canvas, this);
    }

    /// <summary>Draws what lies within <paramref name="crop"/>, a part of <see cref="Area"/>.</summary>
    internal void DrawWithin(Canvas canvas, Rect crop)
    {
        var sprite = Sprite!;
        var color = Material == null ? Color : Color * Material.Color;
        // Fades multiply: a colour alpha of 0.5 on a canvas at 0.5 draws at 0.25.
        var brush = new Brush(canvas, sprite, Transform.ToWorld, color.WithAlpha(color.A * canvas.Alpha), crop);
        var area = Area;
        switch (DrawMode)
        {
            // Sliced without a border has no edges to keep, so it falls to the default and is
            // stretched as one quad.
            case SpriteDrawMode.Sliced when !sprite.Border.IsNone:
                DrawSlices(brush, sprite, area);
                break;
            case SpriteDrawMode.Tiled:
                DrawTiles(brush, sprite, area);
                break;
            default:
                brush.Paint(area, sprite.Pixels);
                break;
        }
    }

    private static void DrawSlices(in Brush brush, Sprite sprite, Rect area)
    {
        var border = sprite.Border;
        var pixels = sprite.Pixels;
        // An area too small for both edges shrinks them by the same factor.
        var scale = 1 / sprite.PixelsPerUnit;
        // Each axis shrinks on its own. Borders of 10 + 10 pixels at 100 per unit need 0.2 units;
        // a width of 0.1 halves them to 0.05 each. The 1e-6 prevents a division by zero where an
        // axis has no border.
        var across = scale * Math.Min(1, area.Width / Math.Max(1e-6f, (border.Left + border.Right) * scale));
        var along = scale * Math.Min(1, area.Height / Math.Max(1e-6f, (border.Bottom + border.Top) * scale));
        Span<float> x = [area.X, area.X + border.Left * across, area.Right - border.Right * across, area.Right];
        Span<float> y = [area.Y, area.Y + border.Bottom * along, area.FarY - border.Top * along, area.FarY];
        // The pixel cuts don't shrink with the area, so a narrowed edge still shows its whole
        // border.
        Span<float> u = [pixels.X, pixels.X + border.Left, pixels.Right - border.Right, pixels.Right];
        Span<float> v = [pixels.Y, pixels.Y + border.Bottom, pixels.FarY - border.Top, pixels.FarY];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                brush.Paint(
                    new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]),
                    new Rect(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]));
            }
        }
    }

    private static void DrawTiles(in Brush brush, Sprite sprite, Rect area)
    {
        var tile = sprite.Bounds.Size;
        // A tile without size would never advance the loops below. Above MostTiles, one stretched
        // quad replaces the grid: 100 x 100 units of 1 x 1 tiles would need 10000 quads.
        if (tile.X <= 0 || tile.Y <= 0 || area.Width / tile.X * (area.Height / tile.Y) > MostTiles)
        {
            brush.Paint(area, sprite.Pixels);
            return;
        }

        // The tolerance keeps rounding errors in the running sum from adding a sliver of a tile at
        // the far edge.
        for (var y = area.Y; y < area.FarY - 1e-4f; y += tile.Y)
        {
            for (var x = area.X; x < area.Right - 1e-4f; x += tile.X)
            {
                // The last tile is cut, not squeezed: a width of 2.5 with tiles of 1 ends in a
                // half tile that shows the left half of the pixels.
                var size = Vector2.Min(tile, new Vector2(area.Right - x, area.FarY - y));
                var pixels = size * sprite.PixelsPerUnit;
                brush.Paint(new Rect(x, y, size.X, size.Y), new Rect(sprite.Pixels.X, sprite.Pixels.Y, pixels.X, pixels.Y));
            }
        }
    }

    /// <summary>Draws parts of one sprite, cut to one rectangle.</summary>
    private readonly struct Brush(Canvas canvas, Sprite sprite, Matrix3x2 toWorld, Color32 color, Rect crop)
    {
        public void Paint(Rect area, Rect pixels)
        {
            var kept = area.Cut(crop);
            if (kept.Width <= 0 || kept.Height <= 0)
                return;

            if (kept != area)
            {
                // The pixels are cut in the same proportion: if 100 pixels span 1 unit and the
                // crop keeps 0.25 to 0.75, pixels 25 to 75 remain.
                var scale = pixels.Size / area.Size;
                var corner = pixels.Position + (kept.Position - area.Position) * scale;
                pixels = new Rect(corner.X, corner.Y, kept.Width * scale.X, kept.Height * scale.Y);
            }

            var texture = sprite.Texture;
            var part = new Rect(
                pixels.X / texture.Width, pixels.Y / texture.Height, pixels.Width / texture.Width, pixels.Height / texture.Height);
            canvas.AddQuad(texture, BlendMode.Normal, kept, part, toWorld, color);
        }
    }
}
