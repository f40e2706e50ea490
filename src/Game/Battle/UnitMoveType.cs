namespace Game.Battle;

/// <summary>What moves a unit.</summary>
public enum UnitMoveType
{
    None,

    /// <summary>It is put from place to place; walls don't stop it.</summary>
    Position,

    /// <summary>Its body has a speed, and stops at walls.</summary>
    Speed,
}
