namespace Game.Battle;

/// <summary>A copy of the boatman slides out, stands for a moment and jumps away. Its attack brings it back.</summary>
public sealed class Foe101SplitPrepare : FoeSplitPrepare
{
    private const float StandTime = 1;
    private const float AwayTime = 0.5f;

    public override bool endVisible => false;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitPrepareStatus.PrepareDisappear] = runPrepareDisappearAction;
        statusActions[FoeSplitPrepareStatus.Disappear] = runDisappearAction;
        EndByTime(FoeSplitPrepareStatus.PrepareDisappear);
        updateActions[FoeSplitPrepareStatus.Disappear] = updateDisappearAction;
    }

    public override void runStayOverAction()
    {
        KeepPlaceInCompany();
        baseStatus = FoeSplitPrepareStatus.PrepareDisappear;
    }

    private void runPrepareDisappearAction()
    {
        enemy.playHoldAnime();
        enemy.removeLinearVelocity();
        timer.Start(StandTime);
    }

    private void runDisappearAction()
    {
        timer.Start(enemy.playJump1Anime() + AwayTime);
        HideByState(true);
    }

    private void updateDisappearAction(float dt)
    {
        if (!timer.Passed(dt))
            return;

        enemy.visible = false;
        baseStatus = FoeSplitPrepareStatus.Over;
    }
}
