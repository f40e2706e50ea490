/*
 * Checks the timed battle bonuses, the speed-up and the swap of chest equipment against a running
 * game entered as a mid-game player. Bonuses are started either by tapping their windows, which
 * also tests the free uses, or by Hub.TakeBattleBonus, which goes straight to the effect. Play and
 * Skip then move time on, and the tests read the result from the hero's rates, the remaining time
 * or the state of a button.
 */
using BattleAdsUI;

namespace Game.Tests.Store;

public sealed class BattleBonusTests : GameTest
{
    public BattleBonusTests() => EnterAs(SamplePlayer.Mid);

    private static List<BattleAdsData> Bonuses => Hub.battleAdsDataRoot.adsList;

    private static BattleAdsData SpeedUp => Hub.battleAdsDataRoot.speedupAdsData!;

    [Fact]
    public void Two_free_uses_are_shared_by_the_list_and_come_back_the_next_day()
    {
        Play(1.5);
        var list = Open(new BattleAdsWindow()).viewNode.list;
        // Fetches the cell from the list at each call, so an assertion after a tap looks at the
        // cell the list holds by then.
        BattleAdsCellNode Cell(int index) => (BattleAdsCellNode)list.GetItem(index)!;
        Tap(Cell(0).adsBtn);
        Tap(Cell(0).adsBtn);
        Assert.Equal(("NO", "YES"), (Cell(0).showBtn.SelectedPage, Cell(1).showBtn.SelectedPage));
        // Both uses went to the first bonus, yet the first four entries read 2: the count is
        // shared among them, while the last two keep their own.
        Assert.Equal([2, 2, 2, 2, 0, 0], Hub.battleAdsDataRoot.dataList.Select(bonus => bonus.freeCount));

        Tap(Cell(1).adsBtn);
        // With the free uses gone, a tap does not start the bonus at once; it becomes active after
        // some waiting.
        Assert.False(Bonuses[1].isActive);
        PlayUntil(() => Bonuses[1].isActive);

        Skip(TimeSpan.FromDays(1));
        Play(1.5);
        Assert.Equal("Free", Cell(2).showBtn.SelectedPage);
    }

    [Fact]
    public void The_hero_has_the_rate_until_the_time_is_over_and_the_special_bonus_while_all_four_run()
    {
        var (attack, skills) = (Fight.hero.independentAttackRate, Fight.hero.skillDamageRate);
        foreach (var bonus in Bonuses.Take(4))
        {
            // Runs before each of the four is taken, so the fifth bonus is seen to be off with
            // zero, one, two and three of them running.
            Assert.False(Bonuses[4].isActive);
            Hub.TakeBattleBonus(bonus, free: false);
        }

        // Cuts the first bonus to so little time that it still runs after 0.5 seconds and is over
        // after 2.5, while the other three go on.
        Bonuses[0].addTime(-1198, force: false, free: false);
        Play(0.5);
        Assert.Equal(attack * 1.14, Fight.hero.independentAttackRate, 5); // level 3
        Assert.Equal(skills + 0.22, Fight.hero.skillDamageRate, 5);

        Play(2);
        Assert.Equal([false, true, true, true, false], Bonuses.Select(bonus => bonus.isActive));
        // Both rates fall back although the second to fourth bonuses still run, so they came from
        // the first bonus and from the fifth, which ends with it.
        Assert.Equal(attack, Fight.hero.independentAttackRate, 5);
        Assert.Equal(skills, Fight.hero.skillDamageRate, 5);
    }

    [Fact]
    public void Time_stops_at_an_hour_unless_the_prop_gives_it_and_is_saved_with_the_level()
    {
        for (var i = 0; i < 4; i++)
            Hub.TakeBattleBonus(Bonuses[0], free: false);
        var loaded = new BattleAdsData();
        // Goes through JSON text and back as a saved game does, so a value that toCacheData leaves
        // out would be missing from the comparison.
        loaded.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(Bonuses[0].toCacheData())), Bonuses[0].config);
        Assert.Equal((true, 3600, 4, 2), (loaded.isActive, loaded.remainTime, loaded.level, loaded.curExp));

        Give("prop161", 1);
        // The prop adds to the full hour instead of being cut off by it: 3,600 + 8,640,000
        // seconds, the latter being 100 days. It also makes the fifth bonus active, and removing
        // it ends all five.
        Assert.Equal((8_643_600, true), (Bonuses[0].remainTime, Bonuses[4].isActive));
        Hub.removeProp(161, 1);
        Assert.DoesNotContain(Bonuses, bonus => bonus.isActive);
    }

    [Fact]
    public void The_speed_up_counts_real_seconds_needs_auto_attack_and_obeys_the_props_switch()
    {
        Fight.autoAttacking = true;
        Tap(Open(new SpeedupWindow()).viewNode.freeBtn);
        Play(5);
        Assert.True(Fight.speedUp);
        Assert.InRange(SpeedUp.remainTime, 294, 297);

        Fight.autoAttacking = false;
        Play(0.3);
        Assert.False(Fight.speedUp);

        Fight.autoAttacking = true;
        Give("prop171", 1);
        Play(0.3);
        Assert.True(Fight.speedUp);
        var window = Open(new SpeedupWindow());
        Tap(window.viewNode.foreverCloseBtn);
        window.CloseBtnEvent();
        Play(1);
        Assert.False(Fight.speedUp);
    }

    [Fact]
    public void A_full_speed_up_takes_neither_the_free_use_nor_tea()
    {
        for (var i = 0; i < 3; i++)
            Hub.TakeBattleBonus(SpeedUp, free: false);
        var view = Open(new SpeedupWindow()).viewNode;
        Tells("加速最多攢1小時，先跑掉一些吧", () => Tap(view.freeBtn));
        Assert.True(SpeedUp.hasFreeCount);
        // Uses up the free use directly, so that the next tap takes the paid way. That tap must be
        // refused with the same message and open no other window on top.
        Hub.TakeBattleBonus(SpeedUp, free: true);
        Tells("加速最多攢1小時，先跑掉一些吧", () => Tap(view.adsBtn));
        Assert.IsType<SpeedupWindow>(Top);
    }

    [Fact]
    public void One_poor_piece_out_of_a_silver_chest_can_be_swapped_once()
    {
        var reward = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, 201, 1)]);
        // The reward is claimed before the window opens, so the poor piece already belongs to the
        // player and the swap has to take it out of his equipment again.
        Hub.claimReward(reward, RewardChannel.StageReward);
        var poor = reward[0].equipmentInstance!;
        var window = Open(new EquipmentSwapRewardWindow(reward));
        // The bound of 12 turns a button that never changes its page into a failed assertion
        // instead of an endless loop.
        for (var tries = 0; tries < 12 && window.viewNode.showAdsBtn.SelectedIndex == 1; tries++)
        {
            Tap(window.viewNode.adsBtn);
            Play(7);
        }

        Assert.Equal(EquipmentQuality.Q3, window.firstReward.equipmentInstance!.config.quality.id);
        Assert.DoesNotContain(poor, Hub.equipmentDataRoot.getData(poor.config.id)!.instanceDatas);
        Assert.Equal(9, Hub.storeDataRoot.remainEquipSwapCount);
        Tap(window.viewNode.confirmBtn);
        PlayUntil(() => IsOnMainScreen);
    }
}
