namespace Game.Battle;

/// <summary>Events of single units, for listeners that need those of all units.</summary>
public sealed partial class BattleObject
{
    /// <summary>Raised when a foe is gone.</summary>
    public event Action<Foe, LeaveBattleType>? enemyDeadEvent;

    public event Action<Unit>? unitExitEvent;

    /// <summary>Raised when a unit has left the field.</summary>
    public event Action<Unit>? unitPushEvent;

    /// <summary>Raised when a unit has made a copy of itself.</summary>
    public event Action<Unit, Unit>? unitMirrorEvent;

    /// <summary>
    /// Raised with the foe that lost health, the foe that was hit, the health that he lost, the damage, and the damage before others
    /// changed it.
    /// </summary>
    public event Action<Foe, Foe, double, double, double>? foeChangeHealthEvent;

    public event Action<Foe>? foeDeathEvent;

    /// <summary>Raised when a foe begins to appear.</summary>
    public event Action<Foe>? foePrepareStartEvent;

    public event Action<Foe>? foePrepareOverEvent;

    /// <summary>Raised when a foe enters another phase of his fight.</summary>
    public event Action<Foe>? foeChangeStageEvent;

    public event Action<Foe>? foeUpdateNextStageEvent;

    public event Action<Unit>? unitBeginStunEvent;

    public event Action<Unit>? unitEndStunEvent;

    public event Action<Unit>? unitBeginLockEvent;

    public event Action<Unit>? unitEndLockEvent;

    public void triggerUnitPush(Unit unit) => unitPushEvent?.Invoke(unit);

    public void triggerUnitMirror(Unit unit, Unit mirror) => unitMirrorEvent?.Invoke(unit, mirror);

    public void triggerFoeChangeHealth(Foe healthFoe, Foe foe, double health, double damage, double originDamage)
    {
        foeChangeHealthEvent?.Invoke(healthFoe, foe, health, damage, originDamage);
        if (!foe.active)
            foeDeathEvent?.Invoke(foe);
    }

    public void triggerFoePrepareStart(Foe foe) => foePrepareStartEvent?.Invoke(foe);

    public void triggerFoePrepareOver(Foe foe) => foePrepareOverEvent?.Invoke(foe);

    public void triggerFoeChangeStage(Foe foe) => foeChangeStageEvent?.Invoke(foe);

    public void triggerFoeUpdateNextStage(Foe foe) => foeUpdateNextStageEvent?.Invoke(foe);

    public void triggerUnitBeginStun(Unit unit) => unitBeginStunEvent?.Invoke(unit);

    public void triggerUnitEndStun(Unit unit) => unitEndStunEvent?.Invoke(unit);

    public void triggerUnitBeginLock(Unit unit) => unitBeginLockEvent?.Invoke(unit);

    public void triggerUnitEndLock(Unit unit) => unitEndLockEvent?.Invoke(unit);
}
