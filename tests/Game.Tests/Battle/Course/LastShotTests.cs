namespace Game.Tests.Battle;

public sealed class LastShotTests : GameTest
{
    [Fact]
    public void A_last_foe_who_falls_apart_is_not_beaten_yet()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        var foe = DevSteps.MeetFoe(903);
        PlayUntil(() => foe.currentState is FoeBaseMove);
        Fight.stageObj.baseStatus = BattleStageObjectStatus.StayOver; // all foes have come
        RevivePreview.Fall(Fight.hero);
        foe.healthIns.setCurrentHealth(0);
        Assert.Equal((false, true), (foe.active, foe.canSplitWhenDeath));
        foe.enterDeactiveState();
        PlayUntil(() => foe.currentState is FoeSplit);
        foreach (var other in Main.unitMgr.activeEnemies().OfType<Foe>().Where(other => other != foe).ToList())
            other.Vanish();
        Assert.Equal((BattleStatus.FailAnime, false), (Fight.battleStatus, Fight.stageObj.HasOpponents));
        Fight.triggerHeroDeathOver();
        Assert.False(Fight.hero.active);
        Open<ReviveWindow>();
    }
}
