using System.Diagnostics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Window;

/// <summary>What the window keeps on the graphics card: sends it new pictures, and frees what is not drawn any more.</summary>
internal sealed class CardMemory
{
    /// <summary>Bytes of textures that stay on the graphics card. With too few, pictures would be sent again in every frame.</summary>
    private const long Limit = 768L << 20;

    /// <summary>
    /// Milliseconds of a frame that are spent on sending new pictures to the graphics card. A large one takes longer, so it is sent alone.
    /// </summary>
    private const double SendingTime = 3;

    /// <summary>
    /// Seconds between two looks for what is not needed any more. For so long the graphics library keeps memory of the card that nothing uses: that
    /// of freed pictures, and of layers that it drew on. It could serve again, but seldom does.
    /// </summary>
    private const int Pause = 5;

    /// <summary>The atlases of screens are kept for at most so many looks.</summary>
    private const int KeepsUnused = 12;

    private readonly GRContext card;
    private double lastLook;

    /// <summary>By the machine's clock, as the graphics library counts. Where the game is played fast, <see cref="lastLook"/> runs ahead of it.</summary>
    private long lastPurge = Stopwatch.GetTimestamp();

    public CardMemory(GRContext card)
    {
        this.card = card;
        card.SetResourceCacheLimit(Limit);
    }

    public long Bytes
    {
        get
        {
            card.GetResourceCacheUsage(out _, out var bytes);
            return bytes;
        }
    }

    /// <summary>
    /// Sends new pictures to the graphics card a few at a time, before they are drawn: a screen full of them would delay a frame by half a
    /// second.
    /// </summary>
    public void SendPictures(SKCanvas screen)
    {
        var began = Stopwatch.GetTimestamp();
        for (var left = Texture.Arriving!.Count; left > 0 && Stopwatch.GetElapsedTime(began).TotalMilliseconds < SendingTime; left--)
        {
            if (!Texture.Arriving.TryDequeue(out var picture) || picture.IsDisposed)
                continue;

            if (picture.IsComing)
            {
                Texture.Arriving.Enqueue(picture);
                continue;
            }

            if (!picture.IsReady)
                continue; // it was drawn while it waited here, and has left the card again

            picture.SendNews(card);
            screen.DrawRect(0, 0, 1, 1, picture.PaintFor(BlendMode.Normal, greyed: false, card)); // the frame covers it
        }
    }

    /// <summary>Frees textures that are not drawn any more. By itself, the graphics library keeps everything until its memory is full.</summary>
    /// <param name="now">In seconds since the start.</param>
    public void FreeUnused(double now)
    {
        if (now - lastLook < Pause)
            return;

        lastLook = now;
        card.PurgeUnusedResources((long)Stopwatch.GetElapsedTime(lastPurge).TotalMilliseconds);
        lastPurge = Stopwatch.GetTimestamp();
        PicturePaints.FreeUnused(KeepsUnused);
    }
}
