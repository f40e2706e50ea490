using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// A component that arranges its children in lines. It creates as many items as needed, reuses those that are left over, and can show
/// thousands of rows with the few objects that are in view.
/// </summary>
public partial class UIList : UIComponent
{
    private readonly ObjectPool pool = new();
    private UIEvent? itemClicked;
    private string itemUrl = "";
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

    /// <summary>Address of the item for every row, unless <see cref="ChooseItem"/> names another.</summary>
    public string ItemUrl
    {
        get => itemUrl;
        set
        {
            itemUrl = value ?? "";
            countIsOld = true;
        }
    }

    /// <summary>Address of the item for a row, for lists of mixed rows. Null or empty means <see cref="ItemUrl"/>.</summary>
    public Func<int, string?>? ChooseItem { get; set; }

    /// <summary>Fills a row. Rows are reused as they were left, so it has to set everything.</summary>
    public Action<int, UIObject>? RenderItem { get; set; }

    /// <summary>
    /// Setting it creates that many items and fills all of them, also if the number is the same. Items that are left over go to
    /// the list's own pool.
    /// </summary>
    public int ItemCount
    {
        get => IsVirtual ? rowCount : ChildCount;
        set
        {
            if (IsDisposed)
                return;

            value = Math.Max(0, value);
            if (IsVirtual)
                SetRowCount(value);
            else
                MakeItems(value);
        }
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

    internal void AddCells(List<LayoutElement> cells)
    {
        foreach (var cell in cells)
        {
            var item = MakeItem(cell.Item ?? itemUrl);
            item.Name = cell.Name;
            ItemBuilder.Apply(item, cell.Settings);
            AddChild(item);
        }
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

    private void MakeItems(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var url = UrlOf(i);
            if (i < ChildCount && IsItem(GetChildAt(i), url))
                continue;

            if (i < ChildCount)
                PutAway(GetChildAt(i));
            AddChildAt(MakeItem(url), i);
        }

        while (ChildCount > count)
            PutAway(GetChildAt(ChildCount - 1));
        RequestLayout();
        if (RenderItem is not { } render)
            return;

        for (var i = 0; i < count && i < ChildCount; i++)
            Render(render, i, GetChildAt(i));
    }

    private void Render(Action<int, UIObject> render, int index, UIObject item)
    {
        var comesIn = Entrance.IsWanted;
        Entrance.IsWanted = false; // the row showed something else before, so what differs isn't news
        try
        {
            render(index, item);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"filling row {index} of {this}");
        }
        finally
        {
            Entrance.IsWanted = comesIn;
        }
    }

    private string UrlOf(int index) => ChooseItem?.Invoke(index) is { Length: > 0 } chosen ? chosen : itemUrl;

    private static bool IsItem(UIObject item, string url) => item.Url == url || (item.Url != null && item.Url == UIPackages.Normalize(url));

    private UIObject MakeItem(string url)
    {
        var item = pool.Get(url) ?? new MissingItem(url) { Url = url };
        item.Visible = true;
        if (item is Button button)
            button.Selected = false;
        return item;
    }

    private void PutAway(UIObject item)
    {
        item.ClearScope();
        RemoveChild(item);
        pool.Return(item);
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

/// <summary>Lists that have to be arranged before the frame is drawn.</summary>
internal static class PendingLayouts
{
    private static readonly List<UIList> Waiting = [];

    public static void Add(UIList list) => Waiting.Add(list);

    public static void Finish()
    {
        // Rows may fill lists of their own, which are added to the queue.
        for (var i = 0; i < Waiting.Count && i < 100_000; i++)
        {
            Waiting[i].FinishOwnLayout();
            Waiting[i].Scroll?.Limit();
        }

        Waiting.Clear();
    }

    public static void Reset() => Waiting.Clear();
}
