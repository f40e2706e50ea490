using System.Runtime.InteropServices;
using Engine.Drawing;
using SkiaSharp;

namespace Bake.Drawings;

/// <summary>Writes an atlas as the game reads it.</summary>
internal static class SheetFile
{
    /// <summary>From this difference on, two colours are an edge and no gradient.</summary>
    private const int Edge = 24;

    public static byte[] Write(SKBitmap sheet)
    {
        RoundEdges(sheet);
        return PackedPicture.Pack(sheet);
    }

    /// <summary>
    /// Between two areas of a drawing lies a row of pixels that mix their colours, each in another proportion. Rounding these to 32 steps, by 5 of 255
    /// at most, changes nothing that anybody sees, and saves a tenth of the file because more of them are alike.
    /// </summary>
    private static void RoundEdges(SKBitmap sheet)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        var (width, drawn) = (sheet.Width, pixels.ToArray());
        for (var at = width; at < drawn.Length - width; at++)
        {
            var (left, right, above, below) = (drawn[at - 1], drawn[at + 1], drawn[at - width], drawn[at + width]);
            var pixel = drawn[at];
            if (pixel != left && pixel != right && pixel != above && pixel != below
                && (IsEdge(pixel, left) && IsEdge(pixel, right) || IsEdge(pixel, above) && IsEdge(pixel, below)))
                pixels[at] = Rounded(pixel);
        }
    }

    private static bool IsEdge(uint one, uint other)
    {
        for (var shift = 0; shift < 32; shift += 8)
        {
            if (Math.Abs((int)(one >> shift & 255) - (int)(other >> shift & 255)) > Edge)
                return true;
        }

        return false;
    }

    /// <summary>Keeps 0 and 255, and no colour becomes brighter than its opacity allows.</summary>
    private static uint Rounded(uint pixel)
    {
        var rounded = 0u;
        for (var shift = 0; shift < 32; shift += 8)
            rounded |= ((pixel >> shift & 255) * 31 + 127) / 255 * 255 / 31 << shift;
        return rounded;
    }
}
