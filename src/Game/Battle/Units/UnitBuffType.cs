namespace Game.Battle;

/// <summary>The effects that the row over a unit's head can show.</summary>
public enum UnitBuffType
{
    sign = 0,
    dot = 1,
}
