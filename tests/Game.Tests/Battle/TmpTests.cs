/*
 * Lets one configured foe approach a hero whose state machine is paused, and logs its state, place
 * and speeds over ten seconds. It ends in Assert.Fail on purpose, since the failure message is how
 * the log gets out.
 */
using Game.Battle.Foes;
using Game.Data;
namespace Game.Tests.Battle;
public sealed class TmpTests : BattleCourse
{
    [Fact] public void Trace()
    {
        // Loading is made synchronous first, so the tables are filled before getConfig(100) asks
        // for a foe.
        foreach (var handler in new IConfigHandler[] { BattlePropertyDataHandler.Instance, BulletDataHandler.Instance, FoeCategoryDataHandler.Instance, FoePropertyDataHandler.Instance, FoeDataHandler.Instance })
        { handler.loadAsync = false; handler.LoadConfig(); }
        StartAndFight(); Hero.stateMachine.paused = true;
        var foe = (Foe)Units.createFoe(new FoeIns { foeConfig = FoeDataHandler.Instance.configRoot.getConfig(100)!, preparePos = Hero.footCenter + new System.Numerics.Vector2(-6, 0) });
        var log = "";
        // The stamp is the time before the step: the row 0.00 shows the state after a quarter
        // second.
        for (var i = 0; i < 40; i++) { Play(0.25); log += $"\n{i * 0.25:0.00} {foe.currentState?.stateType} {(foe.currentState as Game.Battle.UnitBaseState)?.baseStatus} x{foe.footCenter} hero{Hero.footCenter} v{foe.velocity} w{foe.node.width}/{Hero.node.width} spd{foe.velocitySpeed} act{foe.actualVelocitySpeed} cd{foe.currentAttackDelay}/{foe.ins.cooldown} mt{foe.moveType} ts{foe.moveStatus} tgt{foe.targetUnit?.GetType().Name} path{foe.pathObj?.offset}"; }
        Assert.Fail(log + string.Join("\n", Errors));
    }
}
