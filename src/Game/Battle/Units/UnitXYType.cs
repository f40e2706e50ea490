namespace Game.Battle;

/// <summary>Whether a unit stands on the ground or is in the air above it.</summary>
public enum UnitXYType
{
    Ground,
    Air,
}
