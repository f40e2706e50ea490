/*
 * Checks that patron cards pay once a day, bundle rewards the player has not yet seen, and end at
 * the right midnight. The tests give cards by name, move the clock with Skip and let frames run
 * with Play or PlayUntil, because the daily payment happens while the game runs. Results are read
 * from the reward window, the gem count or the card's own times.
 */
namespace Game.Tests.Store;

public sealed class PatronTests : GameTest
{
    public PatronTests() => EnterAs(SamplePlayer.Mid);

    [Fact]
    public void Two_cards_pay_in_one_window_and_again_after_midnight()
    {
        Give("patron1300", 1);
        Play(1);
        Give("patron1301", 1);
        var window = Open<RewardWindow>();
        // The cards were given a second apart, yet one window shows a single merged entry of 150
        // and names both cards.
        Assert.Equal((150, 2), (Assert.Single(window.reward).count, window.patronDataList.Count));
        window.CloseBtnEvent();

        Skip(TimeSpan.FromHours(1));
        Play(4);
        Assert.IsNotType<RewardWindow>(Top);
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => !Hub.PatronCards[0].claimedToday);
        // The gems are read between the flag falling at the new day and its rising with the
        // payment. Read any earlier or later, the difference of 150 could include another day or
        // miss this one.
        var gems = Hub.resourceCount(Resource.Gem);
        PlayUntil(() => Hub.PatronCards[0].claimedToday);
        Assert.Equal(gems + 150, Hub.resourceCount(Resource.Gem));
    }

    [Fact]
    public void Who_leaves_the_game_alone_for_two_nights_finds_both_rewards_in_one_window()
    {
        Give("patron1300", 1);
        var oneDay = Open<RewardWindow>();
        var gems = Assert.Single(oneDay.reward).count;
        oneDay.HideImmediately();
        Main.enterPowerSavingMode();
        Play(2);
        for (var night = 0; night < 2; night++)
        {
            Skip(TimeSpan.FromDays(1));
            Play(5);
            // In power saving mode no window may open, so the two nights pile up and waking shows
            // them as one entry of twice the daily amount.
            Assert.Null(Top);
        }

        Main.powerSavingObject!.wakeUp();
        Assert.Equal(2 * gems, Assert.Single(Open<RewardWindow>().reward).count);
    }

    [Fact]
    public void A_card_pays_each_day_also_after_the_clock_was_weeks_ahead()
    {
        Give("patron1300", 1);
        // The clock first runs 20 days ahead and then returns. If the card kept the day end from
        // the future, it would pay nothing until that day came, so the end must fall back to the
        // next midnight.
        foreach (var days in new[] { 20, -20 })
        {
            Skip(TimeSpan.FromDays(days));
            Play(5);
        }

        Assert.Equal(NTPManager.Instance.ZeroTimeStamp, Hub.PatronCards[0].dayEndTime, tolerance: 5);
    }

    [Fact]
    public void A_window_that_waits_for_the_player_names_the_cards_of_all_its_days()
    {
        Main.enterPowerSavingMode();
        foreach (var card in new[] { "patron1300", "patron1301" })
        {
            Give(card, 1);
            Play(3);
        }

        Main.powerSavingObject!.wakeUp();
        Assert.Equal(Hub.PatronCards.Take(2).ToHashSet(), Open<RewardWindow>().patronDataList.ToHashSet());
    }

    [Fact]
    public void A_card_ends_after_its_last_midnight_and_takes_its_benefits_along()
    {
        var (card, limit) = (Hub.PatronCards[0], Hub.getMaxSTCount(0));
        Give("patron1300", 1);
        Assert.Equal(Now.Date.AddDays(30).AddSeconds(2), DataTimeConvert.toLocalDateTime(card.endTime));
        Give("patron1300", 1);
        // The second card is added to the end of the first, giving 30 + 30 = 60 days, and does not
        // start again from today. The limit below still rises by just one, as the benefit is not
        // doubled.
        Assert.Equal(Now.Date.AddDays(60).AddSeconds(2), DataTimeConvert.toLocalDateTime(card.endTime));
        Assert.Equal(limit + 1, Hub.getMaxSTCount(0));

        Skip(TimeSpan.FromDays(60));
        PlayUntil(() => !card.active);
        Assert.Equal((limit, 0), (Hub.getMaxSTCount(0), card.getDailyReward().count));
    }

    /// <summary>
    /// Sixty days from February cross the start of summer time in Berlin, and sixty from September
    /// cross its end. Adding 60 times 24 hours would land an hour beside midnight, so the end has
    /// to be counted in calendar days.
    /// </summary>
    [Theory]
    [InlineData("2027-02-10T10:00Z")]
    [InlineData("2027-09-20T10:00Z")]
    public void A_card_that_is_renewed_ends_at_midnight_though_the_clocks_change(string date)
    {
        Time.LetFramesDriveTheClock(DateTimeOffset.Parse(date), Zones.Find("Europe/Berlin"));
        Give("patron1300", 1);
        Give("patron1300", 1);
        Assert.Equal(Now.Date.AddDays(60).AddSeconds(2), DataTimeConvert.toLocalDateTime(Hub.PatronCards[0].endTime));
    }
}
