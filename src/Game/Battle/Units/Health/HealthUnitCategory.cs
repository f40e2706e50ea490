namespace Game.Battle;

/// <summary>The role of a unit in the battle.</summary>
public enum HealthUnitCategory
{
    Normal = 0,

    /// <summary>A copy that another unit made of itself.</summary>
    Avatar = 1,

    /// <summary>Another player's hero, who fights automatically.</summary>
    AI = 2,

    Shadow = 3,

    /// <summary>A shadow that is only visible while it strikes.</summary>
    ShadowOnlyAtk = 4,

    AIOnlyAtk = 5,
}
