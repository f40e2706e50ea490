using Engine.Tweens;

namespace Engine.UI;

/// <summary>
/// When a window opens over another one, the dark layer moves up between them. This darkens the lower window softly, and brightens it
/// softly when the upper one has closed. What lies below both keeps its shade. Only the drawing differs.
/// </summary>
internal sealed class ModalFade(Graph layer)
{
    private UIObject? top, lower;
    private bool darkens;
    private double begin;

    /// <summary>Called when the layer has been placed beneath this window, or removed.</summary>
    public void Place(UIObject? window)
    {
        if (window == top)
            return;

        darkens = top is { Parent: not null };
        lower = top == null ? null : darkens ? top : window;
        begin = Time.SinceStart;
        top = window;
    }

    /// <summary>Draws the layer or the lower window if they differ from usual; otherwise returns false.</summary>
    public bool TryDraw(UICanvas canvas, UIObject child)
    {
        if (lower is not { Parent: not null } || !Entrance.IsDrawn || Entrance.Share(begin) is var share && share >= 1)
            return false;

        if (child == layer)
            return true; // drawn in two parts, below and above the lower window
        if (child != lower)
            return false;

        var done = Ease.OutQuad(share);
        var above = layer.Alpha * (darkens ? done : 1 - done);
        Fill(1 - (1 - layer.Alpha) / (1 - above));
        canvas.DrawChild(child, default);
        Fill(above);
        return true;

        void Fill(float alpha) => canvas.FillRect(new Rect(0, 0, layer.Width, layer.Height), UIDefaults.ModalLayerColor.WithAlpha(alpha));
    }
}
