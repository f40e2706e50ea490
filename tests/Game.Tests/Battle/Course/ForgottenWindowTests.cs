namespace Game.Tests.Battle;

/// <summary>He leaves the game alone while the road waits for him, though it is to go on behind pages. The night must not pass so.</summary>
public sealed class ForgottenWindowTests : GameTest
{
    public ForgottenWindowTests()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.setAutoPauseSetting(false);
        DevSteps.GoToStage(102);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
    }

    [Fact]
    public void What_a_breakthrough_has_brought()
    {
        DevSteps.GoToStage(1);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Tap(Open(new BreakthroughPrepareWindow()).viewNode.btn);
        Open<RewardWindow>();
        var gold = Hub.resourceCount(Resource.Gold);
        AssertThatOnlyHisAbsenceEndsIt(static () => Top is RewardWindow);
        Assert.True(Fight.displayStage >= 41);
        Assert.InRange(Hub.resourceCount(Resource.Gold), gold, gold + 3000); // what the next stages pay, and not 12000 for the second time
    }

    [Fact]
    public void A_reward_of_the_road_that_he_has_looked_at()
    {
        var pills = Hub.resourceShowCount(Resource.ResourceForUpgradeBreakthrough);
        Fight.triggerHeroDeath();
        Fight.triggerHeroDeathOver();
        var gift = Open<RewardWindow>();
        PlayUntil(() => gift.viewNode.rewardList.Alpha == 1);
        Tap(gift.viewNode.rewardList.GetItem(0)!);
        Open<ItemInfoWindow>();
        AssertThatOnlyHisAbsenceEndsIt(static () => Top is ItemInfoWindow);
        Assert.Equal(pills + 2, Hub.resourceShowCount(Resource.ResourceForUpgradeBreakthrough));
    }

    [Fact]
    public void The_question_whether_he_buys_gems_for_a_revival()
    {
        Hub.costResource(Resource.Gem, Hub.totalGem);
        RevivePreview.Fall(Fight.hero);
        Tap(Open<ReviveWindow>().viewNode.gemBtn);
        Open<SimpleAlertWindow>();
        AssertThatOnlyHisAbsenceEndsIt(static () => Top is SimpleAlertWindow);
        Assert.Equal((false, 0), (Fight.heroRevived, Hub.reviveData.curNormalReviveCount));
    }

    [Fact]
    public void The_question_whether_he_quits()
    {
        Main.onClickQuitButton();
        Open<BattleAlertWindow>();
        AssertThatOnlyHisAbsenceEndsIt(static () => Top is BattleAlertWindow);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_page_that_was_open_when_he_let_the_fight_go_on_behind_pages(bool closesSettings)
    {
        Hub.setAutoPauseSetting(true);
        Fight.autoAttacking = false;
        Main.uiNode.eduTab = EduTab.Equipment;
        var settings = Open(new SettingWindow());
        Tap(settings.viewNode.autoPauseBtn);
        if (closesSettings)
            settings.CloseBtnEvent();
        AssertThatOnlyHisAbsenceEndsIt(static () => Main.paused);
        Assert.True(Fight.autoAttacking);
    }

    private static void AssertThatOnlyHisAbsenceEndsIt(Func<bool> isHeld)
    {
        Play(110, framesPerSecond: 10);
        Assert.True(isHeld());
        var strikes = Fight.hero.normalAttackCount;
        Play(15, framesPerSecond: 10);
        PlayUntil(() => Fight.hero.normalAttackCount > strikes);
        Assert.Equal((null, EduTab.None), (Top, Main.uiNode.eduTab));
    }
}
