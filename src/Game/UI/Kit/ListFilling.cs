namespace Game.UI;

/// <summary>
/// Fills a list without a cast or an index: <c>list.Fill(mails, (MailCellNode row, MailData mail) => row.reload(mail))</c>.
/// </summary>
public static class ListFilling
{
    /// <summary>
    /// One row for each item. A row's scope is emptied before it shows an item, so bindings and taps may go into it.
    /// </summary>
    public static void Fill<TRow, TItem>(this UIList list, IEnumerable<TItem> items, Action<TRow, TItem> show)
        where TRow : UIObject =>
        list.Fill(items, (TRow row, TItem item, int _) => show(row, item));

    /// <param name="show">Also gets the item's place, from 0.</param>
    public static void Fill<TRow, TItem>(this UIList list, IEnumerable<TItem> items, Action<TRow, TItem, int> show)
        where TRow : UIObject
    {
        TItem[] shown = [.. items]; // a virtual list asks for rows later, when the source may have changed
        list.RenderItem = (index, row) =>
        {
            row.Scope.Clear();
            show((TRow)row, shown[index], index);
        };
        list.ItemCount = shown.Length;
    }

    /// <summary>The room that its items leave free. A window of a few takes it off its height.</summary>
    public static float SpareHeight(this UIList list)
    {
        list.LayoutNow();
        return Math.Max(0, list.Scroll!.ViewHeight - list.Scroll.ContentHeight);
    }
}
