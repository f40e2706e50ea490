/*
 * Shows a virtual list with item objects for just the rows near the view. Scrolling, a new count
 * or a changed setting marks the layout as old, and FinishOwnLayout then runs ArrangeRows. That
 * measures the rows if countIsOld is set, limits the scroll position, takes out children beyond
 * the range and lets ShowRow fill the places in order. Removed items wait in spareRows during the
 * pass and go to the pool if no row takes them.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Virtual lists: only the rows in view exist. Each has the height of its item's layout, so all positions are known beforehand.</summary>
public partial class UIList
{
    /// <summary>
    /// Entry i is the row that child i shows, in ascending order. Whatever adds or removes a child
    /// here must change this list too.
    /// </summary>
    private readonly List<int> shownRows = [];
    private readonly List<string> rowUrls = [];
    /// <summary>
    /// Filled for the column layout only, with one entry more than there are rows: the last is
    /// where another row would start.
    /// </summary>
    private readonly List<float> rowTops = [];
    private readonly List<(int Row, UIObject Item)> spareRows = [];
    private int rowCount;
    private int rowsPerLine = 1;
    private Vector2 cellSize;
    private bool countIsOld;
    private bool renderAll;

    public bool IsVirtual { get; private set; }

    /// <summary>Keeps only the rows in view, and a few around them, from now on. This can't be undone.</summary>
    public void MakeVirtual()
    {
        if (IsVirtual)
            return;

        if (Scroll == null)
        {
            TrySet(Layouts.LayoutProperty.Scroll, new Layouts.LayoutValue((int)ScrollAxis.Vertical));
            Log.WarnOnce($"scroll {Url} {Name}", $"{this} shows long lists but does not scroll; its layout should say scroll=\"vertical\"");
        }

        rowCount = ChildCount;
        while (ChildCount > 0)
            PutAway(GetChildAt(ChildCount - 1));
        IsVirtual = countIsOld = true;
        RequestLayout();
    }

    /// <summary>
    /// Picks the rows anew but keeps the measured positions. It doesn't look at isArranging, so a
    /// position that Limit corrects within ArrangeRows queues another pass.
    /// </summary>
    internal override void Scrolled()
    {
        if (!IsVirtual || layoutIsOld)
            return;

        layoutIsOld = true;
        PendingLayouts.Add(this);
    }

    private void SetRowCount(int count)
    {
        rowCount = count;
        countIsOld = renderAll = true;
        if (selectedRow >= count)
            selectedRow = -1;
        RequestLayout();
    }

    private void ArrangeRows()
    {
        if (countIsOld)
            MeasureRows();

        // The pane may be scrolled beyond the new end.
        Scroll!.ContentChanged();
        Scroll.Limit();

        var margin = Scroll.ViewHeight / 4;
        // Whole lines, with last exclusive. In a column of rows 50 high without gaps, a view of
        // 400 at position 1000 has a margin of 100, so heights 900 to 1500 give rows 18 to 30.
        var first = LineAt(Scroll.PosY - margin) * rowsPerLine;
        var last = Math.Min(rowCount, (LineAt(Scroll.PosY + Scroll.ViewHeight + margin) + 1) * rowsPerLine);
        // This has to come before ShowRow, which relies on the places before its own holding the
        // rows from first on, without a hole.
        PutAwayRowsOutside(first, last);
        for (var row = first; row < last; row++)
            ShowRow(row, row - first);
        foreach (var (_, item) in spareRows)
            PutAway(item);
        spareRows.Clear();
        renderAll = false;
    }

    private void MeasureRows()
    {
        countIsOld = false;
        rowUrls.Clear();
        rowTops.Clear();
        rowsPerLine = 1;
        var room = Width - PaddingAcross;
        if (layout != ListLayout.Column)
        {
            cellSize = UIPackages.GetDesignSize(itemUrl);
            // A line of n items has only n - 1 gaps, hence the added one: a room of 320, items of
            // 100 and a gap of 10 give 330 / 110 = 3. The 0.05 absorbs rounding errors.
            rowsPerLine = columnCount > 0 ? columnCount
                : Math.Max(1, (int)((room + gap.X + 0.05f) / Math.Max(1, cellSize.X + gap.X)));
            var lines = (rowCount + rowsPerLine - 1) / rowsPerLine;
            contentSize = new Vector2(rowsPerLine * (cellSize.X + gap.X) - gap.X, Math.Max(0, lines * (cellSize.Y + gap.Y) - gap.Y));
            return;
        }

        var top = 0f;
        var width = 0f;
        for (var row = 0; row < rowCount; row++)
        {
            var url = UrlOf(row);
            var size = UIPackages.GetDesignSize(url);
            rowUrls.Add(url);
            rowTops.Add(top);
            top += size.Y + gap.Y;
            width = Math.Max(width, size.X);
        }

        rowTops.Add(top);
        contentSize = new Vector2(width, Math.Max(0, top - gap.Y));
    }

    /// <summary>The line at a height of the content.</summary>
    private int LineAt(float y)
    {
        if (rowCount == 0 || y <= 0)
            return 0;

        if (layout != ListLayout.Column)
            return Math.Min((int)(y / Math.Max(1, cellSize.Y + gap.Y)), (rowCount - 1) / rowsPerLine);

        // A miss returns the complement of the next larger entry, so the row before that one is
        // meant. With tops 0, 50, 120 and the end at 170, a y of 60 gives 2 - 1 = 1, and 300 is
        // clamped to row 2.
        var index = rowTops.BinarySearch(y);
        return Math.Clamp(index < 0 ? ~index - 1 : index, 0, rowCount - 1);
    }

    private Rect RowBox(int row)
    {
        if (layout == ListLayout.Column)
            return new Rect(0, rowTops[row], UIPackages.GetDesignSize(rowUrls[row]).X, rowTops[row + 1] - rowTops[row] - gap.Y);

        var step = cellSize + gap;
        return new Rect(row % rowsPerLine * step.X, row / rowsPerLine * step.Y, cellSize.X, cellSize.Y);
    }

    private void PutAwayRowsOutside(int first, int last)
    {
        // Backwards, so that a removal doesn't shift the entries still to be checked.
        for (var i = shownRows.Count - 1; i >= 0; i--)
        {
            if (shownRows[i] >= first && shownRows[i] < last)
                continue;

            // Kept for reuse: the row that appears at the other end most likely has the same item.
            var item = GetChildAt(i);
            spareRows.Add((shownRows[i], item));
            shownRows.RemoveAt(i);
            RemoveChild(item);
        }
    }

    private void ShowRow(int row, int place)
    {
        var url = layout == ListLayout.Column ? rowUrls[row] : itemUrl;
        var isNew = true;
        UIObject? item = null;
        if (place < shownRows.Count && shownRows[place] == row)
        {
            item = GetChildAt(place);
            isNew = false;
            if (!IsItem(item, url))
            {
                shownRows.RemoveAt(place);
                PutAway(item);
                item = null;
                isNew = true;
            }
        }

        if (item == null)
        {
            item = TakeSpare(url) ?? MakeItem(url);
            AddChildAt(item, place);
            shownRows.Insert(place, row);
        }

        var box = RowBox(row);
        var shift = align switch
        {
            Align.Center => Math.Max(0, Width - PaddingAcross - contentSize.X) / 2,
            Align.End => Math.Max(0, Width - PaddingAcross - contentSize.X),
            _ => 0,
        };
        item.MoveCornerTo(box.X + shift, box.Y);
        // A row that stayed keeps its contents, so scrolling fills only what came in, while
        // SetRowCount has all of them filled again.
        if (!isNew && !renderAll)
            return;

        // The button may have shown another row before, so its state is taken from selectedRow.
        if (item is Button button && Selection != Selection.None)
            button.Selected = row == selectedRow;
        if (RenderItem is { } render)
            Render(render, row, item);
    }

    private UIObject? TakeSpare(string url)
    {
        for (var i = 0; i < spareRows.Count; i++)
        {
            var item = spareRows[i].Item;
            if (!IsItem(item, url))
                continue;

            spareRows.RemoveAt(i);
            item.Visible = true;
            if (item is Button button)
                button.Selected = false;
            return item;
        }

        return null;
    }

    private UIObject? ShownRow(int row)
    {
        var place = shownRows.BinarySearch(row);
        return place >= 0 ? GetChildAt(place) : null;
    }
}
