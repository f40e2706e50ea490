namespace Game.Battle;

/// <summary>What protects a foe, and what holds it in place.</summary>
public partial class Foe
{
    private int _attackCount;

    public override void startInvincible()
    {
        base.startInvincible();
        _attackCount = 0;
        healthUnit.unitOnAttackedEvent += foe_unitOnAttackedEvent;
    }

    public override void stopInvincible()
    {
        healthUnit.unitOnAttackedEvent -= foe_unitOnAttackedEvent;
        base.stopInvincible();
    }

    /// <summary>Makes the foe invincible for a while after a number of hits, if its configuration says so.</summary>
    public virtual void foe_unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (invincible || ins.foeConfig.invincible is not { trigger: { } trigger } config || ++_attackCount < trigger.attackCount)
            return;

        _attackCount = 0;
        triggerInvincible(config.duration);
    }

    public override void beginLock()
    {
        if (isLock)
            return;

        base.beginLock();
        increaseDisableMove();
    }

    public override void endLock()
    {
        if (!isLock)
            return;

        decreaseDisableMove();
        base.endLock();
    }
}
