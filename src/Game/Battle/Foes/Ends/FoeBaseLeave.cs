namespace Game.Battle;

/// <summary>The foe goes away alive. It may still be killed on its way.</summary>
public abstract class FoeBaseLeave : FoeBaseEnd
{
    public override string sourceStateType => Leave;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Remove(enemyData.splitStateType);
        validNextStates.Remove(enemyData.combineStateType);
        validNextStates.Add(enemyData.prepareStateType);
    }

    public override bool IsValidNextState(State? next) => next != null && validNextStates.Contains(next.stateType);

    /// <summary>Takes the foe out of the stage's count, and hides it from others.</summary>
    protected void BeginLeaving()
    {
        enemy.deathAction?.Invoke(enemy);
        CountEnd(death: false, loseHealth: false);
        HideByState(true);
        Clear();
        enemy.showObj?.push();
    }
}
