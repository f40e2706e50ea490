/*
 * Follows the beginner's pack from its offer to its last payment. Reaching certain stages or
 * losing a battle puts it on offer, and buying it pays one part at once and two more on later
 * days. The tests move time with ComeBack or Skip and compare balances, the status of each day and
 * the gems that arrive by mail. The constructor launches the mid player for each test and raises
 * the level limit.
 */
namespace Server.Tests;

public sealed class BeginnersPackTests : GameTest
{
    public BeginnersPackTests()
    {
        LaunchAs(SamplePlayer.Mid);
        ReadsPrompts = true;
        // The limit decides where the trigger stages end: with 110 the last one is 105, although
        // the test asks up to stage 200.
        Hub.beginnersPackConfig.applyOverride(new() { ["lvUpperLimit"] = 110 });
    }

    private static BeginnersPackData Offer => Hub.beginnersPackData;

    [Fact]
    public void It_pops_up_at_its_stages_but_not_while_it_is_on_offer()
    {
        Assert.Equal([36, 45, 60, 75, 90, 105], Enumerable.Range(1, 200).Where(Offer.isTriggerStage));
        // Nothing is on offer yet, so the purchase is refused.
        Assert.False(Hub.purchaseBeginnersPack());

        DevSteps.GoToStage(104);
        Assert.False(Offer.triggeredToday);
        // Going from 104 to 106 passes the trigger stage 105, which 104 had not reached.
        DevSteps.GoToStage(106);
        Open<BeginnersPackWindow>().CloseBtnEvent();
        var end = Offer.closingTime;
        // Time has to pass before the defeat; an offer started anew would then have a different
        // closing time.
        Play(2);
        Hub.onBattleFail();
        Assert.Equal(end, Offer.closingTime);
    }

    [Fact]
    public void Bought_after_a_defeat_it_pays_day_by_day_and_mails_what_is_left()
    {
        var (gems, points) = (Hub.totalGem, Hub.vipDataRoot.totalVipPoint);
        BuyAfterDefeat();
        Assert.Equal((gems + 100, points + 30), (Hub.totalGem, Hub.vipDataRoot.totalVipPoint));
        Assert.Equal([BeginnersPackStatus.Claimed, BeginnersPackStatus.Lock, BeginnersPackStatus.Lock], Offer.packStats);
        Assert.False(Hub.purchaseBeginnersPack());

        ComeBack(TimeSpan.FromDays(1));
        Play(2);
        PopupManager.Instance.HideAllWindow();
        Assert.True(Hub.beginnerspackShouldRedDot());
        gems = Hub.totalGem;
        // On the second day the same button claims instead of buying: no till opens and the VIP
        // points stay as they were.
        Tap(Open(new BeginnersPackWindow()).viewNode.purchaseButton);
        Assert.Equal((gems + 100, points + 30), (Hub.totalGem, Hub.vipDataRoot.totalVipPoint));
        Assert.Equal([BeginnersPackStatus.Claimed, BeginnersPackStatus.Claimed, BeginnersPackStatus.Lock], Offer.packStats);

        ComeBack(TimeSpan.FromDays(7));
        Play(3);
        Assert.Equal([BeginnersPackStatus.Claimed, BeginnersPackStatus.Claimed, BeginnersPackStatus.Claimed], Offer.packStats);
        // Only the third day was left, and its 150 gems come by mail.
        Assert.Equal(150, MailedGems());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_stays_away_for_a_week_gets_every_day_by_mail(bool leavesTheGameOpen)
    {
        BuyAfterDefeat();
        if (leavesTheGameOpen)
            Skip(TimeSpan.FromDays(8)); // the computer slept
        else
            ComeBack(TimeSpan.FromDays(8));
        Play(3);
        // The first day was paid at the purchase, so the mail holds 100 for day two and 150 for
        // day three.
        Assert.Equal(100 + 150, MailedGems());
    }

    private static void BuyAfterDefeat()
    {
        Hub.onBattleFail();
        Tap(Open<BeginnersPackWindow>().viewNode.purchaseButton);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        // Waits for the reward window, so that the pack is delivered before the caller looks at
        // balances or moves the clock.
        Open<RewardWindow>();
    }

    /// <summary>
    /// Single demands exactly one such mail: missed days must come together, and a second mail
    /// fails the test even if the sum is right.
    /// </summary>
    private static double MailedGems() => Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "限時獎勵補發")
        .rewardList.Where(static one => one.rewardId == Resource.Gem).Sum(static one => one.count);
}
