using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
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

    /// <summary>While a picture is decoded it takes room for all its pixels, so only a few are at a time.</summary>
    private static readonly TaskScheduler Decoders =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(2, Environment.ProcessorCount / 2)).ConcurrentScheduler;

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

    /// <summary>A screen may open a moment later after a long time. A figure has to be there when it comes.</summary>
    public bool MayLeaveCard { get; private init; }

    /// <summary>A sheet of the screens' pictures. None for one whose file can't be read again: the game keeps all of it.</summary>
    public static PictureSource? OfSheet(Func<byte[]?>? read) => read == null ? null : new(read) { MayLeaveCard = true };

    /// <summary>Work that decodes a picture, on another thread.</summary>
    public static Task<T> Beside<T>(Func<T> decode) =>
        Task.Factory.StartNew(decode, CancellationToken.None, TaskCreationOptions.DenyChildAttach, Decoders);

    public unsafe SKImage? ReadAgain(int step)
    {
        if (read() is not { } file)
            return null;

        fixed (byte* bytes = file)
        {
            using var data = SKData.Create((nint)bytes, file.Length);
            using var codec = SKCodec.Create(data);
            return codec == null ? null : Decode(codec, step, retouch, out _);
        }
    }

    /// <summary>None for a broken file.</summary>
    public static SKImage? Decode(SKCodec codec, int step, Action<SKBitmap>? retouch, out SKCodecResult result)
    {
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var borrowed = step == 1 ? null : new BorrowedMemory(info.BytesSize);
        using var bitmap = new SKBitmap();
        if (borrowed == null)
            bitmap.TryAllocPixels(info);
        else
            bitmap.InstallPixels(info, borrowed.Address);
        result = codec.GetPixels(info, bitmap.GetPixels());
        if (result != SKCodecResult.Success)
            return null;

        retouch?.Invoke(bitmap);
        using var half = step == 1 ? null : Halve(bitmap);
        using var quarter = step == 4 ? Halve(half!) : null;
        var kept = quarter ?? half ?? bitmap;
        kept.SetImmutable(); // lets the image take the pixels as they are
        return SKImage.FromBitmap(kept);
    }

    /// <summary>Mixes four pixels into one, as the graphics card does for pictures that are shown smaller.</summary>
    private static unsafe SKBitmap Halve(SKBitmap fine)
    {
        // Asking the bitmap for its size costs more than mixing a few pixels.
        var (width, height) = (fine.Width, fine.Height);
        var half = new SKBitmap(fine.Info.WithSize((width + 1) / 2, (height + 1) / 2));
        var from = (uint*)fine.GetPixels();
        var to = (uint*)half.GetPixels();
        for (var y = 0; y < height; y += 2)
            MixRows(from + y * width, from + Math.Min(y + 1, height - 1) * width, width, to + y / 2 * ((width + 1) / 2));
        return half;
    }

    /// <summary>The machine code that is made ahead calls a method for each step of this.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static unsafe void MixRows(uint* upper, uint* lower, int width, uint* mixed)
    {
        var x = 0;
        for (; x <= width - 8; x += 8, mixed += 4)
        {
            var left = Mix(Vector128.Load((ulong*)(upper + x)), Vector128.Load((ulong*)(lower + x)));
            var right = Mix(Vector128.Load((ulong*)(upper + x + 4)), Vector128.Load((ulong*)(lower + x + 4)));
            Vector128.Narrow(left, right).Store(mixed);
        }

        for (; x < width; x += 2)
        {
            var next = Math.Min(x + 1, width - 1);
            *mixed++ = (uint)Mix(
                Vector128.CreateScalar(upper[x] | (ulong)upper[next] << 32), Vector128.CreateScalar(lower[x] | (ulong)lower[next] << 32))[0];
        }
    }

    /// <summary>Each number holds two neighbours, and becomes their mixture with the two below. Two of the four colours at a time.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ulong> Mix(Vector128<ulong> upper, Vector128<ulong> lower)
    {
        var even = Vector128.Create(0x00FF00FF00FF00FFul);
        var first = (upper & even) + (lower & even);
        var second = (upper >>> 8 & even) + (lower >>> 8 & even);
        var round = Vector128.Create(0x00020002ul);
        return first + (first >>> 32) + round >>> 2 & even | (second + (second >>> 32) + round >>> 2 & even) << 8;
    }
}
