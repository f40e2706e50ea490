namespace Game.Battle;

public enum SkeletonPartGroupStatus
{
    None,

    /// <summary>The figure has no hit boxes so far; looks again from time to time.</summary>
    Prepare,

    Stay,
    Over,
}
