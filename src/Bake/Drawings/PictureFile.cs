using SkiaSharp;

namespace Bake.Drawings;

/// <summary>How pictures are kept on disk.</summary>
internal static class PictureFile
{
    public static byte[] Write(SKBitmap bitmap)
    {
        // Flat colours pack best, and unpack twice as fast, when rows are kept as they are.
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 9))
            ?? throw new InvalidOperationException($"no room to write a picture of {bitmap.Width} x {bitmap.Height}");
        return data.ToArray();
    }
}
