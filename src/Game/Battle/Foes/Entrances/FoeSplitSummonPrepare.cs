namespace Game.Battle;

/// <summary>The foe summons a left and a right part, lets both begin together, and stays behind as their unseen leader.</summary>
[StatusType<FoeSplitSummonPrepareStatus>]
public partial class FoeSplitSummonPrepare : FoeBaseHidePrepare
{
    private const int LeftBody = 323;
    private const int RightBody = 324;

    private FoePairCall pair = null!;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        pair = new FoePairCall(enemy, [LeftBody], [RightBody]);
        statusActions[FoeSplitSummonPrepareStatus.Over] = runOverAction;
        updateActions[FoeSplitSummonPrepareStatus.Stay] = _ =>
        {
            if (pair.TryRelease())
                baseStatus = FoeSplitSummonPrepareStatus.Over;
        };
    }

    public override void runStayAction()
    {
        enemyData.isGroupCtrl = true;
        BeUntouchable(true);
        enemy.playHoldAnime();
        baseStatus = FoeSplitSummonPrepareStatus.Stay;
    }

    public override void runOverAction() => enemy.onPrepareStateOver();

    protected override void createUnitAction(FoeSummonUnitConfig entry, Foe foe) => pair.Add(foe);
}

public enum FoeSplitSummonPrepareStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>The foe waits for its parts.</summary>
    Stay = 2,

    Over = 4,
}
