using System.Numerics;
using Engine.Drawing;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// A plain shape, or an empty placeholder that code reads or fills with something that the toolkit does not know, such as a
/// skeleton.
/// </summary>
public sealed class Graph : UIObject
{
    private GraphShape shape;
    private Color color;
    private Color lineColor = Color.Black;
    private float lineWidth;
    private float corner;
    private INativeContent? native;

    /// <summary>Colour of the shape. A transparent one still catches touches, unless it has a line: an outline lets them through.</summary>
    public Color Color
    {
        get => color;
        set => Set(ref color, value, LayoutProperty.Color);
    }

    public GraphShape Shape => shape;

    /// <summary>
    /// Content that is drawn at the graph's position, with its scale and opacity, whatever the graph's size. The graph owns it and disposes
    /// it when it is replaced and at its own end.
    /// </summary>
    public INativeContent? Native
    {
        get => native;
        set
        {
            if (native == value)
                return;

            native?.Dispose();
            native = null;
            if (IsDisposed)
                value?.Dispose();
            else
                native = value;
        }
    }

    public void DrawRect(float width, float height, float line, Color lineTint, Color fill) =>
        Become(GraphShape.Rect, width, height, line, lineTint, fill);

    /// <summary>Makes it an empty placeholder again.</summary>
    public void Clear() => shape = GraphShape.None;

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Shape: shape = (GraphShape)(int)value.X; break;
            case LayoutProperty.Color:
                Color = ToColor(value);
                BecomeVisible();
                break;
            case LayoutProperty.LineWidth:
                lineWidth = value.X;
                BecomeVisible();
                break;
            case LayoutProperty.LineColor: lineColor = ToColor(value); break;
            case LayoutProperty.Corner: corner = value.X; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) => property == LayoutProperty.Color ? FromColor(color) : base.Get(property);

    internal override void Draw(UICanvas canvas)
    {
        if (shape != GraphShape.None && (color.A > 0 || lineWidth > 0))
            canvas.DrawShape(shape, new Rect(0, 0, Width, Height), corner, color, lineWidth, lineColor);
        if (native != null)
            canvas.DrawNative(native);
    }

    internal override UIObject? HitTest(Vector2 point)
    {
        var isOutline = lineWidth > 0 && color.A == 0;
        if (shape == GraphShape.None || isOutline || !IsInside(point))
            return null;

        return shape == GraphShape.Rect || (point / Size - new Vector2(0.5f)).LengthSquared() <= 0.25f ? this : null;
    }

    /// <summary>Clips to this shape; false for an empty placeholder.</summary>
    internal bool TryClip(UICanvas canvas, Vector2 offset, bool inverted)
    {
        if (shape == GraphShape.None)
            return false;

        var matrix = ToParent;
        matrix.Translation += offset;
        canvas.BeginShapeClip(shape, new Rect(0, 0, Width, Height), corner, matrix, inverted);
        return true;
    }

    private protected override void DisposeContent()
    {
        native?.Dispose();
        native = null;
        base.DisposeContent();
    }

    private void BecomeVisible()
    {
        if (shape == GraphShape.None)
            shape = GraphShape.Rect;
    }

    private void Become(GraphShape next, float width, float height, float line, Color lineTint, Color fill)
    {
        if (IsDisposed)
            return;

        shape = next;
        lineWidth = line;
        lineColor = lineTint;
        corner = 0;
        Color = fill;
        Size = new Vector2(width, height);
    }
}
