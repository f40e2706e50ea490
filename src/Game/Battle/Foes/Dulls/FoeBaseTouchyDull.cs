namespace Game.Battle;

/// <summary>The usual pause, in which the foe reacts to too many hits.</summary>
public abstract class FoeBaseTouchyDull : FoeDull
{
    private int curHitCount;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>The reaction is under way. Hits don't count meanwhile.</summary>
    protected abstract bool Reacts { get; }

    protected bool TimeIsUp => enemy.currentDullDelay >= dullTime;

    public override void DidEnter(State? previous)
    {
        curHitCount = 0;
        base.DidEnter(previous);
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        if (baseStatus == FoeDullStatus.Stay && !Reacts && ++curHitCount >= (config as FoeBaseTouchyDullConfig)?.triggerCount)
            BeginReaction();
    }

    protected void BeginReaction()
    {
        curHitCount = 0;
        if (attackTarget != null)
            React();
    }

    protected abstract void React();
}
