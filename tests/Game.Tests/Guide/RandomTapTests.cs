namespace Game.Tests.Guide;

/// <summary>A new player who taps anywhere is never held by the tutorial.</summary>
public sealed class RandomTapTests : GameTest
{
    /// <summary>MINUTES=10 makes it a long run.</summary>
    private static readonly int Minutes = int.TryParse(Environment.GetEnvironmentVariable("MINUTES"), out var minutes) ? minutes : 1;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Random_taps_leave_neither_overlay_nor_pause_behind(int seed)
    {
        FollowsGuides = true;
        EnterAs(SamplePlayer.New);
        var random = new Random(seed);
        for (var end = Now.AddMinutes(Minutes); Now < end;)
        {
            // Some taps find the hand, or he would hardly get past the first guide. The top bar leads out of the game.
            var anywhere = new Vector2(random.Next(1500), random.Next(220, 2668));
            Hold(RunningGuide != null && random.Next(5) == 0 ? Overlay.guideGesture.Position : anywhere, frames: 1);
            Play(0.3, framesPerSecond: 10);
            Assert.Equal(RunningGuide != null, Overlay.Visible);
        }

        if (RunningGuide is { } last)
            FollowGuide(last.id);
        Assert.True(Hub.hasCompleteGuide(Game.Guide.GuideId.Strikes));
        FollowsGuides = false;
        PlayUntil(() =>
        {
            Popups.HideAllWindow();
            Main.uiNode.eduTab = EduTab.None;
            return !Overlay.Visible && Main.pauseCount == 0 && Time.Scale > 0;
        });
    }
}
