namespace Game.Battle;

/// <summary>The hero's strikes heal him now and then.</summary>
public sealed class HeroVampireConfig : NSConfigObject
{
    /// <summary>How likely, each time that he has made <see cref="attackCount"/> attacks.</summary>
    public float rate { get; private set; }

    /// <summary>So much of his full health.</summary>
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
