/*
 * Extends the split entrance by a stand, a jump away and a landing elsewhere. Phases are looked up
 * by number, so values 1 to 4 must match FoeSplitPrepareStatus, whose code still sets them. A foe
 * that comes from another state skips it all through the inherited Begin.
 */
namespace Game.Battle;

/// <summary>After its entrance the foe stands for a moment, and then jumps to the place that its configuration names.</summary>
[StatusType<FoeSplitPrepare2Status>]
public partial class FoeSplitPrepare2 : FoeSplitPrepare
{
    private const float StandTime = 1;

    protected override string? SlideAnime => null;

    public override void Init(StateMachine machine)
    {
        // Has to run first: it registers runOverAction under 5, which is Disappear here and is
        // replaced below.
        base.Init(machine);
        statusActions[FoeSplitPrepare2Status.Disappear] = runDisappearAction;
        statusActions[FoeSplitPrepare2Status.Appear] = runAppearAction;
        statusActions[FoeSplitPrepare2Status.Over] = runOverAction;
        EndByTime(FoeSplitPrepare2Status.StayOver, FoeSplitPrepare2Status.Disappear, FoeSplitPrepare2Status.Appear);
    }

    public override void runStayAction()
    {
        HideByState(false);
        base.runStayAction();
    }

    /// <summary>
    /// Leaves out the base version, which would set 5 and so start the jump without the stand.
    /// </summary>
    public override void runStayOverAction()
    {
        enemy.removeLinearVelocity();
        enemy.resetDirection();
        enemy.playHoldAnime();
        Clock.Start(StandTime);
    }

    public virtual void runDisappearAction()
    {
        HideByState(true);
        Clock.Start(enemy.playJump1Anime());
    }

    public virtual void runAppearAction()
    {
        // Moved while hidden, before the landing animation starts, so that it plays at the new
        // place.
        enemy.movePosition(enemy.getFoePreparePos());
        Clock.Start(enemy.playJump2Anime());
    }

    protected override bool IsShownBy(string moment) => moment == "event.appear.trigger" || base.IsShownBy(moment);
}

public enum FoeSplitPrepare2Status
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    StayOver = 4,
    Disappear = 5,
    Appear = 6,
    Over = 7,
}
