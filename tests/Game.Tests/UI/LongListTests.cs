/*
 * Checks the scrolling of a list to a given row, both for a virtual list, whose rows get a height
 * and position before they exist, and for a list with real items. The list is 400 high with gaps
 * of 10, and the expected positions follow from that.
 */
using CommonUI;

namespace Game.Tests.UI;

public sealed class LongListTests : GameTest
{
    private readonly UIList list = new() { Layout = ListLayout.Column, LineGap = 10, Width = 1000, Height = 400 };

    public LongListTests()
    {
        EnterBareScreen();
        UIRoot.Instance.AddChild(list);
    }

    [Fact]
    public void A_row_can_be_brought_to_the_middle_before_it_exists()
    {
        // 200, 176, 200, ... high
        string[] urls = [ItemNode.URL, RewardSourceCellNode.URL];
        var rows = new VirtualGListObj(list) { itemProvider = row => urls[row % 2], itemRenderer = (_, _) => { } };
        Assert.Null(rows.getItemInfo(0));
        rows.numItems = 100;
        // A pair of rows takes 200 + 10 + 176 + 10 = 396, where the third row begins.
        Assert.Equal([(200, 0), (176, 210), (200, 396)], rows.itemInfos.Take(3).Select(row => (row.height, row.y)));
        Assert.Equal((rows.itemInfos[0], rows.itemInfos[99]), (rows.getItemInfo(-5), rows.getItemInfo(999)));

        // Centring the first row would need 0 + 100 - 200 = -100, so the position is held at 0.
        rows.scrollToCenter(0, needAni: false);
        Assert.Equal(0, rows.scrollPane.PosY);
        Assert.Null(rows.getChild(50));
        rows.scrollToCenter(50, needAni: false);
        // Row 50 begins after 25 pairs, at 9900; half its height less half the view gives 9800.
        Assert.Equal(25 * 396 + 100 - 200, rows.scrollPane.PosY);
        var row = Assert.IsType<ItemNode>(rows.getChild(50));
        Assert.Equal(list.ToRoot(new(0, 200)).Y, row.ToRoot(new(0, 100)).Y, 0.01f);

        // Setting the same count again keeps the old measurements, although the urls have changed;
        // a new count measures the rows afresh.
        Array.Reverse(urls);
        rows.numItems = 100;
        Assert.Equal(200, rows.itemInfos[0].height);
        rows.numItems = 2;
        Assert.Equal([(176, 0), (200, 186)], rows.itemInfos.Select(each => (each.height, each.y)));
    }

    [Fact]
    public void An_item_of_a_short_list_can_be_brought_to_the_middle()
    {
        list.ItemUrl = ItemNode.URL;
        _ = new VirtualGListObj(list) { numItems = 20 };
        Play(0.1);
        var item = list.GetItem(2)!;
        GObjectConvert.scrollToCenter(list, item, needAni: false);
        // Item 2 begins at 2 * (200 + 10) = 420. The extra 50 in the next call is added to the
        // scroll position.
        Assert.Equal(420 + 100 - 200, list.Scroll!.PosY);
        GObjectConvert.scrollToCenter(list, item, 50, needAni: false);
        Assert.Equal(420 + 100 - 200 + 50, list.Scroll!.PosY);
    }
}
