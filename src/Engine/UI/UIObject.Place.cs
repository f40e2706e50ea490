using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>How an element's position and size follow its parent and siblings, by the rules of its layout.</summary>
public partial class UIObject
{
    /// <summary>Its element in the parent's layout; null for objects that code creates.</summary>
    internal LayoutElement? Place { get; set; }

    /// <summary>Its index among the elements of its parent's item.</summary>
    internal int PlaceIndex { get; set; } = -1;

    /// <summary>The current rules; a page may have some of its own.</summary>
    private (LayoutAxis Horizontal, LayoutAxis Vertical) CurrentPlace =>
        pageValues?.CurrentPlace ?? (Place!.Horizontal, Place.Vertical);

    /// <summary>
    /// Called when an element that its rules may refer to has changed its box. Only the difference is applied, so whatever code or a tween
    /// has moved stays moved.
    /// </summary>
    /// <param name="of">The sibling's index, or one of the constants of <see cref="LayoutRule"/>.</param>
    internal void Follow(int of, in Rect from, in Rect to)
    {
        if (Place == null || IsDisposed)
            return;

        pageValues?.Follow(of, from, to);
        var (horizontal, vertical) = CurrentPlace;
        var (right, wider) = Change(horizontal, of, from.X, from.Width, to.X, to.Width);
        var (down, higher) = Change(vertical, of, from.Y, from.Height, to.Y, to.Height);
        if (right == 0 && wider == 0 && down == 0 && higher == 0)
            return;

        if (pivotIsAnchor)
        {
            right += pivot.X * wider;
            down += pivot.Y * higher;
        }

        if (wider != 0 || higher != 0)
            Resize(askedWidth + wider, askedHeight + higher, keepsEdge: false);
        if (right != 0 || down != 0)
            MoveTo(new Vector2(x + right, y + down));
    }

    /// <summary>Position and size along one axis by its rules. <paramref name="boxOf"/> finds the boxes that they refer to.</summary>
    internal static (float Start, float Size) Solve(
        in LayoutAxis axis, float size, Func<int, (float Start, float Size)> boxOf, float otherwise)
    {
        if (axis.Size.IsSet)
            size = axis.Size.Of == LayoutRule.Nothing ? axis.Size.Offset : axis.Size.Share * boxOf(axis.Size.Of).Size + axis.Size.Offset;

        var start = Edge(axis.Start, boxOf);
        var middle = Edge(axis.Middle, boxOf);
        var end = Edge(axis.End, boxOf);
        if (start != null && end != null)
            return (start.Value, end.Value - start.Value);
        if (start != null && middle != null)
            return (start.Value, 2 * (middle.Value - start.Value));
        if (middle != null && end != null)
            return (2 * middle.Value - end.Value, 2 * (end.Value - middle.Value));
        return (start ?? (middle != null ? middle - size / 2 : end - size) ?? otherwise, size);
    }

    private static float? Edge(in LayoutRule rule, Func<int, (float Start, float Size)> boxOf)
    {
        if (!rule.IsSet)
            return null;

        var (start, size) = boxOf(rule.Of);
        return start + rule.Share * size + rule.Offset;
    }

    internal static (float Move, float Grow) Change(
        in LayoutAxis axis, int of, float fromStart, float fromSize, float toStart, float toSize)
    {
        var start = Change(axis.Start, of, toStart - fromStart, toSize - fromSize);
        var middle = Change(axis.Middle, of, toStart - fromStart, toSize - fromSize);
        var end = Change(axis.End, of, toStart - fromStart, toSize - fromSize);
        if (axis.Start.IsSet && axis.End.IsSet)
            return (start, end - start);
        if (axis.Start.IsSet && axis.Middle.IsSet)
            return (start, 2 * (middle - start));
        if (axis.Middle.IsSet && axis.End.IsSet)
            return (2 * middle - end, 2 * (end - middle));

        var grow = Change(axis.Size, of, 0, toSize - fromSize);
        return axis.Middle.IsSet ? (middle - grow / 2, grow) : axis.End.IsSet ? (end - grow, grow) : (start, grow);
    }

    private static float Change(in LayoutRule rule, int of, float moved, float grown) =>
        rule.IsSet && rule.Of == of ? moved + rule.Share * grown : 0;
}
