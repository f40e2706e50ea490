namespace Game.Core;

/// <summary>The length of a phase and the time since its start, in seconds.</summary>
public sealed class PhaseClock
{
    public float Elapsed { get; set; }

    public float Length { get; set; }

    /// <summary>Share of the length that has passed, from 0 to 1.</summary>
    public float Progress => Length > 0 ? Math.Clamp(Elapsed / Length, 0, 1) : 1;

    public void Start(float seconds) => (Elapsed, Length) = (0, seconds);

    /// <summary>Advances the time.</summary>
    /// <returns>Whether the phase is over.</returns>
    public bool Passed(float dt) => (Elapsed += dt) >= Length;
}
