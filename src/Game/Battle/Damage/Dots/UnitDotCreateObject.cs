namespace Game.Battle;

/// <summary>
/// One layer of damage over time. An attack carries it as a template; each unit that is hit gets a copy of its own.
/// </summary>
public sealed class UnitDotCreateObject
{
    public DotConfig? dotConfig { get; set; }

    /// <summary>Seconds between two hits.</summary>
    public float interval { get; set; }

    /// <summary>The number of hits.</summary>
    public int count { get; set; }

    /// <summary>The damage of each hit, as a share of the source's attack.</summary>
    public float attackRate { get; set; }

    /// <summary>Its name on the unit. Layers with the same name are combined.</summary>
    public string key { get; set; } = "";

    /// <summary>The weapon whose skills it is calculated from; null for the hero's current weapon.</summary>
    public EquipmentInstance? weaponData { get; set; }

    public HealthUnit sourceUnit { get; set; } = null!;

    /// <summary>Seconds since the last hit.</summary>
    public float currentDelay { get; set; }

    /// <summary>Seconds since the start.</summary>
    public float currentTime { get; set; }

    /// <summary>The whole duration in seconds.</summary>
    public float totalTime { get; set; }

    /// <summary>One of <see cref="DotDamageType"/>.</summary>
    public string? damageType => dotConfig?.damageType;

    public float time => interval * count;

    public UnitDotCreateObject clone() => new()
    {
        dotConfig = dotConfig,
        interval = interval,
        count = count,
        attackRate = attackRate,
        key = key,
        sourceUnit = sourceUnit,
        weaponData = weaponData,
    };
}
