/*
 * Covers lists that make a row for each item, virtual lists that make rows just for what is in
 * view, and the scrolling of both. Layouts are written inline and given to a UIStage, which must
 * exist before UIStage.Make or Show builds a component from them. Tests of counts alone get by
 * with Make, while those with touches or drawn frames put the component on the stage. Most
 * expected positions follow from row height, gap and view height, so a changed size in a layout
 * changes the numbers below it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Lists and scrolling.</summary>
public class ListTests
{
    [Fact]
    public void Nothing_and_then_five_makes_five_rows_of_the_new_item()
    {
        using var stage = new UIStage(
            "<button name='A' size='9 9' /><button name='B' size='9 9' /><component name='L'><list name='list' item='A' /></component>");
        var list = UIStage.Make<UIComponent>("L").GetChild<UIList>("list")!;
        list.ItemCount = 5;
        var old = list.Children;

        // The new item comes while rows of the old one exist. Going through zero must not bring
        // those rows back when five are wanted again.
        list.ItemUrl = "ui://TestUI/B";
        list.ItemCount = 0;
        list.ItemCount = 5;

        Assert.All(list.Children, item => Assert.Equal(UIPackages.Normalize("ui://TestUI/B"), item.Url));
        Assert.Equal(5, list.ChildCount);
        Assert.All(old, item => Assert.False(item.IsDisposed));
    }

    [Fact]
    public void The_same_count_fills_all_rows_again()
    {
        using var stage = new UIStage("<button name='A' size='9 9' /><component name='L'><list name='list' item='A' /></component>");
        var list = UIStage.Make<UIComponent>("L").GetChild<UIList>("list")!;
        list.ItemCount = 5;
        // A copy, so that the later comparison is with the rows as they were, object by object and
        // in order.
        var before = list.Children.ToArray();
        var filled = new List<int>();
        list.RenderItem = (index, _) => filled.Add(index);

        // The value is the same as before, yet setting it has to call RenderItem for all five.
        // Callers can refresh a list this way after their data changed.
        list.ItemCount = 5;

        Assert.Equal([0, 1, 2, 3, 4], filled);
        Assert.Equal(before, list.Children);
    }

    [Fact]
    public void Only_the_rows_in_view_exist_and_they_are_used_again()
    {
        using var stage = new UIStage("<button name='Row' size='300 100' /><component name='A'><list name='list' size='300 500' item='Row' gap='10' scroll='vertical' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        var filled = new List<int>();
        var used = new HashSet<UIObject>();
        // Comes before the count, so that 3000 doesn't make 3000 rows.
        list.MakeVirtual();
        list.RenderItem = (index, item) =>
        {
            used.Add(item);
            filled.Add(index);
            item.Text = $"{index}";
        };
        list.ItemCount = 3000;
        stage.Frames();
        // Rows start 110 apart, so a view of 500 touches rows 0 to 4, the last from 440 to 540.
        // The upper bound leaves room for a few spare ones.
        Assert.InRange(list.ChildCount, 5, 8);
        filled.Clear();
        // One step down brings row 5 into view, and the other four are there already. More than
        // one fill would mean that rows are filled again without need.
        list.Scroll!.SetPos(0, 110);
        stage.Frames();
        Assert.True(filled.Count <= 1, string.Join(',', filled));
        list.ScrollToItem(2999);
        // Lays the list out at once, so the checks below needn't wait for a frame.
        list.LayoutNow();

        Assert.Null(list.GetItem(0));
        Assert.Equal(2999 * 110, list.GetItem(2999)!.Y);
        // Counts the different objects over the whole way from row 0 to row 2999, which shows that
        // rows are used again.
        Assert.InRange(used.Count, 5, 10);
        list.ItemCount = 1;
        stage.Frames();
        Assert.Equal((1, 0f), (list.ChildCount, list.Scroll.PosY));
    }

    [Fact]
    public void A_list_that_was_empty_for_a_moment_stays_where_it_was()
    {
        using var stage = new UIStage("<button name='Row' size='300 100' /><component name='A'><list name='list' size='300 500' item='Row' scroll='vertical' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        list.ItemCount = 20;
        // Twenty rows of 100 in a view of 500 can scroll as far as 1500, so 700 is a valid place.
        list.Scroll!.PosY = 700;

        // No frame passes while the list is empty, and the position must outlive that moment.
        list.ItemCount = 0;
        list.ItemCount = 20;
        stage.Frames();
        Assert.Equal(700, list.Scroll.PosY);
        list.ItemCount = 6;
        stage.Frames();

        // Six rows are 600 high, which leaves 600 - 500 = 100 to scroll, so 700 is cut down to
        // that.
        Assert.Equal(100, list.Scroll.PosY);
    }

    [Theory]
    [InlineData(Selection.Single, "1", "3")]
    [InlineData(Selection.Multiple, "1", "1,3")]
    public void A_list_knows_what_is_chosen(Selection selection, string afterFirst, string afterSecond)
    {
        using var stage = new UIStage("<button name='Cell' size='90 90' mode='check' /><component name='A' size='900 90'><list name='list' fill='0' item='Cell' layout='row' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        list.Selection = selection;
        list.ItemCount = 5;
        var seen = new List<string>();
        // Reads the buttons inside the handler, which shows that the selection is already up to
        // date when the click is heard.
        list.ItemClicked.Add(() => seen.Add(string.Join(',', Enumerable.Range(0, 5).Where(i => ((Button)list.GetChildAt(i)).Selected))));
        stage.Frames();

        stage.Tap(list.GetChildAt(1));
        stage.Tap(list.GetChildAt(3));

        Assert.Equal([afterFirst, afterSecond], seen);
    }

    [Fact]
    public void A_grid_within_a_page_grows_with_its_items_and_what_lies_below_moves_down()
    {
        using var stage = new UIStage("""
            <button name="Cell" size="90 90" />
            <component name="Page" size="300 400" scroll="vertical">
              <list name="grid" width="300" height="10" item="Cell" layout="wrap-rows" gap="10" /><text name="note" top="grid.bottom 20" font-size="50" line="60" text="一" />
            </component>
            """);
        var page = stage.Show<UIComponent>("Page");
        var grid = page.GetChild<UIList>("grid")!;

        grid.ItemCount = 14;
        grid.ResizeToFit();

        // Three cells fit side by side (3 * 90 + 2 * 10 = 290), so 14 cells take five rows: 5 * 90
        // + 4 * 10 = 490. The note follows 20 below at 510 and ends at 570.
        Assert.Equal((490f, 510f, 570f), (grid.Height, page.GetChild("note")!.Y, page.Scroll!.ContentHeight));
        page.Scroll.ScrollTo(page.GetChild("note")!);
        // Just far enough to show the end of the note: 570 - 400.
        Assert.Equal(170, page.Scroll.PosY);
        // Item 3 opens the second row, at 90 + 10 = 100.
        page.Scroll.ScrollTo(grid.GetChildAt(3), atStart: true);
        Assert.Equal(100, page.Scroll.PosY);
    }

    [Fact]
    public void A_long_list_centres_rows_of_different_heights()
    {
        using var stage = new UIStage("""
            <component name="low" size="300 100" /><component name="high" size="300 200" />
            <component name="L"><list name="list" size="300 400" gap="10" scroll="vertical" /></component>
            """);
        var list = stage.Show<UIComponent>("L").GetChild<UIList>("list")!;
        list.MakeVirtual();
        list.ChooseItem = index => index == 1 ? "ui://TestUI/high" : "ui://TestUI/low";
        list.ItemCount = 3;

        // Start plus half the height minus half the view centres row 1: 110 + 100 - 200 = 10. The
        // content is 420 high, so up to 20 is allowed. No frame has run yet, so the differing
        // heights must be known by now.
        list.Scroll!.SetPos(0, 110 + 100 - 200);
        Assert.Equal(10, list.Scroll.PosY);
        // Centring row 0 would need -150, which is held at 0.
        list.Scroll.SetPos(0, 0 + 50 - 200);
        Assert.Equal(0, list.Scroll.PosY);
        stage.Frames();
        Assert.Equal([0f, 110f, 320f], list.Children.Select(item => item.Y));
    }

    [Theory]
    [InlineData(40, 1100)]
    [InlineData(10, 1000)]
    public void A_plain_list_centres_an_item_as_far_as_its_content_goes(int rows, float expected)
    {
        using var stage = new UIStage("<component name='A' size='300 200' /><component name='L'><list name='list' size='300 1000' item='A' scroll='vertical' /></component>");
        var list = stage.Show<UIComponent>("L").GetChild<UIList>("list")!;
        list.ItemCount = rows;

        // Asks for 1100. Forty rows of 200 leave room for it, while ten are 2000 high and end at
        // 2000 - 1000 = 1000. The limit must count before any frame has passed.
        list.Scroll!.SetPos(0, 1500 + 100 - 500);

        Assert.Equal(expected, list.Scroll.PosY);
    }

    [Fact]
    public void A_tap_stops_a_flicked_list_and_counts_again_as_soon_as_the_list_looks_still()
    {
        using var stage = new UIStage("""
            <button name="Cell" size="500 200" />
            <component name="Page" size="500 1000"><list name="list" fill="0" item="Cell" layout="column" scroll="vertical" /></component>
            """);
        var list = stage.Show<UIComponent>("Page").GetChild<UIList>("list")!;
        var clicks = 0;
        list.ItemCount = 100;
        list.ItemClicked.Add(() => clicks++);

        Flick();
        stage.Seconds(0.3);
        // The list still glides here, so the tap stops it and isn't heard as a click on a cell.
        stage.Tap(250, 500);
        Assert.Equal(0, clicks);
        var stopped = list.Scroll!.PosY;
        // A second later the position is unchanged, so the glide has ended and not merely paused.
        stage.Seconds(1);
        Assert.Equal(stopped, list.Scroll.PosY);

        Flick();
        stage.Seconds(1);
        stage.Tap(250, 500);
        Assert.Equal(1, clicks);

        // Drags up 400 in steps of 20 and lets go while moving, which leaves the list with speed.
        void Flick()
        {
            stage.Press(new Vector2(250, 900));
            for (var y = 880; y >= 500; y -= 20)
                stage.Move(new Vector2(250, y));
            stage.Release();
        }
    }

    [Fact]
    public void A_strip_scrolls_sideways_within_a_page_that_scrolls_down()
    {
        using var stage = new UIStage("""
            <button name="Cell" size="200 200" />
            <component name="Page" size="500 500" scroll="vertical"><list name="strip" size="500 200" item="Cell" layout="row" scroll="horizontal" /><graph at="0 0" size="10 2000" /></component>
            """);
        var page = stage.Show<UIComponent>("Page");
        var strip = page.GetChild<UIList>("strip")!;
        var clicks = 0;
        strip.ItemCount = 10;
        strip.ItemClicked.Add(() => clicks++);

        // The finger goes 200 to the left and just 10 down, so the strip takes the drag and the
        // page stays. The bound of 190 allows for a little way lost before the drag counts.
        stage.Press(new Vector2(400, 100));
        stage.Move(new Vector2(300, 110));
        stage.Move(new Vector2(200, 110));
        stage.Release();
        stage.Seconds(1);
        Assert.True(strip.Scroll!.PosX >= 190, $"{strip.Scroll.PosX}");
        Assert.Equal(0, page.Scroll!.PosY);

        // Starts on the strip as well, but goes straight up, so the page has to take it. Neither
        // drag may count as a click.
        stage.Press(new Vector2(100, 150));
        stage.Move(new Vector2(100, 50));
        stage.Release();
        Assert.True(page.Scroll.PosY > 50);
        Assert.Equal(0, clicks);
        // Lets the page come to rest before it is set back to the top, where the strip lies under
        // the tap again.
        stage.Seconds(1.5);
        page.Scroll.PosY = 0;
        stage.Tap(100, 20);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_scrolled_screen_is_forgotten_when_it_ends()
    {
        using var stage = new UIStage("""<component name="Page" size="500 500" scroll="vertical"><graph size="10 2000" /></component>""");
        var page = ScrollAndEnd(stage);
        GC.Collect();
        Assert.False(page.IsAlive);
    }

    /// <summary>A method of its own, so that no local variable of the test keeps the page.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference ScrollAndEnd(UIStage stage)
    {
        var page = stage.Show<UIComponent>("Page");
        stage.Press(new Vector2(100, 300));
        stage.Move(new Vector2(100, 100));
        stage.Release();
        // Makes sure that the drag really scrolled; otherwise the test would say nothing about a
        // scrolled page.
        Assert.True(page.Scroll!.PosY > 0);
        page.Dispose();
        stage.Frames();
        return new WeakReference(page);
    }
}
