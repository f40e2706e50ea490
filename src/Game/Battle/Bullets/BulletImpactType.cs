namespace Game.Battle;

/// <summary>How a bullet ended.</summary>
public static class BulletImpactType
{
    /// <summary>The bullet met nobody. No impact is shown.</summary>
    public const int Normal = 0;

    public const int Contact = 1;
    public const int ReachTarget = 2;
}
