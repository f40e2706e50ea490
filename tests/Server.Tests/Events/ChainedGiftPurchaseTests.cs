/*
 * Plays the two chains of gifts, in which only the head can be taken and taking it moves the index
 * on. The first test goes through free gifts, a cancelled purchase and paid ones. The second lets
 * a payment arrive a week late, when the chain has already started again. Purchases go through
 * TillWindow, and their effect is awaited since it comes some frames later.
 */
namespace Server.Tests;

public sealed class ChainedGiftPurchaseTests : GameTest
{
    private static ChainedGiftHDData Ruler => Hub.chainedGiftHDData;

    private static ChainedGiftHD2DataRoot Vine => Hub.chainedGiftHD2Data;

    [Fact]
    public void Gifts_go_in_order_and_a_cancelled_purchase_can_be_made_again()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        var button = OpenFromList<ChainedGiftHDWindow>(Ruler).viewNode.pricedPackNode1.purchaseButton;
        Assert.True(HasDot(Ruler.redPointKey));
        Tap(button);
        Tap(button);
        // Two quick taps on a free gift must take one only, so the index is 1 and not 2.
        Play(1);
        Assert.Equal(1, Ruler.currentUnlockedPackIndex);
        // The data is moved on without the window until the head has a price.
        while (Ruler.Head!.IsFree)
            Ruler.increasePackIndex();
        Tap(button); // the cards catch up
        Play(1.5);

        var head = Ruler.currentUnlockedPackIndex;
        Tap(button);
        Tap(Open<TillWindow>().viewNode.cancelBtn);
        Play(1);
        (Top as SimpleAlertWindow)?.CloseBtnEvent();
        Play(1);
        // Cancelling leaves the head where it was, and a gift with a price shows no dot.
        Assert.Equal((head, false), (Ruler.currentUnlockedPackIndex, HasDot(Ruler.redPointKey)));

        var gems = Hub.totalGem;
        Tap(button);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => Ruler.currentUnlockedPackIndex > head);
        Assert.Equal((head + 1, gems + 60), (Ruler.currentUnlockedPackIndex, Hub.totalGem));

        while (Vine.isHeadFree())
            Hub.chainedGiftHD2ClaimReward(Vine.Head!);
        Play(1);
        var melon = Vine.currentSlotIndex;
        Hub.chainedGiftHD2PurchaseReward(Vine.Head!);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => Vine.currentSlotIndex == melon + 1);
        // A pending entry left behind would mean that the purchase was not settled.
        Assert.Empty(Vine.purchasePendingDict);
    }

    [Fact]
    public void A_gift_paid_after_its_week_is_that_weeks_and_leaves_the_new_vine_alone()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        while (Vine.isHeadFree())
            Hub.chainedGiftHD2ClaimReward(Vine.Head!);
        Play(1);
        var begun = Vine.period;
        Assert.Equal("ironMelon", Vine.currentTheme);
        Hub.chainedGiftHD2PurchaseReward(Vine.Head!);
        // Set before the till is confirmed, so the order is still open when the notice comes and
        // the week ends.
        Failures.Set("pay-late");
        Tap(Open<TillWindow>().viewNode.takeBtn);
        Play(31);
        Confirm("遲遲沒有回音");

        ComeBack(TimeSpan.FromDays(7));
        SimpleRewardListConfig? given = null;
        Hub.chainedGiftHD2RewardClaimedEvent += (rewards, _) => given = rewards;
        PlayUntil(() => given != null);

        Assert.Contains(given!, static one => one.rewardId == Resource.Iron);
        // The late payment gives the old week's iron, yet the new chain stays at slot 0: it must
        // not count as a step there.
        Assert.Equal((begun + 1, "goldMelon", 0), (Vine.period, Vine.currentTheme, Vine.currentSlotIndex));
        Assert.Empty(Vine.purchasePendingDict);
    }
}
