/*
 * Packs drawn pictures, reads them back through PictureSource and compares the raw bytes. Draw
 * makes the same picture for the same arguments, with run lengths that depend on the number of
 * colours. Read gives null where decoding yields no image, which is what the test of broken files
 * looks for.
 */
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>The file form of the game's pictures.</summary>
public sealed class PackedPictureTests
{
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(1, 9, 2)]
    [InlineData(300, 200, 2)] // long runs, some of them over several rows
    [InlineData(300, 200, 60)]
    [InlineData(64, 64, 100_000)] // hardly any two pixels alike
    public void Every_pixel_comes_back(int width, int height, int colors)
    {
        using var picture = Draw(width, height, colors);
        var file = PackedPicture.Pack(picture);

        Assert.Equal(new SKSizeI(width, height), PictureFile.SizeOf(file));
        Assert.Equal(picture.Bytes, Read(file));
    }

    [Fact]
    public void A_broken_file_is_refused()
    {
        using var picture = Draw(40, 30, 50);
        var file = PackedPicture.Pack(picture);
        // Every length counts, from the empty file to one that lacks only its last byte.
        for (var length = 0; length < file.Length; length++)
            Assert.Null(Read(file[..length]));

        var random = new Random(1);
        for (var i = 0; i < 2000; i++)
        {
            // A fresh copy each time, so that at most one byte differs from the good file. The
            // first 12 bytes are left alone.
            var damaged = (byte[])file.Clone();
            damaged[random.Next(12, file.Length)] = (byte)random.Next(256);
            Read(damaged); // may show other colours, but ends
        }
    }

    /// <summary>Rectangles over one another, as drawings are made of.</summary>
    private static SKBitmap Draw(int width, int height, int colors)
    {
        var random = new Random(7);
        var picture = new SKBitmap(PictureFile.InfoOf(new SKSizeI(width, height)));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        // Src replaces what lies beneath, alpha included. Blending would mix in further colours.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        for (var i = 0; i < colors; i++)
        {
            // The upper bound is exclusive, so 1L << 32 allows every uint.
            paint.Color = new SKColor((uint)random.NextInt64(1L << 32));
            // Few colours give wide rectangles: 300 / 2 + 1 = 151 is the narrowest. With 100,000
            // colours on 64 pixels the division gives 0, and each is 1 wide.
            canvas.DrawRect(random.Next(width), random.Next(height), random.Next(1, 9) * width / colors + 1, random.Next(1, 9), paint);
        }

        return picture;
    }

    private static byte[]? Read(byte[] file)
    {
        using var image = PictureSource.Decode(file, 1, retouch: null);
        using var picture = image == null ? null : SKBitmap.FromImage(image);
        return picture?.Bytes;
    }
}
