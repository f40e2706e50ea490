/*
 * Traces which pixels of a sprite are opaque enough and keeps the result as a rectangle, an oval
 * or a path. Trace reads the alpha, compares it with the two simple forms and builds a path from
 * runs of pixels only if neither fits. Clip applies the shape under the canvas's current matrix,
 * while ToPath returns a placed copy that can be united with others.
 */
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>The outline of a sprite's visible pixels, in units around the object's place. Masks cut by it.</summary>
internal sealed class SpriteShape
{
    /// <summary>
    /// At most one of oval and path is set; with neither, Area is the shape.
    /// </summary>
    private readonly SKRoundRect? oval;
    private readonly SKPath? path;

    private SpriteShape(Rect area, SKRoundRect? oval, SKPath? path)
    {
        Area = area;
        this.oval = oval;
        this.path = path;
    }

    /// <summary>The bounds of the shape, and the shape itself when <see cref="IsRectangle"/>.</summary>
    public Rect Area { get; }

    public bool IsRectangle => oval == null && path == null;

    /// <summary>
    /// Finds the outline. A shape that is a rectangle or an oval but for a few pixels counts as one: the graphics card cuts those two
    /// at no cost.
    /// </summary>
    public static SpriteShape Trace(Sprite sprite, float alphaCutoff)
    {
        var (width, height) = ((int)sprite.Pixels.Width, (int)sprite.Pixels.Height);
        if (width < 1 || height < 1 || sprite.Texture.IsDisposed)
            return new SpriteShape(default, null, null);

        var alpha = ReadAlpha(sprite, width, height);
        // A cutoff of 0.5 gives 128. The minimum of 1 leaves out fully transparent pixels even at
        // a cutoff of 0.
        var least = Math.Max(1, (int)MathF.Ceiling(alphaCutoff * 255));
        var (covered, unlikeOval) = (0, 0);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var isCovered = alpha[y * width + x] >= least;
                // Pixel centres, scaled to -1 to 1 so that the oval becomes the unit circle: in a
                // width of 4 the first lies at -0.75.
                var (across, along) = ((x + 0.5f) / width * 2 - 1, (y + 0.5f) / height * 2 - 1);
                covered += isCovered ? 1 : 0;
                unlikeOval += isCovered == across * across + along * along <= 1 ? 0 : 1;
            }
        }

        var pixelCount = width * height;
        // An oval that fills its bounds covers about 79 % of them, so it doesn't pass as a
        // rectangle here.
        if (covered > pixelCount * 0.9)
            return new SpriteShape(sprite.Bounds, null, null);

        if (unlikeOval < pixelCount * 0.03)
        {
            var oval = new SKRoundRect();
            oval.SetOval(sprite.Bounds.ToSkia());
            return new SpriteShape(sprite.Bounds, oval, null);
        }

        using var region = new SKRegion();
        region.SetRects(Runs(alpha, width, height, least));
        var path = region.GetBoundaryPath();
        var unit = 1 / sprite.PixelsPerUnit;
        // Rows count down from the top while units go up: row 0 lands on FarY, and at 100 pixels
        // per unit row 100 lies one unit below it.
        path.Transform(new SKMatrix(unit, 0, sprite.Bounds.X, 0, -unit, sprite.Bounds.FarY, 0, 0, 1));
        return new SpriteShape(sprite.Bounds, null, path);
    }

    public void Clip(SKCanvas canvas, SKClipOperation operation)
    {
        if (oval != null)
            canvas.ClipRoundRect(oval, operation, antialias: true);
        else if (path != null)
            canvas.ClipPath(path, operation, antialias: true);
        else
            canvas.ClipRect(Area.ToSkia(), operation, antialias: true);
    }

    /// <summary>
    /// The matrix is applied to a new path, so the kept outline stays in units; the caller disposes
    /// of the result.
    /// </summary>
    public SKPath ToPath(SKMatrix placed)
    {
        using var builder = new SKPathBuilder();
        if (oval != null)
            builder.AddRoundRect(oval);
        else if (path != null)
            builder.AddPath(path);
        else
            builder.AddRect(Area.ToSkia());
        var whole = builder.Detach();
        whole.Transform(placed);
        return whole;
    }

    private static unsafe byte[] ReadAlpha(Sprite sprite, int width, int height)
    {
        var alpha = new byte[width * height];
        // Pixels counts from the bottom, the image from the top: with a texture 256 high and a
        // FarY of 64, reading starts at row 192.
        var (left, top) = ((int)sprite.Pixels.X, (int)(sprite.Texture.Height - sprite.Pixels.FarY));
        fixed (byte* start = alpha)
            sprite.Texture.Image.ReadPixels(new SKImageInfo(width, height, SKColorType.Alpha8), (nint)start, width, left, top);
        return alpha;
    }

    /// <summary>The covered pixels as rectangles, each a part of one row.</summary>
    private static SKRectI[] Runs(byte[] alpha, int width, int height, int least)
    {
        var runs = new List<SKRectI>();
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                // Covered pixels 1, 2 and 4 in a row of five give the runs 1 to 3 and 4 to 5, ends
                // excluded.
                var begin = x;
                while (x < width && alpha[y * width + x] >= least)
                    x++;
                if (x > begin)
                    runs.Add(new SKRectI(begin, y, x, y + 1));
            }
        }

        return runs.ToArray();
    }
}
