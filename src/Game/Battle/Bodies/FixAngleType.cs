namespace Game.Battle;

/// <summary>How a unit turns with the direction of its movement.</summary>
public enum FixAngleType
{
    None,

    /// <summary>Points in the direction of movement: for arrows and blades.</summary>
    Normal,

    /// <summary>Faces left or right, and tilts up or down.</summary>
    Skeleton,

    /// <summary>Faces left or right, without tilting.</summary>
    SkeletonOnlyScaleX,

    /// <summary>Does not turn by itself; other code sets the rotation.</summary>
    Rotate,
}
