/*
 * Chains dashes until the target is near. Chase starts the first one beyond fastRange, and
 * whenever the clock runs out, Update starts another while the target is beyond moveRange. During
 * the chain baseStatus is None, which keeps the base class from calling Chase again.
 */
namespace Game.Battle;

/// <summary>The foe dashes after a far target again and again, until it is near.</summary>
public class FoeFastMove2 : FoeBaseChaseMove
{
    public FoeFastMove2Config moveConfig => (FoeFastMove2Config)config;
    public FoeFastMove2Status status { get; private set; }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeFastMove2Status.None || !Clock.Passed(dt))
            return;

        // With fastRange 6 and moveRange 3, a target at 5 starts no chain but prolongs one that
        // runs.
        if (TargetIsBeyond(moveConfig.moveRange))
        {
            DashAtTarget(moveConfig.fastSpeed);
            return;
        }

        enemy.removeLinearVelocity();
        enemy.resetDirection();
        status = FoeFastMove2Status.None;
        baseStatus = FoeRelativeMoveStatus.Stay;
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeFastMove2Status.None;
        base.WillExit(next, disposed);
    }

    protected override void Chase()
    {
        if (!TargetIsBeyond(moveConfig.fastRange))
            return;

        status = FoeFastMove2Status.Stay;
        DashAtTarget(moveConfig.fastSpeed);
    }
}

public enum FoeFastMove2Status
{
    None,

    /// <summary>The foe dashes.</summary>
    Stay,
}
