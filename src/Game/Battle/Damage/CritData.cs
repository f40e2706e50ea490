namespace Game.Battle;

/// <summary>A hit's chance to be critical, and its additional damage if it is.</summary>
public sealed record CritData
{
    /// <summary>The chance, from 0 to 1.</summary>
    public double critChance { get; set; }

    public double critDamageRate { get; set; } = 1;

    /// <summary>A bonus on critical damage: 0.2 means 20 % more.</summary>
    public double critMulRate { get; set; }

    /// <summary>A separate bonus, which is multiplied with <see cref="critMulRate"/> instead of being added.</summary>
    public double independentCritMulRate { get; set; }
}
