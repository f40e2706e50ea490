namespace Game.Battle;

/// <summary>The foe summons others, waits until all of them are there, and leads them unseen from then on.</summary>
[StatusType<FoeHidePrepare2Status>]
public partial class FoeHidePrepare2 : FoeBaseHidePrepare
{
    /// <summary>Summoned foes whose entrance isn't over yet.</summary>
    private List<Foe> _foes = null!;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        _foes = [];
        statusActions[FoeHidePrepare2Status.StayOver] = () => enemy.playHoldAnime();
        statusActions[FoeHidePrepare2Status.Over] = runOverAction;
        EndByTime(FoeHidePrepare2Status.Stay);
        updateActions[FoeHidePrepare2Status.StayOver] = _ =>
        {
            _foes.RemoveAll(static foe => foe.prepareOver);
            if (summonObj is null or { status: FoeSummonStatus.Over } && _foes.Count == 0)
                baseStatus = FoeHidePrepare2Status.Over;
        };
    }

    public override void runStayAction()
    {
        enemyData.isGroupCtrl = true;
        _foes.Clear();
        Clock.Start(enemy.playJump2Anime());
        baseStatus = FoeHidePrepare2Status.Stay;
    }

    protected override void createUnitAction(FoeSummonUnitConfig entry, Foe foe) => _foes.Add(foe);
}

public enum FoeHidePrepare2Status
{
    None = 0,
    Stay = 2,
    StayOver = 3,
    Over = 4,
}
