namespace Game.Battle;

/// <summary>A random variant of an attack.</summary>
public sealed partial class FoeStateProbabilityConfig : NSConfigObject
{
    /// <summary>Its probability, from 0 to 1.</summary>
    [Read] public float rate { get; private set; }

    /// <summary>Values that replace the attack's own.</summary>
    public Dictionary<string, object?>? data { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => data = parameters.dictionaryValue("data");
}
