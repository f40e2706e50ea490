namespace Game.Tests.Battle;

/// <summary>The kite flyer on the hero's side.</summary>
public sealed class KiteFlyerAllyTests : BattleTest
{
    [Fact]
    public void He_dives_onto_a_foe_once_and_goes()
    {
        EnterAs(SamplePlayer.New);
        PlayUntil(() => Fight.canAttack && Units.activeUnits(UnitGroup.Foe).Any());
        var foe = DevSteps.MeetFoe(2860);
        Play(0.6);
        foe.stateMachine.paused = true;
        var hits = 0;
        foreach (var any in Units.activeUnits(UnitGroup.Foe).OfType<Foe>().ToList()) // he may choose one of the stage's own
            any.hurtEvent += hit => hits += hit.sourceUnit is Npc ? 1 : 0;

        Units.createNpc(new FoeIns { foeConfig = Main.mainData.npcConfigRoot!.getConfig(214)!, preparePos = foe.footCenter });
        Play(4);

        Assert.Equal(1, hits);
        Assert.Empty(Units.activeUnits(UnitGroup.Npc));
    }
}
