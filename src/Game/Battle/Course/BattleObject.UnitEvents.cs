namespace Game.Battle;

/// <summary>News of single units, for those who care about all of them.</summary>
public sealed partial class BattleObject
{
    /// <summary>A foe is gone; the number is one of <see cref="LeaveBattleType"/>.</summary>
    public event Action<Foe, int>? enemyDeadEvent;

    public event Action<Unit>? unitExitEvent;

    /// <summary>A unit left the field.</summary>
    public event Action<Unit>? unitPushEvent;

    /// <summary>A unit made a likeness of itself.</summary>
    public event Action<Unit, Unit>? unitMirrorEvent;

    /// <summary>Gets the foe that lost health, the one that was hit, what is left, what it lost, and what it would have lost.</summary>
    public event Action<Foe, Foe, double, double, double>? foeChangeHealthEvent;

    public event Action<Foe>? foeDeathEvent;

    /// <summary>A foe begins to appear.</summary>
    public event Action<Foe>? foePrepareStartEvent;

    public event Action<Foe>? foePrepareOverEvent;

    /// <summary>A foe goes over to another way of fighting.</summary>
    public event Action<Foe>? foeChangeStageEvent;

    public event Action<Foe>? foeUpdateNextStageEvent;

    public event Action<Unit>? unitBeginStunEvent;

    public event Action<Unit>? unitEndStunEvent;

    public event Action<Unit>? unitBeginLockEvent;

    public event Action<Unit>? unitEndLockEvent;

    public void triggerUnitExit(Unit unit) => unitExitEvent?.Invoke(unit);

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
