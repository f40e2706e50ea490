namespace Game.Battle;

/// <summary>
/// The lady of the mud turns to the hero and winds up. Instead of striking, she then throws something or lets mud burst out.
/// </summary>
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
