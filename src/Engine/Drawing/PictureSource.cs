using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// The file behind a picture. The picture is decoded only as large as the window can show it, and read again when the window grows or the
/// full size is needed.
/// </summary>
/// <param name="read">Reads the file, also after its container was closed; returns null if it is gone.</param>
/// <param name="retouch">Changes the decoded pixels.</param>
/// <param name="isFine">Whether the picture has two pixels for each unit of the game, as most figures do.</param>
internal sealed class PictureSource(Func<byte[]?> read, Action<SKBitmap>? retouch = null, bool isFine = false)
{
    /// <summary>Smallest number of picture pixels for one pixel of the window. With fewer, a moving picture looks soft.</summary>
    private const float Sharp = 1.1f;

    /// <summary>Few pictures are decoded at the same time, because each needs memory for all its pixels meanwhile.</summary>
    private static readonly TaskScheduler Decoders =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(2, Environment.ProcessorCount / 2)).ConcurrentScheduler;

    private static int usualStep = 1, fineStep = 1;

    /// <summary>Window pixels for a unit of the game.</summary>
    private static float windowScale = 1;

    /// <summary>The largest size in which the picture was drawn: how many square units of the game one of its pixels covered.</summary>
    private float largest;

    /// <summary>How many pixels of an atlas become one pixel in memory.</summary>
    public static int Reduction => usualStep * usualStep;

    /// <summary>
    /// How many pixels of the file, across and down, become one pixel in memory. A figure that was drawn enlarged is reduced less, but never less
    /// than other pictures.
    /// </summary>
    public int Step
    {
        get
        {
            var step = isFine ? fineStep : usualStep;
            while (step > usualStep && largest * windowScale * windowScale * step * step * Sharp * Sharp > 1)
                step--;
            return step;
        }
    }

    /// <summary>Whether the picture was reduced for its size so far and must be read again if it is drawn larger.</summary>
    public bool MayGrow => Step > usualStep;

    /// <summary>
    /// Sets how far pictures are reduced. If the window shows the game at half its size or smaller, a quarter of the pixels is enough.
    /// </summary>
    /// <param name="scale">Window pixels for a unit of the game.</param>
    public static void FitWindow(float scale)
    {
        windowScale = scale;
        usualStep = scale <= 0.5f ? 2 : 1;
        fineStep = 2 / scale >= 4 * Sharp ? 4 : 2 / scale >= 2 * Sharp ? 2 : 1;
    }

    /// <summary>Notes how large the picture is drawn.</summary>
    /// <param name="area">How many window pixels one pixel of the file covers.</param>
    public void NoteSize(float area) => largest = Math.Max(largest, area / (windowScale * windowScale));

    /// <summary>
    /// Whether it is an atlas of a UI package. A screen waits for its pictures; a fight goes on, and a figure that has left the graphics card appears
    /// a few frames late.
    /// </summary>
    public bool IsSheet { get; private init; }

    /// <summary>An atlas of a UI package. Null if its file can't be read again: then all of it stays in memory.</summary>
    public static PictureSource? OfSheet(Func<byte[]?>? read) => read == null ? null : new(read) { IsSheet = true };

    /// <summary>Whether this thread decodes a picture for others.</summary>
    public static bool IsBeside => TaskScheduler.Current == Decoders;

    /// <summary>Decodes a picture on another thread.</summary>
    public static Task<T> Beside<T>(Func<T> decode) =>
        Task.Factory.StartNew(decode, CancellationToken.None, TaskCreationOptions.DenyChildAttach, Decoders);

    public SKImage? ReadAgain(int step) => read() is { } file ? Decode(file, step, retouch) : null;

    /// <summary>Null for a broken file.</summary>
    public static SKImage? Decode(ReadOnlySpan<byte> file, int step, Action<SKBitmap>? retouch)
    {
        if (PictureFile.SizeOf(file) is not { } size)
            return null;

        var info = PictureFile.InfoOf(size);
        using var borrowed = step == 1 ? null : new BorrowedMemory(info.BytesSize);
        using var bitmap = new SKBitmap();
        if (borrowed == null)
            bitmap.TryAllocPixels(info);
        else
            bitmap.InstallPixels(info, borrowed.Address);
        if (!PictureFile.Read(file, bitmap.GetPixels()))
            return null;

        retouch?.Invoke(bitmap);
        using var half = step is 2 or 4 ? Halve(bitmap) : null;
        using var smaller = step switch { 3 => Third(bitmap), 4 => Halve(half!), _ => null };
        var kept = smaller ?? half ?? bitmap;
        kept.SetImmutable(); // lets the image take the pixels as they are
        return SKImage.FromBitmap(kept);
    }

    /// <summary>Halves width and height by mixing four pixels into one, as the graphics card does for pictures that are drawn smaller.</summary>
    private static unsafe SKBitmap Halve(SKBitmap fine)
    {
        // Reading the bitmap's size costs more than mixing a few pixels, so it is read once.
        var (width, height) = (fine.Width, fine.Height);
        var half = new SKBitmap(fine.Info.WithSize((width + 1) / 2, (height + 1) / 2));
        var from = (uint*)fine.GetPixels();
        var to = (uint*)half.GetPixels();
        for (var y = 0; y < height; y += 2)
            MixRows(from + y * width, from + Math.Min(y + 1, height - 1) * width, width, to + y / 2 * ((width + 1) / 2));
        return half;
    }

    /// <summary>Mixes nine pixels into one.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static unsafe SKBitmap Third(SKBitmap fine)
    {
        var (width, height) = (fine.Width, fine.Height);
        var third = new SKBitmap(fine.Info.WithSize((width + 2) / 3, (height + 2) / 3));
        var from = (uint*)fine.GetPixels();
        var to = (uint*)third.GetPixels();
        for (var y = 0; y < height; y += 3)
        {
            var upper = from + y * width;
            var middle = from + Math.Min(y + 1, height - 1) * width;
            var lower = from + Math.Min(y + 2, height - 1) * width;
            for (var x = 0; x < width; x += 3)
            {
                var (next, last) = (Math.Min(x + 1, width - 1), Math.Min(x + 2, width - 1));
                var sums = Spread(upper[x]) + Spread(upper[next]) + Spread(upper[last])
                    + Spread(middle[x]) + Spread(middle[next]) + Spread(middle[last])
                    + Spread(lower[x]) + Spread(lower[next]) + Spread(lower[last]);
                *to++ = Ninth(sums) | Ninth(sums >> 32) << 8 | Ninth(sums >> 16) << 16 | Ninth(sums >> 48) << 24;
            }
        }

        return third;
    }

    /// <summary>The four colour channels with 16 bits for each, so that they can be added.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong Spread(uint pixel) => pixel & 0x00FF00FF | (ulong)(pixel >> 8 & 0x00FF00FF) << 32;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Ninth(ulong sums) => ((uint)(sums & 0xFFFF) + 4) / 9;

    /// <summary>Always compiled at run time: the precompiled code would call a method for each vector operation.</summary>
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

    /// <summary>
    /// Each number holds two neighbouring pixels; the result is their mixture with the two below. Two of the four colour channels at a time.
    /// </summary>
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
