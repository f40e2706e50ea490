/*
 * Lays a cycle of walking and standing over the base move. Entering Prepare leads at once to Stay,
 * and Update then swaps Stay and StayOver whenever the phase clock runs out. EnterPhase restarts
 * that clock and brings baseStatus into line, while checkHold and checkMove keep the base move
 * from leaving the rhythm.
 */
namespace Game.Battle;

/// <summary>The foe comes up bit by bit: it walks for a while, and stands for a while.</summary>
public class FoeIdleMove2 : FoeMove
{
    /// <summary>
    /// Null for settings of another type; both durations then fall back to 0.
    /// </summary>
    public new FoeIdleMove2Config? config => base.config as FoeIdleMove2Config;

    public FoeIdleMove2Status status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    /// <summary>
    /// Built on first use, because a field initializer can't refer to the instance method
    /// EnterPhase.
    /// </summary>
    private Phases<FoeIdleMove2Status> Phase => field ??= new(EnterPhase);

    public override void Update(float dt)
    {
        base.Update(dt);
        // The clock is asked only during the two timed phases.
        if (status is FoeIdleMove2Status.Stay or FoeIdleMove2Status.StayOver && Phase.Clock.Passed(dt))
            status = status == FoeIdleMove2Status.Stay ? FoeIdleMove2Status.StayOver : FoeIdleMove2Status.Stay;
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeIdleMove2Status.None;
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        base.enterPrepareAction(previous);
        status = FoeIdleMove2Status.Prepare;
    }

    public override bool checkHold() => status == FoeIdleMove2Status.StayOver || base.checkHold();

    /// <summary>
    /// Both must agree: the rhythm allows walking, and the base move wants it.
    /// </summary>
    public override bool checkMove() => status == FoeIdleMove2Status.Stay && base.checkMove();

    private void EnterPhase(FoeIdleMove2Status phase)
    {
        switch (phase)
        {
            case FoeIdleMove2Status.Prepare:
                status = FoeIdleMove2Status.Stay;
                break;
            case FoeIdleMove2Status.Stay:
                Phase.Clock.Start(config?.moveTime ?? 0);
                // Changes only the opposite base phase, so an attack or another status isn't cut
                // short.
                if (baseStatus == FoeMoveStatus.StayOver)
                    baseStatus = FoeMoveStatus.Stay;
                break;
            case FoeIdleMove2Status.StayOver:
                Phase.Clock.Start(config?.holdTime ?? 0);
                if (baseStatus == FoeMoveStatus.Stay)
                    baseStatus = FoeMoveStatus.StayOver;
                break;
        }
    }
}

public enum FoeIdleMove2Status
{
    None,
    Prepare,
    Stay,
    StayOver,
    Over,
}
