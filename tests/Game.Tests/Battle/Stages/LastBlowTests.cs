namespace Game.Tests.Battle;

/// <summary>A chief who needs a second to fall has lost it all the same.</summary>
public sealed class LastBlowTests : BattleTest
{
    private const int Chief = 260; // what his company loses adds up to a little less than their whole health

    public LastBlowTests() => EnterAs(SamplePlayer.Mid);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_felled_the_last_foe_has_won(bool hit)
    {
        PlayUntil(() => Fight.canAttack);
        DevSteps.GoToStage(Chief);
        PlayUntil(() => Main.curStage == Chief - 1 && Fight.battleStatus == BattleStatus.WaveStay);
        Hero.stateMachine.paused = true;
        var stage = Fight.stageObj;
        PlayUntil(() =>
        {
            Hero.healthIns.recover();
            foreach (var foe in Foes.Where(static foe => foe.active))
                foe.hurt(-foe.healthIns.maxHealth / 7);
            return stage.baseStatus == BattleStageObjectStatus.StayOver && !Foes.Exists(static foe => foe.active);
        });
        if (hit)
            new UnitHurtParameters { sourceUnit = Foes[0], targetUnit = Hero, change = -1e9, force = true }.hurt();
        else
            stage.currentTimeLimit = stage.timeLimit - 0.1f;
        PlayUntil(() => Main.curStage != Chief - 1);
        Assert.Equal(Chief, Main.curStage);
    }
}
