namespace Game.Battle;

/// <summary>The time that one phase of a state or a skill takes. Keep it in a field that isn't read-only.</summary>
public struct PhaseTimer
{
    private float length;

    public float Elapsed { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public readonly float Progress => length > 0 ? Math.Clamp(Elapsed / length, 0, 1) : 1;

    public void Start(float seconds) => (Elapsed, length) = (0, seconds);

    /// <returns>Whether the time is up after these seconds.</returns>
    public bool Passed(float dt) => (Elapsed += dt) >= length;
}
