namespace Game.Meta;

/// <summary>How many pieces of a set the hero must wear.</summary>
public static class EquipmentSuit
{
    /// <summary>The number of pieces for the set's bonus.</summary>
    public const int BaseCount = 3;

    /// <summary>The number of pieces from which on screens mention the set.</summary>
    public const int ShowCount = 1;

    /// <summary>The level of the bonus with this many pieces worn; -1 for none.</summary>
    public static int LevelFor(int count) => count < BaseCount ? -1 : count - BaseCount + 1;
}
