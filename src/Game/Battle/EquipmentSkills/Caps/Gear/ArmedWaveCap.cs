namespace Game.Battle;

/// <summary>Something is counted; from then until the next wave of foes, the hero's stick waves are stronger.</summary>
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

    /// <returns>Whether this one armed it.</returns>
    protected bool CountOne() => !IsArmed && (IsArmed = Counter.Reaches(cap.actualCount));
}

/// <summary>Counts stick waves, anew in each wave of foes. The one that arms it gets nothing.</summary>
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
