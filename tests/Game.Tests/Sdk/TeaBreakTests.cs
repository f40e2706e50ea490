/*
 * Tests the tea break that a player sits through for a reward. The constructor registers a button
 * for the double gold screen, whose answers go to results: true for a reward, false for none. The
 * tests tap it, let time play on and compare the whole list, so an answer that is missing or given
 * twice fails alike.
 */
namespace Game.Tests.Sdk;

public sealed class TeaBreakTests : GameTest
{
    private readonly List<bool> results = [];
    private readonly AdsUtils button;

    public TeaBreakTests()
    {
        EnterAs(SamplePlayer.Mid);
        button = AdsManager.Instance.addUtils(AdsScene.SCENE_DOUBLE_REWARD_GOLD, results.Add);
    }

    [Fact]
    public void A_double_click_rewards_once_and_another_screen_is_refused()
    {
        var (other, counted) = (new List<bool>(), 0);
        Hub.playAdsSuccAction += _ => counted++;
        button.btnEvent();
        // No frame passes between the taps. The second tap of the same button gets no answer of
        // its own, while the other screen is told false.
        button.btnEvent();
        AdsManager.Instance.addUtils(AdsScene.SCENE_REVIVE, other.Add).btnEvent();
        Play(8);
        Assert.Equal([true], results);
        Assert.Equal([false], other);
        Assert.Equal(1, counted);
    }

    [Fact]
    public void A_break_that_ends_after_its_screen_waits_for_the_next_tap()
    {
        var later = new List<bool>();
        button.btnEvent();
        Open<TeaBreakWindow>();
        // The screen goes away during its break, so nobody is there to answer at the end. The next
        // button of the same scene is paid at its first tap without a break, and only once: the
        // tap after that opens the window again.
        AdsManager.Instance.removeUtils(button.adScene);
        Play(5);
        AdsManager.Instance.addUtils(button.adScene, later.Add).btnEvent();
        Assert.Equal([true], later);
        AdsManager.Instance.getUtils(button.adScene)!.btnEvent();
        Open<TeaBreakWindow>();
    }

    [Fact]
    public void Closing_early_gives_nothing_and_the_button_still_works()
    {
        button.btnEvent();
        Open<TeaBreakWindow>();
        Press(Key.Escape);
        Play(4);
        button.btnEvent();
        Play(5);
        // The order counts: false for the break that was closed, then true for the one that was
        // sat through.
        Assert.Equal([false, true], results);
    }

    [Fact]
    public void A_break_that_does_not_load_gives_a_notice()
    {
        Failures.Set("ad-load");
        button.btnEvent();
        Play(4.5f);
        // The notice is expected in the 0.7 seconds after the first 4.5, so about five seconds
        // after the tap.
        Tells("茶還沒泡好，請稍後再試", () => Play(0.7f));
    }

    [Fact]
    public void A_network_without_a_placement_answers_once()
    {
        // With no placement left, the tap must end in a single false and not stay unanswered.
        AdsManager.Instance.currentNetwork.rewardedVideoAd.Clear();
        button.btnEvent();
        Play(6);
        Assert.Equal([false], results);
    }

    [Theory]
    [InlineData("ad-start")]
    [InlineData("ad-load")]
    [InlineData("ad-show")]
    public void A_failure_is_answered_and_locks_nothing(string step)
    {
        Failures.Set(step);
        button.btnEvent();
        Play(0.5f);
        AdsManager.Instance.ScheduleRequestVideoAd(); // a background load must not end the wait
        Play(6);
        Assert.Equal([false], results);
        // Called without a step, this clears the failure. The same button then pays, which shows
        // that the failed try left no lock behind.
        Failures.Set();
        button.btnEvent();
        Play(6);
        Assert.Equal([false, true], results);
    }
}
