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
        Play(1);
        Assert.Equal(1, Ruler.currentUnlockedPackIndex);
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
        Assert.Empty(Vine.purchasePendingDict);
    }
}
