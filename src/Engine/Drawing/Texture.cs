using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A picture in memory, or an atlas of many. Sprites, meshes and screens draw parts of it without copying them. Outside of the
/// picture the pixels of its edge are repeated.
/// </summary>
public sealed partial class Texture : IDisposable
{
    /// <summary>Filters smoothly: pictures are mostly shown smaller than they were drawn.</summary>
    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private static Texture? white;
    private static int count;
    private static long pixelBytes;
    private readonly PictureSource? source;

    /// <summary>Bytes reported to the garbage collector. Reporting too many would make it run all the time during loading.</summary>
    private long byteCount;

    /// <summary>Whether the picture is decoded only when it is first needed.</summary>
    private bool isLate;

    /// <summary>How many pixels of the file, across and down, became one pixel of <see cref="decoded"/>.</summary>
    private int step;

    /// <summary>The picture at full size, if it was asked for since it was last drawn.</summary>
    private SKImage? whole;

    private PicturePaints? inMemory;
    private bool wasOnCard;

    internal Texture(SKImage image, string name = "") : this(Task.FromResult<SKImage?>(image), 1, null, image.Width, image.Height, name) { }

    /// <param name="decoded">May still be decoded on another thread.</param>
    /// <param name="source">Null for a picture that was made in the game.</param>
    internal Texture(Task<SKImage?> decoded, int step, PictureSource? source, int width, int height, string name)
    {
        (this.decoded, this.step, this.source) = (decoded, step, source);
        (Name, Width, Height) = (name, width, height);
        Arriving?.Enqueue(this);
        Interlocked.Increment(ref count);
        CountBytes();
    }

    /// <summary>A picture that is decoded when it is first drawn, for programs that draw few of those that they load, as tests do.</summary>
    internal Texture(PictureSource source, int width, int height, string name)
    {
        (this.source, step, isLate) = (source, source.Step, true);
        (Name, Width, Height) = (name, width, height);
        Interlocked.Increment(ref count);
    }

    /// <summary>A UI package drops its atlases without knowing which elements still show them; the last user keeps one alive.</summary>
    ~Texture()
    {
        Forget();
        onCard?.Forget();
    }

    /// <summary>The number of textures that use memory.</summary>
    internal static int Count => count;

    /// <summary>Bytes of their pixels, in the program's memory or on the graphics card.</summary>
    internal static long PixelBytes => Interlocked.Read(ref pixelBytes);

    /// <summary>The decoded picture, perhaps still being decoded on another thread. Null once it is on the graphics card.</summary>
    private Task<SKImage?>? decoded
    {
        get
        {
            if (!isLate)
                return field;

            isLate = false;
            CountBytes();
            return field = Task.FromResult(source!.ReadAgain(step));
        }
        set;
    }

    private PicturePaints? onCard
    {
        get => field is { IsGone: true } ? null : field;
        set;
    }

    /// <summary>New pictures, which the window sends to the graphics card before they are needed.</summary>
    internal static ConcurrentQueue<Texture>? Arriving { get; set; }

    /// <summary>
    /// What a capture has drawn and not freed yet; null in other programs. The garbage collector frees pictures that nothing shows any more.
    /// </summary>
    internal static List<WeakReference<Texture>>? Drawn { get; set; }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public bool IsDisposed { get; private set; }

    /// <summary>Whether <see cref="Image"/> returns without waiting.</summary>
    internal bool IsReady => onCard != null || decoded is { IsCompleted: true };

    /// <summary>Whether the game goes on without the picture until it is decoded again.</summary>
    internal bool MayComeLate => wasOnCard && source is { IsSheet: false };

    /// <summary>Whether the pixels are being decoded, for the first time or again.</summary>
    internal bool IsComing => decoded is { IsCompleted: false };

    /// <summary>
    /// The picture at full size, for the rest of the engine; game code never sees it. A picture that is on the graphics card has no pixels
    /// in memory any more, so the file is read again.
    /// </summary>
    internal SKImage Image => step == 1 && decoded?.Result is { } kept ? kept : whole ??= source?.ReadAgain(1) ?? Nothing();

    /// <summary>Waits until it is decoded, for a frame that must be shown at once.</summary>
    public void Await() => decoded?.Wait();

