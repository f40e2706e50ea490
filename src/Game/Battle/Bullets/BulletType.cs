namespace Game.Battle;

/// <summary>The shape of a bullet's collider.</summary>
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
