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

    /// <summary>At its end, the foe also goes to where its leader has sent it meanwhile.</summary>
    public override bool IsValidNextState(State? next) =>
        base.IsValidNextState(next) || stateStatus >= UnitStateStatus.Stay && next != null && next.stateType == enemyData.followDisappearStateType;

    protected override float PlayFirst() => enemy.playHurtAnime();

    protected override void PlayRest() => enemy.playStunAnime();
}