    /// <summary>Frees the pixels. What still shows the texture draws nothing.</summary>
    public void Dispose()
    {
        if (IsDisposed || this == white)
            return;

        IsDisposed = true;
        Forget();
        GC.SuppressFinalize(this);
        LetPixelsGo();
        onCard?.Dispose();
    }

    /// <summary>The paint for drawing this texture with coordinates from (0, 0) in the lower left to (1, 1) in the upper right.</summary>
    /// <param name="card">The graphics card's context; null when drawing in memory.</param>
    internal SKPaint PaintFor(BlendMode mode, bool greyed, GRContext? card)
    {
        if (card == null || source == null)
        {
            if (inMemory == null && source != null)
                Drawn?.Add(new WeakReference<Texture>(this));
            return (inMemory ??= new PicturePaints(Image, Width, Height)).For(mode, greyed);
        }

        if (onCard == null || whole != null)
            MoveTo(card);
        else if (decoded == null && step != source.Step)
            DecodeAnew();
        return onCard!.For(mode, greyed);
    }

    /// <summary>
    /// Frees the pixels of what a capture has not drawn since the call before the last one. They are decoded again when they are next drawn.
    /// </summary>
    internal static void FreeUndrawn()
    {
        PicturePaints.FreeUnused(rounds: 1);
        Drawn?.RemoveAll(static entry =>
        {
            if (!entry.TryGetTarget(out var picture) || picture.inMemory is not { } paints)
                return true;
            if (paints.IsSeen)
                return false;

            picture.LetPixelsGo();
            picture.UncountBytes();
            picture.isLate = true;
            return true;
        });
    }

    /// <summary>Reads the pixels again if they have left the graphics card because the texture was not drawn for long.</summary>
    internal void ComeBack()
    {
        if (!isLate && onCard == null && decoded == null && source != null)
            DecodeAnew();
    }

    /// <summary>What was decoded anew waits for its turn, and is not sent in the middle of a frame.</summary>
    internal void SendNews(GRContext card)
    {
        if (source != null && onCard != null && decoded is { IsCompleted: true })
            MoveTo(card);
    }

    /// <summary>Where the size counts in which it is drawn; none once it has the pixels for any.</summary>
    internal PictureSource? GrowingSource => source is { MayGrow: true } ? source : null;

    public override string ToString() => $"{Name} ({Width} x {Height})";

    private static SKImage Nothing()
    {
        using var nothing = new SKBitmap(1, 1);
        return SKImage.FromBitmap(nothing);
    }

    /// <summary>The window has changed its size so much that it needs more pixels, or less. Until they are there it goes on with these.</summary>
    private void DecodeAnew()
    {
        var wanted = step = source!.Step;
        decoded = PictureSource.Beside(() => source.ReadAgain(wanted));
        Arriving?.Enqueue(this);
    }

    /// <summary>The graphics card takes the picture, and the memory is free again.</summary>
    private void MoveTo(GRContext card)
    {
        if (decoded is { IsCompleted: true } && (decoded.Result ?? (onCard == null ? Nothing() : null)) is { } image)
        {
            onCard?.Dispose();
            var taken = image.ToTextureImage(card, mipmapped: true);
            onCard = new PicturePaints(taken ?? image, (float)Width / step, (float)Height / step, source!.IsSheet);
            wasOnCard = true;
            if (taken == null)
                decoded = null; // too large for this card, which is sent what it can take, each time anew
        }

        LetPixelsGo();
    }

    private void LetPixelsGo()
    {
        isLate = false;
        inMemory?.Dispose();
        whole?.Dispose();
        if (decoded is { IsCompleted: true })
        {
            decoded.Result?.Dispose();
            decoded = null;
        }

        inMemory = null;
        whole = null;
    }

    private void CountBytes()
    {
        byteCount = Math.Max(1, 4L * Width * Height / (step * step));
        Interlocked.Add(ref pixelBytes, byteCount);
        GC.AddMemoryPressure(byteCount);
    }

    private void Forget()
    {
        Interlocked.Decrement(ref count);
        UncountBytes();
    }

    private void UncountBytes()
    {
        if (byteCount == 0)
            return;

        Interlocked.Add(ref pixelBytes, -byteCount);
        GC.RemoveMemoryPressure(byteCount);
        byteCount = 0;
    }
}
