/*
 * Follows controllers in both directions: buttons that turn their pages, and elements whose values
 * hang on the page. Components are built from inline layouts, and pages are then changed by taps
 * or directly through SelectedPage and SelectedIndex. Handlers on Changed record what they see,
 * which checks the number and order of changes and also what has already been applied when a
 * handler runs.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Controllers, their pages, and what follows them.</summary>
public class PageTests
{
    private const string Tabs = """
        <button name="Tab" size="100 50" />
        <component name="Screen" size="400 400" >
          <controller name="tab" pages="battle bag shop" />
          <button name="bag" src="Tab" mode="check" selects="tab:bag" deselects="tab:battle" /><button name="shop" src="Tab" selects="tab:shop" />
        </component>
        """;

    [Fact]
    public void Tabs_and_pages_go_together()
    {
        using var stage = new UIStage(Tabs);
        var screen = stage.Show<UIComponent>("Screen");
        var tab = screen.GetController("tab")!;
        var (bag, shop) = (screen.GetChild<Button>("bag")!, screen.GetChild<Button>("shop")!);
        var pages = new List<string>();
        // Writes down each change, whether a tap or code caused it, so a change told twice would
        // show up in the list.
        tab.Changed.Add(() => pages.Add(tab.SelectedPage));

        stage.Tap(bag);
        stage.Tap(shop);
        Assert.Equal((false, true), (bag.Selected, shop.Selected));
        // Set from code and not by a tap, yet the buttons must follow just the same.
        tab.SelectedPage = "bag";
        Assert.Equal((true, false), (bag.Selected, shop.Selected));
        stage.Tap(bag); // the open tab closes

        // The last entry comes from the second tap on the bag: it is a check button, and its
        // deselects leads to battle.
        Assert.Equal(["bag", "shop", "bag", "battle"], pages);
    }

    [Fact]
    public void A_page_that_turns_an_inner_page_turns_it_back_and_leaves_the_others()
    {
        using var stage = new UIStage("""
            <component name="B"><controller name="dot" pages="none red new" /><controller name="other" /></component>
            <component name="A">
              <controller name="news" />
              <component name="badge" src="B" pages="dot:new"><on page="news:1" pages="dot:red" /></component>
            </component>
            """);
        // The badge is placed with its dot on "new", which overrides the first page "none" that
        // its own component would start with.
        var component = UIStage.Make<UIComponent>("A");
        var (news, badge) = (component.GetController("news")!, (UIComponent)component.GetChild("badge")!);
        var (dot, other) = (badge.GetController("dot")!, badge.GetController("other")!);

        (news.SelectedIndex, other.SelectedIndex) = (1, 1);
        Assert.Equal("red", dot.SelectedPage);
        // Leaving the page brings back "new", the value from the placing, and not "none". The
        // other controller, set by code meanwhile, keeps its 1.
        news.SelectedIndex = 0;
        Assert.Equal(("new", 1), (dot.SelectedPage, other.SelectedIndex));
    }

    [Fact]
    public void A_title_colored_from_outside_stays_so_when_the_button_is_pressed()
    {
        using var stage = new UIStage("""
            <button name="B">
              <controller name="button" pages="up down disabled" />
              <text name="title" color="#112233"><on page="button:disabled" color="#777777" /></text>
            </button>
            <component name="A">
              <controller name="isEnough" page="1" />
              <button name="buy" src="B"><on page="isEnough:0" title-color="#FF0000" /></button>
            </component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var (isEnough, buy) = (component.GetController("isEnough")!, (Button)component.GetChild("buy")!);
        var button = buy.GetController("button")!;

        // The outer color replaces the title's basic color, so it shows on up and down, while the
        // button's own disabled page still wins with 777777. With isEnough back at 1 the basic
        // 112233 returns.
        isEnough.SelectedIndex = 0;
        Assert.Equal(["FF0000", "777777", "FF0000"], Press());
        isEnough.SelectedIndex = 1;
        Assert.Equal(["112233", "777777", "112233"], Press());

        // Turns the button through three pages and reads the title's color after each. Select is
        // lazy, but ToList runs it in order, so each color is read right after its page is set.
        // The parts run from 0 to 1 and become two hex digits each: 17 / 255 gives "11".
        List<string> Press() => ((string[])["down", "disabled", "up"]).Select(page =>
        {
            button.SelectedPage = page;
            var color = buy.TitleColor;
            return string.Concat(((float[])[color.R, color.G, color.B]).Select(static part => $"{(int)MathF.Round(part * 255):X2}"));
        }).ToList();
    }

    [Fact]
    public void An_unknown_page_is_the_first_one()
    {
        // Starts on the last page, so that falling back to the first is a real change and is told
        // once.
        using var stage = new UIStage("<component name='A'><controller name='c' pages='a b c' page='c' /></component>");
        var controller = UIStage.Make<UIComponent>("A").GetController("c")!;
        var changes = 0;
        controller.Changed.Add(() => changes++);

        controller.SelectedPage = "nonsense";

        Assert.Equal((0, 1), (controller.SelectedIndex, changes));
    }

    [Fact]
    public void A_screen_refuses_a_tab_by_selecting_the_old_one()
    {
        using var stage = new UIStage("<component name='A'><controller name='c' pages='a b' /></component>");
        var controller = UIStage.Make<UIComponent>("A").GetController("c")!;
        var seen = new List<int>();
        controller.Changed.Add(() =>
        {
            var page = controller.SelectedIndex;
            // Calls this handler again from within itself. The inner run sees 0, sets 0 once more,
            // which must tell nothing or the calls would never end, and adds its 0 before the
            // outer run adds its 1. Hence the order 0, 1.
            controller.SelectedIndex = 0;
            seen.Add(page);
        });

        controller.SelectedIndex = 1;

        Assert.Equal(0, controller.SelectedIndex);
        Assert.Equal([0, 1], seen);
    }

    [Fact]
    public void A_size_for_another_page_counts_when_that_page_comes()
    {
        using var stage = new UIStage("""
            <component name="A" size="500 500"><controller name="c" pages="fold unfold" page="unfold" />
            <graph name="box" size="100 100"><on page="c:fold" size="50 50" /></graph></component>
            """);
        var component = UIStage.Make<UIComponent>("A");
        var (controller, box) = (component.GetController("c")!, component.GetChild("box")!);
        var seen = Vector2.Zero;
        // Reads the size inside the handler, so the new page's values must be in place before
        // Changed is told.
        controller.Changed.Add(() => seen = box.Size);

        // Index 0 is "fold", which isn't open now. The box keeps its 100 by 100, and the stored
        // size replaces the 50 by 50 of the layout once that page comes.
        box.PageValues.SetSize(0, new Vector2(60, 70));
        Assert.Equal(new Vector2(100), box.Size);
        controller.SelectedPage = "fold";

        Assert.Equal(new Vector2(60, 70), seen);
    }
}
