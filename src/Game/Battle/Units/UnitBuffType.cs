namespace Game.Battle;

/// <summary>The effects that the row over a unit's head can show.</summary>
public static class UnitBuffType
{
    public const int sign = 0;
    public const int dot = 1;
}
