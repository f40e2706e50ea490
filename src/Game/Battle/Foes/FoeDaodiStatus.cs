namespace Game.Battle.Foes;

public enum FoeDaodiStatus
{
    None,

    /// <summary>It lies on the ground.</summary>
    Stay,
}
