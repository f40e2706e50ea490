/*
 * Checks the hub that gathers the login, trial and equipment bonuses, and the row of rewards that
 * grows with purchases. The first two tests go by taps: OpenHub finds the button in the side
 * column, and ClaimAllByTaps empties the three bonuses one after another while the badge is
 * watched. The other two work on data alone, one with a small config of its own and one with a
 * loaded save whose repair is run again. In the row, status 0 is not reached, 1 can be claimed and
 * 2 is claimed.
 */
using EducationUI;
using Messages;
using TreasureHubUI;

namespace Game.Tests.Events;

/// <summary>The treasure hub: its ways to the bonuses, its badge, and the rewards for what is bought in them.</summary>
public sealed class TreasureHubTests : GameTest
{
    private static TreasureHubAccumulatedRewardModuleData Track => Hub.treasureHubDataRoot.accumulatedRewardData;

    [Fact]
    public void It_leads_to_each_bonus_and_is_marked_only_while_something_can_be_claimed()
    {
        EnterInWeek(1);
        // The badge is cleared first, so that the dot seen after the absence can come from nothing
        // older.
        ClaimAllByTaps();

        // He stays away for more than a period of each.
        Skip(TimeSpan.FromDays(29));
        TurnCalendar();
        Play(2);
        Assert.True(HasDot(RedPointKey.TreasureHub)); // his first login day
        Assert.Equal((0, 0), (Hub.trialBonusDataRoot.Count, Hub.equipmentBonusDataRoot.Count));
        // Both calls come before the hub is opened. One tap on claim-all must then put the dot
        // out, whatever they have made claimable.
        Hub.costEnergy(Energy.Trial, 1);
        Hub.statSJZB(new TaskParameters(1));
        Tap(OpenHub().viewNode.contentNode.claimAllButton.button);
        Open<RewardWindow>();
        Assert.False(HasDot(RedPointKey.TreasureHub));
    }

    [Fact]
    public void Each_purchase_counts_and_a_tap_claims_all_rewards_that_are_reached()
    {
        EnterInWeek(1);
        var drawer = OpenHub().viewNode.contentNode.accRewardNode.accumulatedRewardList;
        // The same product is bought three times, and each purchase must count. The reward window
        // is closed every time so that the hub is on top again.
        for (var i = 0; i < 3; i++)
        {
            Hub.paidLoginBonus();
            Open<RewardWindow>().CloseBtnEvent();
            Open<TreasureHubWindow>();
        }

        Tap(drawer.GetItem(3)!); // not reached: it only explains itself
        Assert.Equal([1, 1, 0, 0], Track.accRewardDataGroup.Values.Select(one => one.status));
        // The tap may have opened an explanation, which has to go before the next tap can reach
        // the row.
        while (Top is not TreasureHubWindow)
            Top!.HideImmediately();
        // One tap on the second reward claims the first as well: both go from 1 to 2.
        Tap(drawer.GetItem(1)!);

        Open<RewardWindow>();
        Assert.Equal([2, 2, 0, 0], Track.accRewardDataGroup.Values.Select(one => one.status));
        Assert.Null(Hub.claimAccReward(Track.accRewardDataGroup[1]));
    }

