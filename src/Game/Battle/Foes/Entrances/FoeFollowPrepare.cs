namespace Game.Battle;

/// <summary>One of a company: it comes when its own place says so, and again each time that its leader calls it back.</summary>
public class FoeFollowPrepare : FoeSplitPrepare
{
    protected override string? SlideAnime => null;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.followDisappearStateType);
    }

    public override void runPrepareAction()
    {
        enemy.resetPos();
        WaitFor(enemyData.shapeObj != null ? FormationDelay : enemyData.prepareDelay, FoeSplitPrepareStatus.PrepareOver);
    }

    public override void runPrepareOverAction() => Land();

    protected override void Begin(State? previous) => baseStatus = FoeSplitPrepareStatus.Prepare;
}
