namespace Game.Battle;

/// <summary>How a unit is turned by the direction in which it moves.</summary>
public enum FixAngleType
{
    None,

    /// <summary>Points where it goes: arrows and blades.</summary>
    Normal,

    /// <summary>Looks left or right, and leans up or down.</summary>
    Skeleton,

    /// <summary>Looks left or right only.</summary>
    SkeletonOnlyScaleX,

    /// <summary>Is turned by somebody else.</summary>
    Rotate,
}
