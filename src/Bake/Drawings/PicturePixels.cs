/*
 * Renders a vector picture to pixels and cuts off its transparent edges. Draw paints the area,
 * FindSeen finds the smallest rectangle that holds all visible pixels, and the record keeps a copy
 * of that part with its position. The record owns the bitmap, so whoever holds it must dispose it.
 */
using SkiaSharp;

namespace Bake.Drawings;

/// <summary>A rendered picture without its transparent edges.</summary>
/// <param name="Bitmap">Null if the picture is empty.</param>
/// <param name="Place">Position of the pixels relative to the drawing's 0,0, y down.</param>
/// <param name="Whole">The rendered area before the edges were cut off.</param>
internal sealed record PicturePixels(SKBitmap? Bitmap, SKRectI Place, SKRectI Whole) : IDisposable
{
    /// <summary>
    /// Pixels at the border of the rendered area can mean that the drawing goes on beyond it.
    /// </summary>
    public bool TouchesEdge => Bitmap != null &&
        (Place.Left == Whole.Left || Place.Top == Whole.Top || Place.Right == Whole.Right || Place.Bottom == Whole.Bottom);

    public bool IsWhole => Place == Whole;

    public static PicturePixels Draw(SKPicture picture, SKRectI area, float scale, bool keepEdges = false)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return new PicturePixels(null, SKRectI.Empty, area);

        using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            // A point is scaled first and then moved, so the area is measured in scaled pixels:
            // with scale 2 and Left 10, the drawing's x of 8 lands on pixel 6.
            canvas.Translate(-area.Left, -area.Top);
            canvas.Scale(scale);
            canvas.DrawPicture(picture);
        }

        var seen = keepEdges ? bitmap.Info.Rect : FindSeen(bitmap);
        if (seen.IsEmpty)
            return new PicturePixels(null, SKRectI.Empty, area);

        var trimmed = new SKBitmap(new SKImageInfo(seen.Width, seen.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.ExtractSubset(trimmed, seen);
        // The subset shares the pixels of the large bitmap, which is disposed on return, so the
        // part needs a copy of its own.
        var own = trimmed.Copy();
        trimmed.Dispose();
        return new PicturePixels(own, SKRectI.Create(seen.Left + area.Left, seen.Top + area.Top, seen.Width, seen.Height), area);
    }

    public void Dispose() => Bitmap?.Dispose();

    private static SKRectI FindSeen(SKBitmap bitmap)
    {
        var pixels = bitmap.GetPixelSpan();
        int left = bitmap.Width, top = -1, right = 0, bottom = 0;
        for (var y = 0; y < bitmap.Height; y++)
        {
            // One uint is one pixel of four bytes, and 0 is fully transparent. Rows start RowBytes
            // apart, which may be more than their pixels take.
            var row = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(pixels.Slice(y * bitmap.RowBytes, bitmap.Width * 4));
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;

            if (top < 0)
                top = y;
            // Right and bottom lie one past the last pixel: a single pixel at 2,5 gives the
            // rectangle 2,5,3,6.
            bottom = y + 1;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
        }

        return top < 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
