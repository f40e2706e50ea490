/*
 * Checks the offer to revive a fallen hero. The constructor brings a mid-game player into a
 * running wave, lets the hero fall and waits for the window, so each test begins with a fresh
 * offer. The tests then accept with gems, accept with a tea break or leave the window, and read
 * the outcome from the battle status, the hero and curNormalReviveCount. The offer runs out after
 * about ten seconds, which is why the seconds played matter.
 */
namespace Game.Tests.Meta;

public sealed class ReviveTests : GameTest
{
    private readonly ReviveWindow window;

    public ReviveTests()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        RevivePreview.Fall(Fight.hero);
        window = Open<ReviveWindow>();
    }

    [Fact]
    public void Gems_revive_and_no_second_offer_follows_at_once()
    {
        var gems = Hub.totalGem;
        Tap(window.viewNode.gemBtn);
        // One revival costs 20 gems and uses one try. The try comes back after a day.
        Assert.Equal((true, 20.0, 1), (Fight.hero.active, gems - Hub.totalGem, Hub.reviveData.curNormalReviveCount));
        Assert.False(Fight.stageObj.canRevive);
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => Hub.reviveData.curNormalReviveCount == 0);
    }

    [Fact]
    public void Whoever_falls_in_the_last_second_has_time_to_use_his_revival()
    {
        (Fight.stageObj.timeLimit, Fight.stageObj.currentTimeLimit) = (60, 59);
        // With 59 of 60 seconds gone, the revival turns the clock back to 40, which leaves him 20.
        Tap(window.viewNode.gemBtn);
        Assert.Equal(40, Fight.stageObj.currentTimeLimit);

        var chief = DevSteps.MeetFoe(551);
        // The chief has to be in his moving state before his next stage is forced on him.
        PlayUntil(() => chief.currentState is FoeRelativeMove);
        chief.ins.updateNextStage(2); // his rage opens with a blow that takes more than a life
        chief.tryEnterTransformState();
        Play(3);
        Assert.True(Fight.hero.active);
    }

    [Fact]
    public void Who_is_led_away_while_he_buys_gems_finds_the_offer_again()
    {
        // Without gems the button asks to go to the store instead of reviving.
        Hub.costResource(Resource.Gem, Hub.totalGem);
        Tap(window.viewNode.gemBtn);
        Confirm("前往商店");
        Open<StoreWindow>();
        Main.LeaveForStore(StoreUI.StoreMainNode.ShopPageIndex); // as an event does, to which the shelf leads
        // Fifteen seconds outlast the countdown, so the offer would be lost if it ran on while he
        // is in the store.
        Play(15);
        Give("gem", 100);
        Main.uiNode.eduTab = EduTab.None;
        Tap(Open<ReviveWindow>().viewNode.gemBtn);
        Assert.True(Fight.hero.active);
    }

    [Fact]
    public void An_offer_that_closes_with_all_windows_comes_back()
    {
        Popups.HideAllWindow();
        Play(0.5);
        Assert.IsType<ReviveWindow>(Top);
    }

    [Fact]
    public void A_page_that_stays_open_stops_the_fight_only_while_somebody_is_there()
    {
        Popups.HideAllWindow();
        Main.uiNode.eduTab = EduTab.Equipment;
        // 50 and 55 seconds are 105 in all, but the wheel between them starts the wait anew.
        // Without further input the fight then goes on by itself.
        Play(50, framesPerSecond: 10);
        Input.Add(new InputEvent(InputKind.Wheel) { Wheel = new(0, -1) }); // he reads a long list
        Play(55, framesPerSecond: 10);
        Assert.Equal(BattleStatus.Revive, Fight.battleStatus);
        PlayUntil(() => Fight.isProgress);
    }

    [Fact]
    public void A_tea_break_begun_in_the_last_second_still_revives()
    {
        // Less than a second of the offer is left, so the break lasts beyond it. It must still
        // revive, cost no gems and count as a try.
        PlayUntil(() => window.reviveObj.currentReviveDelay > 9);
        var gems = Hub.totalGem;
        Tap(window.viewNode.adsBtn);
        PlayUntil(() => window.IsDisposed);
        Assert.Equal((true, gems, 1), (Fight.hero.active, Hub.totalGem, Hub.reviveData.curNormalReviveCount));
    }

    [Fact]
    public void A_tea_break_holds_the_countdown_and_broken_off_uses_no_try()
    {
        Tap(window.viewNode.adsBtn);
        var passed = window.reviveObj.currentReviveDelay;
        Open<TeaBreakWindow>();
        Play(1);
        Assert.Equal(passed, window.reviveObj.currentReviveDelay);
        Press(Key.Escape);
        // The countdown goes on after the break is left: 5 seconds later the offer still stands,
        // after 12 it has run out without using a try.
        Play(5);
        Assert.Equal(BattleStatus.Revive, Fight.battleStatus);
        Play(7);
        Assert.Equal((true, false, 0), (window.IsDisposed, Fight.heroRevived, Hub.reviveData.curNormalReviveCount));
    }
}
