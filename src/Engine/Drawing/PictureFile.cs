using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Reads the game's own packed pictures, and PNG, JPEG and WebP.</summary>
internal static class PictureFile
{
    /// <summary>How decoded pixels lie in memory, and in packed pictures: as Skia draws them on most systems, so that nothing is converted.</summary>
    public const SKColorType Colors = SKColorType.Bgra8888;

    public static SKImageInfo InfoOf(SKSizeI size) => new(size.Width, size.Height, Colors, SKAlphaType.Premul);

    /// <returns>Null if it is no picture.</returns>
    public static unsafe SKSizeI? SizeOf(ReadOnlySpan<byte> file)
    {
        if (PackedPicture.SizeOf(file) is { } packed)
            return packed;

        fixed (byte* bytes = file)
        {
            using var data = SKData.Create((nint)bytes, file.Length);
            using var codec = SKCodec.Create(data);
            return codec?.Info.Size;
        }
    }

    /// <param name="pixels">Has room for all pixels of <see cref="InfoOf"/>.</param>
    /// <returns>False for a broken file.</returns>
    public static unsafe bool Read(ReadOnlySpan<byte> file, nint pixels)
    {
        if (PackedPicture.SizeOf(file) is { } packed)
            return PackedPicture.Unpack(file, new Span<uint>((void*)pixels, packed.Width * packed.Height));

        fixed (byte* bytes = file)
        {
            using var data = SKData.Create((nint)bytes, file.Length);
            using var codec = SKCodec.Create(data);
            return codec?.GetPixels(InfoOf(codec.Info.Size), pixels) == SKCodecResult.Success;
        }
    }
}
