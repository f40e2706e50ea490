/*
 * Kills the game during a breakthrough, then makes a second one to show that the first used up
 * nothing.
 */
namespace Server.Tests;

public sealed class BreakthroughKillTests : GameTest
{
    /// <summary>He skips 40 stages, each worth 2 honour. The day's limit is 100.</summary>
    [Fact]
    public void Killed_while_he_rises_the_hero_loses_neither_charge_nor_the_days_honour()
    {
        LaunchAs(SamplePlayer.Mid);
        Rise();
        Play(2);
        KillAndComeBack();
        PlayUntil(() => IsOnMainScreen);
        var before = (Charges: Hub.breakthroughData.energyData.basic.currentCount, Honour: Hub.resourceCount(Resource.Honor));
        Rise();
        Open<RewardWindow>();
        // 40 stages at 2 honour give 80. Had the killed rise counted towards the limit of 100,
        // only 20 would be left.
        Assert.Equal((3, 80), (before.Charges, Hub.resourceCount(Resource.Honor) - before.Honour));
        CloseRewards();
    }

    private static void Rise()
    {
        DevSteps.GoToStage(1);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay && Fight.displayStage == 1);
        Tap(Open(new BreakthroughPrepareWindow()).viewNode.btn);
        Open<BreakthroughWindow>();
    }
}
