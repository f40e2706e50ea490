namespace Game.Battle;

/// <summary>A hero as he is at the start of the game.</summary>
public class HeroConfig : NSConfigObject
{
    public HeroBasicConfig basic { get; private set; } = new();

    public HeroVampireConfig vampire { get; private set; } = new();

    public HeroHitFlyConfig hitfly { get; private set; } = new();

    public HeroRageConfig rage { get; private set; } = new();

    public HeroComboConfig combo { get; private set; } = new();

    public HeroCritConfig crit { get; private set; } = new();

    public HeroToggleConfig toggle { get; private set; } = new();

    public Dictionary<int, HeroSuitConfig> suit { get; private set; } = [];

    /// <summary>The costume outfits, by weapon category.</summary>
    public Dictionary<int, HeroVanitySuitConfig> vanitySuit { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        basic = parameters.objectValue<HeroBasicConfig>("basic");
        hitfly = parameters.objectValue<HeroHitFlyConfig>("hitfly");
        vampire = parameters.objectValue<HeroVampireConfig>("vampire");
        rage = parameters.objectValue<HeroRageConfig>("rage");
        combo = parameters.objectValue<HeroComboConfig>("combo");
        crit = parameters.objectValue<HeroCritConfig>("crit");
        toggle = parameters.objectValue<HeroToggleConfig>("toggle");
        suit = parameters.objectDictValueByDict<HeroSuitConfig>("suit");
        vanitySuit = parameters.objectDictValueByDict<HeroVanitySuitConfig>("vanitySuit");
    }
}
