using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A picture in a file. It is decoded as finely as the window can show it, and read again when that changes or when somebody wants all its
/// pixels.
/// </summary>
/// <param name="read">Its file, also after the container was closed; none if it is gone.</param>
/// <param name="retouch">Changes the decoded pixels.</param>
/// <param name="isFine">It has two pixels for each that a unit of the game takes, as most figures do.</param>
internal sealed class PictureSource(Func<byte[]?> read, Action<SKBitmap>? retouch = null, bool isFine = false)
{
    /// <summary>With fewer pixels of its own for one in the window, a moving picture would look soft.</summary>
    private const float Sharp = 1.1f;

    private static int usualStep = 1, fineStep = 1;

    /// <summary>So many pixels of the file, across and down, become one in the window.</summary>
    public int Step => isFine ? fineStep : usualStep;

    /// <summary>It is drawn at its usual size as far as anybody knows, and keeps only the pixels for that.</summary>
    public bool MayGrow => isFine && fineStep > usualStep;

    /// <summary>
    /// Where the game is shown at half its size or smaller, three of four pixels would only be mixed into the fourth each time it is drawn.
    /// </summary>
    /// <param name="scale">Pixels of the window for a unit of the game.</param>
    public static void FitWindow(float scale)
    {
        usualStep = scale <= 0.5f ? 2 : 1;
        fineStep = 2 / scale >= 4 * Sharp ? 4 : 2 / scale >= 2 * Sharp ? 2 : 1;
    }

    /// <summary>Tells how it is drawn. Once that is too large for the pixels that are kept, it keeps as many as other pictures do.</summary>
    /// <param name="area">Pixels of the window that one of the file's covers.</param>
    public void NoteSize(float area) => isFine &= area * fineStep * fineStep * Sharp * Sharp <= 1;

    /// <summary>None for a picture whose file can't be read again: the game keeps all of it.</summary>
    public static PictureSource? Of(Func<byte[]?>? read, Action<SKBitmap>? retouch = null) => read == null ? null : new(read, retouch);

    public SKImage? ReadAgain(int step)
    {
        if (read() is not { } file)
            return null;

        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec == null ? null : Decode(codec, step, retouch, out _);
    }

    /// <summary>None for a broken file.</summary>
    public static SKImage? Decode(SKCodec codec, int step, Action<SKBitmap>? retouch, out SKCodecResult result)
    {
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        result = codec.GetPixels(info, bitmap.GetPixels());
        if (result != SKCodecResult.Success)
            return null;

        retouch?.Invoke(bitmap);
        using var half = step == 1 ? null : Halve(bitmap);
        using var quarter = step == 4 ? Halve(half!) : null;
        var kept = quarter ?? half;
        (kept ?? bitmap).SetImmutable(); // lets the image take the pixels as they are
        return SKImage.FromBitmap(kept ?? bitmap);
    }

    /// <summary>Mixes four pixels into one, as the graphics card does for pictures that are shown smaller.</summary>
    private static SKBitmap Halve(SKBitmap fine)
    {
        var half = new SKBitmap(fine.Info.WithSize((fine.Width + 1) / 2, (fine.Height + 1) / 2));
        var from = MemoryMarshal.Cast<byte, uint>(fine.GetPixelSpan());
        var to = MemoryMarshal.Cast<byte, uint>(half.GetPixelSpan());
        for (var y = 0; y < half.Height; y++)
        {
            var upper = from.Slice(y * 2 * fine.Width, fine.Width);
            var lower = from.Slice(Math.Min(y * 2 + 1, fine.Height - 1) * fine.Width, fine.Width);
            var row = to.Slice(y * half.Width, half.Width);
            for (var x = 0; x < fine.Width / 2; x++)
                row[x] = Mix(upper[x * 2], upper[x * 2 + 1], lower[x * 2], lower[x * 2 + 1]);
            if (fine.Width % 2 == 1)
                row[^1] = Mix(upper[^1], upper[^1], lower[^1], lower[^1]);
        }

        return half;
    }

    /// <summary>Two of the four colours at a time.</summary>
    private static uint Mix(uint a, uint b, uint c, uint d)
    {
        const uint even = 0x00FF00FF, round = 0x00020002;
        var first = (a & even) + (b & even) + (c & even) + (d & even) + round;
        var second = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + round;
        return first >> 2 & even | (second >> 2 & even) << 8;
    }
}
