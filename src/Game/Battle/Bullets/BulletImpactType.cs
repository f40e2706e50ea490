namespace Game.Battle;

/// <summary>How a bullet ended.</summary>
public enum BulletImpactType
{
    /// <summary>The bullet met nobody. No impact is shown.</summary>
    Normal = 0,

    Contact = 1,
    ReachTarget = 2,
}
