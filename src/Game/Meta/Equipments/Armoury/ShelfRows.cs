namespace Game.Meta;

/// <summary>Fills a list with groups of cells, each under a title as wide as the list.</summary>
public static class ShelfRows
{
    /// <param name="titleUrl">The component that shows a group's title.</param>
    /// <param name="groups">Groups without items are left out.</param>
    public static void FillShelves<TCell, TItem>(
        this UIList list, string titleUrl, IEnumerable<(string Title, IEnumerable<TItem> Items)> groups, Action<TCell, TItem> show)
        where TCell : UIComponent where TItem : class
    {
        var rows = new List<(string Title, TItem? Item, int Place)>();
        foreach (var (title, items) in groups.Where(static group => group.Items.Any()))
            rows.AddRange([(title, null, 0), .. items.Select((item, place) => (title, item, place))]);

        list.ItemCount = 0;
        list.ChooseItem = index => rows[index].Item == null ? titleUrl : list.ItemUrl;
        list.Fill(rows, (UIObject node, (string Title, TItem? Item, int Place) row, int index) =>
        {
            if (row.Item == null)
            {
                node.Text = row.Title;
                return;
            }

            var cell = (TCell)node;
            show(cell, row.Item);
            var isLast = index + 1 == rows.Count || rows[index + 1].Item == null;
            var columns = (int)(list.Width / cell.Width);
            cell.GetChild("plank")?.Width = cell.Width * (isLast ? columns - row.Place % columns : 1); // the board runs on to the wall
        });
    }
}
