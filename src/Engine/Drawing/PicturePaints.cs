using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>An image with the paints that draw it, each made when it is first needed.</summary>
internal sealed class PicturePaints : IDisposable
{
    /// <summary>
    /// Pixels of screens' atlases, counted at full size, for which the graphics card has room: 16 MB in a window of usual size. When there are
    /// more, the unseen atlases leave it at once.
    /// </summary>
    private const int RoomForAtlases = 12 << 20;

    /// <summary>The same for figures that are not seen: 16 MB. A weapon with a scene of its own brings 10 to 20, which stay for two minutes.</summary>
    private const int RoomForUnseenFigures = 12 << 20;

    private static readonly SKColorFilter Greyed = SKColorFilter.CreateColorMatrix(
    [
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    // Only the main thread may use the graphics card, so the garbage collector puts such objects into a queue instead of freeing them.
    private static readonly HashSet<PicturePaints> OnCard = [];
    private static readonly ConcurrentQueue<PicturePaints> Forgotten = new();

    private static int round;

    private readonly SKPaint?[] paints = new SKPaint?[Enum.GetValues<BlendMode>().Length * 2];
    private readonly SKImage image;
    private readonly SKMatrix toUnit;
    private readonly bool isSheet;
    private int usedIn = round;

    /// <summary>Number of rounds in which it was drawn.</summary>
    private int uses;

    /// <param name="width">Width of the whole picture, in pixels of the image.</param>
    /// <param name="height">Height of the whole picture. The image may be a little larger.</param>
    /// <param name="isSheet">Whether it is an atlas of a UI package, not a figure.</param>
    public PicturePaints(SKImage image, float width, float height, bool isSheet = false)
    {
        (this.image, this.isSheet) = (image, isSheet);
        toUnit = new SKMatrix(1 / width, 0, 0, 0, -1 / height, 1, 0, 0, 1);
        if (image.IsTextureBacked)
            OnCard.Add(this);
    }

    public bool IsGone { get; private set; }

    /// <summary>Drawn in this round or the one before.</summary>
    public bool IsSeen => round - usedIn <= 1;

    private long Pixels => (long)image.Width * image.Height;

    /// <summary>
    /// Starts a new round, and frees the atlases that were not drawn in the last <paramref name="rounds"/> rounds. They go earlier, the longest
    /// unseen first, when they have no room beside those that are seen: a player who looks into everything would otherwise keep all of it.
    /// Figures go only for want of room.
    /// </summary>
    public static void FreeUnused(int rounds)
    {
        round++;
        var seen = OnCard.Where(static paints => paints.isSheet && paints.IsSeen).Sum(static paints => paints.Pixels);
        FreeUnseen(sheets: true, RoomForAtlases / PictureSource.Reduction - seen, rounds);
        FreeUnseen(sheets: false, RoomForUnseenFigures / PictureSource.Reduction, int.MaxValue);
    }

    /// <summary>Frees what was queued since the last frame or, before the graphics card's context ends, everything.</summary>
    public static void FreeForgotten(bool all = false)
    {
        while (Forgotten.TryDequeue(out var paints))
            paints.Dispose();
        foreach (var paints in all ? OnCard.ToList() : [])
            paints.Dispose();
    }

    /// <summary>Queues the object for being freed. May be called on any thread.</summary>
    public void Forget() => Forgotten.Enqueue(this);

    /// <summary>Draws the picture with coordinates from (0, 0) in the lower left to (1, 1) in the upper right.</summary>
    public SKPaint For(BlendMode mode, bool greyed)
    {
        if (usedIn != round)
            (usedIn, uses) = (round, uses + 1);
        ref var paint = ref paints[(int)mode * 2 + (greyed ? 1 : 0)];
        if (paint != null)
            return paint;

        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Texture.Sampling, toUnit);
        return paint = new SKPaint { Shader = shader, BlendMode = mode.ToSkia(), ColorFilter = greyed ? Greyed : null };
    }

    public void Dispose()
    {
        IsGone = true;
        OnCard.Remove(this);
        foreach (var paint in paints)
            paint?.Dispose();
        image.Dispose();
    }

    /// <summary>Of those that were last seen at the same time, the most used stay: above all the hero, when a window has covered the fight.</summary>
    private static void FreeUnseen(bool sheets, long room, int rounds)
    {
        var unseen = OnCard.Where(paints => paints.isSheet == sheets && !paints.IsSeen)
            .OrderByDescending(static paints => paints.usedIn).ThenByDescending(static paints => paints.uses);
        foreach (var paints in unseen.ToList())
        {
            room -= paints.Pixels;
            if (room < 0 || round - paints.usedIn > rounds)
                paints.Dispose();
        }
    }
}
