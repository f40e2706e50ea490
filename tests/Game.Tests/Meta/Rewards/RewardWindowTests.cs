/*
 * Plays the game through its real windows to check how rewards are shown, closed and counted, and
 * how reward cells and the stage reward list behave. The constructor enters as a new player before
 * each test, since xUnit builds a fresh instance for each one. A test then opens a window, or
 * fights until one appears, moves time on with Play or PlayUntil and reads the nodes that ViewOf
 * digs out. The asserts depend on the moment at which they run, so the order of plays and taps
 * matters.
 */
using CommonUI;
using EducationUI;

namespace Game.Tests.Meta;

public sealed class RewardWindowTests : GameTest
{
    public RewardWindowTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void An_idle_player_is_shown_his_first_weapon_holds_it_and_fights_on()
    {
        PlayUntil(() => Fight.canAttack);
        Fight.autoAttacking = true;
        PlayUntil(() => Top is RewardWindow { OnShowWindow: true });
        var view = ViewOf((RewardWindow)Top!);
        Assert.Equal(("detail", Fight.hero.curWeaponData!.name), (view.type.SelectedPage, view.nameLabel.Text));
        Assert.Contains("+40", view.descNode.descLabel.Text);

        // Without a tap the window must outlast 5.2 seconds and be gone at 5.2 + 0.7 = 5.9, which
        // pins the automatic close from both sides.
        Play(5.2);
        Assert.NotNull(Top);
        Play(0.7);
        Assert.Null(Top);
        var bar = Main.battleUINode.equipmentSkillNode;
        var held = bar.curEquipNode;
        Assert.Equal((false, false), (held.Visible, bar.skillList.Visible)); // it is still flying
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((true, true), (held.Visible, bar.skillList.Visible));
        Assert.Equal((true, false), (Fight.autoAttacking, Main.paused));
    }

    [Fact]
    public void Money_reaches_its_counter_when_it_has_flown_there()
    {
        SimpleRewardListConfig reward = [new(SimpleRewardType.Resource, Resource.Gem, 50)];
        Main.mainData.claimReward(reward, RewardChannel.StageReward, temp: true);
        var window = Open(new RewardWindow(reward));
        Tap(ViewOf(window).title);
        Assert.Equal((window, 1f), (Top, ViewOf(window).rewardList.Alpha)); // the first tap only hurries
        Tap(ViewOf(window).title);
        // The reward was claimed before the window opened, yet the label still reads 0 here; it
        // may change only when the money arrives, within the next 2 seconds.
        Assert.Equal("0", Main.topNode.resourceNode2.countLabel.Text);
        Play(2);
        Assert.Equal(("50", null), (Main.topNode.resourceNode2.countLabel.Text, Top));
    }

    [Fact]
    public void A_long_list_and_the_one_after_it_call_back_once_and_need_no_player()
    {
        // Counts 1 to 31 make one reward more than a page of 30, so the windows show 30, then 1,
        // then the 2 extra rewards on a page of their own.
        SimpleRewardListConfig reward = [.. Enumerable.Range(1, 31).Select(Gold)];
        reward.extraReward = [Gold(1), Gold(2)];
        List<int> pages = [];
        var calls = 0;
        Open(new RewardWindow(reward, () => calls++) { autoCloseTime = 0, closeBtnTitle = "回到入口" });
        while (Top is RewardWindow window)
        {
            // Only the first window offers to show more; the second already has the caller's
            // title, although the extra rewards still follow. The callback must not have run while
            // any window is up.
            Assert.Equal((0, pages.Count == 0 ? "點擊查看更多" : "回到入口"), (calls, window.curCloseBtnTitle));
            pages.Add(ViewOf(window).rewardList.ItemCount);
            PlayUntil(() => window.IsDisposed);
        }

        Assert.Equal([30, 1, 2], pages);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Who_looks_at_a_reward_is_not_hurried()
    {
        var window = Open(new RewardWindow([Gold(1500)]) { autoCloseTime = 2 });
        Play(1);
        Tap(ViewOf(window).rewardList.GetItem(0)!);
        Play(1);
        Assert.IsType<ItemInfoWindow>(Top);
        Press(Key.Escape);
        // The tap came after 1 of the 2 seconds, so 5 more would close the window if the countdown
        // merely paused during the look at the item.
        Play(5);
        Assert.Same(window, Top);
    }

    [Fact]
    public void A_cell_keeps_its_pages_and_nothing_else_from_one_reward_to_the_next()
    {
        var cell = Main.popItemNode()!;
        cell.hideLabel.SelectedIndex = 1;
        cell.reload(new SimpleRewardConfig(SimpleRewardType.EquipmentTryUse, 2, 1));
        Assert.Equal(("trial", 1, 1), (cell.tipLabel.tipType.SelectedPage, cell.weaponNode!.hideLabel.SelectedIndex, cell.weaponNode.starList.ItemCount));

        cell.reload(new SimpleRewardConfig(SimpleRewardType.StageResource, Resource.Gold, 500));
        var count = ((CommonItemNode)cell.contentNode!).countLabel;
        // A stage resource follows the chapter: its 500 turns into 1.50K, three times as much,
        // without another reload.
        Main.mainData.chapterData!.updateParams(2);
        Assert.Equal(("none", "1.50K"), (cell.tipLabel.tipType.SelectedPage, count.Text));

        // A plain resource has a fixed count. If the cell still followed the chapter for the
        // reward before, the next update would overwrite 998.
        cell.reload(Gold(998));
        Main.mainData.chapterData.updateParams(5);
        Assert.Equal("998", count.Text);
    }

    [Fact]
    public void The_portrait_opens_the_list_at_the_next_chief_and_its_dot_goes_out()
    {
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Main.mainData.setStageRewardRedPoint();
        foreach (var won in Main.mainData.getStageRewardList(true).Where(one => one.id <= 50))
            Main.mainData.setStageRewardClaimed(won);
        var progress = Main.battleUINode.gameInfoNode.progressNode;
        Assert.Equal("redPoint", progress.badge.badge.SelectedPage);
        Tap(progress.portraitNode);
        Play(1);

        var view = Assert.IsType<StageRewardWindow>(Top).mainNode!.adapterNode.mainNode;
        Assert.Equal("none", progress.badge.badge.SelectedPage);
        Assert.Equal(["defeated", "current", "locked"], Enumerable.Range(4, 3).Select(Status));
        Assert.Equal((100, true), (view.tipLabel.stageRewardConfig!.stageId, view.tipLabel.nameLabel.Text.Length > 0));
        view.list.Scroll!.SetPos(0, view.list.Scroll.ContentHeight);
        Play(0.1);
        Assert.Equal("hide", view.tipLabel.status.SelectedPage);
        Assert.Empty(Errors);

        string Status(int row) => ((StageRewardCellNode)view.list.GetItem(row)!).status.SelectedPage;
    }

    private static SimpleRewardConfig Gold(int count) => new(SimpleRewardType.Resource, Resource.Gold, count);

    private static RewardNode ViewOf(RewardWindow window) => window.mainNode!.adapterNode.mainNode;
}
