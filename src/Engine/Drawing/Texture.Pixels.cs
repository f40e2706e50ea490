using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Makes textures from files and pixels, and reads their pixels.</summary>
public sealed partial class Texture
{
    /// <summary>
    /// A picture with more pixels is decoded on another thread, since it would hold the frame for 5 to 30 ms. Until it is there, the window
    /// shows no new frame, so smaller ones arrive sooner if they are decoded at once.
    /// </summary>
    private const int MostInAFrame = 1 << 19;

    /// <summary>One white pixel, for plain colours.</summary>
    public static Texture White => white ??= FromPixels(1, 1, [Color32.White], "white");

    /// <param name="pixels">Row by row from the lower left corner.</param>
    public static Texture FromPixels(int width, int height, ReadOnlySpan<Color32> pixels, string name = "")
    {
        if (width <= 0 || height <= 0 || pixels.Length != width * height)
            throw new ArgumentException($"{pixels.Length} pixels make no picture of {width} x {height}");

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        var rows = MemoryMarshal.Cast<byte, Color32>(bitmap.GetPixelSpan());
        for (var y = 0; y < height; y++)
            pixels.Slice(y * width, width).CopyTo(rows[((height - 1 - y) * width)..]);
        return new Texture(SKImage.FromBitmap(bitmap), name);
    }

    /// <summary>Reads a packed picture, PNG, JPEG or WebP. Null for a broken one, with a line in the log that names it.</summary>
    public static Texture? Decode(ReadOnlySpan<byte> file, string name) => Decode(file, name, null);

    /// <param name="source">Lets the window keep only as many pixels as it can show.</param>
    internal static Texture? Decode(ReadOnlySpan<byte> file, string name, PictureSource? source)
    {
        if (PictureFile.SizeOf(file) is not { } size)
        {
            Log.WarnOnce($"picture {name}", $"'{name}' is no picture ({file.Length} bytes)");
            return null;
        }

        if (source != null && Time.FramesDriveTheClock)
            return new Texture(source, size.Width, size.Height, name);

        var step = source?.Step ?? 1;
        if (source != null && size.Width * size.Height > MostInAFrame && !PictureSource.IsBeside)
            return new Texture(PictureSource.Beside(() => source.ReadAgain(step) ?? Broken()), step, source, size.Width, size.Height, name);

        return (PictureSource.Decode(file, step, retouch: null) ?? Broken()) is { } image
            ? new Texture(Task.FromResult<SKImage?>(image), step, source, size.Width, size.Height, name)
            : null;

        SKImage? Broken()
        {
            Log.WarnOnce($"picture {name}", $"the picture '{name}' is broken");
            return null;
        }
    }

    /// <summary>The colour of one pixel, counted from the lower left corner; transparent outside. Slow the first time.</summary>
    public unsafe Color GetPixel(int x, int y)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height || IsDisposed)
            return Color.Clear;

        Color32 pixel;
        Image.ReadPixels(new SKImageInfo(1, 1, SKColorType.Bgra8888, SKAlphaType.Unpremul), (nint)(&pixel), sizeof(Color32), x, Height - 1 - y);
        return pixel;
    }

    /// <summary>A new texture with the material's colours applied.</summary>
    public Texture Copy(Material? material = null)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var filter = SKColorFilter.CreateBlendMode((material?.Color ?? Color.White).ToSkia(), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = filter };
        surface.Canvas.Clear();
        surface.Canvas.DrawImage(Image, 0, 0, SKSamplingOptions.Default, paint);
        return new Texture(surface.Snapshot(), Name);
    }

    /// <summary>Uses light compression: the best one takes most of a second for a picture to share.</summary>
    public byte[] ToPng()
    {
        using var copy = SKBitmap.FromImage(Image);
        using var pixels = copy.PeekPixels();
        using var file = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))!;
        return file.ToArray();
    }
}
