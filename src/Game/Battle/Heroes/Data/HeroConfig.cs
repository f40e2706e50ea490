namespace Game.Battle;

/// <summary>A hero as he is at the start of the game.</summary>
public partial class HeroConfig : NSConfigObject
{
    [Read] public HeroBasicConfig basic { get; private set; } = new();

    [Read] public HeroVampireConfig vampire { get; private set; } = new();

    [Read] public HeroHitFlyConfig hitfly { get; private set; } = new();

    [Read] public HeroRageConfig rage { get; private set; } = new();

    [Read] public HeroComboConfig combo { get; private set; } = new();

    [Read] public HeroCritConfig crit { get; private set; } = new();

    [Read] public HeroToggleConfig toggle { get; private set; } = new();

    [Read] public Dictionary<int, HeroSuitConfig> suit { get; private set; } = [];

    /// <summary>The costume outfits, by weapon category.</summary>
    [Read] public Dictionary<int, HeroVanitySuitConfig> vanitySuit { get; private set; } = [];
}
