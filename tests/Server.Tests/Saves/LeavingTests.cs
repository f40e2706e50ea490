/*
 * Leaves a running game by closing it, minimising it, killing it or staying away, and checks gold,
 * clock and midnight afterwards. The constructor starts the profile "home" shortly before
 * midnight, and later launches in a test use the same profile. FindTreasure adds a large sum of
 * gold, and Treasures counts how many such sums are there after the return.
 */
using EducationUI;
using LoadingUI;

namespace Server.Tests;

/// <summary>
/// The whole game with its server, and a player who leaves at any moment. He lives eight hours east of Greenwich.
/// </summary>
public sealed class LeavingTests : GameTest
{
    /// <summary>More gold than any battle of these tests gives.</summary>
    private const double Treasure = 1e9;

    private static readonly TimeSpan Home = TimeSpan.FromHours(8);

    public LeavingTests()
    {
        // Two minutes before midnight at his home, which the midnight test relies on.
        SetDate(new DateTimeOffset(2026, 5, 4, 23, 58, 0, Home));
        BeginLaunch("home");
        PlayUntil(() => IsPlaying);
    }

    /// <summary>
    /// Unlike IsOnMainScreen, this allows a window on top, as long as it is not the loading.
    /// </summary>
    private static bool IsPlaying =>
        EducationNode.Instance is { hadStartBattleOver: true } && UIRoot.Instance.TopWindow?.Content is not LoadingNode;

    /// <summary>
    /// The cast cuts off the fraction, so gold from battles does not count: 1.2e9 is one treasure.
    /// </summary>
    private static int Treasures => (int)(EducationNode.Instance!.mainData.resourceShowCount(Resource.Gold) / Treasure);

    [Fact]
    public void Closing_the_window_in_any_step_of_the_loading_costs_nothing()
    {
        FindTreasure();
        Close();
        foreach (var step in Enum.GetValues<LoadingStep>())
        {
            BeginLaunch("home");
            // A step can pass within a single frame, so a later one will do, and so will a game
            // that already plays.
            PlayUntil(() => UIRoot.Instance.TopWindow?.Content is LoadingNode loading && loading.loadingStep >= step || IsPlaying);
            GameLoop.Frame(Time.FixedStep); // its call is on the way
            Close();
        }

        BeginLaunch("home");
        PlayUntil(() => IsPlaying);
        Assert.Equal(1, Treasures);
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(600, false)]
    [InlineData(3700, true)]
    public void He_comes_back_to_all_he_had_and_to_the_right_time(int seconds, bool loadsAnew)
    {
        // Kept to tell a reload, which makes a new instance, from a return to the same screen.
        var main = EducationNode.Instance;
        FindTreasure();
        StayAway(seconds);
        Play(1, framesPerSecond: 10);
        PlayUntil(() => IsPlaying && NTPManager.Instance.isEffective);
        Assert.Equal((1, loadsAnew), (Treasures, EducationNode.Instance != main));
        Assert.InRange(NTPManager.Instance.time - Time.Clock.GetUtcNow().ToUnixTimeSeconds(), -1, 1);
    }

    [Fact]
    public void Minimising_writes_the_save_to_the_disk()
    {
        FindTreasure();
        // No frame runs between the find and the leaving, so Leave itself must write the save
        // before the game is killed.
        AppLife.Leave();
        Assert.Equal(1, AfterBeingKilled());
    }

    [Fact]
    public void A_running_game_is_never_more_than_two_frames_ahead_of_its_save()
    {
        for (var found = 1; found <= 3; found++)
        {
            Play(found == 2 ? 61 : 1, framesPerSecond: 10); // once with an upload before it
            FindTreasure();
            for (var frame = 0; frame < 2; frame++)
                GameLoop.Frame(Time.FixedStep);
            // Each round goes on from the save that the last one restarted with, so the count
            // grows from 1 to 3.
            Assert.Equal(found, AfterBeingKilled());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(600)]
    [InlineData(3700)]
    public void His_midnight_comes_once_whether_he_watches_or_not(int secondsAway)
    {
        var midnights = 0;
        NTPManager.Instance.passZeroTime += () => midnights++;
        // 100 of the 120 seconds before midnight pass here. The 40 played after the return carry
        // even the case without absence past it.
        Play(100, framesPerSecond: 10);
        Assert.Equal(0, midnights);

        StayAway(secondsAway);
        Play(40, framesPerSecond: 10);
        Assert.Equal(1, midnights);
        // The midnight of 5 May is over, so the next one due is that of 6 May.
        Assert.Equal(new DateTimeOffset(2026, 5, 6, 0, 0, 0, Home).ToUnixTimeSeconds(), NTPManager.Instance.ZeroTimeStamp);
    }

    private static void FindTreasure() => EducationNode.Instance!.mainData.addGold(Treasure, new RewardChannel("tsk"));

    private static void StayAway(int seconds)
    {
        AppLife.Leave();
        Time.BeginFrame(seconds); // the clocks go on without a frame
        AppLife.Return();
    }

    private void Close()
    {
        AppLife.Close();
        // Closing has to go through at once, without asking him first.
        Assert.True(GameLoop.HasQuit);
    }

    private int AfterBeingKilled()
    {
        Kill();
        BeginLaunch("home");
        PlayUntil(() => IsPlaying);
        return Treasures;
    }
}
