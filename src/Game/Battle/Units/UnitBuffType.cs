namespace Game.Battle;

/// <summary>What stands in the row over a unit's head.</summary>
public static class UnitBuffType
{
    public const int sign = 0;
    public const int dot = 1;
}
