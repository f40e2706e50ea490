namespace Game.Battle;

/// <summary>What moves a unit.</summary>
public enum UnitMoveType
{
    None,

    /// <summary>It is put a bit further in each step of physics.</summary>
    Position,

    /// <summary>Its body has a speed of its own.</summary>
    Speed,
}
