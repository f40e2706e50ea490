/*
 * Buys parcels as a player does, through the page and the till, and follows the paid flags, the
 * gems and the state of the rope. Buy and CloseNews lead each purchase back to the JXHL window,
 * from which the next tap is made. One test calls Pile.claim directly, to bring in a payment for
 * all parcels after one has been bought singly.
 */
using JXHLUI;

namespace Server.Tests;

/// <summary>Three parcels on one cord, by taps and at the till.</summary>
public sealed class JXHLTests : GameTest
{
    private static JXHLDataRoot Pile => Hub.jxhlDataRoot!;

    /// <summary>
    /// Index 0 is the free parcel and indexes 1 to 3 are the ones with a price. The values are
    /// copied into a new array at each access.
    /// </summary>
    private static bool[] Paid => [.. Pile.dataList.Select(item => item.paid)];

    private static void Buy(Button button)
    {
        Tap(button);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => Top is RewardWindow);
        CloseNews();
    }

    /// <summary>
    /// Closes one reward window after another, with half a second for the next to appear, until the
    /// JXHL window is on top. Another kind of window makes the cast throw and the test fail.
    /// </summary>
    private static void CloseNews()
    {
        Play(0.5);
        while (Top is not JXHLWindow)
        {
            ((RewardWindow)Top!).CloseBtnEvent();
            Play(0.5);
        }
    }

    [Fact]
    public void The_free_parcel_is_there_once_a_run_and_the_cord_holds_until_one_is_bought()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        PlayUntil(() => Pile.openData!.model != null);
        Assert.True(HasDot("JXHL"));
        var page = OpenFromList<JXHLWindow>(Pile).Page<JXHLNode>()!;
        var (gems, points) = (Hub.totalGem, Hub.vipDataRoot.totalVipPoint);

        Tap(page.freeNode.takeButton);
        // A second tap on the same button must bring nothing: the gems rise by 50 once.
        Tap(page.freeNode.takeButton);
        CloseNews();
        Assert.Equal((gems + 50, false), (Hub.totalGem, HasDot("JXHL")));

        Buy(page.buyAllNode.buyAllBtn);
        Assert.Equal([true, true, true, true], Paid);
        // Counted from the start: 50 gems from the free parcel and 50 from the three others
        // together.
        Assert.Equal((gems + 100, points + 40, "alone"), (Hub.totalGem, Hub.vipDataRoot.totalVipPoint, page.buyAllNode.rope.SelectedPage));

        ComeBack(TimeSpan.FromMinutes(1));
        PlayUntil(() => Pile.openData!.model != null);
        Assert.Equal([true, true, true, true], Paid);

        ComeBack(TimeSpan.FromDays(42)); // he has never seen it closed
        PlayUntil(() => Pile.openData!.model != null);
        Play(1);
        Assert.Equal([false, false, false, false], Paid);
        Assert.True(HasDot("JXHL"));
    }

    [Fact]
    public void Who_deletes_his_game_takes_no_run_into_the_next_one()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        PlayUntil(() => Pile.Run.Period > 0);
        Reloads(static () => Account.cleanup());
        Assert.Equal(0, Pile.Run.Period); // or its end would bring him a letter
    }

    [Fact]
    public void A_single_parcel_unties_the_others_and_a_late_payment_for_all_brings_only_what_is_left()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        var page = OpenFromList<JXHLWindow>(Pile).Page<JXHLNode>()!;
        var gems = Hub.totalGem;
        // Parcel 3 alone brings 30 of the 50 gems that all three hold.
        Buy(page.packNode3.buyButton);
        Assert.Equal([false, false, false, true], Paid);
        Assert.Equal((gems + 30, "untied"), (Hub.totalGem, page.buyAllNode.rope.SelectedPage));

        // The product for all parcels now covers parcels 1 and 2, so 20 gems remain. The free
        // parcel is not part of it and stays unpaid.
        var rest = Pile.claim(Pile.config.BuyAllShopProductId, markClaim: true);
        Assert.Equal((20, 8), (rest.Where(one => one.rewardId == Resource.Gem).Sum(one => one.count), rest[0].count));
        Assert.Equal([false, true, true, true], Paid);

        Give("jxhlPack3", 1); // a reward that stands for a parcel
        // 30 from the purchase and 30 from this gift. The 20 that claim returned are not in the
        // total, since it hands the rewards back and does not credit them.
        Assert.Equal(gems + 60, Hub.totalGem);
    }
}
