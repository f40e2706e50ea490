/*
 * Checks the long-press and pinch gestures on a single button by sending touches and playing
 * frames. The constructor subscribes to the press events and writes a word into heard for each;
 * Heard returns those words and empties the list, so an assertion sees just what came since the
 * last one. Hold makes a whole press of a given length.
 */
namespace Game.Tests.UI;

public sealed class GestureTests : GameTest
{
    /// <summary>
    /// Lies inside the button, which spans 100 to 300 on both axes.
    /// </summary>
    private static readonly Vector2 Finger = new(150, 150);

    private readonly Button button = new() { Position = new Vector2(100, 100), Size = new Vector2(200, 200) };
    private readonly LongPressGesture2 press;
    private readonly List<string> heard = [];

    public GestureTests()
    {
        MakeNodeScene();
        UIRoot.Instance.AddChild(button);
        press = new LongPressGesture2(button);
        press.startEvent += () => heard.Add("start");
        press.effectBeginEvent += () => heard.Add("effect");
        press.clickEvent += held => heard.Add(held ? "again" : "tap");
        press.effectOverEvent += () => heard.Add("over");
        press.endEvent += () => heard.Add("end");
    }

    [Fact]
    public void A_tap_counts_once_and_speeds_up_the_next_press()
    {
        // Too short to repeat, so the release itself counts as a tap. It leaves a pressValue of
        // about 0.4, which lets the next press repeat within 0.35 seconds.
        Hold(0.2);
        Assert.Equal(["start", "end", "tap"], Heard());
        Assert.InRange(press.pressValue, 0.35f, 0.45f);
        Hold(0.35);
        // "end" is missing because it comes later than "over", and Hold plays one frame after the
        // release.
        Assert.Equal(["start", "effect", "again", "over"], Heard());
    }

    [Fact]
    public void Holding_repeats_faster_and_faster()
    {
        // With game time stopped, the repeats must still run.
        Time.Scale = 0;
        Touch(InputKind.TouchBegan, Finger);
        Play(0.55);
        Assert.Equal(["start", "effect", "again"], Heard());
        Play(1);
        var first = Heard().Length;
        Play(1);
        var second = Heard().Length;
        Assert.InRange(first, 13, 16);
        Assert.InRange(second, 23, 26);

        Touch(InputKind.TouchEnded, Finger);
        Play(0.1);
        Touch(InputKind.TouchBegan, Finger); // too early
        Play(0.1);
        Touch(InputKind.TouchEnded, Finger);
        Play(0.2);
        // Repeats heard before the release are skipped. No "start" follows, since the second touch
        // came 0.1 seconds after the release.
        Assert.Equal(["over", "end"], Heard().SkipWhile(word => word == "again"));
        Assert.Equal(0, press.pressValue);
    }

    [Fact]
    public void A_press_can_be_called_off_at_once()
    {
        // Cancelling without a press must do no harm; the next line cancels from within the
        // press's own start event.
        press.cancel();
        press.startEvent += press.cancel;
        Hold(1);
        Play(1);
        Assert.Equal(["start", "end"], Heard());
        Assert.False(press.inLongPress);
    }

    [Fact]
    public void A_press_ends_with_its_button()
    {
        Touch(InputKind.TouchBegan, Finger);
        Play(0.1);
        // Disposing the button in mid-press must stop the timer, and no "end" is sent.
        button.Dispose();
        Play(1);
        Assert.Equal(["start"], Heard());
        Assert.Equal(0, Living.Count().Timers);
    }

    [Fact]
    public void Two_fingers_zoom()
    {
        using var pinch = new WorldMapPinchGesture(button);
        List<string> news = [];
        pinch.onBegin.Add(() => news.Add("begin"));
        pinch.onAction.Add(() => news.Add($"{pinch.scale:0.00}"));
        pinch.onEnd.Add(() => news.Add("end"));
        Touch(InputKind.TouchBegan, Finger);
        Play(0.1);
        Touch(InputKind.TouchBegan, Finger + new Vector2(100, 0), 1);
        Play(0.1);
        // The fingers begin 100 apart. At 110 nothing is reported yet; at 130 the pinch begins
        // with scale 130 / 100 = 1.30, and 150 gives 1.50.
        Touch(InputKind.TouchMoved, Finger + new Vector2(110, 0), 1);
        Play(0.1);
        Assert.Empty(news);
        Touch(InputKind.TouchMoved, Finger + new Vector2(130, 0), 1);
        Play(0.1);
        Touch(InputKind.TouchMoved, Finger + new Vector2(150, 0), 1);
        Play(0.1);
        Touch(InputKind.TouchEnded, Finger);
        Play(0.1);
        Assert.Equal(["begin", "1.30", "1.50", "end"], news);
        // The second finger is at (300, 150) on the screen, which is (200, 50) measured from the
        // button's corner at (100, 100).
        Assert.Equal(new Vector2(200, 50), pinch.p2);
        Touch(InputKind.TouchEnded, Finger, 1);
        Play(1);
        Assert.Equal(0, Living.Count().Timers);
    }

    private string[] Heard()
    {
        var words = heard.ToArray();
        heard.Clear();
        return words;
    }

    private static void Hold(double seconds)
    {
        Touch(InputKind.TouchBegan, Finger);
        Play(seconds);
        Touch(InputKind.TouchEnded, Finger);
        Play(1 / 60.0);
    }
}
