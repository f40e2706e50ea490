namespace Game.Meta;

/// <summary>Fills a list with groups of cells, each under a title as wide as the list.</summary>
public static class ShelfRows
{
    /// <param name="titleUrl">The component that shows a group's title.</param>
    /// <param name="groups">Groups without items are left out.</param>
    public static void FillShelves<TCell, TItem>(
        this UIList list, string titleUrl, IEnumerable<(string Title, IEnumerable<TItem> Items)> groups, Action<TCell, TItem> show)
        where TCell : UIObject where TItem : class
    {
        var rows = new List<(string Title, TItem? Item)>();
        foreach (var (title, items) in groups.Where(static group => group.Items.Any()))
            rows.AddRange([(title, null), .. items.Select(item => (title, item))]);

        list.ItemCount = 0;
        list.ChooseItem = index => rows[index].Item == null ? titleUrl : list.ItemUrl;
        list.Fill(rows, (UIObject node, (string Title, TItem? Item) row) =>
        {
            if (row.Item == null)
                node.Text = row.Title;
            else
                show((TCell)node, row.Item);
        });
    }
}
