/*
 * Picks the foe's direction in prepare, before the run, and lets animation events start the run
 * and deal the strikes.
 */
namespace Game.Battle;

/// <summary>The foe runs ahead and strikes on its way.</summary>
public class FoeComboAttack : FoeBombAttack
{
    public new FoeComboAttackConfig config => (FoeComboAttackConfig)base.config;

    /// <summary>
    /// Counts the ground covered by the run: speed 10 for 0.5 with a base range of 3 reaches 8.
    /// </summary>
    public override float attackRange => config.speed * config.moveTime + base.attackRange;

    public override void prepare()
    {
        if (config.faceHero)
            enemy.resetDirection();
        else
            enemy.updateScaleX(enemy.footCenter.X < battleObject.edge.moveRect.Center.X ? 1 : -1);
        base.prepare();
    }

    /// <summary>
    /// The cooldown advances here rather than in eventAtkTrigger, so strikes during the run don't
    /// advance it.
    /// </summary>
    public override void atkMoveStart()
    {
        enemyData.addCooldownIndex();
        base.atkMoveStart();
    }

    public override void eventAtkTrigger() => FoeAttackAtkObject_TriggerAttackEvent();
}
