using Engine.Tweens;

namespace Engine.UI;

/// <summary>
/// Softens the dark layer beneath the topmost window. Where code darkens the screen at once, it takes a moment to be seen. When a window
/// opens over another one, the layer moves up between them: the lower window darkens softly, and brightens softly when the upper one has
/// closed, while what lies below both keeps its shade. Only the drawing differs.
/// </summary>
internal sealed class ModalFade(Graph layer)
{
    /// <summary>Highest change of the layer's opacity in a second. The game's own fades are slower.</summary>
    private const double Speed = 8;

    private UIObject? top, lower;
    private bool darkens;
    private double begin, lastDrawn;
    private float shade;

    /// <summary>Called when the layer has been placed beneath this window, or removed.</summary>
    public void Place(UIObject? window)
    {
        if (lower is { Parent: null })
            lower = null; // it has closed, and would stay in memory
        if (window == top)
            return;

        darkens = top is { Parent: not null };
        lower = top == null ? null : darkens ? top : window;
        begin = Time.SinceStart;
        top = window;
    }

    /// <summary>Called before the root's children are drawn.</summary>
    public void Advance()
    {
        var most = (float)(Speed * (Time.SinceStart - lastDrawn));
        lastDrawn = Time.SinceStart;
        shade += Math.Clamp((layer.Parent == null ? 0 : layer.Alpha) - shade, -most, most);
    }

    /// <summary>Draws the layer, and a child of the root that it covers differently than usual; otherwise returns false.</summary>
    public bool TryDraw(UICanvas canvas, UIObject child, bool isGround)
    {
        if (!Entrance.IsDrawn)
            return false;

        var share = lower is { Parent: not null } ? Entrance.Share(begin) : 1;
        if (child == layer)
        {
            if (share >= 1)
                Fill(shade); // otherwise it is drawn in two parts, below and above the lower window
            return true;
        }

        if (share < 1 && child == lower)
        {
            var done = Ease.OutQuad(share);
            var above = shade * (darkens ? done : 1 - done);
            Fill(1 - (1 - shade) / (1 - above));
            canvas.DrawChild(child, default);
            Fill(above);
            return true;
        }

        if (!isGround || layer.Parent != null || shade == 0)
            return false;

        canvas.DrawChild(child, default);
        Fill(shade); // the last window has closed
        return true;

        void Fill(float alpha) => canvas.FillRect(new Rect(0, 0, layer.Width, layer.Height), UIDefaults.ModalLayerColor.WithAlpha(alpha));
    }
}
