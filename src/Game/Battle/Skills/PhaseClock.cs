namespace Game.Battle;

/// <summary>The length of a phase and the time since its start, in seconds.</summary>
public sealed class PhaseClock
{
    public float Elapsed { get; set; }

    public float Length { get; set; }

    /// <summary>Advances the time.</summary>
    /// <returns>Whether the phase is over.</returns>
    public bool Passed(float dt) => (Elapsed += dt) >= Length;
}
