namespace Game.Battle;

/// <summary>She turns to the hero and winds up. At the beat something is thrown or called up in place of a blow.</summary>
public abstract class Foe90BaseThrow : FoeAttack
{
    public override void runPrepareAction()
    {
        enemy.resetDirection();
        base.runPrepareAction();
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        Throw();
    }

    protected abstract void Throw();
}
