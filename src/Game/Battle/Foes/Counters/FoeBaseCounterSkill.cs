namespace Game.Battle;

/// <summary>
/// Makes a foe strike back with one of its attacks, as soon as it isn't busy, and starts again after that attack.
/// </summary>
public abstract class FoeBaseCounterSkill : FoeBaseWatchSkill
{
    private string? dueAttack;
    private bool answers;

    /// <summary>An attack of this skill is due, or under way.</summary>
    protected bool Triggered => dueAttack != null || answers;

    /// <summary>The foe has to end its current state before it can strike back, or before this skill starts again.</summary>
    protected virtual bool IsBusy => Role == State.Attack;

    protected virtual bool CanAnswer => !IsBusy;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (dueAttack, answers) = (null, false);
    }

    /// <summary>
    /// Starts to watch for the next reason to strike back: after the foe's entrance, and after each attack of this skill.
    /// </summary>
    protected abstract void Rearm();

    protected override void OnArmed() => Rearm();

    /// <param name="attack">The attack's name.</param>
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
        if (dueAttack is not { } attack || !CanAnswer)
            return;

        (dueAttack, answers) = (null, true);
        enemy.enterAttackState(FoeAttackType.Counter, attack);
    }
}
