/*
 * Shows small screens on a stage and reads single pixels from drawn pictures, to compare what is
 * seen with where the layout already puts things. The constructor turns the static
 * Entrance.IsDrawn on, and Dispose turns it off again before it disposes the stage. A test shows a
 * component, changes it, lets a short time pass and reads pixels through Pixel. Black and white
 * graphs on a white ground make the result plain: a red value between 1 and 254 means a fade is
 * still under way.
 */
using Engine.UI;
using SkiaSharp;

namespace Engine.Tests.UI;

/// <summary>What comes onto the screen comes softly, though it stands in its place from the first moment.</summary>
public sealed class EntranceTests : IDisposable
{
    private const string Items = """
        <component name="Tabs" size="400 400">
          <controller name="tab" pages="a b" />
          <button name="button" size="100 100" selects="tab:b" />
          <graph name="page" color="#000000" at="0 200" size="200 200" shown="tab:b" />
          <graph name="old" color="#000000" at="200 0" size="100 100" shown="tab:a" />
          <graph name="other" color="#000000" at="200 200" size="200 200" />
        </component>
        <component name="Pair" size="400 400">
          <row name="row" at="0 0"><graph name="left" color="#000000" size="100 100" /><graph name="right" color="#000000" size="100 200" visible="false" /></row>
        </component>
        <component name="Rows" size="400 400"><list name="list" item="Row" fill="0" /></component>
        <component name="Row" size="400 100"><graph name="ground" color="#000000" fill="0" /></component>
        <component name="Small" size="200 200"><graph color="#FFFFFF" fill="0" /></component>
        <component name="Sheet" size="200 200"><graph color="#000000" fill="0" /><graph color="#FFFFFF" fill="0" /></component>
        """;

    private readonly UIStage stage = new(Items);

    public EntranceTests() => Entrance.IsDrawn = true;

    public void Dispose()
    {
        // The switch is static and outlives this instance, so leaving it on would let entrances
        // into the pictures of other tests.
        Entrance.IsDrawn = false;
        stage.Dispose();
    }

    [Fact]
    public void A_page_that_a_tap_brings_rises_into_its_place_and_what_it_hides_fades()
    {
        var tabs = stage.Show<UIComponent>("Tabs");
        var (button, page, other) = (tabs.GetChild("button")!, tabs.GetChild("page")!, tabs.GetChild("other")!);
        // The tuple assigns from left to right, so the graph is hidden and shown again within one
        // click and ends visible.
        button.Clicked.Add(() => (other.Visible, other.Visible) = (false, true)); // a refill: nothing new for the player
        stage.Frames(2);
        Assert.Equal(SKColors.Black, Pixel(250, 50));
        stage.Tap(button);

        Assert.InRange(Pixel(250, 50).Red, 1, 254);
        // The layout has the page at y = 200 at once. Just the drawing lags, so two pixels below
        // its top edge the ground is still white, while the refilled graph beside it is black
        // there.
        Assert.Equal((true, 200), (page.IsInView, page.Y));
        Assert.Equal((SKColors.White, SKColors.Black), (Pixel(100, 202), Pixel(300, 202)));
        // Without entrances the same moment shows the end state, though no time has passed.
        Entrance.IsDrawn = false;
        Assert.Equal((SKColors.Black, SKColors.White), (Pixel(100, 202), Pixel(250, 50)));
        Entrance.IsDrawn = true;
        stage.Seconds(0.2);
        Assert.Equal(SKColors.Black, Pixel(100, 202));
    }

    [Fact]
    public void A_row_that_goes_shows_no_member_that_was_hidden_before()
    {
        var pair = stage.Show<UIComponent>("Pair");
        var (row, left, right) = (pair.GetChild("row")!, pair.GetChild("left")!, pair.GetChild("right")!);
        stage.Frames(2);
        Assert.Equal((SKColors.Black, SKColors.White), (Pixel(50, 50), Pixel(50, 150)));
        // The chain assigns from the right: first the right graph, then the left one, then the
        // row. The left one must fade although it is hidden before its row is.
        Entrance.Of(() => row.Visible = left.Visible = right.Visible = false);

        stage.Frames(1);
        Assert.InRange(Pixel(50, 50).Red, 1, 254);
        // The left graph ends at y = 100, so black or grey here could come from the hidden right
        // one, which is 200 high.
        Assert.Equal(SKColors.White, Pixel(50, 150));
    }

    [Fact]
    public void What_stands_below_a_row_that_is_gone_glides_up()
    {
        var list = stage.Show<UIComponent>("Rows").GetChild<UIList>("list")!;
        object[] things = [new(), new()];
        list.RenderItem = (_, _) => { };
        Fill(things);
        stage.Frames(2);
        Assert.Equal((SKColors.Black, SKColors.Black), (Pixel(100, 2), Pixel(100, 150)));

        Fill([things[1]]);
        stage.Frames(1);
        // The second row is laid out at 0 but drawn on its way up from 100: its top edge lies
        // somewhere between 2 and 95.
        Assert.Equal((0, SKColors.White, SKColors.Black), (list.GetItem(0)!.Y, Pixel(100, 2), Pixel(100, 95)));
        stage.Seconds(0.2);
        Assert.Equal((SKColors.Black, SKColors.White), (Pixel(100, 2), Pixel(100, 150)));

        void Fill(object[] shown)
        {
            // Told before the count changes, the list can match the objects: things[1] goes from
            // index 1 to index 0, which is a move and not a new row.
            list.LetGlide(shown);
            list.ItemCount = shown.Length;
        }
    }

    [Fact]
    public void A_window_darkens_softly_under_another_while_the_ground_keeps_its_shade()
    {
        var ground = Pixel(300, 300);
        var lower = Open();
        stage.Seconds(1);
        (ground, var bright) = (Pixel(300, 300), Pixel(100, 100));

        var upper = Open();
        // Moved out of the 400 by 400 picture, the upper window leaves just its shade to be read
        // at (100, 100).
        upper.SetPosition(400, 400);
        stage.Seconds(0.05);
        var dim = Pixel(100, 100);
        Assert.Equal(ground.Red, Pixel(300, 300).Red, tolerance: 2);
        stage.Seconds(1);
        var dark = Pixel(100, 100);
        Assert.True(bright.Red > dim.Red && dim.Red > dark.Red, $"{bright} {dim} {dark}");

        upper.HideImmediately();
        stage.Seconds(0.05);
        // InRange includes its ends, so the shifted bounds demand a value strictly between dark
        // and bright.
        Assert.InRange(Pixel(100, 100).Red, dark.Red + 1, bright.Red - 1);
        Assert.Equal(ground.Red, Pixel(300, 300).Red, tolerance: 2);
        lower.HideImmediately();
    }

    [Fact]
    public void A_page_fades_as_one_picture()
    {
        var sheet = stage.Show<UIComponent>("Sheet");
        sheet.Alpha = 0.5f;
        Assert.Equal(SKColors.White, Pixel(100, 100)); // what the white part covers doesn't show through it
        sheet.GetChildAt(1).Visible = false;
        // Half black over white is about 127. Blended one by one, the two graphs above would have
        // given about 191 instead of white.
        Assert.InRange(Pixel(100, 100).Red, 126, 129);
    }

    private static TestWindow Open()
    {
        var window = new TestWindow("Small") { Modal = true };
        window.Show();
        return window;
    }

    private SKColor Pixel(int x, int y)
    {
        using var picture = stage.Draw(400, 400);
        return picture.GetPixel(x, y);
    }
}
