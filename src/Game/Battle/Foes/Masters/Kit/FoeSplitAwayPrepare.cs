namespace Game.Battle;

/// <summary>A copy slides out, stands for a moment and jumps away. Its attack brings it back.</summary>
public abstract class FoeSplitAwayPrepare : FoeSplitPrepare
{
    private const float StandTime = 1;

    /// <summary>Seconds from the end of its jump to the end of the entrance.</summary>
    private const float AwayTime = 0.5f;

    public override bool endVisible => false;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitPrepareStatus.PrepareDisappear] = Stand;
        statusActions[FoeSplitPrepareStatus.Disappear] = JumpAway;
        EndByTime(FoeSplitPrepareStatus.PrepareDisappear);
        updateActions[FoeSplitPrepareStatus.Disappear] = dt => GoOn(dt, FoeSplitPrepareStatus.Over);
    }

    public override void runStayOverAction()
    {
        KeepPlaceInCompany();
        baseStatus = FoeSplitPrepareStatus.PrepareDisappear;
    }

    public override void runOverAction()
    {
        enemy.visible = false;
        base.runOverAction();
    }

    protected virtual void Stand()
    {
        enemy.playHoldAnime();
        enemy.removeLinearVelocity();
        Clock.Start(StandTime);
    }

    private void JumpAway()
    {
        HideByState(true);
        Clock.Start(enemy.playJump1Anime() + AwayTime);
    }
}
