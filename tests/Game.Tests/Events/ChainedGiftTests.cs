/*
 * Checks two events in which gifts are taken in a fixed order, the next one opening when the one
 * before it is gone. Ruler and Vine are read from Hub at each use. The tests take gifts through
 * the hub or by a tap, move time on with Skip, and call TurnCalendar before they look at the new
 * state.
 */
namespace Game.Tests.Events;

public sealed class ChainedGiftTests : GameTest
{
    private static ChainedGiftHDData Ruler => Hub.chainedGiftHDData;

    private static ChainedGiftHD2DataRoot Vine => Hub.chainedGiftHD2Data;

    [Fact]
    public void Only_the_free_head_is_given_and_both_rows_are_fresh_after_an_absence()
    {
        EnterInWeek(3);
        var theme = Vine.currentTheme;
        // The second slot is not at the head yet, so claiming it must leave the index at 0.
        Hub.chainedGiftHD2ClaimReward(Vine.currentSlots[1]);
        Assert.Equal(0, Vine.currentSlotIndex);
        // Every slot is tried in order, but the index stops at 3: the free claim does not pass the
        // fourth slot, and those behind it stay shut.
        Vine.currentSlots.ForEach(Hub.chainedGiftHD2ClaimReward);
        Assert.Equal((3, false), (Vine.currentSlotIndex, HasDot(RedPointKey.ChainedGift2SideBtn)));
        Assert.True(Hub.chainedGiftHDTryBuyPack());

        Skip(TimeSpan.FromDays(8));
        TurnCalendar();
        // Eight days on, Ruler sells nothing while Vine has begun again with another theme.
        Assert.False(Hub.chainedGiftHDTryBuyPack());
        Assert.Equal((0, true), (Vine.currentSlotIndex, HasDot(RedPointKey.ChainedGift2SideBtn)));
        Assert.NotEqual(theme, Vine.currentTheme);

        Skip(TimeSpan.FromDays(77));
        TurnCalendar();
        Assert.Equal((0, true), (Ruler.currentUnlockedPackIndex, HasDot(Ruler.redPointKey)));
    }

    [Fact]
    public void An_open_chain_goes_on_after_a_gift_and_begins_anew_with_the_week()
    {
        EnterInWeek(3);
        var view = Open(new ChainedGiftHD2Window()).viewNode;
        Tap(view.pricedPackNode1.purchaseButton);
        CloseRewards();
        // The number changes some time after the rewards are closed, so the test has to wait for
        // it.
        PlayUntil(() => view.pricedPackNode1.numberLabel.Text == "2");

        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        // The window has stayed open over the change of week and must show the new chain by
        // itself.
        Assert.Equal(("1", $"0/{Vine.currentSlots.Count}"), (view.pricedPackNode1.numberLabel.Text, view.takenLabel.Text));
    }

    [Fact]
    public void Free_gifts_that_he_has_left_when_the_week_ends_come_by_mail()
    {
        EnterInWeek(1);
        Hub.chainedGiftHD2ClaimReward(Vine.Head!);

        Skip(TimeSpan.FromDays(7));
        TurnCalendar();

        var letter = Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "順藤摸瓜");
        // EndsWith leaves open which rewards stand in front of these two.
        Assert.EndsWith("gem 20, iron 500", string.Join(", ", letter.rewards.Select(static one => $"{one.Key} {one.Value}")));
    }
}
