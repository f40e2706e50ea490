namespace Game.Battle;

/// <summary>
/// The lady of the mud lunges with her parasol, not always towards the hero. Each lunge has its own wind-up and mark.
/// </summary>
public class Foe90Attack3 : FoeAttack
{
    public new Foe90Attack3Config config => (Foe90Attack3Config)base.config;

    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        var sense = config.direction.getRandomOne();
        enemyNode.setDirection(Shots.TargetFoot.X > enemy.footCenter.X ? sense : -sense);
        base.runPrepareAction();
    }

    /// <summary><c>atkTime</c> is the length of the strike, but doesn't change the speed of its animation.</summary>
    public override void runAtkAction()
    {
        base.runAtkAction();
        enemy.timeScaleRate = 1;
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => StrikeWithin(config.range, config.rangeType);
}

/// <summary>As <see cref="Foe90Attack3"/>, but the damage is a share of the target's full health.</summary>
public sealed class Foe90PercentAttack3 : Foe90Attack3
{
    public override UnitHurtParameters getHurtParameters()
    {
        var hit = base.getHurtParameters();
        hit.change = -(attackTarget?.healthIns.maxHealth ?? 0) * attackRate;
        return hit;
    }
}
