namespace Game.Battle;

/// <summary>The time before the hero may change his weapon again.</summary>
public sealed partial class HeroToggleConfig : NSConfigObject
{
    /// <summary>The number of strikes that must hit until then.</summary>
    [Read] public int cooldown { get; private set; }
}
