/*
 * Takes the battle pass and the stage passes through purchase, claiming, restart and season end,
 * and compares the gems paid or mailed with the rows a sample player has reached. OpenPasses taps
 * its way to the pass window, and Buy leads an offer from there through its purchase window, the
 * till and the reward window and back. ComeBack then stands for leaving and returning, at once or
 * after days, to show that nothing is paid twice and that the season has turned.
 */
using BattlePassUI;

namespace Server.Tests;

public sealed class PassPurchaseTests : GameTest
{
    private static BPDataRoot Pass => Hub.bpDataRoot;

    private static double Gems => Hub.resourceData(Resource.Gem)!.count;

    [Fact]
    public void A_pass_bought_late_opens_the_reached_rows_and_claim_all_pays_each_once()
    {
        LaunchAs(SamplePlayer.Mid); // level 4
        var page = OpenPasses().bpNode!;
        page.tab.SelectedPage = "reward";
        Frames(2);
        Assert.Equal("Lock", page.rewardList.RowInView(0)!.paidNode.status.SelectedPage);

        // The sums run from this point: 100 gems with the purchase, 40 from the first row's paid
        // reward, then 20 + 30 + 60 by claiming all, so 250 in the end.
        var before = Gems;
        Buy<BattlePassPurchaseWindow>(page.paidBtn);
        Assert.Equal(100, Gems - before);
        Assert.Equal("Unlock", page.rewardList.RowInView(0)!.paidNode.status.SelectedPage);

        Tap(page.rewardList.RowInView(0)!.paidNode);
        Assert.Equal(100 + 40, Gems - before);
        Tap(page.claimAllRewardButton.button);
        Open<RewardWindow>();
        Assert.Equal(100 + 40 + 20 + 30 + 60, Gems - before); // the last are from the stage passes, behind the other tabs

        ComeBack();
        Assert.True(Pass.cycle.paid);
        Assert.False(Pass.hasClaimableReward());
        // Buying the pass opens reached rows alone: at level 4 the indexes 0 to 3 are open, and
        // the fifth row stays locked although the pass is paid.
        Assert.Equal(TrackStatus.Lock, Pass.StatusOf(Pass.Rows[4], RewardTrack.Paid));
    }

    [Theory]
    [InlineData(true, 20 + 30)] // rows 1 to 4, without the paid reward that he took
    [InlineData(false, 20)]
    public void A_new_season_starts_unpaid_and_what_he_has_reached_and_left_comes_by_mail(bool buys, int mailedGems)
    {
        LaunchAs(SamplePlayer.Mid);
        if (buys)
            Give("bpActivateObj", 1);
        // The paid claim succeeds exactly when the pass is active, so its result must equal buys.
        Assert.Equal(buys, Hub.claimBPRewardByPaid(Pass.currData!.rewards[1]));
        Frames(2);

        ComeBack(TimeSpan.FromDays(60));
        Assert.Equal((false, 0, mailedGems), (Pass.cycle.paid, Pass.active.level, MailedGems()));
        Assert.DoesNotContain(Pass.currData!.rewardList, row => row.unlock || row.paid);
        Assert.False(Main.redPointManager.getRedPointObj(RedPointKey.BattlePassRewardTab).isRedPoint);

        // A second return must not mail again; another delivery would double the sum, say from 50
        // to 100.
        ComeBack();
        Assert.Equal(mailedGems, MailedGems());
    }

    [Fact]
    public void Tasks_that_are_done_when_the_season_ends_still_raise_his_level_for_the_mail()
    {
        LaunchAs(SamplePlayer.Mid);
        // Finishes tasks without claiming them, so the level they are worth must be counted while
        // the season closes.
        Hub.statTG(new TaskParameters(1000));
        Play(1);
        ComeBack(TimeSpan.FromDays(60));
        Assert.Equal(40, MailedGems()); // instead of 20
    }

    /// <summary>The next season would get what he pays for this one.</summary>
    [Fact]
    public void What_still_lies_at_the_till_when_its_season_ends_is_no_longer_sold()
    {
        LaunchAs(SamplePlayer.Late);
        foreach (var type in new[] { ShopProductType.battlePass, ShopProductType.loginBonus, ShopProductType.trialBonus, ShopProductType.signIn })
        {
            Hub.buyIAP(Hub.shopProductConfigRoot.getConfigByType(type)!);
            var till = Open<TillWindow>();
            Skip(TimeSpan.FromDays(31));
            Play(3);
            Assert.False(till.IsShowing);
            Popups.HideAllWindow();
            Play(1);
        }
    }

    [Fact]
    public void A_track_of_a_stage_pass_is_bought_for_that_pass_and_that_track_alone()
    {
        LaunchAs(SamplePlayer.Mid);
        var window = OpenPasses();
        Tap(window.uiObjList[1].tabBtn);
        var (page, first) = ((WYBZNode)window.currentUIObj!.contentNode!, Hub.wybzDataRoots["tjbz"]);
        Frames(2);
        Buy<WYBZPurchaseWindow>(page.paid2Btn.btn);
        // Free rewards may be ready as well and are taken out first; what is left must be the
        // second paid track and not the first.
        Assert.All(first.Rows, row => Assert.Equal([RewardTrack.Paid2], first.ReadyTracks(row).Except([RewardTrack.Free])));
        Assert.False(Hub.wybzDataRoots["wybz"].cycle.paid2);

        Tap(page.claimAllButton.button);
        Open<RewardWindow>();
        ComeBack();
        var rows = Hub.wybzDataRoots["tjbz"].currData!.rewardList;
        Assert.All(rows, row => Assert.Equal((true, false, true), (row.free, row.paid, row.paid2)));
        Assert.False(Main.redPointManager.getRedPointObj("tjbzWYBZ").isRedPoint);
    }

    /// <summary>
    /// A mail without gems counts as 0, and with no such mail the sum is 0.
    /// </summary>
    private static int MailedGems() =>
        Hub.rewardMailData.instanceDatas.Where(static mail => mail.name == "戰令補發").Sum(static mail => mail.rewards.GetValueOrDefault("gem"));

    private static BPWindow OpenPasses()
    {
        Tap(Main.uiNode.bpBtn);
        return Open<BPWindow>();
    }

    /// <summary>
    /// The reward window must be closed before the pass window can be on top again, which is where
    /// callers go on.
    /// </summary>
    private static void Buy<T>(UIObject offer) where T : TrackPurchaseWindow
    {
        Tap(offer);
        Tap(Open<T>().viewNode.btn);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        Open<RewardWindow>().CloseBtnEvent();
        Open<BPWindow>();
        Frames(2);
    }
}
