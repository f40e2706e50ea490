namespace Game.UI;

/// <summary>
/// Fills lists without casts and indices: <c>list.Fill(mails, (MailCellNode row, MailData mail) => row.reload(mail))</c>.
/// </summary>
public static class ListFilling
{
    /// <summary>
    /// Shows one row for each item. A row's scope is cleared before, so <paramref name="show"/> may add bindings and handlers to it.
    /// </summary>
    public static void Fill<TRow, TItem>(this UIList list, IEnumerable<TItem> items, Action<TRow, TItem> show)
        where TRow : UIObject =>
        list.Fill(items, (TRow row, TItem item, int _) => show(row, item));

    /// <param name="show">Also gets the item's index, from 0.</param>
    public static void Fill<TRow, TItem>(this UIList list, IEnumerable<TItem> items, Action<TRow, TItem, int> show)
        where TRow : UIObject
    {
        TItem[] shown = [.. items]; // a virtual list asks for rows later, when the source may have changed
        if (shown is object?[] things)
            list.LetGlide(things);
        list.RenderItem = (index, row) =>
        {
            row.Scope.Clear();
            show((TRow)row, shown[index], index);
        };
        list.ItemCount = shown.Length;
    }

    /// <summary>Fills one row with each step, for a page that is created while the hero fights. Not for virtual lists.</summary>
    public static IEnumerable<TRow> FillOneByOne<TRow, TItem>(this UIList list, IReadOnlyList<TItem> items, Action<TRow, TItem> show)
        where TRow : UIObject
    {
        list.RenderItem = null;
        for (var i = 0; i < items.Count; i++)
        {
            list.ItemCount = i + 1;
            var (row, item) = ((TRow)list.GetItem(i)!, items[i]);
            Guard.Run(() => show(row, item), "filling a row of", list);
            yield return row;
        }
    }

    /// <summary>The height that its items leave free, by which a window with few items can be reduced.</summary>
    public static float SpareHeight(this UIList list)
    {
        list.LayoutNow();
        return Math.Max(0, list.Scroll!.ViewHeight - list.Scroll.ContentHeight);
    }

    /// <summary>Shows a drawing behind the list's foot if its few rows end above it.</summary>
    public static void ShowFoot(this UIList list, UIObject drawing)
    {
        list.LayoutNow();
        drawing.Visible = list.ItemCount > 0 && list.Y + list.Scroll!.ContentHeight <= drawing.Y;
    }
}
