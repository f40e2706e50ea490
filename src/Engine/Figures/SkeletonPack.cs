using System.Buffers.Binary;
using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Figures;

/// <summary>
/// The packed form of a figure: the length of its first part, in that part its skeleton and what its pictures are like, and a sheet with the
/// pictures.
/// </summary>
internal static class SkeletonPack
{
    /// <summary>
    /// Baked pixels for each pixel of the drawing, unless the description has a "detail" of its own: the largest size on any screen.
    /// </summary>
    public const float UsualDetail = 2;

    /// <param name="description">
    /// The figure's file. It also tells the position of each picture on the sheet: "pictures" for ordinary ones, "lights" for those that are added
    /// to what lies behind them. Parts with mistakes are left out.
    /// </param>
    public static byte[] Write(PlacedJson description, ReadOnlySpan<byte> sheet)
    {
        var size = PictureFile.SizeOf(sheet) is { } pixels ? new Vector2(pixels.Width, pixels.Height) : Vector2.One;
        var figure = SkeletonReader.Read("", description, size, Find, static _ => { });

        using var pack = new MemoryStream();
        using var output = new BinaryWriter(pack);
        output.Write(0);
        output.Write((description["detail"]?.AsNumber() ?? UsualDetail) >= 2);
        SkeletonCodec.WriteArray(output, description["lights"]?.Fields.Select(static light => PictureOf(light.Value).Pixels).ToArray() ?? []);
        SkeletonCodec.Write(output, figure);
        var length = (int)pack.Length - sizeof(int);
        output.Write(sheet);
        pack.Position = 0;
        output.Write(length);
        return pack.ToArray();

        FigurePicture? Find(string group, bool additive, PlacedJson place) =>
            description[additive ? "lights" : "pictures"]?[group] is { Items.Count: 8 } picture ? PictureOf(picture) : null;
    }

    /// <param name="decodesBeside">
    /// Decodes the pictures on another thread, since large ones take several frames. The figure is drawn once they are ready. Otherwise
    /// they are decoded when it is first drawn or, if they can't be read again, at once.
    /// </param>
    /// <param name="readAgain">Reads the same pack at any later time; returns null if it is gone.</param>
    /// <exception cref="InvalidDataException">The pack is broken. Any other exception means the same.</exception>
    public static SkeletonData Read(string key, byte[] pack, bool decodesBeside = false, Func<byte[]?>? readAgain = null)
    {
        var length = pack.Length < sizeof(int) ? -1 : BinaryPrimitives.ReadInt32LittleEndian(pack);
        if (length < 0 || length > pack.Length - sizeof(int))
            throw new InvalidDataException("the figure is cut off");

        using var input = new BinaryReader(new MemoryStream(pack, sizeof(int), length));
        var isFine = input.ReadBoolean();
        var retouch = ClearOpacity(SkeletonCodec.ReadArray<Rect>(input));
        var data = SkeletonCodec.Read(input, key);
        var sheet = pack.AsMemory(sizeof(int) + length);
        if (!sheet.IsEmpty)
        {
            var source = readAgain == null ? null : new PictureSource(SheetOf(readAgain, sizeof(int) + length), retouch, isFine);
            data.Texture = Decode(sheet, key, source, retouch, decodesBeside);
        }

        return data;
    }

    private static FigurePicture PictureOf(PlacedJson picture)
    {
        var numbers = picture.Items.ConvertAll(number => number.AsNumber());
        return new FigurePicture(
            new Rect(numbers[0], numbers[1], numbers[2], numbers[3]), new Rect(numbers[4], numbers[5], numbers[6], numbers[7]));
    }

    private static Texture Decode(ReadOnlyMemory<byte> sheet, string key, PictureSource? source, Action<SKBitmap> retouch, bool decodesBeside)
    {
        var size = PictureFile.SizeOf(sheet.Span) ?? throw new InvalidDataException("its pictures are broken");
        if (!decodesBeside && source != null)
            return new Texture(source, size.Width, size.Height, key);

        var step = source?.Step ?? 1;
        if (!decodesBeside)
            return TextureOf(Task.FromResult<SKImage?>(Decode() ?? throw new InvalidDataException("its pictures are cut off")));

        return TextureOf(PictureSource.Beside(() =>
        {
            if (Decode() is { } image)
                return image;

            Log.WarnOnce($"figure {key}", $"the pictures of the figure '{key}' are cut off");
            return null;
        }));

        Texture TextureOf(Task<SKImage?> image) => new(image, step, source, size.Width, size.Height, key);

        SKImage? Decode() => PictureSource.Decode(sheet.Span, step, retouch);
    }

    private static Func<byte[]?> SheetOf(Func<byte[]?> pack, int start) => () => pack()?[start..];

    private static Action<SKBitmap> ClearOpacity(Rect[] lights) => pixels =>
    {
        foreach (var light in lights)
            ClearOpacity(pixels, light);
    };

    /// <summary>
    /// Sets the opacity of glowing pictures to 0 and keeps their colour: with premultiplied colours this adds light to what lies behind.
    /// A glow is drawn in one call with the figure then, where a blend mode of its own would need three.
    /// </summary>
    private static void ClearOpacity(SKBitmap bitmap, Rect area)
    {
        var pixels = bitmap.GetPixelSpan();
        for (var y = Math.Max(0, (int)area.Y); y < Math.Min(bitmap.Height, area.FarY); y++)
        {
            for (var x = Math.Max(0, (int)area.X); x < Math.Min(bitmap.Width, area.Right); x++)
                pixels[y * bitmap.RowBytes + x * 4 + 3] = 0;
        }
    }
}
