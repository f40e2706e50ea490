/*
 * Checks what controls, timers, the object pool, class registration and snapshots do over time and
 * on input. The stage lets time pass through Frames and Seconds and plays the player through Tap.
 * Callbacks are gathered in a list or counted, so that their order and number can be compared.
 * Timers, classes and the time scale are reached through static members, so they are not bound to
 * one component.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Controls, timers, snapshots and classes of screens.</summary>
public class ScreenTests
{
    [Fact]
    public void A_bar_keeps_a_value_beyond_its_maximum()
    {
        using var stage = new UIStage(
            "<progress name='A' size='200 20'><graph name='bar' fill='0' color='seal' /><text name='title' /></progress>");
        var bar = UIStage.Make<ProgressBar>("A");
        bar.Max = 10;
        bar.Value = 30;
        // The bar stops at its full width although the value is three times the maximum.
        Assert.Equal(200, bar.GetChild("bar")!.Width);

        bar.Max = 40;

        // 30 of 40 is 75%, and 75% of 200 is 150. A value cut to 10 earlier would give 25% and 50.
        Assert.Equal(("75%", 150f), (bar.Text, bar.GetChild("bar")!.Width));
    }

    [Fact]
    public void Screens_go_on_while_the_game_stands()
    {
        using var stage = new UIStage("<component name='A'><transition name='t'><tween for='1' alpha='1' /></transition></component>");
        var heard = new List<string>();
        void Later() => heard.Add("later");
        void Tick() => heard.Add("tick");
        stage.Show<UIComponent>("A").GetTransition("t")!.Play(() => heard.Add("played"));
        // The second argument is the number of calls: one here, and 0 below for a timer that goes
        // on without end.
        UITimers.Add(2, 1, Later);
        UITimers.Add(0.9f, 0, Tick);
        Time.Scale = 0;

        stage.Seconds(2.1);

        // In order of time: tick at 0.9, the transition's end at 1, tick at 1.8, later at 2. A
        // scale of 0 holds up none of them.
        Assert.Equal(["tick", "played", "tick", "later"], heard);
    }

    [Fact]
    public void A_pool_shrinks_to_what_the_last_minutes_needed()
    {
        using var stage = new UIStage("<button name='A' />");
        var pool = new ObjectPool();
        UseAtOnce(50);
        for (var second = 0; second < 600; second++)
        {
            UseAtOnce(3);
            pool.FreeSpare();
        }

        // Things from the pool carry the name "used" and newly built ones do not. Nothing is
        // returned while counting, so no thing is counted twice.
        var kept = Enumerable.Range(0, 50).Select(_ => Take()).Count(static thing => thing.Name == "used");
        Assert.Equal(3, kept);

        UIObject Take() => pool.Get("ui://TestUI/A")!;

        void UseAtOnce(int count)
        {
            // ToList takes all the things before the first goes back. Without it one thing would
            // be taken and returned over and over, and the pool would never need more than one.
            foreach (var thing in Enumerable.Range(0, count).Select(_ => Take()).ToList())
            {
                thing.Name = "used";
                pool.Return(thing);
            }
        }
    }

    [Fact]
    public void Another_class_counts_from_the_next_build_on()
    {
        using var stage = new UIStage("<button name='A' />");
        UIClasses.Register("ui://TestUI/A", () => new FirstClass());
        Assert.IsType<FirstClass>(UIPackages.Create("TestUI", "A"));

        // Registers under the normalized form of the same address, which has to replace the first
        // entry and not stand beside it.
        UIClasses.Register(UIPackages.Normalize("ui://TestUI/A"), () => new SecondClass());

        Assert.IsType<SecondClass>(UIPackages.Create("TestUI", "A"));
    }

    [Fact]
    public void A_timer_can_be_removed_and_added_while_timers_run()
    {
        using var stage = new UIStage();
        var heard = new List<string>();
        void Second() => heard.Add("second");
        void Later() => heard.Add("later");
        void First()
        {
            heard.Add("first");
            // Second is due in this very frame but must no longer run, while Later, added during
            // the run, has to wait for the next frame.
            UITimers.Remove(Second);
            UITimers.NextFrame(Later);
        }

        UITimers.NextFrame(First);
        UITimers.AddFrame(Second);
        stage.Frames();
        Assert.Equal(["first"], heard);
        stage.Frames();
        Assert.Equal(["first", "later"], heard);

        void Tick() => heard.Add("tick");
        heard.Clear();
        UITimers.Add(1, 0, Tick);
        // One long frame of 5.5 seconds gives one tick, not five to catch up.
        stage.Frames(1, seconds: 5.5);
        Assert.Equal(["tick"], heard);
    }

    [Fact]
    public void A_drop_down_tells_what_the_player_chose()
    {
        using var stage = new UIStage("""
            <button name="Row" size="200 60"><text name="title" /></button>
            <component name="Popup"><list name="list" item="Row" width="200" /></component>
            <combo name="Language" size="200 60" popup="Popup"><text name="title" /></combo>
            """);
        var choice = stage.Show<ComboBox>("Language", 100, 100);
        choice.Items = ["繁體", "English"];
        choice.Values = ["tw", "en"];
        var changes = 0;
        choice.Changed.Add(() => changes++);
        // Set by code, so it does not count as a change: the counter is still 0 when the player
        // taps.
        choice.SelectedIndex = 0;

        stage.Tap(choice);
        // The rows of the list are found by their value, not by the text they show.
        stage.Tap(choice.List!.GetChild("en")!);
        Assert.Equal(("en", "English", 1), (choice.Value, choice.Text, changes));
        Assert.False(choice.List.OnRoot);
        stage.Tap(choice);
        Assert.True(choice.List.OnRoot);
        // A tap outside closes the list and leaves the choice as it was.
        stage.Tap(1000, 1000);

        Assert.False(choice.List.OnRoot);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void A_snapshot_shows_what_is_covered()
    {
        using var stage = new UIStage("<component name='A' size='20 10'><graph fill='0' color='seal' /></component>");
        var card = UIStage.Make<UIComponent>("A");
        card.Alpha = 0.1f; // its own opacity is the screen's business
        Picture? picture = null;

        UISnapshot.Take(card, taken => picture = taken);
        stage.Frames(2);

        Assert.Equal(new Vector2(20, 10), picture!.Size);
        // The last pixel in the corner shows that the whole card is filled, and its full colour
        // that the card's Alpha was left out.
        Assert.Equal(Color.Parse("#C8321F"), picture.Texture!.GetPixel(19, 9));
    }

    private sealed class FirstClass : Button;

    private sealed class SecondClass : Button;
}
