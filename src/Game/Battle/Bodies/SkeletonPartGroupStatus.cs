namespace Game.Battle;

public enum SkeletonPartGroupStatus
{
    None,

    /// <summary>No hit boxes were found yet; the group looks again from time to time.</summary>
    Prepare,

    Stay,
    Over,
}
