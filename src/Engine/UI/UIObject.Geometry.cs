using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

public partial class UIObject
{
    private float x, y, width, height;

    // The size that was set, before <see cref="MinSize"/>. Sizes that follow others add differences, so they need it.
    private float askedWidth, askedHeight;
    private Vector2 smallest;
    private Vector2 pivot;
    private Vector2 scale = Vector2.One;
    private float rotation;
    private bool pivotIsAnchor;
    private Matrix3x2 toParent;
    private bool toParentIsValid;

    public float X
    {
        get
        {
            BringUpToDate();
            return x;
        }
        set => Position = new Vector2(value, Y);
    }

    public float Y
    {
        get
        {
            BringUpToDate();
            return y;
        }
        set => Position = new Vector2(X, value);
    }

    /// <summary>The upper left corner, or the pivot's position if the pivot is the anchor.</summary>
    public Vector2 Position
    {
        get
        {
            BringUpToDate();
            return new Vector2(x, y);
        }
        set => MoveTo(value);
    }

    public float Width
    {
        get
        {
            BringUpToDate();
            return width;
        }
        set => Size = new Vector2(value, askedHeight);
    }

    public float Height
    {
        get
        {
            BringUpToDate();
            return height;
        }
        set => Size = new Vector2(askedWidth, value);
    }

    public Vector2 Size
    {
        get
        {
            BringUpToDate();
            return new Vector2(width, height);
        }
        set => Resize(value.X, value.Y);
    }

    /// <summary>The size in its item's layout.</summary>
    public Vector2 DesignSize { get; internal set; }

    /// <summary>Lower limit of the size.</summary>
    public Vector2 MinSize
    {
        get => smallest;
        set
        {
            smallest = value;
            Resize(askedWidth, askedHeight);
        }
    }

    /// <summary>Left edge in the parent, whatever pivot, scale and rotation.</summary>
    public float Left => pivotIsAnchor ? X - pivot.X * Width : X;

    public float Top => pivotIsAnchor ? Y - pivot.Y * Height : Y;

    public Vector2 Center => new(Left + Width / 2, Top + Height / 2);

    public Vector2 Scale
    {
        get => scale;
        set
        {
            if (Set(ref scale, value, LayoutProperty.Scale))
                toParentIsValid = false;
        }
    }

    public float ScaleX
    {
        get => scale.X;
        set => Scale = scale with { X = value };
    }

    public float ScaleY
    {
        get => scale.Y;
        set => Scale = scale with { Y = value };
    }

    /// <summary>Degrees, clockwise, around the pivot.</summary>
    public float Rotation
    {
        get => rotation;
        set
        {
            if (Set(ref rotation, value, LayoutProperty.Rotation))
                toParentIsValid = false;
        }
    }

