namespace Game.Battle;

/// <summary>
/// The entrance of a group's member, also each time that its leader calls it back. Its place tells how long it waits.
/// </summary>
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
