namespace Game.Battle;

/// <summary>A random variant of an attack.</summary>
public sealed class FoeStateProbabilityConfig : NSConfigObject
{
    /// <summary>Its probability, from 0 to 1.</summary>
    public float rate { get; private set; }

    /// <summary>Values that replace the attack's own.</summary>
    public Dictionary<string, object?>? data { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatValue("rate");
        data = parameters.dictionaryValue("data");
    }
}
