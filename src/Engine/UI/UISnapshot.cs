using Engine.Drawing;
using SkiaSharp;

namespace Engine.UI;

/// <summary>Takes pictures of components, for cards that players share.</summary>
public static class UISnapshot
{
    /// <summary>
    /// Draws the component alone, at its own size on a transparent ground, as it is one frame later; never if it is disposed before.
    /// It may be covered by others or be outside of the root. The processor paints for half a second, so that happens in the background.
    /// The caller owns the picture.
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
            using var recorder = new SKPictureRecorder();
            var canvas = new UICanvas();
            canvas.Begin(new Canvas(recorder.BeginRecording(SKRect.Create(width, height))));
            component.Draw(canvas);
            canvas.End();
            var (drawing, name) = (recorder.EndRecording(), $"snapshot of {component.Name}");
            MainThread.InBackground(() => Paint(drawing, width, height)).WhenDone(image =>
            {
                if (image != null)
                    done(new Picture(new Texture(image, name)));
            });
        }

        private static SKImage Paint(SKPicture drawing, int width, int height)
        {
            using (drawing)
            using (var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul)))
            {
                surface.Canvas.Clear(SKColors.Transparent);
                surface.Canvas.DrawPicture(drawing);
                return surface.Snapshot();
            }
        }
    }
}
