using System.Buffers.Binary;
using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Figures;

/// <summary>
/// A figure as the build packs it: the length of its description, the description, and the sheet with its pictures. The description says
/// where each picture lies: "pictures" for ordinary ones, "lights" for those that add their colour to what is behind them.
/// </summary>
internal static class SkeletonPack
{
    public static byte[] Write(ReadOnlySpan<byte> description, ReadOnlySpan<byte> sheet)
    {
        var pack = new byte[sizeof(int) + description.Length + sheet.Length];
        BinaryPrimitives.WriteInt32LittleEndian(pack, description.Length);
        description.CopyTo(pack.AsSpan(sizeof(int)));
        sheet.CopyTo(pack.AsSpan(sizeof(int) + description.Length));
        return pack;
    }

    /// <summary>A mistake in the description costs only the part that has it.</summary>
    /// <exception cref="ContentException">The pack is broken.</exception>
    public static SkeletonData Read(string key, ReadOnlySpan<byte> pack)
    {
        var length = pack.Length < sizeof(int) ? -1 : BinaryPrimitives.ReadInt32LittleEndian(pack);
        if (length < 0 || length > pack.Length - sizeof(int))
            throw new ContentException(key, 1, "the figure is cut off");

        var description = PlacedJson.Parse(pack.Slice(sizeof(int), length), key);
        var sheet = pack[(sizeof(int) + length)..];
        using var bitmap = sheet.IsEmpty ? null : Decode(sheet, description);
        var size = bitmap == null ? Vector2.One : new Vector2(bitmap.Width, bitmap.Height);
        var data = SkeletonReader.Read(key, description, size, Find, mistake => Log.WarnOnce($"figure {key}", mistake.Message));
        if (bitmap != null)
            data.Texture = new Texture(SKImage.FromBitmap(bitmap), key);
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

    private static SKBitmap Decode(ReadOnlySpan<byte> sheet, PlacedJson description)
    {
        using var data = SKData.CreateCopy(sheet);
        using var codec = SKCodec.Create(data) ?? throw new ContentException(description.File, 1, "its pictures are broken");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        var bitmap = new SKBitmap(info);
        if (codec.GetPixels(info, bitmap.GetPixels()) != SKCodecResult.Success)
        {
            bitmap.Dispose();
            throw new ContentException(description.File, 1, "its pictures are cut off");
        }

        foreach (var (_, light) in description["lights"]?.Fields ?? [])
            TakeCoverAway(bitmap, PictureOf(light).Pixels);
        bitmap.SetImmutable();
        return bitmap;
    }

    /// <summary>
    /// Colour without cover adds light to what lies behind. So a glow is drawn in one go with the figure, where a blend mode of its own would
    /// need three.
    /// </summary>
    private static void TakeCoverAway(SKBitmap bitmap, Rect area)
    {
        var pixels = bitmap.GetPixelSpan();
        for (var y = Math.Max(0, (int)area.Y); y < Math.Min(bitmap.Height, area.FarY); y++)
        {
            for (var x = Math.Max(0, (int)area.X); x < Math.Min(bitmap.Width, area.Right); x++)
                pixels[y * bitmap.RowBytes + x * 4 + 3] = 0;
        }
    }
}
