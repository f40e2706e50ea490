namespace Game.Battle;

/// <summary>
/// The phase that a bullet or a skill is in. A change restarts the clock and then tells the owner, who may go on to the next phase at once.
/// </summary>
/// <param name="clock">For an owner who has a clock already, as every bullet does.</param>
public sealed class Phases<T>(Action<T> entered, PhaseClock? clock = null) where T : struct
{
    private T current;

    public PhaseClock Clock { get; } = clock ?? new PhaseClock();

    /// <summary>Setting the phase that it is in does nothing.</summary>
    public T Current
    {
        get => current;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(current, value))
                Enter(value);
        }
    }

    /// <summary>Begins a phase, also when it is the current one.</summary>
    public void Enter(T phase)
    {
        current = phase;
        Clock.Elapsed = 0;
        entered(phase);
    }

    /// <summary>Changes the phase without telling the owner.</summary>
    public void Reset(T phase = default) => current = phase;
}
