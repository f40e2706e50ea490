/*
 * Covers two reward ladders with one set of tests, where the flag trial picks the ticket bonus and
 * otherwise the upgrade bonus is meant. Both are read through IBonusLadder and shown on the same
 * kind of page, which Bonus and Page resolve. The tests raise a count, buy the paid track, claim
 * rows and come back after a restart or a long absence. The later tests load saved data directly,
 * without windows, to check how rows and purchases are restored.
 */
using CommonUI;

namespace Server.Tests;

/// <summary>The mid player has a count of 4 in both bonuses, which reaches two rows for tickets and four for upgrades.</summary>
public sealed class BonusTests : GameTest
{
    private static double Gems => Hub.resourceData(Resource.Gem)!.count;

    [Theory]
    [InlineData(false, 5 + 5 + 5 + 6 + 6 + 8 + 8)]
    [InlineData(true, 5 + 5 + 6)]
    public void Bought_late_it_opens_the_reached_rows_and_claim_all_pays_each_once(bool trial, int gems)
    {
        LaunchAs(SamplePlayer.Mid);
        // Spending two tickets and reporting two upgrades takes both counts from 4 to 6, whichever
        // bonus is under test.
        Hub.costEnergy(Energy.Trial, 2);
        Hub.statSJZB(new TaskParameters(2));
        Assert.Equal((6, true), (Bonus(trial).Count, IsMarked(trial)));
        PopupManager.Instance.ShowWindow(trial ? new TrialBonusWindow() : new EquipmentBonusWindow());
        var page = Page(trial);
        // Reaching a row is not enough for its paid side, which stays locked until the track is
        // bought.
        Assert.Equal("Lock", page.rewardList.RowInView(0)!.paidNode.status.SelectedPage);

        // Taken before the purchase, so gems paid by the purchase itself would show up in the
        // final difference too.
        var before = Gems;
        Tap(page.buyBtn);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        Open<RewardWindow>().CloseBtnEvent();
        // Waits for the page to be back, then the two frames let the list show the new state
        // before a row is read.
        Page(trial);
        Frames(2);
        Assert.Equal("Unlock", page.rewardList.RowInView(0)!.paidNode.status.SelectedPage);
        Tap(page.claimAllButton.button);
        Open<RewardWindow>();
        Assert.Equal((gems, false), ((int)(Gems - before), IsMarked(trial)));

        ComeBack();
        Assert.Equal((6, true, false), (Bonus(trial).Count, Bonus(trial).HasBought(RewardTrack.Paid), IsMarked(trial)));
        // A count of 6 does not reach the last row, so it stays locked even on the bought track.
        Assert.Equal(TrackStatus.Lock, Bonus(trial).StatusOf(Bonus(trial).Rows[^1], RewardTrack.Paid));
        Assert.Equal(1, Hub.treasureHubDataRoot.accumulatedRewardData.accumulatedOpenCount);
    }

    [Theory]
    [InlineData(false, 17 + 53 - 5, 0)]
    [InlineData(true, 25 + 37 - 5, 2)]
    public void Both_start_over_after_an_absence_and_only_the_bought_one_mails_all_that_was_left(bool trial, int gems, int tickets)
    {
        LaunchAs(SamplePlayer.Mid);
        if (trial)
            Hub.trialBonusDataRoot.buyLuxuryReward(7);
        else
            Hub.equipmentBonusDataRoot.unlockLuxuryReward(1, 7);
        Assert.True(Hub.ClaimOnTrack(Bonus(trial), Bonus(trial).Rows[0], RewardTrack.Paid));
        // The save may already hold such mails, so only the increase is compared.
        var before = (Gems: Mailed("gem"), Tickets: Mailed("trialEnergy"));
        Frames(2);

        ComeBack(TimeSpan.FromDays(15));
        // The second return must add nothing, or the leftovers would be mailed again at each
        // start.
        ComeBack();
        Assert.Equal((gems, tickets), (Mailed("gem") - before.Gems, Mailed("trialEnergy") - before.Tickets));
        Assert.All([Bonus(false), Bonus(true)], bonus =>
        {
            Assert.Equal((0, false), (bonus.Count, bonus.HasBought(RewardTrack.Paid)));
            Assert.DoesNotContain(bonus.Rows, row => row.unlock);
        });
    }

    [Theory]
    [InlineData(false, "equipmentBonus", "equipmentUpgradeCount")]
    [InlineData(true, "trialBonus", "trialTicketConsumeCount")]
    public void A_new_version_that_asks_for_less_opens_what_he_has_already_reached(bool trial, string table, string count)
    {
        var hub = SamplePlayer.Mid.LoadHub();
        // Loads a saved count of 1000 under the current tables. The rows' unlock flags are not in
        // this data, so they must be worked out from the count.
        ModuleManager.Instance.moduleDatas[table].ReloadUserData(new() { [table] = new Dictionary<string, object?> { [count] = 1000 } }, null);
        Assert.All((trial ? (IBonusLadder)hub.trialBonusDataRoot : hub.equipmentBonusDataRoot).Rows, static row => Assert.True(row.unlock));
    }

    [Fact]
    public void A_save_with_fewer_lines_keeps_its_entries_and_gets_the_missing_ones()
    {
        var config = new EquipmentBonusConfigRoot();
        config.BuyConfigs.Add(new[] { 5, 6, -1 }.Select(product => new EquipmentBonusBuyConfig { ShopProductId = product }));
        var bonus = new EquipmentBonusDataRoot();
        bonus.reloadByData(new() { ["statusData"] = new List<object?> { true } }, config);
        // The saved line keeps its true. Of the two missing ones, product 6 starts as not bought,
        // while -1 starts as bought.
        Assert.Equal([true, false, true], bonus.statusData);
    }

    private static IBonusLadder Bonus(bool trial) => trial ? Hub.trialBonusDataRoot : Hub.equipmentBonusDataRoot;

    private static BonusPageNode Page(bool trial) =>
        trial ? Open<TrialBonusWindow>().viewNode.page : Open<EquipmentBonusWindow>().viewNode.page;

    private static bool IsMarked(bool trial) =>
        Main.redPointManager.getRedPointObj(trial ? RedPointKey.TrialBonus : RedPointKey.EquipmentBonus).isRedPoint;

    /// <summary>
    /// Adds up the mails of both bonuses, so anything mailed by the one that was not bought would
    /// spoil the expected total.
    /// </summary>
    private static int Mailed(string key) => Hub.rewardMailData.instanceDatas.Where(static mail => mail.name is "打鐵有賞補發" or "票根換禮補發")
        .Sum(mail => mail.rewards.GetValueOrDefault(key));
}
