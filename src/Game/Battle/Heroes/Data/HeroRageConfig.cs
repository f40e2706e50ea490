namespace Game.Battle;

/// <summary>The hero in a rage.</summary>
public sealed partial class HeroRageConfig : NSConfigObject
{
    [Read] public float energy { get; private set; }

    [Read] public float attack { get; private set; }

    [Read] public float duration { get; private set; }

    [Read] public List<HeroRageDamageConfig> damage { get; private set; } = [];

    /// <summary>A random value, new at each read.</summary>
    public float healthRate => damage.getRandomOneByWeight()?.healthRate ?? 0;
}
