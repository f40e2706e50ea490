namespace Game.Battle;

/// <summary>Sees stars. How long it does was set by whoever stunned it.</summary>
public sealed class FoeStun : FoeBaseHeld
{
    public override string sourceStateType => Stun;

    protected override float WholeTime => enemy.stunTime;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.stunStateType);
    }

    public override bool IsValidNextState(State? next) =>
        base.IsValidNextState(next) || isStateOver && next != null && next.stateType == enemyData.followDisappearStateType;

    protected override float PlayFirst() => enemy.playHurtAnime();

    protected override void PlayRest() => enemy.playStunAnime();
}
