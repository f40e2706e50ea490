/*
 * Checks tweens and sequences of tweens by running the game loop in steps of known length and
 * reading the values they set. Tweens register themselves with a shared scheduler when made, so
 * the tests just create them, call Frames or GameLoop.Frame, and look at the Box and at the list
 * of callbacks heard. The game loop is reset before and after a test because scheduler, clock and
 * error count are static. MoveTo is the usual subject: one second on Box.X.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Tweens;

namespace Engine.Tests.Tweens;

public sealed class TweenTests : IDisposable
{
    private readonly Box box = new();
    private readonly List<string> heard = [];

    public TweenTests() => GameLoop.Reset();

    public void Dispose() => GameLoop.Reset();

    [Fact]
    public void Reads_its_start_when_it_starts_and_is_harmless_once_over()
    {
        var move = Tween.To(box, b => b.X, (b, x) => b.X = x, 10, 1).WithEase(Ease.Linear);
        move.OnCompleted = () => heard.Add("completed");
        move.OnStopped = () => heard.Add("stopped");
        // Set after the tween was made but before its first frame. The start is read only then, so
        // half the way is 4 + (10 - 4) / 2 = 7 and not 5.
        box.X = 4;
        Frames(30);
        Assert.Equal(7, box.X, 0.01);

        Frames(30);
        Assert.Equal(10, box.X);
        Assert.Equal(["completed", "stopped"], heard);

        box.X = 0;
        // A late Stop on a finished tween neither writes the end value again nor calls back, so
        // holders may keep the reference and stop it carelessly.
        move.Stop(complete: true);
        Assert.Equal(0, box.X);
        Assert.Equal(2, heard.Count);
    }

    [Theory]
    [InlineData(false, 5, "stopped")]
    [InlineData(true, 10, "completed,stopped")]
    public void Stopping_leaves_the_value_or_completes_it(bool complete, float expected, string expectedCalls)
    {
        var move = Tween.To(box, b => b.X, (b, x) => b.X = x, 10, 1).WithEase(Ease.Linear);
        move.Tag = "hop";
        move.OnCompleted = () => heard.Add("completed");
        move.OnStopped = () => heard.Add("stopped");
        Frames(30);
        // Target and tag must both match: with the wrong tag the tween goes on, whatever complete
        // says.
        TweenScheduler.Stop(box, "other", complete);
        Assert.Empty(heard);

        TweenScheduler.Stop(box, "hop", complete);
        Frames(5);
        Assert.Equal(expected, box.X, 0.01);
        Assert.Equal(expectedCalls, string.Join(",", heard));
    }

    [Fact]
    public void Ends_silently_when_its_target_dies()
    {
        var thing = new SceneObject("lantern");
        var sway = Tween.To(thing, t => t.Transform.LocalRotation, (t, turn) => t.Transform.LocalRotation = turn, 90, 1);
        sway.OnCompleted = sway.OnStopped = () => heard.Add("called");
        var later = new TweenSequence { Target = thing };
        later.Wait(0.5f).Call(() => heard.Add("called"));
        // Ten frames are a sixth of a second, before the end of sway and before the call in later.
        // The sixty that follow would reach both if the target were alive.
        Frames(10);
        thing.DestroyNow();
        Frames(60);
        Assert.True(sway.IsOver);
        Assert.Empty(heard);
        Assert.Equal(0, Log.ErrorCount);
        Assert.Null(TweenScheduler.Find(thing));
    }

    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(0.7)]
    [InlineData(5)]
    public void A_sequence_runs_every_step_in_order_however_long_the_frames_are(double frame)
    {
        var hop = new TweenSequence { Clock = Clock.Real };
        hop.Append(Named("out", 10, 1)).Join(Named("beside", 3, 0.5f));
        hop.Call(() => heard.Add($"landed at {box.X:0}"));
        hop.Append(Named("back", 2, 1)).Wait(0.5f).Call(() => heard.Add("rested"));
        hop.OnCompleted = () => heard.Add("over");
        // The steps last 1 + 1 + 0.5 = 2.5 s, Join adding nothing because it runs beside the step
        // before it. With frames of 5 s a single frame has to go through all of them in order,
        // callbacks included.
        for (var seconds = 0.0; seconds < 2.6; seconds += frame)
            GameLoop.Frame(frame);

        Assert.Equal(["out starts", "beside starts", "beside ends", "out ends", "landed at 10", "back starts", "back ends", "rested", "over"], heard);
        Assert.Equal(2, box.X);

        Tween Named(string name, float end, float seconds)
        {
            // Two tweens at once need two properties: on X as well, this one would overwrite what
            // "out" sets and spoil the value read at landing.
            var tween = name == "beside"
                ? Tween.To(box, b => b.Place, (b, place) => b.Place = place, new Vector2(end, 0), seconds)
                : Tween.To(box, b => b.X, (b, x) => b.X = x, end, seconds);
            tween.OnStart = () => heard.Add($"{name} starts");
            tween.OnCompleted = () => heard.Add($"{name} ends");
            return tween;
        }
    }

    [Fact]
    public void Completing_a_sequence_skips_the_callbacks_that_were_not_reached()
    {
        var hop = new TweenSequence { Target = box, Tag = "hop" };
        hop.Call(() => heard.Add("first")).Append(MoveTo(10)).Call(() => heard.Add("second")).Append(MoveTo(7));
        Frames(5);
        // Just five frames have passed, so the first callback has run and the first move is under
        // way. Completing applies the end values of both moves, 10 and then 7, but not the call
        // between them.
        TweenScheduler.Stop(box, "hop", complete: true);
        Frames(5);
        Assert.Equal(7, box.X);
        Assert.Equal(["first"], heard);
    }

    [Fact]
    public void Screens_move_while_the_battle_is_paused()
    {
        var screen = new Box();
        MoveTo(10).Clock = Clock.Game;
        Tween.To(screen, b => b.X, (b, x) => b.X = x, 10, 1).Clock = Clock.Real;
        Time.Scale = 0;
        // One frame more than a second, so that rounding in the sum of sixtieths can't leave the
        // tween just short of its end.
        Frames(61);
        Assert.Equal(0, box.X);
        Assert.Equal(10, screen.X);

        Time.Scale = 2;
        // At double scale 31 frames are 1.03 s of game time, enough for the whole move that stood
        // still before.
        Frames(31);
        Assert.Equal(10, box.X);
    }

    [Theory]
    [InlineData(false, 3, 1.25f, 2.5f)]
    [InlineData(true, 3, 1.25f, 7.5f)]
    [InlineData(true, 2, 9, 0)]
    [InlineData(false, Tween.Endless, 9.5f, 5)]
    public void Loops_start_over_or_run_back(bool backAndForth, int loops, float seconds, float expected)
    {
        var sway = new TweenSequence { Loops = loops, BackAndForth = backAndForth };
        sway.Append(MoveTo(10).WithEase(Ease.Linear));
        // With 1.25 s the second pass is a quarter done: 2.5 when it starts over, 7.5 when it runs
        // back from 10. Two passes back and forth are over after 2 s and rest at 0; an endless one
        // is at the middle after 9.5 s.
        Frames((int)(seconds * 60));
        Assert.Equal(expected, box.X, 0.01);
    }

    [Fact]
    public void Callbacks_may_start_and_stop_tweens_and_fail_without_harm_to_others()
    {
        var first = MoveTo(1);
        first.OnUpdate = () =>
        {
            // The tween stops itself inside its own update and adds another while the scheduler is
            // at work. The new one's OnStart throws, which costs one logged error, but the tween
            // still reaches 5 and the other one is undisturbed.
            first.Stop();
            MoveTo(5).OnStart = () => throw new InvalidOperationException("on purpose");
        };
        var other = new Box();
        Tween.To(other, b => b.Place, (b, place) => b.Place = place, new Vector2(3, 4), 0.5f);
        Frames(90);
        Assert.Equal(5, box.X);
        Assert.Equal(new Vector2(3, 4), other.Place);
        Assert.Equal(1, Log.ErrorCount);
    }

    [Fact]
    public void Every_ease_runs_from_0_to_1()
    {
        // Reflection picks up new curves by itself. Bezier returns a function and not a float, so
        // it is left out here and checked below.
        foreach (var ease in typeof(Ease).GetMethods().Where(method => method.ReturnType == typeof(float)))
        {
            var curve = ease.CreateDelegate<Func<float, float>>();
            Assert.True(MathF.Abs(curve(0)) < 0.001f && MathF.Abs(curve(1) - 1) < 0.001f, ease.Name);
            if (ease.Name.StartsWith("InOut"))
                Assert.True(MathF.Abs(curve(0.5f) - 0.5f) < 0.001f, ease.Name);
        }

        Assert.Equal(0.75f, Ease.OutQuad(0.5f), 0.001f);
        // OutBack shoots past its end before it settles, so a value above 1 is right here.
        Assert.Equal(1.0877f, Ease.OutBack(0.5f), 0.001f);
        Assert.Equal(0.8024f, Ease.Bezier(0.25f, 0.1f, 0.25f, 1)(0.5f), 0.001f);
    }

    private Tween MoveTo(float x) => Tween.To(box, b => b.X, (b, value) => b.X = value, x, 1);

    private static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Frame(1 / 60.0);
    }

    private sealed class Box
    {
        public float X { get; set; }
        public Vector2 Place { get; set; }
    }
}
