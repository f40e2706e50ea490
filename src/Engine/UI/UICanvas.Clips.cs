using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.UI;

/// <summary>Clips and masks: from their beginning to their end, only a part of what is drawn is seen.</summary>
partial class UICanvas
{
    private static readonly SKPaint CutIn = new() { BlendMode = SKBlendMode.DstIn };
    private static readonly SKPaint CutOut = new() { BlendMode = SKBlendMode.DstOut };

    private static readonly SKPathBuilder Path = new();

    /// <summary>Clips everything that is drawn until <see cref="EndClip"/> to the rectangle.</summary>
    public Rect BeginClip(in Rect area)
    {
        var outer = Visible;
        var matrix = BeginSpace();
        Target.ClipRect(area.ToSkia(), antialias: !IsUpright);
        Target.SetMatrix(matrix);
        var bounds = UIObject.Bounds(area, place);
        Visible = Rect.FromCorners(
            Vector2.Max(bounds.Position, outer.Position),
            Vector2.Max(
                Vector2.Max(bounds.Position, outer.Position),
                Vector2.Min(new Vector2(bounds.Right, bounds.FarY), new Vector2(outer.Right, outer.FarY))));
        return outer;
    }

    public void EndClip(in Rect outer)
    {
        canvas.Flush();
        Target.Restore();
        Visible = outer;
    }

    /// <summary>Clips to a shape, or to its outside. The matrix leads from the shape's space to the element's.</summary>
    public void BeginShapeClip(GraphShape shape, in Rect area, float corner, in Matrix3x2 from, bool inverted)
    {
        var operation = inverted ? SKClipOperation.Difference : SKClipOperation.Intersect;
        var matrix = BeginSpace();
        Target.Concat(from.ToSkia());
        if (shape == GraphShape.Rect && corner == 0)
        {
            Target.ClipRect(area.ToSkia(), operation, antialias: true);
        }
        else
        {
            if (shape == GraphShape.Ellipse)
                Path.AddOval(area.ToSkia(), SKPathDirection.Clockwise);
            else
                Path.AddRoundRect(area.ToSkia(), corner, corner, SKPathDirection.Clockwise);
            using var path = Path.Detach();
            Target.ClipPath(path, operation, antialias: true);
        }

        Target.SetMatrix(matrix);
    }

    /// <summary>Clips to a sector of a circle, for pictures that fill up radially.</summary>
    public void BeginPieClip(Vector2 middle, float radius, float startDegrees, float sweepDegrees)
    {
        Path.MoveTo(middle.X, middle.Y);
        Path.ArcTo(
            new SKRect(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius), startDegrees, sweepDegrees, false);
        Path.Close();
        using var path = Path.Detach();
        var matrix = BeginSpace();
        Target.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        Target.SetMatrix(matrix);
    }

    /// <summary>Collects what is drawn, so that <see cref="EndMask"/> can cut it with another drawing.</summary>
    public void BeginMask()
    {
        canvas.Flush();
        Target.SaveLayer(null);
    }

    public void EndMask(UIObject mask, Vector2 offset, bool inverted)
    {
        canvas.Flush();
        Target.SaveLayer(inverted ? CutOut : CutIn);
        var outer = alpha;
        alpha = 1;
        DrawChild(mask, offset);
        alpha = outer;
        canvas.Flush();
        Target.Restore();
        Target.Restore();
    }
}
