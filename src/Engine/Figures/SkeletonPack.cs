using System.Buffers.Binary;
using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Figures;

/// <summary>
/// The packed form of a figure: the length of its description, the description, and a sheet with its pictures. The description tells
/// the position of each picture: "pictures" for ordinary ones, "lights" for those that are added to what lies behind them.
/// </summary>
internal static class SkeletonPack
{
    /// <summary>
    /// Baked pixels for each pixel of the drawing, unless the description has a "detail" of its own: the largest size on any screen.
    /// </summary>
    public const float UsualDetail = 2;

    public static byte[] Write(ReadOnlySpan<byte> description, ReadOnlySpan<byte> sheet)
    {
        var pack = new byte[sizeof(int) + description.Length + sheet.Length];
        BinaryPrimitives.WriteInt32LittleEndian(pack, description.Length);
        description.CopyTo(pack.AsSpan(sizeof(int)));
        sheet.CopyTo(pack.AsSpan(sizeof(int) + description.Length));
        return pack;
    }

    /// <summary>Reads a figure. A mistake in its description only costs the part that has it.</summary>
    /// <param name="decodesBeside">
    /// Decodes the pictures on another thread, since large ones take several frames. The figure is drawn once they are ready. Otherwise
    /// they are decoded when it is first drawn or, if they can't be read again, at once.
    /// </param>
    /// <param name="readAgain">Reads the same pack at any later time; returns null if it is gone.</param>
    /// <exception cref="ContentException">The pack is broken.</exception>
    public static SkeletonData Read(string key, ReadOnlySpan<byte> pack, bool decodesBeside = false, Func<byte[]?>? readAgain = null)
    {
        var length = pack.Length < sizeof(int) ? -1 : BinaryPrimitives.ReadInt32LittleEndian(pack);
        if (length < 0 || length > pack.Length - sizeof(int))
            throw new ContentException(key, 1, "the figure is cut off");

        var description = PlacedJson.Parse(pack.Slice(sizeof(int), length), key);
        var sheet = pack[(sizeof(int) + length)..];
        var texture = sheet.IsEmpty ? null : Decode(sheet, description, key, SourceOf(sizeof(int) + length, description, readAgain), decodesBeside);
        var size = texture == null ? Vector2.One : new Vector2(texture.Width, texture.Height);
        var data = SkeletonReader.Read(key, description, size, Find, mistake => Log.WarnOnce($"figure {key}", mistake.Message));
        data.Texture = texture;
        return data;

        FigurePicture? Find(string group, bool additive, PlacedJson place) =>
            description[additive ? "lights" : "pictures"]?[group] is { Items.Count: 8 } picture ? PictureOf(picture) : null;
    }

    private static FigurePicture PictureOf(PlacedJson picture)
    {
        var numbers = picture.Items.ConvertAll(number => number.AsNumber());
        return new FigurePicture(
            new Rect(numbers[0], numbers[1], numbers[2], numbers[3]), new Rect(numbers[4], numbers[5], numbers[6], numbers[7]));
    }

    private static Texture Decode(ReadOnlySpan<byte> sheet, PlacedJson description, string key, PictureSource? source, bool decodesBeside)
    {
        var codec = SKCodec.Create(SKData.CreateCopy(sheet)) ?? throw new ContentException(description.File, 1, "its pictures are broken");
        var size = codec.Info.Size;
        if (!decodesBeside && source != null)
        {
            codec.Dispose();
            return new Texture(source, size.Width, size.Height, key);
        }

        var retouch = Retouch(description);
        var step = source?.Step ?? 1;
        if (!decodesBeside)
            return TextureOf(Task.FromResult<SKImage?>(Decode() ?? throw new ContentException(description.File, 1, "its pictures are cut off")));

        return TextureOf(PictureSource.Beside(() =>
        {
            if (Decode() is { } image)
                return image;

            Log.WarnOnce($"figure {key}", $"the pictures of the figure '{key}' are cut off");
            return null;
        }));

        Texture TextureOf(Task<SKImage?> image) => new(image, step, source, size.Width, size.Height, key);

        SKImage? Decode()
        {
            using (codec)
                return PictureSource.Decode(codec, step, retouch, out _);
        }
    }

    /// <summary>The result lives as long as the texture, so it must not keep the description in memory.</summary>
    private static PictureSource? SourceOf(int start, PlacedJson description, Func<byte[]?>? pack) =>
        pack == null ? null : new PictureSource(SheetOf(pack, start), Retouch(description), (description["detail"]?.AsNumber() ?? UsualDetail) >= 2);

    private static Func<byte[]?> SheetOf(Func<byte[]?> pack, int start) => () => pack()?[start..];

    private static Action<SKBitmap> Retouch(PlacedJson description) =>
        ClearOpacity(description["lights"]?.Fields.Select(static light => PictureOf(light.Value).Pixels).ToArray() ?? []);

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
