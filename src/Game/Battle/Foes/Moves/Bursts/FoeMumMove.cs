/*
 * Counts weapon hits and, at triggerCount, interrupts the walk with a run that FoeMumRun begins.
 * The run lasts as long as the clock was set for; then Update returns to Prepare, and status Over
 * bars another run until the state is entered anew.
 */
namespace Game.Battle;

/// <summary>After enough hits the mother foe leaves one of her brood behind and runs; at most once between two attacks.</summary>
public class FoeMumMove : FoeRelativeMove
{
    /// <summary>
    /// DidEnter doesn't reset this, so hits carry over from one walk to the next.
    /// </summary>
    private int _curHitCount;

    public FoeMumMoveConfig moveConfig => (FoeMumMoveConfig)config;

    public FoeMumMoveStatus status { get; private set; }

    public override void DidEnter(State? previous)
    {
        status = FoeMumMoveStatus.None;
        base.DidEnter(previous);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status != FoeMumMoveStatus.Stay || !Clock.Passed(dt))
            return;

        status = FoeMumMoveStatus.Over;
        baseStatus = FoeRelativeMoveStatus.Prepare;
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        // The count rises before the phase is checked: hits that come too late for a run still
        // count towards the next.
        if (!parameters.IsByWeapon || ++_curHitCount < moveConfig.triggerCount
            || baseStatus >= FoeRelativeMoveStatus.Attack || status != FoeMumMoveStatus.None)
            return;

        (status, _curHitCount) = (FoeMumMoveStatus.Stay, 0);
        baseStatus = FoeRelativeMoveStatus.None;
        Clock.Start(FoeMumRun.Begin(enemy, moveConfig.enemyId, moveConfig.runSpeed));
    }
}

public enum FoeMumMoveStatus
{
    None,

    /// <summary>The foe runs.</summary>
    Stay,
    Over,
}
