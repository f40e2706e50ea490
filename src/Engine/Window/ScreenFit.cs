using System.Numerics;
using SkiaSharp;

namespace Engine.Window;

/// <summary>Scale and position of the game's screen within the window: scaled evenly, in the middle.</summary>
internal readonly record struct ScreenFit(float Scale, Vector2 Offset)
{
    public static ScreenFit Into(int width, int height)
    {
        var scale = Math.Min((float)width / Screen.Width, (float)height / Screen.Height);
        return new ScreenFit(scale, (new Vector2(width, height) - Screen.Size * scale) / 2);
    }

    public Vector2 ToScreen(Vector2 pixel) => (pixel - Offset) / Scale;

    public Vector2 ToPixel(Vector2 point) => point * Scale + Offset;

    /// <summary>Makes the canvas count in logical pixels, at the window's full resolution.</summary>
    public void Apply(SKCanvas canvas)
    {
        canvas.Translate(Offset.X, Offset.Y);
        canvas.Scale(Scale);
        canvas.ClipRect(new SKRect(0, 0, Screen.Width, Screen.Height));
    }
}
