/*
 * Buys packs that count towards events and checks where the money's worth ends up. The first test
 * follows one purchase through its own event and into another one two weeks later. The second
 * looks at an event that is listed only after a long absence. The third has payments arrive after
 * their run has closed. Purchases are confirmed in TillWindow and awaited through the status or
 * total that they change.
 */
using BCHDUI;
using BW2HDUI;

namespace Server.Tests;

public sealed class EventPurchaseTests : GameTest
{
    [Fact]
    public void A_gem_pack_earns_its_extra_up_to_the_limit_and_the_ledger_knows_it_two_weeks_later()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Late);
        var data = Hub.hdData8!;
        var extra = data.currData!.gemReward[2];
        Hub.buyIAP(extra.productData!.config);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => extra.status == HDClaimStatus.Complete);
        Play(2);
        PopupManager.Instance.HideAllWindow();
        // Only the pack that was bought counts: it brings 30 points, and its neighbour in the list
        // stays untouched.
        Assert.Equal((30, HDClaimStatus.None), (data.totalHdPoint, data.currData.gemReward[1].status));
        Assert.Equal([HDClaimStatus.Complete, HDClaimStatus.Complete, HDClaimStatus.None, HDClaimStatus.None], data.currData.vipRewardList.Select(reward => reward.status));

        var slate = OpenFromList<HDCommonWindow>(data).Page<BW2HDTaskNode>()!;
        Tap(slate.gemTabBtn);
        var gems = Hub.totalGem;
        Tap(((BW2HDTaskCellNode)slate.gemList.GetItem(1)!).btn);
        // The extra is 10 gems. With it taken the reward is used up and the tab has no dot.
        Assert.Equal(
            (gems + 10, HDClaimStatus.Claim, false), (Hub.totalGem, extra.status, slate.gemTabBtn.redPointStatus.SelectedIndex > 0));

        Play(1);
        ComeBack(TimeSpan.FromDays(14));
        // The other event was not running at the time of the purchase and still shows it as paid,
        // with the same 30 points.
        PlayUntil(() => Hub.hdData13!.currData?.paidReward[2].status == HDClaimStatus.Complete);
        Assert.Equal((30, 1), (Hub.hdData13!.totalHdPoint, Hub.hdData8!.currData!.gemReward[2].limit));

        Play(5); // the windows of a return come up
        PopupManager.Instance.HideAllWindow();
        Hub.buyIAP(extra.productData.config);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        // A second pack adds another 30 to the 30 already there.
        PlayUntil(() => Hub.hdData13.totalHdPoint == 60); // what he buys now counts at once
    }

    [Fact]
    public void The_bookkeeper_is_listed_only_once_he_has_a_gift_for_the_player()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        Assert.False(Hub.hdData12!.display);
        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Hub.hdData12!.period == 2);
        Assert.Contains(Hub.LiveEvents.Listed, entry => entry.Data == Hub.hdData12);
        Play(5); // the windows of a return come up
        PopupManager.Instance.HideAllWindow();
        // Read before the button is tapped, because the gift is measured as a difference.
        var dice = Hub.totalEnergy(Energy.Tour);

        Tap(Open(new HDCommonWindow(Hub.hdData12!)).Page<BCHDRewardNode>()!.confirmBtn);

        // For the 42 days away this is 5 * 42 + 140 = 350.
        Assert.Equal(dice + 5 * 42 + 140, Hub.totalEnergy(Energy.Tour));
    }

    [Fact]
    public void What_is_paid_as_the_run_ends_comes_as_gold_and_by_mail_and_not_into_a_closed_event()
    {
        // The run has two minutes left. The two waits of 31 seconds still fall into it, and the
        // minute away then leads past its end.
        SetDate(new(EventCalendar.Monday(2).Date.AddMinutes(-2), TimeSpan.Zero));
        LaunchAs(SamplePlayer.Mid);
        Failures.Set("pay-late");
        foreach (var product in new[] { Hub.storeDataRoot.getData(2102)!.cost.shopProduct!, Hub.shopProductConfigRoot.getConfigByType("signInHD1")! })
        {
            Hub.buyIAP(product);
            Tap(Open<TillWindow>().viewNode.takeBtn);
            Play(31);
            Confirm("遲遲沒有回音");
        }

        ComeBack(TimeSpan.FromMinutes(1));
        // Read before the late orders are finished, so that their gold shows as a rise.
        var gold = Hub.resourceCount(Resource.Gold);
        PlayUntil(() => Hub.iapDataRoot.instanceDatas.TrueForAll(static order => order.isFinished));
        Assert.Equal(0, Hub.hdData15!.hdPoint); // the next run would take them away
        // At least, because other gold may come in with the return. The points that came too late
        // are worth 150 boxes at his stage.
        Assert.True(Hub.resourceCount(Resource.Gold) >= gold + 150 * Hub.instantiateReward([new(SimpleRewardType.LuckyBox, 10, 1)])[0].count);
        // Two letters in this order: the first has no dice, the second does.
        Assert.Equal([false, true], Hub.rewardMailData.instanceDatas.Where(static mail => mail.name == "七日點卯")
            .Select(static mail => mail.rewards.Any(static one => one.Key == "dice"))); // only the bought track has dice
    }
}
