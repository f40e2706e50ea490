using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A picture in memory, or an atlas of many. Sprites, meshes and screens draw parts of it without copying them. Beyond its edges
/// the outermost pixels go on.
/// </summary>
public sealed class Texture : IDisposable
{
    /// <summary>Smooth at any size: pictures are mostly shown smaller than they were drawn.</summary>
    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private static readonly SKColorFilter Greyed = SKColorFilter.CreateColorMatrix(
    [
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    private static Texture? white;
    private static int count;
    private readonly SKPaint?[] paints = new SKPaint?[Enum.GetValues<BlendMode>().Length * 2];
    private readonly Task<SKImage> image;
    private SKBitmap? readable;

    internal Texture(SKImage image, string name = "") : this(Task.FromResult(image), image.Width, image.Height, name) { }

    /// <param name="image">May still be decoded on another thread.</param>
    internal Texture(Task<SKImage> image, int width, int height, string name)
    {
        this.image = image;
        (Name, Width, Height) = (name, width, height);
        Arriving?.Enqueue(this);
        Interlocked.Increment(ref count);
        GC.AddMemoryPressure(ByteCount);
    }

    /// <summary>A package of screens drops its sheets without knowing who still shows them: they go with the last one.</summary>
    ~Texture() => Forget();

    /// <summary>All that take up memory.</summary>
    internal static int Count => count;

    /// <summary>New pictures, for a window that sends them to the graphics card before they are needed.</summary>
    internal static ConcurrentQueue<Texture>? Arriving { get; set; }

    /// <summary>One white pixel, for plain colours.</summary>
    public static Texture White => white ??= FromPixels(1, 1, [Color32.White], "white");

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public bool IsDisposed { get; private set; }

    /// <summary>Whoever can do without it for a frame need not wait for <see cref="Image"/>.</summary>
    internal bool IsReady => image.IsCompleted;

    /// <summary>The picture for the rest of the engine. Game code never sees it.</summary>
    internal SKImage Image => image.Result;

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

    /// <summary>Reads a PNG, JPEG or WebP. None for a broken one, with a line in the log that names it.</summary>
    public static Texture? Decode(ReadOnlySpan<byte> file, string name)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec != null)
        {
            var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
            using var bitmap = new SKBitmap(info);
            var result = codec.GetPixels(info, bitmap.GetPixels());
            if (result == SKCodecResult.Success)
            {
                bitmap.SetImmutable(); // lets the image take the pixels as they are
                return new Texture(SKImage.FromBitmap(bitmap), name);
            }

            Log.WarnOnce($"picture {name}", $"the picture '{name}' is broken: {result}");
            return null;
        }

        Log.WarnOnce($"picture {name}", $"'{name}' is no picture ({file.Length} bytes)");
        return null;
    }

    /// <summary>The colour of one pixel, counted from the lower left corner; clear outside. Slow the first time.</summary>
    public Color GetPixel(int x, int y)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height || IsDisposed)
            return Color.Clear;

        readable ??= SKBitmap.FromImage(Image);
        var pixel = readable.GetPixel(x, Height - 1 - y);
        return new Color32(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha);
    }

    /// <summary>A picture of its own, in the colours that the material gives it.</summary>
    public Texture Copy(Material? material = null)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var filter = SKColorFilter.CreateBlendMode((material?.Color ?? Color.White).ToSkia(), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = filter };
        surface.Canvas.Clear();
        surface.Canvas.DrawImage(Image, 0, 0, SKSamplingOptions.Default, paint);
        return new Texture(surface.Snapshot(), Name);
    }

    /// <summary>Packed a little only: the best packing of a card to share takes most of a second.</summary>
    public byte[] ToPng()
    {
        using var copy = SKBitmap.FromImage(Image);
        using var pixels = copy.PeekPixels();
        using var file = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))!;
        return file.ToArray();
    }

    /// <summary>Frees the pixels. Whoever still draws it draws nothing.</summary>
    public void Dispose()
    {
        if (IsDisposed || this == white)
            return;

        IsDisposed = true;
        Forget();
        GC.SuppressFinalize(this);
        foreach (var paint in paints)
            paint?.Dispose();
        Image.Dispose();
        readable?.Dispose();
    }

    /// <summary>Draws this texture with coordinates from (0, 0) in the lower left to (1, 1) in the upper right.</summary>
    internal SKPaint PaintFor(BlendMode mode, bool greyed = false)
    {
        ref var paint = ref paints[(int)mode * 2 + (greyed ? 1 : 0)];
        if (paint != null)
            return paint;

        using var shader = Image.ToShader(
            SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Sampling, new SKMatrix(1f / Width, 0, 0, 0, -1f / Height, 1, 0, 0, 1));
        return paint = new SKPaint { Shader = shader, BlendMode = mode.ToSkia(), ColorFilter = greyed ? Greyed : null };
    }

    public override string ToString() => $"{Name} ({Width} x {Height})";

    private long ByteCount => Math.Max(1, 4L * Width * Height);

    private void Forget()
    {
        Interlocked.Decrement(ref count);
        GC.RemoveMemoryPressure(ByteCount);
    }
}
