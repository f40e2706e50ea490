namespace Game.Battle;

/// <summary>What a unit is on the field for.</summary>
public static class HealthUnitCategory
{
    public const int Normal = 0;

    /// <summary>A likeness that another unit made of itself.</summary>
    public const int Avatar = 1;

    /// <summary>Another player's hero, who fights by himself.</summary>
    public const int AI = 2;

    public const int Shadow = 3;

    /// <summary>Seen only while it strikes.</summary>
    public const int ShadowOnlyAtk = 4;

    public const int AIOnlyAtk = 5;
}
