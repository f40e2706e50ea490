/*
 * Calls a helper onto a foe who is held still, and checks that he hits exactly once and is gone
 * after 4 seconds. Only hits whose source is an Npc count, so the hero's own blows do not matter.
 */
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
        // Paused and without velocity, the foe stays where the helper is sent.
        foe.stateMachine.paused = true;
        foe.setBodyVelocity(default);
        var hits = 0;
        foe.hurtEvent += hit => hits += hit.sourceUnit is Npc ? 1 : 0;

        Units.createNpc(new FoeIns { foeConfig = Main.mainData.npcConfigRoot!.getConfig(214)!, preparePos = foe.footCenter });
        AfterEachFrame = () => // nobody else is there when he chooses
        {
            // The array is a copy, since deleting changes the set of active enemies.
            foreach (var other in Units.activeEnemies().ToArray().Where(other => other != foe))
                other.deleteDirty();
        };
        Play(0.6);
        AfterEachFrame = null;
        Play(3.4);

        Assert.Equal(1, hits);
        Assert.Empty(Units.activeUnits(UnitGroup.Npc));
    }
}
