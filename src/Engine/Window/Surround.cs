using Engine.UI;
using SkiaSharp;

namespace Engine.Window;

/// <summary>The picture beside the game's screen in a window that is wider or higher than it.</summary>
internal sealed class Surround(Picture? picture) : IDisposable
{
    private static readonly SKPaint Rim = new() { Color = 0xFF1A1614, Style = SKPaintStyle.Stroke, StrokeWidth = 32 };
    private static readonly SKPaint Line = new() { Color = 0xFFA9824A, Style = SKPaintStyle.Stroke, StrokeWidth = 42 };

    /// <summary>Null until a window has room for it, which most never have: it takes 4 MB.</summary>
    private SKImage? image;

    /// <param name="canvas">In the window's pixels.</param>
    public void Draw(SKCanvas canvas, ScreenFit fit, int width, int height)
    {
        if (fit.Offset.Length() < 1)
            return;

        image ??= Paint();
        var screen = SKRect.Create(Screen.Width, Screen.Height);
        var scale = Math.Max((float)width / image.Width, (float)height / image.Height);
        var size = new SKSize(image.Width * scale, image.Height * scale);
        canvas.Save();
        canvas.ClipRect(fit.Pixels, SKClipOperation.Difference);
        canvas.DrawImage(
            image, SKRect.Create((width - size.Width) / 2, height - size.Height, size.Width, size.Height),
            new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Translate(fit.Offset.X, fit.Offset.Y);
        canvas.Scale(fit.Scale);
        canvas.DrawRect(screen, Line);
        canvas.DrawRect(screen, Rim);
        canvas.Restore();
    }

    public void Dispose() => image?.Dispose();

    /// <summary>The atlas is not needed any more then.</summary>
    private SKImage Paint()
    {
        var painted = picture!.ToImage((int)picture.Size.X, (int)picture.Size.Y);
        picture = null;
        return painted;
    }
}
