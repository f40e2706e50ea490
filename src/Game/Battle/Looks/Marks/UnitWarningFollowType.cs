namespace Game.Battle;

/// <summary>Where a danger mark lies.</summary>
public enum UnitWarningFollowType
{
    /// <summary>Where its owner stood when the mark appeared.</summary>
    None,

    /// <summary>Where its owner stands; it moves with him.</summary>
    Unit,

    /// <summary>At a point that is set separately.</summary>
    Position,
}
