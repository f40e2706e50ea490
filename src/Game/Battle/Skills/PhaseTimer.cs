namespace Game.Battle;

/// <summary>
/// Counts the time of one phase of a state, a skill or a wave. It is a struct, so the field that holds it must not be read-only.
/// </summary>
public struct PhaseTimer
{
    private float length;

    public float Elapsed { get; private set; }

    /// <summary>Share of the time that has passed, from 0 to 1.</summary>
    public readonly float Progress => length > 0 ? Math.Clamp(Elapsed / length, 0, 1) : 1;

    public void Start(float seconds) => (Elapsed, length) = (0, seconds);

    /// <returns>Whether the time is up after these seconds.</returns>
    public bool Passed(float dt) => (Elapsed += dt) >= length;
}
