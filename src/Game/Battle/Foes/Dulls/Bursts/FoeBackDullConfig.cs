namespace Game.Battle;

/// <summary>Leaps back now and then.</summary>
public sealed class FoeBackDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
