/*
 * Plays transitions and swings from layout snippets and checks where they stand after a given time
 * and which callbacks they call. Time passes only through the frames that UIStage runs, so a test
 * can say exactly how far a transition has come. Callbacks given to Play report the end, hooks
 * report a point on the way, and both write into local variables that are compared afterwards.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Transitions, which layouts describe and code plays.</summary>
public class TransitionTests
{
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
        // The speed changes in the middle of the play. The first 0.1 seconds count 1.3 times and
        // give 0.13; the next 0.4 count three times and bring it to 1.33. That is past the hook at
        // 0.2 but before the end at 1.5.
        opening.TimeScale = 3;
        stage.Seconds(0.4);
        Assert.Equal(["modal"], heard);
        // Another 0.2 seconds add 0.6 and pass the end, so "done" is heard now, and "modal" is not
        // heard a second time.
        stage.Seconds(0.2);

        Assert.Equal(["modal", "done"], heard);
    }

    [Fact]
    public void A_swing_goes_there_and_back_while_it_is_seen()
    {
        // Nothing in the test starts the swing; it runs from the moment its component is shown.
        using var stage = new UIStage("<component name='A'><graph name='sign' /><swing name='s' of='sign' for='1' rotation='-5 &gt; 5' /></component>");
        var sign = stage.Show<UIComponent>("A").GetChild("sign")!;

        var seen = new List<float>();
        for (var second = 0; second < 5; second++)
        {
            stage.Seconds(1);
            // One second is one way of the swing, so the samples fall on its turning points.
            // Rounding absorbs the small differences that adding up frames leaves.
            seen.Add(MathF.Round(sign.Rotation));
        }

        Assert.Equal([5, -5, 5, -5, 5], seen);
    }

    [Fact]
    public void A_transition_that_starts_over_forgets_its_first_caller()
    {
        using var stage = new UIStage("<component name='A'><transition name='t'><tween for='0.1' alpha='1' /></transition></component>");
        var transition = stage.Show<UIComponent>("A").GetTransition("t")!;
        var heard = new List<string>();
        transition.Play(() => heard.Add("first"));
        // The second Play comes before the first has ended. Only the newest callback is kept, and
        // the first is dropped without being called.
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
        // Both fades last 0.1 seconds and start together, so they end in the same frame. The
        // callback of b then plays a again in the very frame in which a ends, and that new start
        // must not be swept away with the old one.
        owner.GetTransition("b")!.Play(() => owner.GetTransition("a")!.Play(() => endedAgain = true));

        // Two fades in a row need about 0.2 seconds, so half a second leaves ample room.
        stage.Seconds(0.5);

        Assert.True(endedAgain);
    }

    [Fact]
    public void Code_names_the_end_of_a_flight_before_each_play()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 400"><graph name="coin" at="50 50" size="10 10" />
              <transition name="fly"><tween of="coin" for="0.5" position="0 0 &gt; 10 10" end-label="end" /><set of="coin" at="0.5" alpha="0.5" label="landed" /></transition>
              <transition name="hop"><tween of="coin" for="0.1" move="0 0 &gt; 0 -40" /><tween of="coin" at="0.1" for="0.1" move="0 0" /></transition>
            </component>
            """);
        var component = stage.Show<UIComponent>("A");
        var (coin, fly) = (component.GetChild("coin")!, component.GetTransition("fly")!);
        var landed = 0;
        fly.SetHook("landed", () => landed++);
        // The label stands for the end of the tween, so the coin flies to (300, 200) instead of
        // the (10, 10) in the layout. This has to be set before Play.
        fly.SetValue("end", 300, 200);

        fly.Play();
        // Play puts the coin at the start of the flight at once. No frame has run yet, and it has
        // already left its place at (50, 50).
        Assert.Equal(Vector2.Zero, coin.Position);
        stage.Seconds(0.6);
        // A hook can also be tied to the label of a set: landed is 1 when the set has changed the
        // opacity.
        Assert.Equal((new Vector2(300, 200), 0.5f, 1), (coin.Position, coin.Alpha, landed));

        component.GetTransition("hop")!.Play();
        stage.Seconds(0.1);
        // A move is relative to where the coin stands. From y 200 it rises by 40 towards 160, and
        // the range allows for the last frame of the way.
        Assert.InRange(coin.Y, 160, 170);
        stage.Seconds(0.2);
        // The second tween leads back to a shift of zero, which is the place the flight ended at
        // and not the one in the layout.
        Assert.Equal(new Vector2(300, 200), coin.Position);
    }
}
