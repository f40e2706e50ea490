using SkiaSharp;

namespace Bake.Drawings;

/// <summary>The file format of baked pictures.</summary>
internal static class PictureFile
{
    public static byte[] Write(SKBitmap bitmap)
    {
        // Without row filters, flat colours compress best and are decoded twice as fast.
        // Level 9 would save 3 % of the size, and take half as long again for all content.
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 6))
            ?? throw new InvalidOperationException($"no room to write a picture of {bitmap.Width} x {bitmap.Height}");
        return data.ToArray();
    }
}
