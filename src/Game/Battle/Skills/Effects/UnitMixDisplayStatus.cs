namespace Game.Battle;

public enum UnitMixDisplayStatus
{
    None,

    /// <summary>The animation fades in.</summary>
    MixStart,

    Mix,
    MixOver,

    /// <summary>No animation is shown.</summary>
    Stay,
}
