namespace Game.Battle;

/// <summary>The chance that the hero's strikes heal him.</summary>
public sealed class HeroVampireConfig : NSConfigObject
{
    /// <summary>The chance, drawn after every <see cref="attackCount"/> attacks.</summary>
    public float rate { get; private set; }

    /// <summary>The amount of healing, as a share of his maximum health.</summary>
    public float health { get; private set; }

    public int attackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatValue("rate");
        health = parameters.floatValue("health");
        attackCount = parameters.intValue("attackCount");
    }
}
