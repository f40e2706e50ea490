/*
 * Checks which objects hear a touch, a click or a long press, how often and in which order. Each
 * test builds a UIStage from a snippet of layout, shows an item and lets the stage press, move or
 * release a finger. The listeners write what they hear into a local counter, name or list, which
 * the test then compares. Every touch event runs a frame before the call returns, so the listeners
 * have finished by the time of the assertion. Disposing the stage also fails a test that logged an
 * error.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Taps and long presses: who hears of them, and how often.</summary>
public class TouchTests
{
    /// <summary>
    /// The ten calls add the same delegate, which has to count as one listener: a single tap makes
    /// clicks 1 and not 10.
    /// </summary>
    [Fact]
    public void A_method_added_ten_times_hears_of_one_click()
    {
        using var stage = new UIStage("<button name='A' size='100 100' />");
        var button = stage.Show<Button>("A");
        var clicks = 0;
        void Count() => clicks++;
        Action handler = Count;
        for (var i = 0; i < 10; i++)
            button.Clicked.Add(handler);

        stage.Tap(button);

        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_button_pops_up_when_the_finger_slips_off_unless_it_answers_to_being_held()
    {
        using var stage = new UIStage("<button name='A' size='100 100'><controller name='button' pages='up down' /></button>");
        var (plain, held) = (stage.Show<Button>("A"), stage.Show<Button>("A", 200));
        // An empty listener is enough. Its mere presence on TouchEnded is what makes this button
        // stay down when the finger leaves it.
        held.TouchEnded.Add(() => { });

        foreach (var (button, left) in new[] { (plain, "up"), (held, "down") })
        {
            stage.Press(button.Center);
            // The button is 100 wide and its centre is at 50, so 20 to the right is still inside
            // and the page stays "down".
            stage.Move(button.Center + new Vector2(20, 0));
            Assert.Equal("down", button.GetController("button")!.SelectedPage);
            // 80 below the centre is 130 from the top of a button that is 100 high, so the finger
            // has left it.
            stage.Move(button.Center + new Vector2(0, 80));
            Assert.Equal(left, button.GetController("button")!.SelectedPage);
            // The finger must be lifted before the next round, or the second button would be
            // pressed during an unfinished touch.
            stage.Release();
        }
    }

    [Fact]
    public void A_tap_on_an_untouchable_icon_is_a_tap_on_its_card()
    {
        using var stage = new UIStage("<button name='A' size='200 200'><loader name='icon' fill='50' touchable='false' /></button>");
        var card = stage.Show<Button>("A");
        UIObject? hit = null;
        // The icon lies under the finger, but the target has to be the card itself, not a child
        // whose click merely travels up to it.
        card.Clicked.Add(click => hit = click.Target);

        stage.Tap(card.GetChild("icon")!);

        Assert.Same(card, hit);
    }

    [Fact]
    public void An_invisible_or_clear_thing_is_touched_as_it_should()
    {
        // The component is not opaque, so a place where no child can be hit falls through to the
        // root. The children differ in one respect each: a clear fill, no shape at all, an
        // ellipse, invisible, and an outline without a fill.
        using var stage = new UIStage("""
            <component name="A" size="400 400" opaque="false">
              <graph name="tap" size="100 100" at="0 0" color="clear" /><graph name="holder" size="100 100" at="100 0" />
              <graph name="round" size="100 100" at="200 0" shape="ellipse" color="ink" /><graph name="hidden" size="100 100" at="300 0" color="ink" visible="false" />
              <graph name="outline" size="100 100" at="0 100" line="8 ink" />
            </component>
            """);
        var layer = stage.Show<UIComponent>("A");

        Assert.Equal("tap", Hit(50, 50));
        Assert.Equal("root", Hit(150, 50));
        Assert.Equal("round", Hit(250, 50));
        // The ellipse has its centre at (250, 50) and a radius of 50. The point (203, 3) is 47
        // away on both axes, about 66 in all, so it lies within the square but outside the
        // ellipse.
        Assert.Equal("root", Hit(203, 3));
        Assert.Equal("root", Hit(350, 50));
        // This is the middle of the outline, far from its line of 8, and an unfilled middle does
        // not catch touches.
        Assert.Equal("root", Hit(50, 150));
        // Full transparency changes nothing for touches, unlike visible="false" above.
        layer.Alpha = 0;
        Assert.Equal("tap", Hit(50, 50));

        string Hit(float x, float y)
        {
            var name = "";
            void Note(EventContext touch) => name = touch.Target!.Name;
            // The listener sits on the root and reads Target, so it learns of hits on children as
            // well as on the root itself.
            stage.Root.TouchBegan.Set(Note);
            stage.Tap(x, y);
            return name;
        }
    }

    [Fact]
    public void Rows_leave_touches_to_what_stands_in_them()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 100"><row left="0" top="0"><button name="first" size="100 100" /><button name="second" size="100 100" /></row></component>
            """);
        var component = stage.Show<UIComponent>("A");
        var clicks = 0;
        component.GetChild("second")!.Clicked.Add(() => clicks++);

        // The second button follows the first one in the row, from 100 to 200, so 150 is its
        // middle. The row that holds both must not catch the touch itself.
        stage.Tap(150, 50);

        Assert.Equal(1, clicks);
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
        button.Greyed = true;

        stage.Tap(button);

        // The order counts too: the sound is played before the listeners of the click are called.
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

        // Now both the item and the card around it listen. One tap reaches both, yet only one
        // sound may be played.
        card.GetChild("item")!.Clicked.Add(() => { });
        card.Clicked.Add(() => { });
        stage.Tap(card.GetChild("item")!);
        Assert.Equal(["click"], sounds);

        // The card still listens and hears this tap as well, but the button that was hit decides
        // about the sound, so the list stays at one entry.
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
        // Only the start of the touch is stopped. The click is an event of its own and still
        // travels from the inner button to the outer one, so "touch" is missing and "click" is
        // there.
        outer.GetChild("in")!.TouchBegan.Add(touch => touch.StopPropagation());
        outer.TouchBegan.Add(() => heard.Add("touch"));
        outer.Clicked.Add(() => heard.Add("click"));

        stage.Tap(outer.GetChild("in")!);

        Assert.Equal(["click"], heard);
    }

    [Fact]
    public void Something_may_end_during_its_own_click()
    {
        using var stage = new UIStage(
            "<button name='In' size='50 50' /><button name='Out' size='200 200'><button name='in' src='In' /></button>");
        var outer = stage.Show<Button>("Out");
        var inner = outer.GetChild("in")!;
        var heard = new List<string>();
        // Dispose has to be added first. It ends the button while its listeners are being called,
        // so the second one is skipped, but the click still reaches the outer button.
        inner.Clicked.Add(inner.Dispose);
        inner.Clicked.Add(() => heard.Add("inner"));
        outer.Clicked.Add(() => heard.Add("outer"));

        stage.Tap(inner);

        Assert.Equal(["outer"], heard);
    }

    [Fact]
    public void A_long_press_fires_again_and_again_and_the_click_comes_last()
    {
        using var stage = new UIStage("<button name='A' size='200 200' />");
        var button = stage.Show<Button>("A");
        var heard = new List<string>();
        using var press = new LongPressGesture(button) { Trigger = 0.5f, Interval = 0.1f };
        press.Fired.Add(() => heard.Add("fired"));
        press.Ended.Add(() => heard.Add("ended"));
        button.Clicked.Add(() => heard.Add("click"));

        stage.Press(new Vector2(100));
        // The press fires at 0.5 and 0.6 seconds; the third time would be at 0.7. The stage runs
        // 39 frames here and one each for the press and the release, about 0.68 seconds together.
        stage.Seconds(0.65);
        stage.Release();

        Assert.Equal(["fired", "fired", "ended", "click"], heard);
    }
}
