namespace Game.Battle;

/// <summary>Where a warning area lies.</summary>
public enum UnitWarningFollowType
{
    /// <summary>Where its owner stood when it was marked.</summary>
    None,

    /// <summary>Always where its owner stands.</summary>
    Unit,

    /// <summary>At a place of its own.</summary>
    Position,
}
