using Engine.Drawing;
using Engine.Scenes;
using Engine.Sound;
using Engine.UI;
using SkiaSharp;

namespace Engine.Window;

/// <summary>
/// Contact sheets of a capture, on which motion can be judged: every few frames a small picture, with the frame's number and the sounds
/// that have begun since the last one.
/// </summary>
/// <param name="path">Of the sheets, without number and ending.</param>
/// <param name="every">Frames from picture to picture.</param>
/// <param name="area">The part of the screen that is shown.</param>
/// <param name="width">Width of a picture in pixels.</param>
internal sealed class Film(string path, int every, Rect area, int width) : IDisposable
{
    private const int Columns = 6;
    private const int Caption = 18;

    private readonly long begin = Time.FrameCount;
    private readonly int height = (int)(width * area.Height / area.Width);
    private Canvas? canvas;
    private SKSurface? sheet;
    private int sheets, pictures;
    private double lastPicture = Time.SinceStart;

    private int Rows => Math.Max(1, width * 4 / (height + Caption));

    /// <summary>Called after each frame.</summary>
    public void Look()
    {
        var frame = Time.FrameCount - begin;
        if (frame % every != 0)
            return;

        if (sheet == null)
        {
            sheet = SKSurface.Create(new SKImageInfo(Columns * width, Rows * (height + Caption)));
            sheet.Canvas.Clear(SKColors.Black);
            canvas = new Canvas(sheet.Canvas);
        }

        var target = sheet.Canvas;
        var (left, top) = (pictures % Columns * width, pictures / Columns * (height + Caption));
        var state = target.Save();
        target.ClipRect(SKRect.Create(left, top + Caption, width - 2, height));
        target.Translate(left, top + Caption);
        target.Scale(width / area.Width);
        target.Translate(-area.X, -area.Y);
        Entrance.IsDrawn = true;
        GameLoop.Draw(canvas!);
        Entrance.IsDrawn = false;
        target.RestoreToCount(state);

        var font = UIFonts.Find("sans").Find('0', isBold: false).Face.At(Caption - 5, slanted: false, thickened: false);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        target.DrawText($"{frame} {string.Join(' ', AudioPlayer.StartedSince(lastPicture))}", left + 2, top + Caption - 5, SKTextAlign.Left, font, paint);
        lastPicture = Time.SinceStart;
        if (++pictures == Columns * Rows)
            Finish();
    }

    public void Dispose()
    {
        if (pictures > 0)
            Finish();
    }

    private void Finish()
    {
        using (var image = sheet!.Snapshot())
        using (var file = File.Create($"{path}-{++sheets}.png"))
            image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        sheet.Dispose();
        (sheet, pictures) = (null, 0);
    }
}
