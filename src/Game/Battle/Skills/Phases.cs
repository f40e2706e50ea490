namespace Game.Battle;

/// <summary>
/// The current phase of a bullet or a skill. A change restarts the clock and then calls the owner, who may enter the next phase
/// at once.
/// </summary>
/// <param name="clock">The owner's clock, if it has one already, as every bullet does.</param>
public sealed class Phases<T>(Action<T> entered, PhaseClock? clock = null) where T : struct
{
    private T current;

    public PhaseClock Clock { get; } = clock ?? new PhaseClock();

    /// <summary>The current phase. Setting the same one again does nothing.</summary>
    public T Current
    {
        get => current;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(current, value))
                Enter(value);
        }
    }

    /// <summary>Enters a phase, even if it is the current one.</summary>
    public void Enter(T phase)
    {
        current = phase;
        Clock.Elapsed = 0;
        entered(phase);
    }

    /// <summary>Changes the phase without calling the owner.</summary>
    public void Reset(T phase = default) => current = phase;
}
