namespace Game.Battle;

/// <summary>A skill that follows the foe's fight, from the end of its entrance on, and steps in when its moment has come.</summary>
public abstract class FoeBaseWatchSkill : FoeBaseSkill
{
    /// <summary>The foe's entrance is over.</summary>
    protected bool Armed { get; private set; }

    /// <summary>The role of the foe's current state, such as <see cref="State.Move"/>.</summary>
    protected string Role => enemy.currentState?.sourceStateType ?? "";

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Armed = false;
        Scope.Listen(enemy, it =>
        {
            it.prepareCompleteEvent += Arm;
            it.unitOnAttackedEvent += Attacked;
            it.dullStateOverAction += Rested;
        });
        Scope.Listen(enemy.stateMachine, it => it.changeStateEvent += StateChanged);
    }

    public override void stop(bool dispose)
    {
        Armed = false;
        base.stop(dispose);
    }

    protected virtual void OnArmed() { }

    protected virtual void OnAttacked(UnitHurtParameters hit) { }

    /// <summary>Called when an attack and the pause after it are over.</summary>
    protected virtual void OnRested() { }

    /// <summary>Called only while the foe lives.</summary>
    protected virtual void OnStateChanged() { }

    private void Arm(Foe foe)
    {
        Armed = true;
        OnArmed();
    }

    private void Attacked(Unit attacker, UnitHurtParameters hit) => OnAttacked(hit);

    private void Rested(Foe foe) => OnRested();

    private void StateChanged(State? state)
    {
        if (enemy.active)
            OnStateChanged();
    }
}
