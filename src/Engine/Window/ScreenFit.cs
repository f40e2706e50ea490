using System.Numerics;
using SkiaSharp;

namespace Engine.Window;

/// <summary>How the game's screen lies in a window of another size: scaled evenly, in the middle.</summary>
internal readonly record struct ScreenFit(float Scale, Vector2 Offset)
{
    public static ScreenFit Into(int width, int height)
    {
        var scale = Math.Min((float)width / Screen.Width, (float)height / Screen.Height);
        return new ScreenFit(scale, (new Vector2(width, height) - Screen.Size * scale) / 2);
    }

    public Vector2 ToScreen(Vector2 pixel) => (pixel - Offset) / Scale;

    public Vector2 ToPixel(Vector2 point) => point * Scale + Offset;

    /// <summary>Afterwards the canvas counts in the screen's logical pixels, and is as sharp as the window.</summary>
    public void Apply(SKCanvas canvas)
    {
        canvas.Translate(Offset.X, Offset.Y);
        canvas.Scale(Scale);
        canvas.ClipRect(new SKRect(0, 0, Screen.Width, Screen.Height));
    }
}
