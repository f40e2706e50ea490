namespace Game.Battle;

public enum UnitMixDisplayStatus
{
    None,

    /// <summary>Fades in.</summary>
    MixStart,

    Mix,
    MixOver,

    /// <summary>Nothing lies over the figure.</summary>
    Stay,
}
