/*
 * Checks where a layout puts its elements, and that they move along when the parent, a page, a
 * text or code changes something. A test opens a UIStage, mostly with layout XML, and builds a
 * component by name through the static UIStage.Make, so the stage has to exist first and stays
 * open until the asserts are done. No test here runs a frame between a change and its assert, so a
 * box must be right as soon as it is read. The expected numbers are worked out from the XML, and
 * changing a layout string means working them out again. Where text counts, a Chinese sign is as
 * wide as its font size.
 */
using System.Numerics;
using Engine.UI;
using Engine.UI.Layouts;

namespace Engine.Tests.UI;

/// <summary>Positions from layouts stay correct when sizes change.</summary>
public class PlacingTests
{
    [Fact]
    public void Elements_follow_their_parent()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 200">
              <graph name="fill" fill="10 20" /><graph name="right" right="30" bottom="0" size="50 50" /><graph name="half" left="50%" width="25%" top="0" height="10" />
              <graph name="middle" center="0" middle="10" size="20 20" /><graph name="fixed" at="5 6" size="7 8" />
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");

        component.SetSize(600, 100);

        // The margins come off both sides of the new size, not of the 400 by 200 in the layout:
        // 600 - 2 * 10 = 580 and 100 - 2 * 20 = 60.
        Assert.Equal(new Rect(10, 20, 580, 60), component.GetChild("fill")!.Box);
        // Distances from the right and bottom are measured to the element's own far edges: 600 -
        // 30 - 50 = 520 and 100 - 0 - 50 = 50.
        Assert.Equal(new Rect(520, 50, 50, 50), component.GetChild("right")!.Box);
        // Percentages are taken of the parent's new width: half of 600 is 300, a quarter is 150.
        Assert.Equal(new Rect(300, 0, 150, 10), component.GetChild("half")!.Box);
        // The values of center and middle are offsets from the centred place: (600 - 20) / 2 + 0 =
        // 290 and (100 - 20) / 2 + 10 = 50.
        Assert.Equal(new Rect(290, 50, 20, 20), component.GetChild("middle")!.Box);
        Assert.Equal(new Rect(5, 6, 7, 8), component.GetChild("fixed")!.Box);
    }

    [Fact]
    public void A_page_that_enlarges_an_element_keeps_it_in_the_middle()
    {
        using var stage = new UIStage("""
            <component name="A" size="250 240">
              <controller name="state" pages="up down" />
              <graph name="icon" center="0" middle="0" size="120 120"><on page="state:down" size="140 140" middle="-10" /></graph>
              <graph name="plain" center="0" top="0" size="100 10"><on page="state:down" size="50 10" /></graph>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var state = component.GetController("state")!;

        // The second round would show a shift that is left over from a page change and adds up
        // with each switch.
        for (var i = 0; i < 2; i++)
        {
            state.SelectedPage = "down";
            // The page's own size goes into the centring: (250 - 140) / 2 = 55 and (240 - 140) / 2
            // - 10 = 40. Centring with the old 120 would give 65 across.
            Assert.Equal(new Rect(55, 40, 140, 140), component.GetChild("icon")!.Box);
            // The page names only a size, yet the element has to be centred anew: (250 - 50) / 2 =
            // 100, and 75 again on the way back.
            Assert.Equal(new Rect(100, 0, 50, 10), component.GetChild("plain")!.Box);
            state.SelectedPage = "up";
            Assert.Equal(new Rect(65, 60, 120, 120), component.GetChild("icon")!.Box);
            Assert.Equal(new Rect(75, 0, 100, 10), component.GetChild("plain")!.Box);
        }
    }

    [Fact]
    public void A_title_that_a_page_changes_stays_in_the_middle_of_its_button()
    {
        using var stage = new UIStage("""
            <button name="B" size="400 100">
              <controller name="button" pages="up down" />
              <text name="title" center="0" middle="-6"><on page="button:down" middle="0" /></text>
            </button>
            <component name="A">
              <controller name="state" />
              <button name="btn" src="B" title="Go"><on page="state:1" title="Go on and on" /></button>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var button = (Button)component.GetChild("btn")!;

        component.GetController("state")!.SelectedIndex = 1;
        // Half of the button's 400. Only the centre is compared, with some tolerance, because the
        // width of the Latin text depends on the font.
        Assert.Equal(200, button.GetChild("title")!.Box.Center.X, 0.5f);
        // This page changes nothing but the height of the title, so it must not bring back an X
        // that belonged to the shorter text.
        button.GetController("button")!.SelectedPage = "down";
        Assert.Equal(200, button.GetChild("title")!.Box.Center.X, 0.5f);
    }

    [Fact]
    public void Four_sheets_hug_a_hole_that_moves()
    {
        // The four sheets name the hole before it is declared, so such references have to work
        // whatever the order of the children.
        using var stage = new UIStage("""
            <component name="A" size="1000 1000">
              <graph name="left" left="0" right="hole.left" top="0" bottom="0" color="black" />
              <graph name="right" left="hole.right" right="0" top="0" bottom="0" color="black" />
              <graph name="top" left="hole.left" right="hole.right" top="0" bottom="hole.top" color="black" />
              <graph name="bottom" left="hole.left" right="hole.right" top="hole.bottom" bottom="0" color="black" />
              <graph name="hole" at="100 200" size="50 60" />
            </component>
            """);
        var shield = UIStage.Make<UIComponent>("A");
        var hole = shield.GetChild("hole")!;

        // Position and size change in two steps, and both have to reach the sheets. The hole then
        // spans 400 to 600 across and 500 to 600 down.
        hole.SetPosition(400, 500);
        hole.SetSize(200, 100);

        Assert.Equal(new Rect(0, 0, 400, 1000), shield.GetChild("left")!.Box);
        // This sheet begins at the hole's right edge, 400 + 200 = 600, and keeps the remaining
        // 1000 - 600 = 400.
        Assert.Equal(new Rect(600, 0, 400, 1000), shield.GetChild("right")!.Box);
        Assert.Equal(new Rect(400, 0, 200, 500), shield.GetChild("top")!.Box);
        Assert.Equal(new Rect(400, 600, 200, 400), shield.GetChild("bottom")!.Box);
    }

    [Fact]
    public void A_row_makes_room_again_when_a_member_changes()
    {
        using var stage = new UIStage("""
            <component name="A" size="500 100">
              <controller name="c" pages="both one" />
              <row name="row" right="20" middle="0" gap="10"><graph name="a" size="40 20" shown="c:both" /><text name="b" font-size="50" text="一" /><graph name="c" size="40 40" /></row>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var (row, text, last) = (component.GetChild("row")!, component.GetChild("b")!, component.GetChild("c")!);
        // The members and two gaps make 40 + 10 + 50 + 10 + 40 = 150, so the row begins at 500 -
        // 20 - 150 = 330. Members have their X in the component's space and not in the row's: the
        // last one is at 330 + 110 = 440.
        Assert.Equal((330f, 150f, 440f), (row.X, row.Width, last.X));

        // One more sign adds 50. The row is held at its right end, so it grows to the left, the
        // last member stays and the first one moves.
        text.Text = "一二";
        Assert.Equal((280f, 200f, 440f), (row.X, row.Width, last.X));
        Assert.Equal(280, component.GetChild("a")!.X);

        // A hidden member gives up its gap as well: 100 + 10 + 40 = 150, and the text now begins
        // where the row does.
        component.GetController("c")!.SelectedPage = "one";
        Assert.Equal((330f, 330f, 440f), (row.X, text.X, last.X));
    }

    [Fact]
    public void What_is_left_of_a_column_goes_to_whoever_grows()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 1000">
              <column fill="20" gap="10" align="stretch"><text name="a" font-size="50" line="60" text="一二三四五六七八" /><list name="b" grow="1" /><row gap="8"><graph name="c" size="50 80" /><graph name="d" size="5 50" grow="1" /></row></column>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        // The column is 400 - 2 * 20 = 360 wide. Seven signs of 50 fit into that, so the eighth
        // needs a second line: 2 * 60 = 120.
        Assert.Equal(new Rect(20, 20, 360, 120), component.GetChild("a")!.Box);
        // The list gets what the others leave of 960: 960 - 120 - 80 - 2 * 10 = 740.
        Assert.Equal(new Rect(20, 150, 360, 740), component.GetChild("b")!.Box);
        // The inner row begins at 1000 - 20 - 80 = 900. Its member of 50 stands in the middle of
        // the 80, at 915, and grows to 360 - 50 - 8 = 302.
        Assert.Equal(new Rect(78, 915, 302, 50), component.GetChild("d")!.Box);

        // One line instead of two frees 60, which the list must take at once: it begins 60 higher
        // and is 60 taller.
        component.GetChild("a")!.Text = "一";

        Assert.Equal(new Rect(20, 90, 360, 800), component.GetChild("b")!.Box);
    }

    [Fact]
    public void A_stub_without_places_stands_one_under_another()
    {
        using var stage = new UIStage("<component name='A'><graph name='a' size='30 40' /><graph name='b' size='50 10' /></component>");
        var component = UIStage.Make<UIComponent>("A");

        // Without places the children are stacked with 8 between them: 40 + 8 = 48. The component
        // has no size either and takes the widest child and the lower end of the last, 48 + 10 =
        // 58.
        Assert.Equal(new Rect(0, 48, 50, 10), component.GetChild("b")!.Box);
        Assert.Equal(new Vector2(50, 58), component.Size);
    }

    [Fact]
    public void Pages_change_what_an_element_looks_like_and_code_changes_the_page()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 200"><controller name="c" pages="a b" />
              <text name="t" text="plain" at="10 10"><on page="c:b" text="other {page}{index}" right="50" /></text>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var (controller, text) = (component.GetController("c")!, component.GetChild("t")!);
        // These values differ from the layout's "plain" and 10, so the last assert can tell what
        // code had set from what the XML says.
        text.Text = "changed";
        text.X = 20;

        controller.SelectedIndex = 1;
        // {page} and {index} are filled in from the controller: page "b" at index 1.
        Assert.Equal("other b1", text.Text);
        controller.SelectedIndex = 0;

        Assert.Equal(("changed", 20f), (text.Text, text.X));
    }

    [Fact]
    public void What_a_tween_moved_stays_moved_when_the_parent_grows()
    {
        using var stage = new UIStage("<component name='A' size='100 100'><graph name='g' right='10' top='0' size='20 20' /></component>");
        var component = UIStage.Make<UIComponent>("A");
        var graph = component.GetChild("g")!;
        // Starts at 100 - 10 - 20 = 70 and goes to 40. The move has to change the kept distance
        // from the right edge from 10 to 40, or else the next resize would undo it.
        graph.X -= 30;

        component.Width = 200;

        // 200 - 20 - 40 = 140. With the layout's distance of 10 it would be 170.
        Assert.Equal(140, graph.X);
    }

    [Fact]
    public void A_title_that_sinks_with_its_button_stays_in_the_middle_whatever_it_says()
    {
        using var stage = new UIStage("""
            <button name="A" size="400 100"><controller name="button" pages="up down" />
              <text name="title" font-size="50" center="0" middle="0"><on page="button:down" middle="12" /></text></button>
            """);
        var button = UIStage.Make<Button>("A");
        var title = button.GetChild("title")!;
        button.Text = "升級";
        button.Width = 600;

        // Selecting the button switches its "button" controller to "down", which lowers the title
        // by 12: 100 / 2 + 12 = 62. Across, the centre follows the new width, 600 / 2 = 300.
        button.Selected = true;

        Assert.Equal(new Vector2(300, 62), title.Center);
        button.Selected = false;
        Assert.Equal(new Vector2(300, 50), title.Center);
    }

    [Fact]
    public void An_icon_that_is_not_there_takes_no_room()
    {
        using var stage = new UIStage();
        UIStage.Add("Icons", """
            <button name="A" size="400 100"><row center="0" middle="0"><loader name="icon" autosize="true" /><text name="title" font-size="50" text="一二" /></row></button>
            """, new LayoutPicture { Name = "coin", Id = "c1", FullWidth = 60, FullHeight = 60, Width = 60, Height = 60 });
        var button = UIStage.Make<Button>("A", "Icons");
        var title = button.GetChild("title")!;
        // The loader is still empty and counts as nothing, so the two signs are centred alone:
        // (400 - 100) / 2 = 150.
        Assert.Equal(150, title.X);

        button.Icon = "ui://Icons/coin";
        // Icon and title make 160, so the row begins at (400 - 160) / 2 = 120 and the title 60
        // further on.
        Assert.Equal(180, title.X);
        button.Icon = "";

        Assert.Equal(150, title.X);
    }

    [Fact]
    public void A_toast_that_is_too_long_wraps_and_its_box_follows_at_once()
    {
        using var stage = new UIStage("""
            <label name="Toast" width="title.width 96" height="title.height 48">
              <graph fill="0" color="ink" /><text name="title" center="0" middle="0" style="number" line="56" />
            </label>
            """);
        var toast = UIStage.Make<Label>("Toast");
        var title = toast.GetChild<TextField>("title")!;
        toast.Text = new string('長', 38);
        // The box takes its size from the title, not the other way round: 38 signs of 40 are 1520,
        // and 96 is added.
        Assert.Equal((1520f, 1616f), (title.Width, toast.Width));

        // Has to come before the width: from here on only the height follows the text, and the
        // width set next is where lines break.
        title.AutoSize = AutoSize.Height;
        title.Width = 1238;

        // 30 signs of 40 fit into 1238, so 38 signs need two lines of 56.
        Assert.Equal((1238f, 112f), (title.Width, title.Height));
        Assert.Equal(new Vector2(1238 + 96, 112 + 48), toast.Size);
        // The child at 0 is the background, which fills the label and so has to follow the size
        // that came from the title.
        Assert.Equal(toast.Size, toast.GetChildAt(0).Size);
        Assert.Equal(toast.Size / 2, title.Center);
    }

    [Fact]
    public void A_pivot_can_be_the_anchor()
    {
        using var stage = new UIStage();
        var thing = new Graph();
        thing.SetSize(200, 100);
        thing.SetPivot(0.5f, 1, asAnchor: true);
        thing.SetPosition(300, 800);

        // The position names the pivot, half across and at the bottom, so the top left corner is
        // at 300 - 0.5 * 200 = 200 and 800 - 1 * 100 = 700. Local coordinates still count from
        // that corner.
        Assert.Equal(new Vector2(200, 700), thing.ToRoot(Vector2.Zero));
        Assert.Equal(new Vector2(400, 800), thing.ToRoot(thing.Size));
        Assert.Equal((200f, 700f), (thing.Left, thing.Top));
    }
}
