namespace Game.Meta;

/// <summary>How many pieces of a set it takes.</summary>
public static class EquipmentSuit
{
    /// <summary>For its bonus.</summary>
    public const int BaseCount = 3;

    /// <summary>For the player to be told of it.</summary>
    public const int ShowCount = 1;

    /// <summary>The level of the bonus; -1 is none.</summary>
    public static int LevelFor(int count) => count < BaseCount ? -1 : count - BaseCount + 1;
}