    /// <summary>Fractions of the size. Changing it keeps the values of <see cref="Position"/>.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => SetPivot(value.X, value.Y, pivotIsAnchor);
    }

    public bool PivotIsAnchor
    {
        get => pivotIsAnchor;
        set => SetPivot(pivot.X, pivot.Y, value);
    }

    /// <summary>Position and size as used by the layout's rules.</summary>
    internal Rect Box => new(Left, Top, Width, Height);

    internal Vector2 AskedSize => new(askedWidth, askedHeight);

    /// <summary>Matrix from its own space to its parent's, without the parent's scrolling.</summary>
    internal ref readonly Matrix3x2 ToParent
    {
        get
        {
            BringUpToDate();
            if (toParentIsValid)
                return ref toParent;

            toParentIsValid = true;
            var corner = pivotIsAnchor ? new Vector2(x - pivot.X * width, y - pivot.Y * height) : new Vector2(x, y);
            if (scale == Vector2.One && rotation == 0)
            {
                toParent = Matrix3x2.CreateTranslation(corner);
                return ref toParent;
            }

            var center = pivot * new Vector2(width, height);
            toParent = Matrix3x2.CreateTranslation(-center) * Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateRotation(rotation * MathF.PI / 180) * Matrix3x2.CreateTranslation(corner + center);
            return ref toParent;
        }
    }

    public void SetPivot(float pivotX, float pivotY, bool asAnchor = false)
    {
        if (IsDisposed)
            return;

        pivot = new Vector2(pivotX, pivotY);
        pivotIsAnchor = asAnchor;
        toParentIsValid = false;
    }

    public void SetPosition(float newX, float newY) => Position = new Vector2(newX, newY);

    public void SetSize(float newWidth, float newHeight) => Size = new Vector2(newWidth, newHeight);

    /// <summary>Makes it cover the whole root.</summary>
    public void FillRoot()
    {
        Position = Vector2.Zero;
        Size = UIRoot.Instance.Size;
    }

    /// <summary>Converts a point from its own space, counted from its upper left corner, to the root's.</summary>
    public Vector2 ToRoot(Vector2 point)
    {
        for (var each = this; each != null; each = each.Parent)
        {
            point = Vector2.Transform(point, each.ToParent);
            if (each.Parent != null)
                point += each.Parent.ContentOffset;
        }

        return point;
    }

    public Vector2 FromRoot(Vector2 point) =>
        Matrix3x2.Invert(MatrixToRoot(), out var fromRoot) ? Vector2.Transform(point, fromRoot) : Vector2.Zero;

    /// <summary>Converts a point to logical pixels of the screen, 1500 x 2668 whatever the window's size: the root's own space.</summary>
    public Vector2 ToScreen(Vector2 point) => ToRoot(point);

    public Vector2 FromScreen(Vector2 point) => FromRoot(point);

    public Vector2 ConvertTo(Vector2 point, UIObject other) => other.FromRoot(ToRoot(point));

    /// <summary>The smallest upright rectangle around the converted one.</summary>
    public Rect ConvertRectTo(Rect rect, UIObject other)
    {
        var between = MatrixToRoot() * (Matrix3x2.Invert(other.MatrixToRoot(), out var back) ? back : Matrix3x2.Identity);
        return Bounds(rect, between);
    }

    internal static Rect Bounds(Rect rect, in Matrix3x2 matrix)
    {
        var a = Vector2.Transform(rect.Position, matrix);
        var b = Vector2.Transform(new Vector2(rect.Right, rect.Y), matrix);
        var c = Vector2.Transform(new Vector2(rect.X, rect.FarY), matrix);
        var d = Vector2.Transform(new Vector2(rect.Right, rect.FarY), matrix);
        return Rect.FromCorners(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    internal Matrix3x2 MatrixToRoot()
    {
        var matrix = ToParent;
        for (var each = Parent; each != null; each = each.Parent)
        {
            matrix.Translation += each.ContentOffset;
            matrix *= each.ToParent;
        }

        return matrix;
    }

    internal void MoveTo(Vector2 place)
    {
        BringUpToDate();
        var old = new Vector2(x, y);
        if (place == old || IsDisposed)
            return;

        var from = Box;
        (x, y) = (place.X, place.Y);
        toParentIsValid = false;
        var to = Box;
        Record(LayoutProperty.Position);
        PositionChanged(place - old);
        Group?.MemberChanged(null);
        Parent?.ChildMoved(this, from, to);
        moved?.Raise();
    }

    /// <summary>Sets the left and upper edge, whatever the pivot.</summary>
    internal void MoveCornerTo(float left, float top) =>
        MoveTo(pivotIsAnchor ? new Vector2(left + pivot.X * Width, top + pivot.Y * Height) : new Vector2(left, top));

    /// <param name="keepsEdge">False while its layout sets both size and position.</param>
    internal void Resize(float newWidth, float newHeight, bool keepsEdge = true)
    {
        if (IsDisposed)
            return;

        var from = Box;
        askedWidth = newWidth;
        askedHeight = newHeight;
        newWidth = Math.Max(newWidth, smallest.X);
        newHeight = Math.Max(newHeight, smallest.Y);
        if (newWidth == width && newHeight == height)
            return;

        var (oldWidth, oldHeight) = (width, height);
        (width, height) = (newWidth, newHeight);
        toParentIsValid = false;
        var to = Box; // a text that wraps grows again below, and tells of that difference itself
        Record(LayoutProperty.Size);
        SizeChanged(oldWidth, oldHeight);

        // An element whose layout aligns its right edge or middle keeps that in place and grows away from it.
        if (keepsEdge && Place != null && !pivotIsAnchor && Parent is { IsBuilding: false })
            KeepHeldEdge(newWidth - oldWidth, newHeight - oldHeight);

        Group?.MemberChanged(this);
        Parent?.ChildResized(this, from, to);
        resized?.Raise();
    }

    /// <summary>Sets the size without events, for objects that measure themselves while they are being built.</summary>
    internal void SetInitialSize(float newWidth, float newHeight)
    {
        (askedWidth, askedHeight) = (newWidth, newHeight);
        (width, height) = (Math.Max(newWidth, smallest.X), Math.Max(newHeight, smallest.Y));
        toParentIsValid = false;
    }

    internal void SetInitialPosition(float newX, float newY)
    {
        (x, y) = (newX, newY);
        toParentIsValid = false;
    }

    /// <summary>Computes a size that is only computed on demand: that of a group that follows its members.</summary>
    private protected virtual void BringUpToDate()
    {
    }

    private protected virtual void PositionChanged(Vector2 by)
    {
    }

    private protected virtual void SizeChanged(float oldWidth, float oldHeight)
    {
    }

    private void KeepHeldEdge(float wider, float higher)
    {
        pageValues?.Grow(wider, higher);
        var (horizontal, vertical) = CurrentPlace;
        var moved = new Vector2(HeldShare(horizontal) * wider, HeldShare(vertical) * higher);
        if (moved != Vector2.Zero)
            MoveTo(new Vector2(x, y) - moved);
    }

    /// <summary>The part of an element that stays in place when its size changes: 0 its start, 1 its end.</summary>
    internal static float HeldShare(in LayoutAxis axis) => axis.Start.IsSet ? 0 : axis.End.IsSet ? 1 : axis.Middle.IsSet ? 0.5f : 0;
}
