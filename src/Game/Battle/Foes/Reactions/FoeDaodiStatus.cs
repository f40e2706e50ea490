namespace Game.Battle;

public enum FoeDaodiStatus
{
    None,

    /// <summary>The foe lies on the ground.</summary>
    Stay,
}
