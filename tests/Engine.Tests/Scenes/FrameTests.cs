/*
 * Pins down the order of callbacks within a frame, how frame time becomes fixed steps, and what
 * happens when objects are spawned, switched off, destroyed or paused along the way. Most tests
 * put a Probe on an object, run frames and compare the words it logged. Log is set only after Add
 * has returned, so "created" and the first "enabled" are missing from the expected lists.
 */
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public sealed class FrameTests : EngineTest
{
    private readonly List<string> log = [];

    [Fact]
    public void A_frame_has_one_order()
    {
        var probe = Object("").Add<Probe>();
        probe.Log = log;

        Frames(2);

        Assert.Equal(["started", "step", "frame", "late", "step", "frame", "late"], log);
    }

    [Fact]
    public void What_a_frame_spawns_is_started_and_gets_its_late_call_in_the_same_frame()
    {
        var spawner = Object("").Add<Probe>();
        spawner.On = callback =>
        {
            if (callback == "frame" && log.Count == 0)
                Object("new").Add<Probe>().Log = log;
        };

        Frames(1);

        // There is no "new frame", because the frame pass was already under way when the object
        // came.
        Assert.Equal(["new started", "new late"], log);
    }

    [Fact]
    public void Who_goes_during_a_pass_is_not_called_any_more_and_a_fault_stops_nobody()
    {
        ExpectedErrors = 1;
        var first = Object("first").Add<Probe>();
        var second = Object("second").Add<Probe>();
        var third = Object("third").Add<Probe>();
        // The first probe has no Log, so its own callbacks are absent from the list below.
        third.Log = second.Log = log;
        first.On = callback =>
        {
            if (callback != "frame")
                return;

            second.Owner.SetActive(false);
            second.Owner.SetActive(true); // back already, but the pass began without it
            throw new InvalidOperationException("a fault");
        };

        Frames(1);

        // The second loses its "frame" and, having joined again, comes last in the late pass. The
        // fault is logged as the one expected error, and the third is still called.
        Assert.Equal(["second started", "third started", "second step", "third step", "second disabled", "second enabled", "third frame", "third late", "second late"], log);
    }

    [Theory]
    [InlineData(1, 60, 60, 1)]
    [InlineData(2, 60, 120, 2)]
    [InlineData(0, 60, 0, 0)]
    public void The_scale_changes_the_number_of_steps_not_their_length(float scale, int frames, int steps, float seconds)
    {
        Time.Scale = scale;
        var (counted, passed, frameCalls) = (0, 0f, 0);
        Object("").Add<Probe>().On = callback =>
        {
            if (callback == "step")
                counted++;
            if (callback != "frame")
                return;

            frameCalls++;
            passed += Time.Delta;
        };

        // Deviations alternate and cancel out over the 60 frames, so one second passes in total:
        // 60 steps at scale 1, 120 at scale 2. At scale 0 the frame callbacks still run, with a
        // Delta of 0.
        for (var i = 0; i < frames; i++)
            GameLoop.Frame(1 / 60.0 + (i % 2 == 0 ? 0.0012 : -0.0012)); // the jitter of a real display

        Assert.Equal((steps, frames), (counted, frameCalls));
        Assert.Equal(seconds, passed, 0.001f);
    }

    [Fact]
    public void A_hitch_moves_the_game_by_a_tenth_of_a_second_only()
    {
        var steps = 0;
        Object("").Add<Probe>().On = callback => steps += callback == "step" ? 1 : 0;

        GameLoop.Frame(2.5);

        // A tenth of a second holds six steps of 1/60; the unscaled time keeps the full 2.5.
        Assert.Equal((0.1f, 2.5f, 6), (Time.Delta, Time.UnscaledDelta, steps));
        Assert.Equal(2.5, Time.SinceStart, 0.001);
    }

    [Fact]
    public void Destruction_waits_for_the_end_of_the_frame_and_takes_parents_first()
    {
        var parent = Object("parent");
        var child = Object("child", 0, 0, parent);
        parent.Add<Probe>().Log = child.Add<Probe>().Log = log;
        Frames(1);
        log.Clear();

        parent.Destroy();
        Assert.True(child.IsAlive());
        Frames(1);

        // The first six entries are the step, frame and late calls of both probes, since Destroy
        // lets the frame finish. The parent is told while its child still hangs below it.
        Assert.Equal(["parent disabled", "child disabled", "parent destroyed with 1 below", "child destroyed with 0 below"], log.Skip(6));
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void Nothing_done_to_destroyed_things_does_harm()
    {
        var gone = Object("gone");
        var component = gone.Add<Probe>();
        // Makes the callbacks of the destruction ask for it again, so DestroyNow must bear being
        // entered twice.
        component.On = callback => gone.DestroyNow(); // also from within
        gone.DestroyNow();

        gone.SetActive(false);
        gone.SetActive(true);
        gone.Transform.Parent = Object("parent").Transform;
        gone.Transform.Position = new(1, 1);
        component.Enabled = true;
        component.StartRoutine(new object[] { null! }.GetEnumerator());
        // Add on a destroyed object still returns a component, one that isn't alive and hears
        // nothing.
        var late = gone.Add<Probe>();
        late.Log = log;
        late.Enabled = false;
        late.Transform.LocalRotation = 3;
        gone.Remove(late);
        gone.Destroy();
        Frames(2);

        Assert.Empty(log);
        Assert.Equal((false, false, null), (late.IsAlive(), gone.ActiveInTree, gone.Parent));
    }

    [Fact]
    public void Leaving_returning_and_closing_are_told_once()
    {
        var probe = Object("").Add<Probe>();
        Frames(1);
        probe.Log = log;

        AppLife.Leave();
        AppLife.Leave();
        AppLife.Return();
        // The first frame after a return counts as one fixed step, however long the absence was,
        // so the game doesn't jump ahead by an hour.
        GameLoop.Frame(3600);
        Assert.Equal(["blur", "pause", "resume", "focus", "step", "frame", "late"], log);
        Assert.Equal(Time.FixedStep, Time.UnscaledDelta);

        log.Clear();
        AppLife.CloseAsked += GameLoop.Quit;
        AppLife.Close();
        // After the quit nothing more is told, so no "blur" follows.
        AppLife.Leave();
        Assert.Equal(["quit", "disabled", "destroyed with 0 below"], log);
        Assert.True(GameLoop.HasQuit);
    }
}
