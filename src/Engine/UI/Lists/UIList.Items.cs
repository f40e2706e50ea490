using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>The items: as many as the list needs, created from layouts, filled by the caller and used again.</summary>
partial class UIList
{
    private readonly ObjectPool pool = new();
    private readonly Dictionary<object, Vector2> placesBefore = new(ReferenceEqualityComparer.Instance);
    private object?[] shownThings = [];
    private string itemUrl = "";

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

    /// <summary>
    /// Tells, before the rows are filled, what they will show. What the list has shown already, and what moves up because something
    /// above it is done, glides to its new place instead of jumping there. Not for virtual lists.
    /// </summary>
    public void LetGlide(object?[] things)
    {
        placesBefore.Clear();
        if (!IsVirtual && Entrance.WasSeen(this))
        {
            for (var i = 0; i < shownThings.Length && i < ChildCount; i++)
            {
                if (shownThings[i] is { } thing && (i >= things.Length || things[i] != thing))
                    placesBefore[thing] = GetChildAt(i).Position;
            }
        }

        shownThings = things;
    }

    private void GlideToPlaces()
    {
        for (var i = 0; i < shownThings.Length && i < ChildCount; i++)
        {
            if (shownThings[i] is { } thing && placesBefore.TryGetValue(thing, out var before))
                Entrance.Glide(GetChildAt(i), before);
        }

        placesBefore.Clear();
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
        Entrance.EndGlide(item);
        RemoveChild(item);
        pool.Return(item);
    }
}
