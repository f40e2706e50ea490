namespace Game.Battle;

/// <summary>A unit that touches, or touched, something harmful.</summary>
public sealed class DamageUnitObject(Unit unit)
{
    public Unit unit { get; } = unit;

    /// <summary>Seconds since it was last hit.</summary>
    public float delay { get; set; }

    /// <summary>The latest touch.</summary>
    public Contact2D? cts { get; set; }

    /// <summary>So many of its parts touch now.</summary>
    public int contacts { get; set; }

    // For the listener's own timing.
    public int damageIndex { get; set; }

    public float triggerDamageDelay { get; set; }

    public float triggerDamageCurrentDelay { get; set; }
}
