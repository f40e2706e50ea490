namespace Game.Battle;

/// <summary>The usual pause, of a foe that does something about it when it is hit too often meanwhile.</summary>
public abstract class FoeBaseTouchyDull : FoeDull
{
    private int curHitCount;

    public override int moveType => FoeMoveType.Normal;

    /// <summary>After so many hits; none for a foe whose pause has no settings.</summary>
    protected abstract int? TriggerCount { get; }

    /// <summary>Hits don't count while it does.</summary>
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
        if (baseStatus == FoeDullStatus.Stay && !Reacts && ++curHitCount >= TriggerCount)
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
