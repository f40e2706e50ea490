namespace Game.Battle;

/// <summary>A foe jumps in at its place in a formation; the part of a foe that fell apart slides out to its own.</summary>
[StatusType<FoeSplitPrepareStatus>]
public partial class FoeSplitPrepare : FoeBaseEntrance
{
    private const float SlideTime = 0.2f;

    /// <summary>The animation of a part while it slides; null for its usual stance.</summary>
    protected virtual string? SlideAnime => config.prepareName;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitPrepareStatus.Prepare] = runPrepareAction;
        statusActions[FoeSplitPrepareStatus.PrepareOver] = runPrepareOverAction;
        statusActions[FoeSplitPrepareStatus.Stay] = runStayAction;
        statusActions[FoeSplitPrepareStatus.StayOver] = runStayOverAction;
        statusActions[FoeSplitPrepareStatus.Over] = runOverAction;
        EndByTime(FoeSplitPrepareStatus.Prepare, FoeSplitPrepareStatus.PrepareOver);
        updateActions[FoeSplitPrepareStatus.Stay] = updateStayAction;
        updateActions[FoeSplitPrepareStatus.StayOver] = updateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Conceal(previous);
        Begin(previous);
    }

    public virtual void runPrepareAction() => WaitFor(FormationDelay, FoeSplitPrepareStatus.PrepareOver);

    public virtual void runPrepareOverAction()
    {
        resetPoint();
        Land();
    }

    public virtual void runStayAction()
    {
        if (!enemy.isIllusion)
        {
            baseStatus = FoeSplitPrepareStatus.StayOver;
            return;
        }

        enemy.resetDirection(SlidTo(1));
        if (SlideAnime is { Length: > 0 } anime)
        {
            Clock.Start(enemy.playAnime(anime, false));
            return;
        }

        enemy.playHoldAnime();
        Clock.Start(SlideTime);
    }

    public virtual void updateStayAction(float dt)
    {
        var over = Clock.Passed(dt);
        enemy.movePosition(SlidTo(Clock.Progress));
        if (over)
            baseStatus = FoeSplitPrepareStatus.StayOver;
    }

    public virtual void runStayOverAction()
    {
        KeepPlaceInCompany();
        baseStatus = FoeSplitPrepareStatus.Over;
    }

    public virtual void updateStayOverAction(float dt) { }

    /// <summary>Puts the foe at its place in its formation, or where its creator wants it.</summary>
    public void resetPoint() => enemy.resetPos(atNamedPlace: true);

    protected virtual void Begin(State? previous)
    {
        if (previous == null)
            baseStatus = FoeSplitPrepareStatus.Prepare;
        else
            runOverAction();
    }

    protected void Land()
    {
        enemy.visible = true;
        WaitFor(enemy.isIllusion ? 0 : enemy.playJump2Anime(), FoeSplitPrepareStatus.Stay);
    }

    private Vector2 SlidTo(float share) => enemyData.preparePos + (enemy.splitObj?.offset ?? default) * share;
}

public enum FoeSplitPrepareStatus
{
    None = 0,

    /// <summary>The foe waits for its turn.</summary>
    Prepare = 1,

    /// <summary>The foe lands.</summary>
    PrepareOver = 2,

    /// <summary>A part slides to its place.</summary>
    Stay = 3,

    StayOver = 4,
    Over = 5,
    PrepareDisappear = 11,
    Disappear = 12,
}
