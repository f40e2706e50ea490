namespace Game.Battle;

/// <summary>How likely a hit is a critical one, and how much harder it is then.</summary>
public sealed record CritData
{
    /// <summary>From 0 to 1.</summary>
    public double critChance { get; set; }

    public double critDamageRate { get; set; } = 1;

    /// <summary>0.2 makes a critical hit 1.2 times as hard.</summary>
    public double critMulRate { get; set; }

    /// <summary>Counts besides <see cref="critMulRate"/>, not with it.</summary>
    public double independentCritMulRate { get; set; }
}
