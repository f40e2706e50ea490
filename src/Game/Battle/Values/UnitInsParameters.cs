namespace Game.Battle;

/// <summary>A unit's values at the start.</summary>
public sealed class UnitInsParameters
{
    public double maxHealth { get; set; }

    /// <summary>A factor on the maximum health, and the share of it that a reset restores.</summary>
    public double healthRate { get; set; } = 1;

    /// <summary>The health at the start; below 0 for the maximum.</summary>
    public double currHealth { get; set; } = -1;

    public double attack { get; set; }
}
