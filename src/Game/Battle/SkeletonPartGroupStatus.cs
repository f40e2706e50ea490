namespace Game.Battle;

public enum SkeletonPartGroupStatus
{
    None,

    /// <summary>The figure shows no hit boxes now; looks again from time to time.</summary>
    Prepare,

    Stay,
    Over,
}
