namespace Game.Battle;

/// <summary>The role of a unit in the battle.</summary>
public static class HealthUnitCategory
{
    public const int Normal = 0;

    /// <summary>A copy that another unit made of itself.</summary>
    public const int Avatar = 1;

    /// <summary>Another player's hero, who fights automatically.</summary>
    public const int AI = 2;

    public const int Shadow = 3;

    /// <summary>A shadow that is only visible while it strikes.</summary>
    public const int ShadowOnlyAtk = 4;

    public const int AIOnlyAtk = 5;
}
