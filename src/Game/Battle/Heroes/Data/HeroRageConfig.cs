namespace Game.Battle;

/// <summary>The hero in a rage.</summary>
public sealed class HeroRageConfig : NSConfigObject
{
    public float energy { get; private set; }

    public float attack { get; private set; }

    public float increase { get; private set; }

    public float duration { get; private set; }

    public List<HeroRageDamageConfig> damage { get; private set; } = [];

    /// <summary>A random value, new at each read.</summary>
    public float healthRate => damage.getRandomOneByWeight()?.healthRate ?? 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        energy = parameters.floatValue("energy");
        attack = parameters.floatValue("attack");
        increase = parameters.floatValue("increase");
        duration = parameters.floatValue("duration");
        damage = parameters.objectListValue<HeroRageDamageConfig>("damage");
    }
}
