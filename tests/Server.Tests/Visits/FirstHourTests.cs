namespace Server.Tests;

/// <summary>A new player who does what the tutorial's hand and the badges say, by taps alone.</summary>
[BeginsFirst]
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
        RewardWatch.Begin();

        using var closed = new ClosedWindows();
        var (window, since) = (OpenWindow, 0);
        for (var minute = 1; minute <= 60; minute++)
        {
            Play(60, framesPerSecond: 30);
            Look($"minute {minute:00}");
            if (OpenWindow != window)
                (window, since) = (OpenWindow, minute);
            Assert.True(window == null || minute - since < WindowPatience, $"He has been at {Place} since minute {since}.");
            Assert.True(log.LongestStall * 60 < StagePatience, $"No new stage for {StagePatience} minutes.");
        }

        var best = log.Stages[^1].Stage;
        Assert.True(best >= LeastStage, $"After an hour he has only come to stage {best}.");
        SceneObject.FindFirst<AutoPlayer>()!.Owner.Destroy(); // he remembers the windows of his last steps
        Touch(InputKind.TouchCancelled, default); // the screen remembers what his finger was on
        Play(1);
        Assert.Equal("", closed.Kept());
    });

    /// <summary>Its name: the hour's own variable would keep the window itself in memory, although it may just be closing.</summary>
    private static string? OpenWindow => Top?.Name;
}
