/*
 * Turns a picture and a target area into textured quads on the canvas. Draw picks one of three
 * ways, tiled before sliced before plain, and each ends in DrawPart, which finds the atlas pixels,
 * mirrors, cuts to the limit and emits the quad. Parts and slices are measured in units of the
 * whole picture, areas and places in those of the canvas, and only DrawPart converts to fractions
 * of the texture. Nothing is kept between calls.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.UI;

/// <summary>Draws plain, sliced and tiled pictures as rectangles of their atlas.</summary>
internal static class PictureDrawing
{
    /// <param name="limit">Only the part within this rectangle is drawn, for example of a progress bar.</param>
    public static void Draw(
        UICanvas canvas, Texture texture, Picture picture, in Rect area, Color color, Blend blend, Flip flip, in Rect limit)
    {
        // Region of the atlas and its position within the whole picture, both in units of the picture.
        var kept = new Rect(
            picture.Offset.X, picture.Offset.Y, picture.Region.Width / picture.Density, picture.Region.Height / picture.Density);
        // Tiling comes first, so a tiled picture ignores its slice and its flip.
        if (picture.IsTiled)
            DrawTiles(canvas, texture, picture, kept, area, color, blend, limit);
        else if (picture.Slice is { } slice)
            DrawSliced(canvas, texture, picture, kept, slice, area, color, blend, flip, limit);
        else
            DrawPart(canvas, texture, picture, kept, kept, Stretch(kept, picture.Size, area), color, blend, flip, area, limit);
    }

    /// <summary>
    /// Maps a part of the picture to the area, leaving room for the transparent edges that were cut
    /// away. A part at 10 with width 20, in a picture 50 wide drawn 100 wide, lands at 20 with
    /// width 40.
    /// </summary>
    private static Rect Stretch(in Rect part, Vector2 size, in Rect area)
    {
        var scale = area.Size / size;
        return new Rect(area.X + part.X * scale.X, area.Y + part.Y * scale.Y, part.Width * scale.X, part.Height * scale.Y);
    }

    private static void DrawSliced(
        UICanvas canvas, Texture texture, Picture picture, in Rect kept, in Rect slice, in Rect area, Color color, Blend blend, Flip flip,
        in Rect limit)
    {
        // Four borders each way make nine cells; x and y hold them within the picture, toX and toY
        // on the canvas.
        Span<float> x = [0, slice.X, slice.Right, picture.Size.X];
        Span<float> y = [0, slice.Y, slice.FarY, picture.Size.Y];
        Span<float> toX = stackalloc float[4];
        Span<float> toY = stackalloc float[4];
        Place(x, toX, area.X, area.Width);
        Place(y, toY, area.Y, area.Height);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var cell = new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
                // The cut edges have no pixels in the atlas, so only the overlap of cell and kept
                // part is drawn.
                var part = Common(cell, kept);
                // This also skips cells without width or height, by which the scale below would
                // divide.
                if (part.Width <= 0 || part.Height <= 0)
                    continue;

                var target = new Rect(toX[column], toY[row], toX[column + 1] - toX[column], toY[row + 1] - toY[row]);
                var scale = target.Size / cell.Size;
                var place = new Rect(
                    target.X + (part.X - cell.X) * scale.X, target.Y + (part.Y - cell.Y) * scale.Y, part.Width * scale.X, part.Height * scale.Y);
                DrawPart(canvas, texture, picture, kept, part, place, color, blend, flip, area, limit);
            }
        }
    }

    /// <summary>Corners keep their size; if there is no room for both, they are shrunk.</summary>
    private static void Place(ReadOnlySpan<float> from, Span<float> to, float start, float size)
    {
        var near = from[1];
        var far = from[3] - from[2];
        // With borders of 10 and 20, a size of 100 gives 0, 10, 80, 100. A size of 15 halves both
        // borders and gives 0, 5, 5, 15, so the middle vanishes and the corners never overlap.
        var squeeze = near + far > size ? size / (near + far) : 1;
        to[0] = start;
        to[1] = start + near * squeeze;
        to[2] = start + size - far * squeeze;
        to[3] = start + size;
    }

    private static void DrawTiles(
        UICanvas canvas, Texture texture, Picture picture, in Rect kept, in Rect area, Color color, Blend blend, in Rect limit)
    {
        var inside = Common(area, limit);
        // Tiles keep the picture's own size, and those at the far edges are cut by the limit. The
        // size is the step of both loops, so it has to be positive.
        for (var y = area.Y; y < area.FarY; y += picture.Size.Y)
        {
            for (var x = area.X; x < area.Right; x += picture.Size.X)
                DrawPart(
                    canvas, texture, picture, kept, kept, new Rect(
                        x + kept.X, y + kept.Y, kept.Width, kept.Height), color, blend, Flip.None, area, inside);
        }
    }

    private static void DrawPart(
        UICanvas canvas, Texture texture, Picture picture, in Rect kept, in Rect part, Rect place, Color color, Blend blend, Flip flip, in Rect area,
        in Rect limit)
    {
        // Pixels are fractions of the texture's size, as density turns units into atlas pixels
        // first.
        var pixels = new Rect(
            (picture.Region.X + (part.X - kept.X) * picture.Density) / texture.Width,
            (picture.Region.Y + (part.Y - kept.Y) * picture.Density) / texture.Height,
            part.Width * picture.Density / texture.Width,
            part.Height * picture.Density / texture.Height);

        // Mirrored about the middle of the whole picture.
        if (flip is Flip.X or Flip.Both)
        {
            // In an area from 0 to 100, a place from 10 to 30 moves to 70 to 90. The negative
            // width below makes the pixels run from right to left.
            place = place with { X = area.X + area.Right - place.Right };
            pixels = new Rect(pixels.Right, pixels.Y, -pixels.Width, pixels.Height);
        }

        if (flip is Flip.Y or Flip.Both)
        {
            place = place with { Y = area.Y + area.FarY - place.FarY };
            pixels = new Rect(pixels.X, pixels.FarY, pixels.Width, -pixels.Height);
        }

        var shown = Common(place, limit);
        if (shown.Width <= 0 || shown.Height <= 0)
            return;

        // Cuts the pixels in the same proportion as the place. The scale keeps its sign, so this
        // works for mirrored pixels too, but only if it comes after the flips.
        if (shown != place)
        {
            var scale = pixels.Size / place.Size;
            pixels = new Rect(
                pixels.X + (shown.X - place.X) * scale.X, pixels.Y + (shown.Y - place.Y) * scale.Y, shown.Width * scale.X, shown.Height * scale.Y);
        }

        canvas.DrawQuad(texture, shown, pixels, color, blend);
    }

    /// <summary>
    /// Rectangles that don't meet give a negative width or height, which callers treat as nothing
    /// to draw.
    /// </summary>
    private static Rect Common(in Rect a, in Rect b)
    {
        var x = Math.Max(a.X, b.X);
        var y = Math.Max(a.Y, b.Y);
        return new Rect(x, y, Math.Min(a.Right, b.Right) - x, Math.Min(a.FarY, b.FarY) - y);
    }
}
