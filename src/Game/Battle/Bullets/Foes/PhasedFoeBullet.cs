namespace Game.Battle;

/// <summary>A foe's shot that marks the ground and goes through phases. Its clock restarts with each phase.</summary>
/// <typeparam name="T">The phases; 0 means that the bullet is not in the field.</typeparam>
public abstract class PhasedFoeBullet<T> : FoeBaseBullet where T : struct
{
    public T status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    protected abstract T FirstPhase { get; }

    private Phases<T> Phase => field ??= new(EnterPhase, Clock);

    protected abstract void EnterPhase(T phase);

    protected abstract void UpdatePhase(float dt);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = FirstPhase;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        UpdatePhase(dt);
    }

    protected override void pushExtraParts(bool dispose)
    {
        Phase.Reset();
        base.pushExtraParts(dispose);
    }

    /// <summary>Sets the length of the phase in seconds. If that is 0, the next phase begins at once.</summary>
    protected void WaitOrSkip(float seconds, T next)
    {
        Clock.Start(seconds);
        if (FloatConvert.isZero(seconds))
            status = next;
    }

    protected void GoOn(float dt, T next)
    {
        if (Clock.Passed(dt))
            status = next;
    }
}
