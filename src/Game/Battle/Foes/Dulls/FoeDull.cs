/*
 * Runs the plain pause as three phases: Stay for the rest, StayOver until the foe can move, and
 * Over, which ends the state. Init gives each phase an action for its start and, except for Over,
 * one for its updates. DidEnter sets the first phase, and each action sets the next by assigning
 * baseStatus.
 */
namespace Game.Battle;

/// <summary>The usual pause: the foe stands still.</summary>
[StatusType<FoeDullStatus>]
public partial class FoeDull : FoeBaseDull
{
    private float _delay;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeDullStatus.Stay] = runStayAction;
        statusActions[FoeDullStatus.StayOver] = runStayOverAction;
        statusActions[FoeDullStatus.Over] = runOverAction;
        updateActions[FoeDullStatus.Stay] = updateStayAction;
        updateActions[FoeDullStatus.StayOver] = updateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enterStayAction(previous);
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Read before the status is cleared: leaving during Stay means that the rest was
        // interrupted. The flag lasts until the next DidEnter.
        exitWhenStay = baseStatus == FoeDullStatus.Stay;
        baseStatus = FoeDullStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void enterStayAction(State? previous) => baseStatus = FoeDullStatus.Stay;

    public virtual void runStayAction()
    {
        _delay = dullTime;
        // A time of 0 or less goes straight to Over, with no animation and without the wait for
        // canMove.
        if (_delay <= 0)
            baseStatus = FoeDullStatus.Over;
        else if (config != null)
            enemy.playAnime(config.dullName, true);
        else
            enemy.playDullAnime();
    }

    public virtual void runStayOverAction() { }

    public virtual void runOverAction() => stateOver();

    /// <summary>The foe itself counts the time, so that a hit doesn't begin its pause anew.</summary>
    public virtual void updateStayAction(float dt)
    {
        enemy.updateDullDelay(dt);
        // Compares with the length taken at the start of the phase, so a later change of dullTime
        // doesn't move this end.
        if (enemy.currentDullDelay >= _delay)
            baseStatus = FoeDullStatus.StayOver;
    }

    public virtual void updateStayOverAction(float dt)
    {
        // The state doesn't end while the foe is unable to move, even though its time is up.
        if (enemy.canMove)
            baseStatus = FoeDullStatus.Over;
    }
}

public enum FoeDullStatus
{
    None = 0,
    Stay = 1,
    StayOver = 2,
    Over = 3,
}
