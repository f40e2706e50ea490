/*
 * Opens a walk with a dash that a FoeBlinkDash carries out, then hands over to the phases of
 * FoeRelativeMove. enterPrepareAction starts the dash or goes straight to Prepare, and Update
 * picks the next phase once the dash arrives. A hit during the dash is only remembered in wasHit
 * and ends the walk on arrival; a later hit ends it at once.
 */
namespace Game.Battle;

/// <summary>The foe begins its walk with a dash to the distance that it keeps. The first hit on it makes it attack.</summary>
public class FoeBlinkMove2 : FoeRelativeMove
{
    private FoeBlinkDash dash = null!;
    private bool wasHit;

    public FoeBlinkMoveConfig moveConfig => (FoeBlinkMoveConfig)config;
    public override bool canMix => !enemy.isHidden;
    public override bool stopHurtAnime => true;
    public override bool needMoveObject => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        dash = new FoeBlinkDash(enemy);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _moveObject!.StopAfter(moveConfig.moveTime);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (dash.Arrives(dt))
            baseStatus = wasHit ? FoeRelativeMoveStatus.Over : FoeRelativeMoveStatus.Prepare;
    }

    public override void WillExit(State? next, bool disposed)
    {
        dash.Stop();
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previousState)
    {
        findTarget();
        wasHit = false;
        // Start is tried last, so neither a foe that comes out of HitFly nor one with
        // forbiddenBlink begins a dash; if it returns false, the walk starts without one.
        if (previousState?.sourceStateType == HitFly || moveConfig.forbiddenBlink || !dash.Start(range, moveConfig.moveTime))
            baseStatus = FoeRelativeMoveStatus.Prepare;
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (dash.Runs)
            dash.Steer();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        wasHit = true;
        if (!dash.Runs && baseStatus != FoeRelativeMoveStatus.Over)
            baseStatus = FoeRelativeMoveStatus.Over;
    }
}
