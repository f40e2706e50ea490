/*
 * Opens the pause with a dash and holds back the rest until the dash is over. The base's DidEnter
 * calls enterPrepareAction, which either starts the dash and leaves the phase unset, or goes
 * straight to Prepare. While the dash runs, FoeMoveObject_UpdateStay steers it, and Update waits
 * for its arrival to set Prepare.
 */
namespace Game.Battle;

/// <summary>A pause that begins with a dash to the distance that the foe keeps.</summary>
public class FoeBlinkDull : FoeRelativeDull
{
    private FoeBlinkDash dash = null!;

    public FoeBlinkDullConfig? dullConfig => config as FoeBlinkDullConfig;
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
        _moveObject!.StopAfter(dullConfig?.moveTime ?? 0);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (dash.Arrives(dt))
            baseStatus = FoeRelativeDullStatus.Prepare;
    }

    public override void WillExit(State? next, bool disposed)
    {
        dash.Stop();
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previousState)
    {
        // The dash is tried last, so it doesn't start after a HitFly state or when forbidden. If
        // Start returns false, the rest begins at once.
        if (previousState?.sourceStateType == HitFly || dullConfig is not { forbiddenBlink: false } blink
            || !dash.Start(range, blink.moveTime))
            baseStatus = FoeRelativeDullStatus.Prepare;
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (dash.Runs)
            dash.Steer();
    }
}
