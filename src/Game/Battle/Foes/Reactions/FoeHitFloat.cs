/*
 * Leads the foe through four timed phases, from Prepare to Over. Each status action starts an
 * animation and the Clock, and GoOn moves to the next status when the Clock runs out, or ends the
 * state after the last one.
 */
namespace Game.Battle;

/// <summary>The foe floats in the air for as long as the hit says, and then drops.</summary>
[StatusType<FoeHitFloatStatus>]
public sealed partial class FoeHitFloat : FoeBaseState
{
    public override string sourceStateType => HitFloat;

    public override string _nextStateType => enemyData.moveStateType;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeHitFloatStatus.Prepare] = () => Clock.Start(enemy.playHitfloatPrepareAnime());
        statusActions[FoeHitFloatStatus.Stay] = () =>
        {
            var (length, seconds) = (enemy.playHitfloatAnime(), enemy.negativeConfig?.effectTime ?? 0);
            // The hit's effectTime decides, not the animation's length; without a negativeConfig
            // it is 0 and the foe drops almost at once.
            Clock.Start(seconds);
            FitAnimation(length, seconds);
        };
        statusActions[FoeHitFloatStatus.Fall] = () =>
        {
            // The floating animation may have been fitted to another speed, which must not carry
            // over into the fall.
            enemy.timeScaleRate = 1;
            Clock.Start(enemy.playHitfloatFallAnime());
        };
        statusActions[FoeHitFloatStatus.Over] = () => Clock.Start(enemy.playHitfloatOverAnime());
        for (var status = FoeHitFloatStatus.Prepare; status <= FoeHitFloatStatus.Over; status++)
            updateActions[status] = GoOn;
    }

    public override bool IsValidNextState(State? next) =>
        next != null && (baseStatus >= FoeHitFloatStatus.Fall || base.IsValidNextState(next));

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        trigger();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.timeScaleRate = 1;
        base.WillExit(next, disposed);
    }

    /// <returns>False while the foe floats already.</returns>
    public bool trigger()
    {
        // A second call must not restart a float that is under way.
        if (baseStatus != FoeHitFloatStatus.None)
            return false;

        baseStatus = FoeHitFloatStatus.Prepare;
        return true;
    }

    private void GoOn(float dt)
    {
        if (!Clock.Passed(dt))
            return;

        if (baseStatus == FoeHitFloatStatus.Over)
            stateOver();
        else
            baseStatus++;
    }
}

/// <summary>
/// GoOn counts up through these values and IsValidNextState compares them, so their order is the
/// order of the phases.
/// </summary>
public enum FoeHitFloatStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Fall = 3,
    Over = 4,
}
