namespace Game.Battle;

public enum FoeDaodiStatus
{
    None,

    /// <summary>It lies on the ground.</summary>
    Stay,
}
