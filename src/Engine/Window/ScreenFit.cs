using System.Numerics;
using SkiaSharp;

namespace Engine.Window;

/// <summary>Scale and position of the game's screen within the window: scaled evenly, in the middle.</summary>
internal readonly record struct ScreenFit(float Scale, Vector2 Offset)
{
    private const float RoundingError = 0.01f;

    /// <summary>
    /// The window's pixels that the screen covers whole. In one that it covered by half, what lies behind a window of the game would shine through.
    /// </summary>
    public SKRectI Pixels
    {
        get
        {
            var end = Offset + Screen.Size * Scale;
            return new SKRectI(
                (int)MathF.Ceiling(Offset.X - RoundingError), (int)MathF.Ceiling(Offset.Y - RoundingError),
                (int)MathF.Floor(end.X + RoundingError), (int)MathF.Floor(end.Y + RoundingError));
        }
    }

    public static ScreenFit Into(int width, int height)
    {
        var window = new Vector2(width, height);
        var (across, down) = ((float)width / Screen.Width, (float)height / Screen.Height);
        var filling = Math.Max(across, down);
        var outside = Screen.Size * filling - window;
        // No bars of less than a pixel: the screen rather loses a part of its outermost row.
        var scale = outside is { X: < 1, Y: < 1 } ? filling : Math.Min(across, down);
        return new ScreenFit(scale, (window - Screen.Size * scale) / 2);
    }

    public Vector2 ToScreen(Vector2 pixel) => (pixel - Offset) / Scale;

    public Vector2 ToPixel(Vector2 point) => point * Scale + Offset;

    /// <summary>Makes the canvas count in logical pixels, at the full resolution of the window, whose pixels it counts in before.</summary>
    public void Apply(SKCanvas canvas)
    {
        canvas.ClipRect(Pixels);
        canvas.Translate(Offset.X, Offset.Y);
        canvas.Scale(Scale);
    }
}
