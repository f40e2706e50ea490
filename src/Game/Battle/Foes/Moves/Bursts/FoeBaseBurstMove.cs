namespace Game.Battle;

/// <summary>A walk with dashes or rolls in it. Only the foe's end or a change of shape can interrupt one of those.</summary>
public abstract class FoeBaseBurstMove : FoeRelativeMove
{
    public override bool needMoveObject => true;
    public override bool stopHurtAnime => true;

    /// <summary>The foe may run past its target.</summary>
    protected virtual bool PassesTarget => config.moveIgnoreTarget;

    private Vector2 velocity;

    public override bool IsValidNextState(State? next) => baseStatus != FoeRelativeMoveStatus.None || EndsOrReshapes(next);

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (baseStatus == FoeRelativeMoveStatus.None) // some walks have move events too
            enemy.updatePosition(velocity * dt, attackTarget, dt, PassesTarget);
    }

    /// <param name="seconds">The length of the animation that shows the burst.</param>
    protected void Burst(Vector2 velocity, float seconds)
    {
        this.velocity = velocity;
        baseStatus = FoeRelativeMoveStatus.None;
        atkMoveStop(); // it may be in the middle of a stride
        Clock.Start(seconds);
    }

    protected void DashAtTarget(float speed)
    {
        enemy.resetDirection();
        Burst(speed * FoeBursts.AtTarget(enemy), enemy.playDashAnime());
    }

    protected bool TargetIsBeyond(float distance) => attackTarget is { } other && !enemy.inRange(other, distance);
}
