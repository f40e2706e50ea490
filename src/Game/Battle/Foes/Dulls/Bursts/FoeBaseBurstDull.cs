namespace Game.Battle;

/// <summary>A pause away from the target, with dashes, rolls or leaps in it. The time of the pause goes on during each.</summary>
public abstract class FoeBaseBurstDull : FoeRelativeDull
{
    private Vector2 velocity;

    public override bool needMoveObject => true;
    public override bool canMix => !Bursts;

    protected bool Bursts { get; private set; }

    /// <summary>Hits since the pause began, or since the last burst.</summary>
    protected int _curHitCount { get; set; }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _curHitCount = 0;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!Bursts)
            return;

        enemy.updateDullDelay(dt);
        if (!Clock.Passed(dt))
            return;

        Bursts = false;
        enemy.removeLinearVelocity();
        AfterBurst();
    }

    public override void WillExit(State? next, bool disposed)
    {
        Bursts = false;
        base.WillExit(next, disposed);
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (Bursts)
            enemy.updatePosition(velocity * dt, attackTarget, dt, ignoreTarget: true);
    }

    /// <summary>Enters the phase that follows a burst.</summary>
    protected abstract void AfterBurst();

    /// <param name="seconds">The length of the animation that shows the burst.</param>
    protected void Burst(Vector2 velocity, float seconds)
    {
        (Bursts, this.velocity) = (true, velocity);
        baseStatus = FoeRelativeDullStatus.None;
        atkMoveStop(); // it may be in the middle of a stride
        Clock.Start(seconds);
    }

    /// <summary>Counts a hit on the foe. Hits during its rest and during bursts don't count.</summary>
    /// <returns>Whether the foe was hit often enough for a burst.</returns>
    protected bool HasHadEnough(int triggerCount)
    {
        if (Bursts || baseStatus is < FoeRelativeDullStatus.Stay or FoeRelativeDullStatus.Over || ++_curHitCount < triggerCount)
            return false;

        _curHitCount = 0;
        stopHurtMixAnime();
        return true;
    }
}
