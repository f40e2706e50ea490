namespace Game.Battle;

/// <summary>A walk during which the foe dashes whenever its target has got too far away.</summary>
public abstract class FoeBaseChaseMove : FoeBaseBurstMove
{
    public override void updateCheckAttackAction(float dt)
    {
        base.updateCheckAttackAction(dt);
        ChaseWhileWalking();
    }

    public override void updateAttackAction(float dt)
    {
        base.updateAttackAction(dt);
        ChaseWhileWalking();
    }

    /// <summary>Dashes if the target is far.</summary>
    protected abstract void Chase();

    private void ChaseWhileWalking()
    {
        if (baseStatus is not (FoeRelativeMoveStatus.None or FoeRelativeMoveStatus.Over))
            Chase();
    }
}
