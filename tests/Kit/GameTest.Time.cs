using System.Runtime.CompilerServices;

namespace TestKit;

// Game time. A frame takes a sixtieth of a second on the test's clock and waits for files and for the server's answers, so no
// test sleeps and none depends on the machine's speed.
public abstract partial class GameTest
{
    /// <summary>Seconds of game time after which a test stops waiting.</summary>
    private const int Patience = 120;

    /// <summary>Updates objects that the test has created and no scene updates. Reset when the program ends.</summary>
    protected static Action? AfterEachFrame { get; set; }

    /// <summary>
    /// Leaves the introduction, the rating, the calendar, the list of events and the beginners' pack open. Otherwise the driver
    /// closes them.
    /// </summary>
    protected static bool ReadsPrompts { get; set; }

    /// <summary>Runs the tutorial as for a player. Otherwise no guide starts.</summary>
    protected static bool FollowsGuides
    {
        get => !Game.Guide.GuideDataHandler.IsSwitchedOff;
        set => Game.Guide.GuideDataHandler.IsSwitchedOff = !value;
    }

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Frame(Time.FixedStep);
    }

    /// <param name="framesPerSecond">10 plays long times with a sixth of the frames.</param>
    protected static void Play(double seconds, int framesPerSecond = 60)
    {
        for (var frames = Math.Round(seconds * framesPerSecond); frames > 0; frames--)
            Frame(framesPerSecond == 60 ? Time.FixedStep : 1.0 / framesPerSecond);
    }

    protected static void PlayUntil(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        for (var frames = 0; !isSo(); frames++)
        {
            if (frames == Patience * 60)
                Assert.Fail($"Never in {Patience} s: {what}. On top is {Top?.GetType().Name ?? "no window"}.");
            Frame(Time.FixedStep);
        }
    }

    /// <summary>
    /// Moves the date of game and server while the game stays open, and plays a second, in which the game notices it.
    /// </summary>
    protected static void Skip(TimeSpan time)
    {
        DevSteps.Skip(time);
        Play(1);
    }

    private static void Frame(double seconds)
    {
        GameLoop.Frame(seconds);
        AfterEachFrame?.Invoke();
        if (ReadsPrompts)
            return;

        (UIRoot.Instance.TopWindow as GameIntroduceWindow)?.CloseBtnEvent();
        (UIRoot.Instance.TopWindow as RateWindow)?.HideImmediately();
        (UIRoot.Instance.TopWindow as Game.Social.ScoreUploadWindow)?.HideImmediately(); // most tests have no server
        (UIRoot.Instance.TopWindow as Game.Store.BeginnersPackWindow)?.HideImmediately();
        if (UIRoot.Instance.TopWindow is Game.Events.SignInWindow { CameByItself: true } calendar)
            calendar.HideImmediately();
        if (UIRoot.Instance.TopWindow is Game.Events.HDListWindow { CameByItself: true } events)
            events.HideImmediately();
        if (UIRoot.Instance.TopWindow is Game.Events.BountyWindow { CameByItself: true } bounty)
            bounty.HideImmediately();
    }
}
