/*
 * Checks what a RewardWindow offers beyond its reward: doubling, more for a trial, swapping a
 * weapon and sharing. The kind of offer is set by adsType, and Offer opens the window and returns
 * the node with its buttons. Since the listed reward is mostly not claimed, the hub's totals show
 * just what the extra has added. Many tests tap twice, because an extra must not be paid twice.
 */
using CommonUI;

namespace Game.Tests.Meta;

public sealed class RewardExtrasTests : GameTest
{
    /// <summary>
    /// How often a window has called back.
    /// </summary>
    private int calls;

    public RewardExtrasTests() => EnterAs(SamplePlayer.New);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tea_break_doubles_the_gems_and_nothing_else_once_also_on_a_double_click(bool isSpared)
    {
        var breaks = 0;
        Hub.playAdsSuccAction += _ => breaks++;
        var buttons = Offer(new RewardWindow([Gems(50), Iron(7)], () => calls++) { adsType = RewardAdsType.GemAds, SparesTea = isSpared });
        Tap(buttons.adsBtn);
        Tap(buttons.adsBtn);
        // A player who is spared the tea has his gems at once, the other one after the break.
        Assert.Equal(isSpared ? 50 : 0, Hub.totalGem);
        Play(8);
        // 50 gems and no iron: just the gems are doubled. Callback and break each count once, also
        // for a player who is spared.
        Assert.Equal((50, 0, 1, 1, null), (Hub.totalShowGem, Hub.totalIron, calls, breaks, Top));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_break_that_is_left_or_fails_gives_nothing_and_the_window_still_works(bool fails)
    {
        // The window would close by itself after 3 seconds. The 8 played below show that it stays
        // for a player whose break came to nothing.
        var window = new RewardWindow([Gems(50)]) { adsType = RewardAdsType.GemAds, autoCloseTime = 3 };
        var buttons = Offer(window);
        // The failure has to be set before the tap that starts loading.
        if (fails)
            Failures.Set("ad-load");
        Tap(buttons.adsBtn);
        if (!fails)
        {
            Open<TeaBreakWindow>();
            Press(Key.Escape);
        }

        Play(8);
        Assert.Equal((window, 0), (Top, Hub.totalGem));
        Tap(buttons.closeBtn);
        Play(1);
        Assert.Null(Top);
    }

    [Fact]
    public void Only_a_page_that_has_it_offers_to_double_it()
    {
        // The gems come after thirty other entries and so land on the second page. The first has
        // nothing to double and hides the button.
        var first = Offer(new RewardWindow([.. Enumerable.Range(1, 30).Select(Iron), Gems(5)]) { adsType = RewardAdsType.GemAds });
        Assert.False(first.adsBtn.Visible);
        Tap(first.closeBtn);
        Play(2);
        // The second page is fetched anew from the top, as the buttons in `first` belong to the
        // page just closed.
        Tap(((RewardWindow)Top!).mainNode.adapterNode.adsBtn);
        Play(8);
        Assert.Equal(5, Hub.totalGem);
    }

    [Fact]
    public void What_lies_on_a_dice_board_can_be_doubled()
    {
        foreach (var board in (DiceLook[])[SpHDUI.SpHDDiceNode.Meadow, ZQHDUI.ZQHDDiceNode.Market])
        {
            // Read again for each board, since the first one has already added its gems.
            var gems = Hub.totalGem;
            Tap(Offer(new RewardWindow([Gems(6)]) { adsType = board.DoublingAds }).adsBtn);
            Play(8);
            Assert.Equal(gems + 6, Hub.totalGem);
        }
    }

    /// <summary>
    /// One addition costs 20 gems, so 19 buy nothing. With 20 he gets the 300 iron once and has 4
    /// of 5 additions left.
    /// </summary>
    [Theory]
    [InlineData(19, 19, 0, 5)]
    [InlineData(20, 0, 300, 4)]
    public void Gems_add_to_a_trial_also_when_its_tea_breaks_are_used_up(int gems, int gemsLeft, int iron, int stacksLeft)
    {
        Give("gem", gems);
        // With three tea breaks used, their button is gone, while the one for gems still works.
        Hub.ironTrialDataRoot.currentAdsStackCount = 3;
        var buttons = Offer(new RewardWindow([Iron(300)]) { adsType = RewardAdsType.TrialResultIron });
        Assert.False(buttons.adsBtn2.Visible);
        Tap(buttons.adsBtn3);
        Tap(buttons.adsBtn3);
        Assert.Equal((gemsLeft, iron, stacksLeft), (Hub.totalGem, Hub.totalIron, Hub.ironTrialDataRoot.gemStackRemainCount));
    }

    [Fact]
    public void A_swap_takes_the_poor_weapon_and_gives_one_of_three_stars()
    {
        var reward = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, 201, 1)]);
        Hub.claimReward(reward, RewardChannel.StageReward);
        var poor = reward[0].equipmentInstance!;
        var buttons = Offer(new RewardWindow(reward) { adsType = RewardAdsType.EquipmentSwap });
        // One tap need not bring the swap, so it is tried up to 12 times, until the button
        // disappears.
        for (var tries = 0; tries < 12 && buttons.adsBtn.Visible; tries++)
        {
            Tap(buttons.adsBtn);
            Play(7);
        }

        // Read after the swap, the first cell must show the new weapon. The poor one is gone from
        // the hub, and the swaps left are 9 however many taps it took.
        var shown = ((ItemNode)buttons.mainNode.rewardList.GetItem(0)!).weaponNode!.equipmentData!;
        Assert.Equal((EquipmentQuality.Q3, true, 1), (shown.config.quality.id, shown.config.isWeapon, shown.instanceDatas.Count));
        Assert.DoesNotContain(poor, Hub.equipmentDataRoot.getData(poor.config.id)!.instanceDatas);
        Assert.Equal(9, Hub.storeDataRoot.remainEquipSwapCount);
    }

    [Fact]
    public void A_swap_leaves_the_piece_alone_that_he_has_just_locked()
    {
        var reward = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, 201, 2)]);
        Hub.claimReward(reward, RewardChannel.StageReward);
        var (locked, other) = (reward[0].equipmentInstance!, reward[1].equipmentInstance!);
        var buttons = Offer(new RewardWindow(reward) { adsType = RewardAdsType.EquipmentSwap });
        // The lock is set while the window is already open, so the swap has to look at it when it
        // happens and not when the window was built.
        Hub.setEquipmentProtected(locked, true);
        // Stops as soon as either piece is gone, so the check below tells which one was taken.
        for (var tries = 0; tries < 12 && !other.deleted && !locked.deleted; tries++)
        {
            Tap(buttons.adsBtn);
            Play(7);
        }

        Assert.Equal((false, true), (locked.deleted, other.deleted));
    }

    [Fact]
    public void Sharing_adds_its_reward_to_the_list_once()
    {
        var buttons = Offer(new RewardWindow([Iron(1)]) { adsType = RewardAdsType.Share, shareReward = [Gems(9)] });
        Tap(buttons.shareBtn);
        Tap(buttons.shareBtn);
        Play(3);
        // One entry for iron and one for the shared gems: the second tap adds neither gems nor a
        // row.
        Assert.Equal((9, 2), (Hub.totalGem, buttons.mainNode.rewardList.ItemCount));
    }

    [Fact]
    public void The_window_waits_for_who_reads_the_details_of_his_new_weapon()
    {
        var weapon = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Equipment, 2600, 1)]);
        var window = new RewardWindow(weapon) { type = RewardWindowType.Detail, autoCloseTime = 5 };
        Offer(window);
        Tap("skillInfoBtn");
        // The 8 seconds spent on the details exceed the 5 after which the window would close by
        // itself.
        Play(8);
        Press(Key.Escape);
        Play(1);
        Assert.Same(window, Top);
    }

    private static SimpleRewardConfig Gems(int count) => new(SimpleRewardType.Resource, Resource.Gem, count);

    private static SimpleRewardConfig Iron(int count) => new(SimpleRewardType.Resource, Resource.Iron, count);

    /// <summary>The list itself is not given, so the player has only what the window adds.</summary>
    private RewardAdapterNode Offer(RewardWindow window)
    {
        Open(window);
        // Gives the window time to open before its buttons are tapped.
        Play(1.2);
        return window.mainNode.adapterNode;
    }
}
