namespace Game.Battle;

/// <summary>How long a phase has lasted and is to last, in seconds.</summary>
public sealed class PhaseClock
{
    public float Elapsed { get; set; }

    public float Length { get; set; }

    /// <summary>Lets the time go on.</summary>
    /// <returns>Whether the phase is over.</returns>
    public bool Passed(float dt) => (Elapsed += dt) >= Length;
}
