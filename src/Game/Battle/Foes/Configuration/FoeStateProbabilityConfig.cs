namespace Game.Battle;

/// <summary>Another form of an attack.</summary>
public sealed class FoeStateProbabilityConfig : NSConfigObject
{
    /// <summary>Its chance.</summary>
    public float rate { get; private set; }

    /// <summary>Takes the place of what the attack says.</summary>
    public Dictionary<string, object?>? data { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatValue("rate");
        data = parameters.dictionaryValue("data");
    }
}
