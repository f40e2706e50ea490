/*
 * Drives Global with a clock that only frames move, so a test can let seconds or an hour pass in
 * one call. One test counts the calls and saves of timed data, the other counts how often the
 * Loading scene is entered after an absence.
 */
namespace Game.Tests.App;

/// <summary>The clock, and a player who leaves the game and comes back.</summary>
public sealed class GlobalTests : GameTest
{
    public GlobalTests()
    {
        WithoutContent();
        Time.LetFramesDriveTheClock(new DateTimeOffset(2026, 5, 4, 12, 0, 0, TimeSpan.Zero));
    }

    [Fact]
    public void Timed_data_hears_the_time_once_a_second_and_is_saved_once()
    {
        NTPManager.Instance.UseOwnClock();
        var (first, second) = (new Timed(), new Timed());
        var saves = 0;
        var handler = VipDataHandler.Instance;
        handler.ReadConfig("{}"u8.ToArray());
        handler.ReloadUserData(null, null);
        handler.packAction = (_, _) => saves++;
        Global.Instance.addUpdateTime(first, handler);
        // Both objects share one handler, so two updates that return true must lead to a single
        // packAction.
        Global.Instance.addUpdateTime(second, handler);
        GameLoop.Frame(Time.FixedStep);
        // One long frame brings one call, not one for each second that it covers.
        GameLoop.Frame(2.5);
        GameLoop.Frame(0.5);
        Assert.Equal((1, 1, 1), (first.Calls, second.Calls, saves));
    }

    /// <summary>
    /// The two absences lie ten seconds on either side of 3600.
    /// </summary>
    [Theory]
    [InlineData(3590, false)]
    [InlineData(3610, true)]
    public void After_an_hour_away_the_game_begins_anew(int seconds, bool anew)
    {
        var loadings = 0;
        SceneLoader.Register((int)SceneName.Loading, nameof(SceneName.Loading), () => loadings++);
        SceneLoader.Register((int)SceneName.Education, nameof(SceneName.Education), static () => { });
        // Read for its effect only: Global has to exist before the player leaves.
        _ = Global.Instance;
        SceneLoader.Load(nameof(SceneName.Education));
        GameLoop.Frame(Time.FixedStep);
        AppLife.Leave();
        GameLoop.Frame(seconds);
        AppLife.Return();
        for (var i = 0; i < 20; i++)
            GameLoop.Frame(Time.FixedStep);
        Assert.Equal(anew ? 1 : 0, loadings);
    }

    private sealed class Timed : IUpdateTimeObject
    {
        public int Calls { get; private set; }

        public bool updateByNtpTime(int ntpTime)
        {
            Calls++;
            return true;
        }
    }
}
