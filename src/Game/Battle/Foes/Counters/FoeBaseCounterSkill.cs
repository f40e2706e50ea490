namespace Game.Battle;

/// <summary>Makes a foe answer with an attack of its own, as soon as it is free to, and begins anew when that is over.</summary>
public abstract class FoeBaseCounterSkill : FoeBaseWatchSkill
{
    private string? dueAttack;
    private bool answers;

    /// <summary>Its answer is due, or under way.</summary>
    protected bool Triggered => dueAttack != null || answers;

    /// <summary>What the foe does now has to end first.</summary>
    protected virtual bool IsBusy => Role == State.Attack;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (dueAttack, answers) = (null, false);
    }

    /// <summary>After the entrance, and after each answer.</summary>
    protected abstract void Rearm();

    protected override void OnArmed() => Rearm();

    /// <param name="attack">Its name.</param>
    protected void Trigger(string? attack)
    {
        dueAttack = attack ?? State.Attack;
        if (enemy.active)
            Answer();
    }

    protected override void OnStateChanged()
    {
        if (!answers || IsBusy)
        {
            Answer();
            return;
        }

        answers = false;
        Rearm();
    }

    private void Answer()
    {
        if (dueAttack is not { } attack || IsBusy)
            return;

        (dueAttack, answers) = (null, true);
        enemy.enterAttackState(FoeAttackType.Counter, attack);
    }
}
