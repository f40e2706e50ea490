using System.Numerics;

namespace Engine.UI;

/// <summary>Drawing and hit tests of a component.</summary>
public partial class UIComponent
{
    /// <summary>Scrolled content is clipped this far outside of its pane, so that badges on its items stay whole.</summary>
    private const float ScrollMargin = 16;

    /// <summary>Called for a list whose layout was put off to the end of the frame.</summary>
    internal virtual void FinishOwnLayout()
    {
    }

    /// <summary>The lower right corner of the area that the children cover.</summary>
    internal virtual Vector2 MeasureContent()
    {
        var size = Vector2.Zero;
        foreach (var child in AllChildren)
        {
            if (child.IsShown)
                size = Vector2.Max(size, new Vector2(child.Left + child.Width, child.Top + child.Height));
        }

        return size;
    }

    /// <summary>Called when the pane has moved the content.</summary>
    internal virtual void Scrolled()
    {
    }

    internal override void Draw(UICanvas canvas)
    {
        if (childCount == 0)
            return;

        var isClipped = Clip || Scroll != null;
        var margin = Clip ? 0 : ScrollMargin;
        var area = ClipArea;
        var outer = isClipped
            ? canvas.BeginClip(new Rect(area.X - margin, area.Y - margin, area.Width + 2 * margin, area.Height + 2 * margin))
            : default;
        var offset = ContentOffset;
        if (Mask is { } shape)
            DrawMasked(canvas, shape, offset);
        else
            DrawChildren(canvas, offset);
        if (isClipped)
            canvas.EndClip(outer);
        if (Scroll is { } pane)
            ScrollBar.Draw(canvas, this, pane);
    }

    internal override UIObject? HitTest(Vector2 point)
    {
        if ((Clip || Scroll != null) && !ClipArea.Contains(point))
            return null;

        var inner = point - ContentOffset;
        if (Mask is { } shape && (Hit(shape, inner) != null || IsInside(shape, inner)) == MaskInverted)
            return null;

        for (var i = childCount - 1; i >= 0; i--)
        {
            var child = children[i];
            if (child != mask && child.Touchable && child.IsShown && Hit(child, inner) is { } hit)
                return hit;
        }

        return Opaque && IsInside(point) ? this : null;
    }

    private protected virtual void DrawChildren(UICanvas canvas, Vector2 offset)
    {
        for (var i = 0; i < childCount; i++)
            canvas.DrawChild(children[i], offset);
    }

    private Rect ClipArea => Scroll == null || Padding.X + Padding.Y + Padding.Z + Padding.W == 0
        ? new Rect(0, 0, Width, Height)
        : new Rect(Padding.X, Padding.Y, Width - PaddingAcross, Height - PaddingAlong);

    private static UIObject? Hit(UIObject child, Vector2 point) =>
        Matrix3x2.Invert(child.ToParent, out var inverse) ? child.HitTest(Vector2.Transform(point, inverse)) : null;

    /// <summary>For touches, a mask that is a picture counts as its rectangle.</summary>
    private static bool IsInside(UIObject child, Vector2 point) =>
        child is not Graph && Matrix3x2.Invert(child.ToParent, out var inverse) && child.IsInside(Vector2.Transform(point, inverse));

    private void DrawMasked(UICanvas canvas, UIObject shape, Vector2 offset)
    {
        if (shape is Graph graph && graph.TryClip(canvas, offset, MaskInverted))
        {
            DrawAllBut(shape, canvas, offset);
            canvas.EndClip(canvas.Visible);
            return;
        }

        canvas.BeginMask();
        DrawAllBut(shape, canvas, offset);
        canvas.EndMask(shape, offset, MaskInverted);
    }

    private void DrawAllBut(UIObject shape, UICanvas canvas, Vector2 offset)
    {
        for (var i = 0; i < childCount; i++)
        {
            if (children[i] != shape)
                canvas.DrawChild(children[i], offset);
        }
    }
}
