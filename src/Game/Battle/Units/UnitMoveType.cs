namespace Game.Battle;

/// <summary>How a unit is moved.</summary>
public enum UnitMoveType
{
    None,

    /// <summary>The unit's position is changed in each physics step.</summary>
    Position,

    /// <summary>The unit's body has a velocity in the physics world.</summary>
    Speed,
}
