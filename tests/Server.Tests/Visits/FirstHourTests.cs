namespace Server.Tests;

/// <summary>A new player who does what the tutorial's hand and the badges say, by taps alone.</summary>
public sealed class FirstHourTests : VisitTest
{
    /// <summary>
    /// The most minutes that he may spend in one window, and without a new best stage. He tries a window for a minute and a half.
    /// </summary>
    private const int WindowPatience = 5, StagePatience = 30;

    /// <summary>He should reach stage 40 within half an hour, so less than this is far too little.</summary>
    private const int LeastStage = 30;

    [Fact]
    public void He_gets_on_and_is_never_stuck() => Visit(() =>
    {
        (ReadsPrompts, FollowsGuides) = (true, true);
        var tables = GameTables.Load();
        tables.Chests!.Chance = new Random(7);
        StartServer(tables);
        var log = new JourneyLog();
        BeginLaunch("first hour");
        AutoPlayer.Begin(log);

        var (window, since) = (Top, 0);
        List<WeakReference<Window>> opened = [];
        for (var minute = 1; minute <= 60; minute++)
        {
            for (var second = 0; second < 60; second++)
            {
                Play(1, framesPerSecond: 30);
                opened.AddRange(UIRoot.Instance.Children.OfType<Window>().Select(static open => new WeakReference<Window>(open)));
            }

            Look($"minute {minute:00}");
            if (Top != window)
                (window, since) = (Top, minute);
            Assert.True(window == null || minute - since < WindowPatience, $"He has been at {Place} since minute {since}.");
            Assert.True(log.LongestStall * 60 < StagePatience, $"No new stage for {StagePatience} minutes.");
        }

        var best = log.Stages[^1].Stage;
        Assert.True(best >= LeastStage, $"After an hour he has only come to stage {best}.");
        SceneObject.FindFirst<AutoPlayer>()!.Owner.Destroy(); // he remembers the windows of his last steps
        Play(1);
        Assert.Equal(0, CountClosed(opened));
    });

    /// <summary>The closed windows that somebody keeps in memory, with all their elements and pictures.</summary>
    private static int CountClosed(List<WeakReference<Window>> opened)
    {
        Living.CountPictures(); // collects the garbage
        return opened.Select(static seen => seen.TryGetTarget(out var window) && window.IsDisposed ? window : null).OfType<Window>().Distinct().Count();
    }
}
