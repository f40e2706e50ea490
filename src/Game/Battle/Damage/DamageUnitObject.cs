namespace Game.Battle;

/// <summary>A unit that is touching something harmful, or has touched it.</summary>
public sealed partial class DamageUnitObject(Unit unit)
{
    public Unit unit { get; } = unit;

    /// <summary>Seconds since the unit was last hit.</summary>
    public float delay { get; set; }

    /// <summary>The latest contact.</summary>
    public Contact2D? cts { get; set; }

    /// <summary>The number of the unit's colliders that are touching.</summary>
    public int contacts { get; set; }
}