    [Fact]
    public void The_row_of_rewards_grows_ahead_of_the_count_and_survives_saving()
    {
        var config = new TreasureHubAccumulatedRewardConfig { CycleInterval = 10 };
        config.AccRewardConfigs.Add(new[] { 5, 10, 20, 30 }.Select((count, place) => new TreasureHubAccRewardConfig { Id = place + 1, AccCount = count }));
        config.reload();
        var track = new TreasureHubAccumulatedRewardModuleData();
        track.reloadByConfig(config);

        // The query is lazy, so the count is read straight after each call that returned true. Of
        // twenty steps, those to 5, 10 and 20 reach a reward.
        Assert.Equal([5, 10, 20], Enumerable.Range(1, 20).Where(_ => track.addAccumulatedOpenCount()).Select(_ => track.accumulatedOpenCount));
        // Five rewards stay visible ahead of the count. At 20 three are reached, so the row has
        // eight, and those after 30 follow at the interval of 10.
        Assert.Equal([5, 10, 20, 30, 40, 50, 60, 70], track.accRewardDataGroup.Keys);
        Assert.Equal([5, 10, 20], track.claimAccReward().Select(one => one.targetAccCount));

        var loaded = new TreasureHubAccumulatedRewardModuleData();
        loaded.reloadByData(track.toCacheData(), config);
        Assert.True(loaded.setAccumulatedOpenCount(65));
        // At 65 the three claimed ones stay claimed, 30 to 60 can be claimed, and five more wait,
        // from 70 to 110.
        Assert.Equal([2, 2, 2, 1, 1, 1, 1, 0, 0, 0, 0, 0], loaded.accRewardDataGroup.Values.Select(one => one.status));
        // Past the configured four, their rewards come again: the one at 100 uses config 3, which
        // was made for 20.
        Assert.Equal(3, loaded.accRewardDataGroup[100].rewardConfigId);
    }

    [Fact]
    public void An_older_save_gets_its_purchases_counted()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        (string Type, IAPInstStatus Status)[] orders =
        [
            (ShopProductType.trialBonus, IAPInstStatus.Ack), (ShopProductType.loginBonus, IAPInstStatus.Complete),
            (ShopProductType.trialBonus, IAPInstStatus.Order), (ShopProductType.battlePass, IAPInstStatus.Ack),
        ];
        foreach (var (type, status) in orders)
        {
            var product = hub.shopProductConfigRoot.getConfigByType(type)!;
            hub.iapDataRoot.addInstanceData().reloadByModel(new IAPInstModel { ProductId = product.ProductIdentifier, Status = (int)status });
        }

        // The sample's record is marked as not yet repaired, so that fixData runs this repair on
        // the orders added above.
        hub.fixDataRoot.dataList.Single(record => record.config.version == FixVersion.V_1_33_0).fix = false;

        hub.fixData();

        Assert.Equal((true, 2), (hub.treasureHubDataRoot.isUnlock, hub.treasureHubDataRoot.accumulatedRewardData.accumulatedOpenCount));
    }

    private static TreasureHubWindow OpenHub()
    {
        var column = Main.uiNode.leftSideList;
        // The button can be tapped only in an unfolded column, so a folded one is opened first and
        // given a second to settle.
        if (column.status.SelectedPage == "fold")
            Tap(column.btn);
        Play(1);
        Tap(column.Find<TreasureHubSideBtn>()!);
        return Open<TreasureHubWindow>();
    }

    /// <summary>
    /// Takes the bonuses in the order of their shelves. The badge must survive the first two claims
    /// and go out with the third, as it stands for all three.
    /// </summary>
    private static void ClaimAllByTaps()
    {
        Play(1);
        Assert.True(HasDot(RedPointKey.TreasureHub));
        var hub = OpenHub();
        Claim<LoginBonusWindow>(0, window => window.viewNode.claimAllButton.button);
        Claim<TrialBonusWindow>(1, window => window.viewNode.page.claimAllButton.button);
        Assert.True(HasDot(RedPointKey.TreasureHub));
        Claim<EquipmentBonusWindow>(2, window => window.viewNode.page.claimAllButton.button);
        Assert.False(HasDot(RedPointKey.TreasureHub));
        hub.CloseBtnEvent();
        Play(1);

        // The button is passed as a function because its window does not exist until the entry is
        // tapped. Whatever lies over the hub is then closed, and the same entry must have lost its
        // dot.
        void Claim<T>(int shelf, Func<T, UIObject> button) where T : Window
        {
            var entry = (TreasureHubEntryItemBtnNode)hub.viewNode.contentNode.entryItems.GetItem(shelf)!;
            Assert.Equal("redPoint", entry.redPointStatus.SelectedPage);
            Tap(entry);
            var bonus = Open<T>();
            Tap(button(bonus));
            Play(2); // he reads what he has got
            while (Top != hub)
            {
                Top!.HideImmediately();
                Play(2);
            }

            Assert.Equal("normal", entry.redPointStatus.SelectedPage);
        }
    }
}
