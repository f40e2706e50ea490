namespace Game.Battle;

/// <summary>After so many events, the hero's stick waves are stronger until the next wave of foes.</summary>
public abstract class ArmedWaveCap : EquipmentCap
{
    public virtual float actualMul => cap.actualMul;

    protected EveryNth Counter { get; } = new();

    protected bool IsArmed { get; private set; }

    public override void waveStartEvent() => IsArmed = false;

    public override void createFgBulletAction(BulletInstanceData ins)
    {
        if (IsArmed)
            Strengthen(ins);
    }

    protected virtual void Strengthen(BulletInstanceData wave) { }

    /// <returns>Whether this event was the last one needed.</returns>
    protected bool CountOne() => !IsArmed && (IsArmed = Counter.Reaches(cap.actualCount));
}

/// <summary>
/// Counts stick waves, from 0 in each wave of foes. The stick wave that completes the count gets no bonus itself.
/// </summary>
public abstract class ArmedByWavesCap : ArmedWaveCap
{
    public override void createFgBulletAction(BulletInstanceData ins)
    {
        base.createFgBulletAction(ins);
        if (CountOne())
            OnArmed();
    }

    public override void waveStartEvent()
    {
        base.waveStartEvent();
        Counter.Reset();
    }

    protected virtual void OnArmed() { }
}

/// <summary>Counts dodges, and keeps the count from one wave of foes to the next.</summary>
public abstract class ArmedByDodgesCap : ArmedWaveCap
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => CountOne();
}
