using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.UI;

/// <summary>Takes pictures of components, for cards that players share.</summary>
public static class UISnapshot
{
    /// <summary>
    /// Draws the component alone, at its own size on a transparent ground, and returns the picture one frame later; never if the component
    /// is disposed before. It may be covered by others or be outside of the root. The caller owns the picture.
    /// </summary>
    public static void Take(UIComponent component, Action<Picture> done) => UITimers.NextFrame(new Order(component, done).Carry);

    private sealed class Order(UIComponent component, Action<Picture> done)
    {
        public void Carry()
        {
            var (width, height) = ((int)MathF.Ceiling(component.Width), (int)MathF.Ceiling(component.Height));
            if (component.IsDisposed || width <= 0 || height <= 0)
                return;

            component.LayoutNow();
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            surface.Canvas.Clear(SKColors.Transparent);
            var canvas = new UICanvas();
            canvas.Begin(new Canvas(surface.Canvas));
            component.Draw(canvas);
            canvas.End();
            done(new Picture(new Texture(surface.Snapshot(), $"snapshot of {component.Name}")));
        }
    }
}
