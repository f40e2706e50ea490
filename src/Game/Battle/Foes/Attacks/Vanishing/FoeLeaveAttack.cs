namespace Game.Battle;

/// <summary>The foe jumps off the field, and comes back later in the attack.</summary>
[StatusType<FoeLeaveAttackStatus>]
public partial class FoeLeaveAttack : FoeBaseAttack
{
    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeLeaveAttackStatus.Prepare] = runPrepareAction;
        statusActions[FoeLeaveAttackStatus.Stay] = runStayAction;
        statusActions[FoeLeaveAttackStatus.StayOver] = runStayOverAction;
        statusActions[FoeLeaveAttackStatus.Over] = runOverAction;
        updateActions[FoeLeaveAttackStatus.Prepare] = updatePrepareAction;
        updateActions[FoeLeaveAttackStatus.Stay] = updateStayAction;
        updateActions[FoeLeaveAttackStatus.StayOver] = updateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        prepare();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            warningObject.hideWarning();
        baseStatus = FoeLeaveAttackStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void prepare() => baseStatus = FoeLeaveAttackStatus.Prepare;

    public virtual void runPrepareAction()
    {
        HideByState(true);
        Clock.Start(enemy.playJump1Anime());
    }

    /// <summary>The foe stays away for the rest of the attack's time.</summary>
    public virtual void runStayAction() => Clock.Start(config.atkTime - Clock.Elapsed);

    public virtual void runStayOverAction() => Clock.Start(enemy.playJump2Anime());

    public virtual void runOverAction()
    {
        warningObject.hideWarning();
        enemy.timeScaleRate = 1;
        enemy.isCounter = false;
        stateOver();
    }

    public virtual void updatePrepareAction(float dt) => GoOn(dt, FoeLeaveAttackStatus.Stay);

    public virtual void updateStayAction(float dt) => GoOn(dt, FoeLeaveAttackStatus.StayOver);

    public virtual void updateStayOverAction(float dt) => GoOn(dt, FoeLeaveAttackStatus.Over);

    protected override bool IsShownBy(string moment) => moment == "event.show.trigger";
}

public enum FoeLeaveAttackStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    Over = 4,
}
