namespace Game.Battle;

/// <summary>Settings of a pause in which the foe reacts to too many hits.</summary>
public abstract partial class FoeBaseTouchyDullConfig : FoeDullConfig
{
    /// <summary>The number of hits to which the foe reacts.</summary>
    [Read] public int triggerCount { get; private set; }
}
