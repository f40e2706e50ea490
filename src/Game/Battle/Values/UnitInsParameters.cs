namespace Game.Battle;

/// <summary>What a unit starts with.</summary>
public sealed class UnitInsParameters
{
    public double maxHealth { get; set; }

    /// <summary>Multiplies the maximum; also the share of it that a reset gives back.</summary>
    public double healthRate { get; set; } = 1;

    /// <summary>Below 0 the unit starts healthy.</summary>
    public double currHealth { get; set; } = -1;

    public double attack { get; set; }
}
