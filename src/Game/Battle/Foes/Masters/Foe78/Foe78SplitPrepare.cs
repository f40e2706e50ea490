namespace Game.Battle;

/// <summary>A copy of the thief shows itself for a moment and jumps away. Its attack brings it back.</summary>
public sealed class Foe78SplitPrepare : FoeSplitPrepare
{
    private const float ShowTime = 1;
    private const float AfterJump = 0.5f;

    public override bool endVisible => false;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitPrepareStatus.PrepareDisappear] = Show;
        statusActions[FoeSplitPrepareStatus.Disappear] = JumpAway;
        EndByTime(FoeSplitPrepareStatus.PrepareDisappear);
        updateActions[FoeSplitPrepareStatus.Disappear] = dt => GoOn(ref timer, dt, FoeSplitPrepareStatus.Over);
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

    private void Show()
    {
        HideByState(false);
        enemy.playHoldAnime();
        enemy.removeLinearVelocity();
        WaitFor(ShowTime, FoeSplitPrepareStatus.Disappear);
    }

    private void JumpAway()
    {
        HideByState(true);
        WaitFor(enemy.playAnime("jump1", false) + AfterJump, FoeSplitPrepareStatus.Over);
    }
}
