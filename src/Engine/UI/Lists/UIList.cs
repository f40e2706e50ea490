using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// A component that arranges its children in lines. It creates as many items as needed, reuses those that are left over, and can show
/// thousands of rows with the few objects that are in view.
/// </summary>
public partial class UIList : UIComponent
{
    private UIEvent? itemClicked;
    private Vector2 gap;
    private ListLayout layout;
    private int columnCount, lineCount;
    private bool skipHidden = true;
    private Align align, verticalAlign;
    private bool layoutIsOld, isArranging;
    private Vector2 contentSize;

    public UIList()
    {
        SetInitialSize(400, 400);
    }

    public ListLayout Layout
    {
        get => layout;
        set => Change(ref layout, value);
    }

    /// <summary>Distance between lines. May be negative, for overlapping stars and the like.</summary>
    public float LineGap
    {
        get => gap.Y;
        set => Change(ref gap.Y, value);
    }

    public float ColumnGap
    {
        get => gap.X;
        set => Change(ref gap.X, value);
    }

    /// <summary>Items in a line that wraps; 0 for as many as fit.</summary>
    public int ColumnCount
    {
        get => columnCount;
        set => Change(ref columnCount, value);
    }

    /// <summary>Lines of a column that wraps, or of a page; 0 for as many as fit.</summary>
    public int LineCount
    {
        get => lineCount;
        set => Change(ref lineCount, value);
    }

    /// <summary>Whether hidden items take no space.</summary>
    public bool SkipHidden
    {
        get => skipHidden;
        set => Change(ref skipHidden, value);
    }

    public Align Align
    {
        get => align;
        set => Change(ref align, value);
    }

    public Align VerticalAlign
    {
        get => verticalAlign;
        set => Change(ref verticalAlign, value);
    }

    public DrawOrder DrawOrder { get; set; }

    /// <summary>The item that lies on top if <see cref="DrawOrder"/> has an apex.</summary>
    public int ApexIndex { get; set; }

    /// <summary>Raised with the item when it or anything in it is tapped. The selection has changed by then.</summary>
    public UIEvent ItemClicked => itemClicked ??= new UIEvent(this, nameof(ItemClicked));

    /// <summary>Arranges the items and takes the height of all of them, or their width if they stand in a row.</summary>
    public void ResizeToFit()
    {
        RequestLayout();
        LayoutNow();
        if (layout is ListLayout.Row or ListLayout.WrapColumns)
            Width = contentSize.X + PaddingAcross;
        else
            Height = contentSize.Y + PaddingAlong;
        LayoutNow();
    }

    public void ScrollToItem(int index, bool animate = false, bool atStart = false)
    {
        if (Scroll == null || index < 0 || index >= ItemCount)
            return;

        FinishOwnLayout();
        Scroll.ScrollTo(IsVirtual ? RowBox(index) : GetChildAt(index).Box, animate, atStart);
    }

    /// <summary>The item that currently shows this row, or null.</summary>
    public UIObject? GetItem(int index)
    {
        if (!IsVirtual)
            return index >= 0 && index < ChildCount ? GetChildAt(index) : null;

        FinishOwnLayout();
        return ShownRow(index);
    }

    /// <summary>The row that an item shows; -1 if it is no item of this list.</summary>
    public int IndexOf(UIObject item)
    {
        var index = GetChildIndex(item);
        return index >= 0 && IsVirtual ? shownRows[index] : index;
    }

    public override void LayoutNow()
    {
        base.LayoutNow();
        FinishOwnLayout();
        Scroll?.Limit();
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.ItemUrl: ItemUrl = value.Text ?? ""; break;
            case LayoutProperty.Layout: Layout = (ListLayout)(int)value.X; break;
            case LayoutProperty.Gap: (LineGap, ColumnGap) = (value.X, value.Y); break;
            case LayoutProperty.Columns: ColumnCount = (int)value.X; break;
            case LayoutProperty.Lines: LineCount = (int)value.X; break;
            case LayoutProperty.Selection: Selection = (Selection)(int)value.X; break;
            case LayoutProperty.DrawOrder: DrawOrder = (DrawOrder)(int)value.X; break;
            case LayoutProperty.SkipHidden: SkipHidden = value.IsTrue; break;
            case LayoutProperty.Align: Align = (Align)(int)value.X; break;
            case LayoutProperty.VerticalAlign: VerticalAlign = (Align)(int)value.X; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal bool HearsItems => itemClicked is { HasHandlers: true };

    internal override void TakeClick(EventContext click)
    {
        var item = click.Target;
        while (item != null && item.Parent != this)
            item = item.Parent;
        if (item == null)
            return;

        Select(item);
        itemClicked?.Raise(item);
    }

    internal override void ChildResized(UIObject child, in Rect from, in Rect to)
    {
        base.ChildResized(child, from, to);
        RequestLayout();
    }

    internal override void ChildVisibilityChanged(UIObject child)
    {
        base.ChildVisibilityChanged(child);
        RequestLayout();
    }

    internal override void FinishOwnLayout()
    {
        if (!layoutIsOld || isArranging || IsDisposed)
            return;

        isArranging = true;
        layoutIsOld = false;
        if (IsVirtual)
            ArrangeRows();
        else
            contentSize = ListArranger.Arrange(this, AllChildren);
        isArranging = false;
        if (placesBefore.Count > 0 && ChildCount == shownThings.Length)
            GlideToPlaces();
        Scroll?.ContentChanged();
        if (IsVirtual && countIsOld)
            RequestLayout(); // a row has changed the list while it was filled
    }

    internal override Vector2 MeasureContent() => contentSize;

    private protected override void ChildrenChanged()
    {
        base.ChildrenChanged();
        RequestLayout();
    }

    private protected override void SizeChanged(float oldWidth, float oldHeight)
    {
        base.SizeChanged(oldWidth, oldHeight);
        RequestLayout();
    }

    private protected override void DisposeContent()
    {
        pool.Clear();
        itemClicked?.Clear();
        base.DisposeContent();
    }

    private protected override void DrawChildren(UICanvas canvas, Vector2 offset)
    {
        var items = AllChildren;
        if (DrawOrder == DrawOrder.Descending)
        {
            for (var i = items.Length - 1; i >= 0; i--)
                canvas.DrawChild(items[i], offset);
            return;
        }

        if (DrawOrder == DrawOrder.Ascending)
        {
            base.DrawChildren(canvas, offset);
            return;
        }

        var apex = Math.Clamp(ApexIndex, 0, Math.Max(0, items.Length - 1));
        for (var i = 0; i < apex; i++)
            canvas.DrawChild(items[i], offset);
        for (var i = items.Length - 1; i >= apex; i--)
            canvas.DrawChild(items[i], offset);
    }

    private void RequestLayout()
    {
        if (layoutIsOld || isArranging)
            return;

        layoutIsOld = true;
        PendingLayouts.Add(this);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        countIsOld = true;
        RequestLayout();
    }
}
