namespace Game.Tests.Meta;

public sealed class BreakthroughTests : GameTest
{
    public BreakthroughTests() => EnterAs(SamplePlayer.Mid);

    /// <summary>His best stage is 101, so he skips 10 + 0.3 x 101 stages.</summary>
    [Theory]
    [InlineData(1, 41)]
    [InlineData(90, 101)]
    public void It_skips_the_shown_stages_for_one_charge_but_never_past_the_best(int from, int to)
    {
        var window = OpenAt(from);
        Assert.Equal($"{to}關", window.viewNode.aimStageLabel.Text);
        Tap(window.viewNode.btn);
        Open<BreakthroughWindow>();
        var gold = Hub.resourceCount(Resource.Gold);
        var honour = Hub.resourceCount(Resource.Honor);
        var prize = Open<RewardWindow>();

        Assert.Equal(300 * (to - from), Hub.resourceCount(Resource.Gold) - gold);
        Assert.True(Hub.resourceCount(Resource.Honor) > honour);
        Assert.Equal((to - 1, 2), (Hub.chapterData!.stage, Hub.breakthroughData.energyData.basic.currentCount));
        Play(1);
        prize.CloseBtnEvent();
        PlayUntil(() => IsOnMainScreen && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal(to, Fight.displayStage);
        Assert.True(Main.uiNode.Visible);
        Assert.Equal(1, BattleCameraRig.Current!.BattleCamera!.DeadZoneHeight); // the view stands on the ground again
    }

    [Fact]
    public void It_is_refused_just_below_the_best_stage_and_without_a_charge()
    {
        var window = OpenAt(100);
        Assert.Equal(("100關", 1), (window.viewNode.aimStageLabel.Text, window.viewNode.isAtBest.SelectedIndex));
        var button = window.viewNode.btn;
        Tells("已達到最大關卡", () => Tap(button));
        Hub.costEnergy(Energy.Normal, 3, "");
        Tells("速通次數不足，達到[color=#ff6600]VIP4[/color]時可提升速通次數上限", () => Tap(button));
    }

    [Fact]
    public void Pills_buy_two_more_stages_and_one_more_charge()
    {
        var window = OpenAt(1);
        Hub.costResource(Resource.Sutongwan, Hub.resourceCount(Resource.Sutongwan) - 5);
        Tap(window.viewNode.upgradeBtn);
        var button = Open<BreakthroughUpgradeWindow>().viewNode.btn;
        Tap(button);
        Tap(button);

        Assert.Equal((2, 0), (Hub.breakthroughData.level, Hub.resourceCount(Resource.Sutongwan)));
        Assert.Equal("43關", window.viewNode.aimStageLabel.Text);
        Assert.Equal("4/4", window.viewNode.energyNode.energyLabel.Text);
    }

    private static BreakthroughPrepareWindow OpenAt(int stage)
    {
        DevSteps.GoToStage(stage);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay && Fight.displayStage == stage);
        return Open(new BreakthroughPrepareWindow());
    }
}
