/*
 * Cycles through three phases: PrepareOver lets Chase start a dash, Stay is the dash, and Prepare
 * is the rest after it. One clock times both dash and rest, so status tells which of them has
 * ended. During the rest the foe walks on, because Rest sets baseStatus back to Stay; Chase is
 * still called then, but returns early.
 */
namespace Game.Battle;

/// <summary>The foe dashes after a far target, hidden if <c>hideMove</c> is set, and has to rest before the next dash.</summary>
public class FoeFastMove3 : FoeBaseChaseMove
{
    public FoeFastMove3Config moveConfig => (FoeFastMove3Config)config;
    public FoeFastMove3Status status { get; private set; }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        status = FoeFastMove3Status.PrepareOver;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Rest restarts the clock for stayTime, and the else keeps that new time from being
        // checked in the same update.
        if (status == FoeFastMove3Status.Stay && Clock.Passed(dt))
            Rest();
        else if (status == FoeFastMove3Status.Prepare && Clock.Passed(dt))
            status = FoeFastMove3Status.PrepareOver;
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeFastMove3Status.None;
        // An exit can cut a dash short, so the foe is shown again here unless it is being disposed
        // of.
        if (!disposed)
            Hide(false);
        base.WillExit(next, disposed);
    }

    protected override void Chase()
    {
        if (status != FoeFastMove3Status.PrepareOver || !TargetIsBeyond(moveConfig.fastRange))
            return;

        status = FoeFastMove3Status.Stay;
        enemy.timeScaleRate = 1;
        DashAtTarget(moveConfig.fastSpeed);
        Hide(true);
    }

    private void Rest()
    {
        Hide(false);
        enemy.removeLinearVelocity();
        enemy.resetDirection();
        status = FoeFastMove3Status.Prepare;
        Clock.Start(moveConfig.stayTime);
        baseStatus = FoeRelativeMoveStatus.Stay;
    }

    private void Hide(bool hide)
    {
        // Without hideMove the flag is left alone, even on exit, so a value set elsewhere
        // survives.
        if (moveConfig.hideMove)
            enemy.hiddenByState = hide;
    }
}

public enum FoeFastMove3Status
{
    None,

    /// <summary>The foe rests after a dash.</summary>
    Prepare,

    /// <summary>The foe can dash.</summary>
    PrepareOver,

    /// <summary>The foe dashes.</summary>
    Stay,
}
