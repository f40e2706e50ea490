namespace Game.Battle;

/// <summary>The outline that others touch.</summary>
public enum BulletType
{
    None,
    Box,
    Circle,
    Capsule,
    OBB,

    /// <summary>The hit boxes of a figure.</summary>
    Sa,
}
