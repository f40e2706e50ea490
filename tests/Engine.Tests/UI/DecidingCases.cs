/*
 * Pins down behaviour of the UI toolkit, one rule a test: events, controllers and their pages,
 * lists, text, windows, transitions, timers and layout. A test builds a UIStage from a few lines
 * of markup, gets its component from UIStage.Make, or from stage.Show when it has to be on the
 * stage for taps, time or drawing, and then acts through the stage. Tap, Type, Seconds and Frames
 * stand for the player and the clock. The stage is disposed at the end of the test, so parts are
 * used only while it lives.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>The features of the toolkit on which screens rely most.</summary>
public class DecidingCases
{
    [Fact]
    public void A_method_added_ten_times_hears_of_one_click()
    {
        using var stage = new UIStage("<button name='A' size='100 100' />");
        var button = stage.Show<Button>("A");
        var clicks = 0;
        void Count() => clicks++;
        Action handler = Count;
        // Adding a handler that is already there changes nothing, so a screen may register on
        // every opening without counting clicks twice.
        for (var i = 0; i < 10; i++)
            button.Clicked.Add(handler);

        stage.Tap(button);

        Assert.Equal(1, clicks);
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
        var component = UIStage.Make<UIComponent>("A");
        var (news, badge) = (component.GetController("news")!, (UIComponent)component.GetChild("badge")!);
        var (dot, other) = (badge.GetController("dot")!, badge.GetController("other")!);

        (news.SelectedIndex, other.SelectedIndex) = (1, 1);
        Assert.Equal("red", dot.SelectedPage);
        news.SelectedIndex = 0;
        // Leaving news page 1 brings dot back to "new", the page the badge was placed with. The
        // controller other was not named in the markup's rule, so it keeps what the code set.
        Assert.Equal(("new", 1), (dot.SelectedPage, other.SelectedIndex));
    }

    [Fact]
    public void An_unknown_page_is_the_first_one()
    {
        using var stage = new UIStage("<component name='A'><controller name='c' pages='a b c' page='c' /></component>");
        var controller = UIStage.Make<UIComponent>("A").GetController("c")!;
        var changes = 0;
        controller.Changed.Add(() => changes++);

        // The controller starts on page c, so falling back to the first page is a real change and
        // is announced once.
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
            // Read before the next line resets it. That reset raises Changed again inside this
            // call: the inner run sees 0, sets 0 without another change and adds 0 first, then the
            // outer run adds its 1. Hence the order 0, 1.
            var page = controller.SelectedIndex;
            controller.SelectedIndex = 0;
            seen.Add(page);
        });

        controller.SelectedIndex = 1;

        Assert.Equal(0, controller.SelectedIndex);
        Assert.Equal([0, 1], seen);
    }

    [Fact]
    public void Nothing_and_then_five_makes_five_rows_of_the_new_item()
    {
        using var stage = new UIStage(
            "<button name='A' size='9 9' /><button name='B' size='9 9' /><component name='L'><list name='list' item='A' /></component>");
        var list = UIStage.Make<UIComponent>("L").GetChild<UIList>("list")!;
        list.ItemCount = 5;
        var old = list.Children;

        list.ItemUrl = "ui://TestUI/B";
        // Going through 0 empties the list, so the following 5 has to fetch rows anew, and these
        // use the address set just before.
        list.ItemCount = 0;
        list.ItemCount = 5;

        // A row reports its address in normalised form, so the readable one has to be converted
        // before comparing.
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
        // A copy of the rows, to show afterwards that the same objects were filled again and none
        // was replaced.
        var before = list.Children.ToArray();
        var filled = new List<int>();
        list.RenderItem = (index, _) => filled.Add(index);

        // Setting an equal count is not skipped: it is how a screen asks for its rows to be
        // rendered again after the data changed.
        list.ItemCount = 5;

        Assert.Equal([0, 1, 2, 3, 4], filled);
        Assert.Equal(before, list.Children);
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

        // Row 1 begins at 100 + 10 = 110, its middle is 100 further, and half of the 400 high view
        // is taken off: 10. The content is 420 high, so up to 20 is allowed and the position
        // stands.
        list.Scroll!.SetPos(0, 110 + 100 - 200);
        Assert.Equal(10, list.Scroll.PosY);
        // The middle of row 0 would need -150, which is held at 0.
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

        // The wish is 1100. Forty rows of 200 leave room for it, but ten are 2000 high in a view
        // of 1000, so scrolling ends at 1000.
        list.Scroll!.SetPos(0, 1500 + 100 - 500);

        Assert.Equal(expected, list.Scroll.PosY);
    }

    [Fact]
    public void A_bar_keeps_a_value_beyond_its_maximum()
    {
        using var stage = new UIStage(
            "<progress name='A' size='200 20'><graph name='bar' fill='0' color='seal' /><text name='title' /></progress>");
        var bar = UIStage.Make<ProgressBar>("A");
        bar.Max = 10;
        bar.Value = 30;
        // The bar is drawn full at most, while Value stays 30. That is why the larger maximum
        // below gives 30 / 40 = 75% and 150 of 200, instead of 10 / 40.
        Assert.Equal(200, bar.GetChild("bar")!.Width);

        bar.Max = 40;

        Assert.Equal(("75%", 150f), (bar.Text, bar.GetChild("bar")!.Width));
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
        // Each of the 38 characters is 40 wide, making 1520, and the toast adds its 96.
        Assert.Equal((1520f, 1616f), (title.Width, toast.Width));

        title.AutoSize = AutoSize.Height;
        title.Width = 1238;

        // 1238 holds 30 characters of 40, so the other 8 go to a second line and the height is 2 *
        // 56. The box must follow without a frame in between, because callers place the toast
        // straight away.
        Assert.Equal((1238f, 112f), (title.Width, title.Height));
        Assert.Equal(new Vector2(1238 + 96, 112 + 48), toast.Size);
        Assert.Equal(toast.Size, toast.GetChildAt(0).Size);
        Assert.Equal(toast.Size / 2, title.Center);
    }

    [Fact]
    public void A_tap_on_an_untouchable_icon_is_a_tap_on_its_card()
    {
        using var stage = new UIStage("<button name='A' size='200 200'><loader name='icon' fill='50' touchable='false' /></button>");
        var card = stage.Show<Button>("A");
        UIObject? hit = null;
        card.Clicked.Add(click => hit = click.Target);

        // The tap is aimed at the icon's place, but an untouchable child is passed over, so the
        // click's target is the card itself.
        stage.Tap(card.GetChild("icon")!);

        Assert.Same(card, hit);
    }

    [Fact]
    public void A_greyed_button_still_answers()
    {
        using var stage = new UIStage("<button name='A' size='200 200' />");
        var button = stage.Show<Button>("A");
        var happened = new List<string>();
        UIDefaults.ButtonSound = "click";
        UIDefaults.PlaySound = (sound, _) => happened.Add(sound);
        button.Clicked.Add(() => happened.Add("clicked"));
        // Greyed changes the look and does not block input; a screen can thus explain on a tap why
        // something is not available. The sound comes before the handlers.
        button.Greyed = true;

        stage.Tap(button);

        Assert.Equal(["click", "clicked"], happened);
    }

    [Fact]
    public void What_answers_a_tap_sounds_like_a_button_but_never_twice()
    {
        using var stage = new UIStage(
            "<button name='B' size='50 50' sound='' /><component name='C' size='50 50' />"
            + "<component name='A' size='200 200'><button name='own' src='B' at='10 10' /><component name='item' src='C' at='100 100' /></component>");
        var card = stage.Show<UIComponent>("A");
        var sounds = new List<string>();
        UIDefaults.ButtonSound = "click";
        UIDefaults.PlaySound = (sound, _) => sounds.Add(sound);
        stage.Tap(card.GetChild("item")!);
        Assert.Empty(sounds); // nobody listens

        card.GetChild("item")!.Clicked.Add(() => { });
        card.Clicked.Add(() => { });
        // Item and card both listen and the click rises through both, yet one sound is played for
        // the tap.
        stage.Tap(card.GetChild("item")!);
        Assert.Equal(["click"], sounds);

        // The empty sound attribute silences this button, and the listening card around it must
        // not play the default in its place.
        stage.Tap(card.GetChild("own")!);
        Assert.Equal(["click"], sounds); // it has none of its own
    }

    [Fact]
    public void Stopping_the_touch_does_not_stop_the_click()
    {
        using var stage = new UIStage(
            "<button name='In' size='50 50' /><button name='Out' size='200 200'><button name='in' src='In' at='10 10' /></button>");
        var outer = stage.Show<Button>("Out");
        var heard = new List<string>();
        // Stops the touch on its way up, so the outer button's TouchBegan stays silent. The click
        // is an event of its own and still rises to the outer button.
        outer.GetChild("in")!.TouchBegan.Add(touch => touch.StopPropagation());
        outer.TouchBegan.Add(() => heard.Add("touch"));
        outer.Clicked.Add(() => heard.Add("click"));

        stage.Tap(outer.GetChild("in")!);

        Assert.Equal(["click"], heard);
    }

    [Fact]
    public void The_content_of_a_window_is_there_when_show_returns()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var window = new TestWindow("A") { Modal = true };

        window.Show();

        // Show builds the content in the same call, so callers may reach into Content on the next
        // line. No frame passes in this test.
        Assert.NotNull(window.Content);
        Assert.Equal(["init", "shown"], window.Steps);
    }

    [Fact]
    public void Hiding_twice_hides_once()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var window = new TestWindow("A");
        window.Show();

        window.HideImmediately();
        // The second call finds the window already hidden and must not run the hide step again, or
        // cleanup done there would happen twice.
        window.HideImmediately();

        Assert.Equal(["init", "shown", "hide"], window.Steps);
    }

    [Fact]
    public void The_dark_sheet_moves_under_the_next_window_and_keeps_its_opacity()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var windows = new[] { new TestWindow("A") { Modal = true }, new TestWindow("A") { Modal = true }, new TestWindow("A") { Modal = true } };
        foreach (var window in windows)
            window.Show();
        stage.Root.ModalLayer.Alpha = 0.3f;
        // The sheet lies directly below the topmost modal window: first, second, sheet, third.
        Assert.Equal(2, stage.Root.GetChildIndex(stage.Root.ModalLayer));

        stage.Root.CloseWindow(windows[2], dispose: true);

        Assert.Equal([windows[0], stage.Root.ModalLayer, windows[1]], stage.Root.Children);
        // One sheet serves all the windows and is moved, not made anew, so an opacity set by a
        // screen survives the change.
        Assert.Equal(0.3f, stage.Root.ModalLayer.Alpha);
    }

    [Fact]
    public void A_tap_speeds_an_opening_up_and_nothing_is_lost_or_doubled()
    {
        using var stage = new UIStage("""
            <component name="A" size="100 100">
              <transition name="open"><tween for="1.5" alpha="0 &gt; 1" /><hook at="0.2" name="showModal" /></transition>
            </component>
            """);
        var opening = stage.Show<UIComponent>("A").GetTransition("open")!;
        var heard = new List<string>();
        opening.SetHook("showModal", () => heard.Add("modal"));
        opening.TimeScale = 1.3f;
        opening.Play(() => heard.Add("done"));

        stage.Seconds(0.1);
        opening.TimeScale = 3;
        stage.Seconds(0.4);
        // The transition's own time is 0.1 * 1.3 + 0.4 * 3 = 1.33 s: past the hook at 0.2, short
        // of the end at 1.5. Another 0.2 * 3 goes beyond the end. A new scale applies to the time
        // still to come, not to what has passed.
        Assert.Equal(["modal"], heard);
        stage.Seconds(0.2);

        Assert.Equal(["modal", "done"], heard);
    }

    [Fact]
    public void A_transition_that_starts_over_forgets_its_first_caller()
    {
        using var stage = new UIStage("<component name='A'><transition name='t'><tween for='0.1' alpha='1' /></transition></component>");
        var transition = stage.Show<UIComponent>("A").GetTransition("t")!;
        var heard = new List<string>();
        transition.Play(() => heard.Add("first"));
        // Playing again replaces the callback along with the run, so the first caller is never
        // told of an end.
        transition.Play(() => heard.Add("second"));

        stage.Seconds(0.5);

        Assert.Equal(["second"], heard);
    }

    [Fact]
    public void A_transition_plays_when_another_starts_it_in_the_frame_of_its_end()
    {
        const string Fade = "<tween for='0.1' alpha='1' />";
        using var stage = new UIStage(
            $"<component name='A'><transition name='a'>{Fade}</transition><transition name='b'>{Fade}</transition></component>");
        var owner = stage.Show<UIComponent>("A");
        var endedAgain = false;
        owner.GetTransition("a")!.Play();
        // Both fades are equally long, so b's callback starts a in the very frame in which a ends.
        // The restart must survive whatever the frame still does to finish the first run.
        owner.GetTransition("b")!.Play(() => owner.GetTransition("a")!.Play(() => endedAgain = true));

        stage.Seconds(0.5);

        Assert.True(endedAgain);
    }

    [Fact]
    public void Square_brackets_are_text_unless_they_are_tags()
    {
        using var stage = new UIStage();
        var text = new TextField { Text = "[帮主]张三: [color=#ff0000]x[/color]", FontSize = 100, Color = Color.Black };
        stage.Root.AddChild(text);

        // The expected text escapes its first bracket and has no colour tags. Equal widths show
        // that [帮主] is kept as text and that the tags take up no room.
        Assert.Equal(new TextField { Text = "\\[帮主]张三: x", FontSize = 100 }.Width, text.Width);
        using var picture = stage.Draw(1000, 200);
        // The text itself is black, so red can come only from the tagged x at the right end. The
        // ten columns between the two ranges are left out, as the edge of the letter may fall
        // there.
        Assert.True(HasColor(picture, (int)text.Width - 60, (int)text.Width, pixel => pixel is { Red: > 200, Green: < 60 }));
        Assert.False(HasColor(picture, 0, (int)text.Width - 70, pixel => pixel is { Red: > 200, Green: < 60 }));
    }

    [Fact]
    public void A_picture_without_address_is_room()
    {
        using var stage = new UIStage();

        // Without an address there is nothing to load, but the given width and height still count
        // in the layout, which makes the tag usable as a spacer.
        Assert.Equal(40, new TextField { Text = "<img width=40 height=60 />" }.Width);
        Assert.Equal(60, new TextField { Text = "<img width=40 height=60 />" }.Height);
    }

    [Fact]
    public void A_field_that_corrects_itself_hears_of_the_player_only()
    {
        using var stage = new UIStage("<component name='A'><input name='count' size='200 60' /></component>");
        var field = stage.Show<UIComponent>("A").GetChild<TextInput>("count")!;
        var changes = 0;
        field.Changed.Add(() =>
        {
            changes++;
            // Setting Text from code does not raise Changed. Otherwise this handler would be
            // called again by its own correction, and the count would not be 1.
            field.Text = "99";
        });
        field.Focus();

        stage.Type("1234");

        Assert.Equal(("99", 1), (field.Text, changes));
    }

    [Fact]
    public void Screens_go_on_while_the_game_stands()
    {
        using var stage = new UIStage("<component name='A'><transition name='t'><tween for='1' alpha='1' /></transition></component>");
        var heard = new List<string>();
        void Later() => heard.Add("later");
        void Tick() => heard.Add("tick");
        stage.Show<UIComponent>("A").GetTransition("t")!.Play(() => heard.Add("played"));
        UITimers.Add(2, 1, Later);
        // A repeat count of 0 goes on without end, where 1 above means once. In 2.1 s this gives
        // ticks at 0.9 and 1.8, with the transition's end at 1 and the single timer at 2 falling
        // between and after them, although game time stands still.
        UITimers.Add(0.9f, 0, Tick);
        Time.Scale = 0;

        stage.Seconds(2.1);

        Assert.Equal(["tick", "played", "tick", "later"], heard);
    }

    [Fact]
    public void Another_class_counts_from_the_next_build_on()
    {
        using var stage = new UIStage("<button name='A' />");
        UIClasses.Register("ui://TestUI/A", () => new FirstClass());
        Assert.IsType<FirstClass>(UIPackages.Create("TestUI", "A"));

        // The normalised address must lead to the same entry as the readable one, so this replaces
        // the first class. Buttons built earlier keep theirs.
        UIClasses.Register(UIPackages.Normalize("ui://TestUI/A"), () => new SecondClass());

        Assert.IsType<SecondClass>(UIPackages.Create("TestUI", "A"));
    }

    [Fact]
    public void A_pivot_can_be_the_anchor()
    {
        using var stage = new UIStage();
        var thing = new Graph();
        thing.SetSize(200, 100);
        thing.SetPivot(0.5f, 1, asAnchor: true);
        thing.SetPosition(300, 800);

        // As anchor, the pivot is the point that SetPosition places: here the middle of the bottom
        // edge. Left is 300 - 0.5 * 200 = 200 and top is 800 - 1 * 100 = 700.
        Assert.Equal(new Vector2(200, 700), thing.ToRoot(Vector2.Zero));
        Assert.Equal(new Vector2(400, 800), thing.ToRoot(thing.Size));
        Assert.Equal((200f, 700f), (thing.Left, thing.Top));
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
        controller.Changed.Add(() => seen = box.Size);

        // Index 0 is fold, while unfold is showing, so the box stays at 100 for now. The value
        // replaces the 50 by 50 from the markup.
        box.PageValues.SetSize(0, new Vector2(60, 70));
        Assert.Equal(new Vector2(100), box.Size);
        controller.SelectedPage = "fold";

        // The handler itself already saw the new size: page values are applied before Changed is
        // raised, so listeners can measure.
        Assert.Equal(new Vector2(60, 70), seen);
    }

    [Fact]
    public void Something_may_end_during_its_own_click()
    {
        using var stage = new UIStage(
            "<button name='In' size='50 50' /><button name='Out' size='200 200'><button name='in' src='In' /></button>");
        var outer = stage.Show<Button>("Out");
        var inner = outer.GetChild("in")!;
        var heard = new List<string>();
        // The first handler disposes the button. The next one on the same button is then skipped,
        // but the click still rises to the outer button, whose owner has to hear of it.
        inner.Clicked.Add(inner.Dispose);
        inner.Clicked.Add(() => heard.Add("inner"));
        outer.Clicked.Add(() => heard.Add("outer"));

        stage.Tap(inner);

        Assert.Equal(["outer"], heard);
    }

    private static bool HasColor(SkiaSharp.SKBitmap picture, int from, int to, Func<SkiaSharp.SKColor, bool> isIt)
    {
        // Searches whole columns, from included and to excluded, and stops at the first match. An
        // empty range gives false.
        for (var x = from; x < to; x++)
        {
            for (var y = 0; y < picture.Height; y++)
            {
                if (isIt(picture.GetPixel(x, y)))
                    return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Two separate subclasses without members of their own, because Assert.IsType asks for the
    /// exact class and so shows which registration was used.
    /// </summary>
    private sealed class FirstClass : Button;

    private sealed class SecondClass : Button;
}
