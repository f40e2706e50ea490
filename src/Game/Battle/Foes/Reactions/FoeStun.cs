namespace Game.Battle;

/// <summary>The foe is stunned. Whoever stunned it has set <c>stunTime</c>.</summary>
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
