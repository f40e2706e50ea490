namespace Game.UI;

/// <summary>
/// A long list in which only the rows in view exist. It knows the positions of all rows, so that a screen can scroll to one.
/// </summary>
public sealed class VirtualGListObj
{
    public VirtualGListObj(UIList list)
    {
        this.list = list;
        list.MakeVirtual();
    }

    public UIList list { get; }

    public List<ItemInfo> itemInfos { get; } = [];

    public Action<int, UIObject> itemRenderer
    {
        set => list.RenderItem = value;
    }

    /// <summary>The address of each row's item, for lists of mixed rows.</summary>
    public Func<int, string?> itemProvider
    {
        set => list.ChooseItem = value;
    }

    public bool touchable
    {
        get => list.Touchable;
        set => list.Touchable = value;
    }

    public float height => list.Height;

    public ScrollPane scrollPane => list.Scroll!;

    public UIEvent onScroll => scrollPane.Scrolled;

    /// <summary>Setting the same number again changes nothing.</summary>
    public int numItems
    {
        get => list.ItemCount;
        set
        {
            if (value == list.ItemCount)
                return;

            list.ItemCount = value;
            Measure(value);
        }
    }

    /// <summary>An index beyond the ends gives the first or last row. Null if there are no rows.</summary>
    public ItemInfo? getItemInfo(int index) => itemInfos.Count == 0 ? null : itemInfos[Math.Clamp(index, 0, itemInfos.Count - 1)];

    /// <summary>The element of a row; null while it is out of view.</summary>
    public UIObject? getChild(int itemIndex) => list.GetItem(itemIndex);

    public void scrollToCenter(int index, bool needAni)
    {
        if (getItemInfo(index) is { } item)
            scrollPane.SetPos(scrollPane.PosX, Math.Max(0, item.y + item.height / 2 - list.Height / 2), needAni);
    }

    private void Measure(int count)
    {
        itemInfos.Clear();
        var top = 0;
        for (var i = 0; i < count; i++)
        {
            var url = list.ChooseItem?.Invoke(i) is { Length: > 0 } chosen ? chosen : list.ItemUrl;
            var item = ItemInfo.GetItemInfoByUrl(url).copyAndSetY(top);
            itemInfos.Add(item);
            top += item.height + (int)list.LineGap;
        }
    }
}
