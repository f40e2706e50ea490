namespace Game.Battle;

/// <summary>One layer of a lasting damage. An attack carries it as a request; each unit that is hit gets a copy of its own.</summary>
public sealed class UnitDotCreateObject
{
    public DotConfig? dotConfig { get; set; }

    /// <summary>Seconds from one damage to the next.</summary>
    public float interval { get; set; }

    /// <summary>So many times it hurts.</summary>
    public int count { get; set; }

    /// <summary>Of the source's attack, each time.</summary>
    public float attackRate { get; set; }

    /// <summary>Its name on the unit. What has the same name piles up.</summary>
    public string key { get; set; } = "";

    /// <summary>The weapon whose skills it goes by; without one it is the hero's current weapon.</summary>
    public EquipmentInstance? weaponData { get; set; }

    public HealthUnit sourceUnit { get; set; } = null!;

    /// <summary>Seconds since it last hurt.</summary>
    public float currentDelay { get; set; }

    /// <summary>Seconds since it began.</summary>
    public float currentTime { get; set; }

    /// <summary>Seconds until it ends.</summary>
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
